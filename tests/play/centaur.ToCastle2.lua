-- The centaur: plates come off without hurting him, he feeds two lamps from his own life, and in the end the horse
-- stands still.
local function he()
  for _, one in ipairs(enemies()) do if one.maxHP > 1500 then return one end end
  return { parts = {}, hp = 0 }
end
local function cut(name, length, turn) cutPart(he, name, length, turn) end
local function does(what) waitFor(function() return he().state == what end, 20) end

-- The coach bursts; whoever dies rides again, but isn't told everything again.
local function burst(words)
  enter "ToCastle2" arrive "ToCastle2"
  see(words, 12) readUntil(function() return he().hp > 0 end)
end

arrive "ToCastle2"
readUntil(function() return state() == "Home" end)
order [[Set("TheMainStory.TheTimeTraveler", 1350)]]
burst "Panel"
expect(not sees "windowNight" and player "speed" == 1, "the night goes on slowly")
enter "DebugScene" arrive "DebugScene"
burst "Hooves, and arms. This time you hold on with both hands."
does "IceSpike"
does "Idle"
act "Melee" wait(0.75) hold "Space" wait(0.7) release "Space"
expect(player "parries" > 0, "the whip wasn't caught")

does "Idle"
local before = he().hp
act "SharingLife"
waitFor(function() return #enemies() == 3 end)
waitFor(function() return he().hp == before - 120 end, 5)
-- One of his lamps goes out, long before he does.
local function lampsEye()
  for _, one in ipairs(enemies()) do
    for _, part in ipairs(one.maxHP < 1000 and one.parts or {}) do if part.name == "eyeBall" then return part end end
  end
end
waitFor(function()
  weaken(100)
  if player "energy" > 45 and lampsEye() then slash(lampsEye(), 140, 80) end
  return #enemies() == 2
end, 60)
while he().hp > 0 do cut("body", 300, 10) end
waitFor(function() return #enemies() == 0 end, 12)

see("Panel", 8) hear()
see "Left" tap "Left" arrive "ToCastle3"
expect(story "TheMainStory.TheTimeTraveler" == 1450)
