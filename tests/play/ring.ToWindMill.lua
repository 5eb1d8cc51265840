-- The ring stays where it was, so that a pad dials a lock and plays a tune nearly as quickly as a hand.
local presses
local function p(button) presses = presses + 1 press("pad:" .. button) wait(0.1) end
local function isOn(thing)
  local x, y = place "Ring"
  local atX, atY = place(thing)
  return x and atX and math.abs(x - atX) + math.abs(y - atY) < 20
end
-- Leads it along a row by the cross, and presses.
local function work(thing, times)
  for _ = 1, 9 do
    if isOn(thing) then break end
    p(place(thing) < place "Ring" and "dpleft" or "dpright")
  end
  expect(isOn(thing), "the cross doesn't lead to " .. thing)
  for _ = 1, times do p "a" end
end

arrive "ToWindMill"
order [[Set("Day", 3) Set("TimeLine", 5) Set("SideQuests.JoeMission", 70) AcquireItem("Katana", false)]]
enter "ToWindMill" arrive "ToWindMill" hear() wait(1)
presses = 0
p "dpright" expect(isOn "gate", "no arrow points there, but the gate is a way")
enter "CaveInMushroomForest" arrive "CaveInMushroomForest" hear() wait(1)
presses = 0
p "a" see "Ring"
work("chestClose", 1) see "Wheel1"
p "b" gone "Wheel1"
expect(not sees "Sound", "B leads back from the lock, and no further")
p "a" work("chestClose", 1) see "Wheel1"
presses = 0
work("Wheel1", 4) work("Wheel2", 1) work("Wheel3", 7)
expect(presses <= 16, "he needs " .. presses .. " presses for 417")
waitFor(function() return story "SideQuests.JoeMission" >= 80 end)

-- B puts the ring away and does nothing else; then the cross walks again.
gone "Wheel1" wait(1) p "a" see "Ring"
p "dpdown" wait(1)
expect(state() == "CaveInMushroomForest", "a direction walks while the ring is out")
p "b" gone "Ring"
p "dpdown" arrive "MushroomForest1_4"

order [[Set("Day", 4) Set("TheMainStory.VedOvidIrezav", 1470)]]
order [[Set("IsMorning", true) Set("TheMainStory.VedOvidIrezav.IsJoeGoingToMistForest", true)]]
enter "MistForestMiddleBattle2_2" arrive "MistForestMiddleBattle2_2" hear() wait(1)
presses = 0
p "a"
for note = 1, 5 do work("note" .. note, 1) end
expect(presses <= 12, "he needs " .. presses .. " presses for five notes")
see("He's up! Now let him down again, gently: so, fa, mi, re, do.")

-- Who presses on after a talk doesn't begin it again; a moment later he may.
enter "InnIndoor" arrive "InnIndoor" hear() wait(1)
p "b"
local function talks() return player "talking" == 1 end
local begun, talked = 0, false
for _ = 1, 120 do
  p "a" wait(0.2)
  if talks() and not talked then begun = begun + 1 end
  talked = talks()
end
expect(begun == 1, "he begins the same talk " .. begun .. " times")
p "dpright" p "a"
waitFor(talks, 2)
