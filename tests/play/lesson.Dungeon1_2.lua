-- The lesson in the guardroom for those who do everything in the wrong order, with whatever they have in their hands.
local lightning = "Call lightning. Then touch whoever deserves it."
local eye = "Look harder. Seams show, and every cut costs half."

local function cut(thing)
  waitFor(function() return player "energy" > 30 end)
  local x, y = place(thing)
  if x then drag({ x - 30, y - 110 }, { x + 30, y + 100 }, 0.1) end
  wait(0.3)
end
local function kill()
  waitFor(function() return enemy().parts end, 20)
  waitFor(function()
    cutPart(enemy, "eyeBall")
    return #enemies() == 0
  end, 20)
end

-- The blade comes before the lightning, in the dark; the lightning takes what the blade has left.
arrive "Dungeon1_2" wait(2) hear()
see(lightning) see "Night" see "Click it."
waitFor(function() cut "left" return not shown "left" end, 20)
see "The other half has noticed. Cut it until it hasn't."
tap "Lightning" wait(0.8) tap "right"

-- He turns from the mouse to the keys, to a pad and to a finger, and is told each time.
see "Hold your hand up. It hurts less than your face."
see "It stays up while you hold. The right button will do, too."
press "F" see "Hold Space"
press "pad:x" see "Hold LB"
use "touch" pointer("down", 640, 200) frame() pointer("up", 640, 200) see "It stays up while you hold."
local x, y = place "Block"
pointer("down", x, y) wait(0.5) pointer("up", x, y)

-- Lightning is refused while the blade is taught.
see "One is coming. It is paper too: draw the line where it looks at you."
gone "Night"
tap "Lightning"
see "One thing at a time. Lightning can wait."
expect(player "isCasting" == 0)
kill()

-- Once the player has tapped the knob, the dark goes. The words about the knob stay until the second eye has fallen.
-- The hand points to that eye while a touch cuts it, else to the knob.
see "Night" wait(0.5) see "Tap it." tap "AttackMode" gone "Night"
expect(not sees "Tap it.", "he has done so, and nobody is there yet")
waitFor(function() return enemy().state == "Idle" end, 20)
local function handIsAt(x, y)
  local handX, handY = place "Finger"
  return handX and math.abs(handX - x) + math.abs(handY - y) < 150
end
waitFor(function()
  local ball = partOf(enemy(), "eyeBall")
  return handIsAt(ball.x, ball.y)
end, 5)
tap "AttackMode"
waitFor(function() return handIsAt(place "AttackMode") end, 5)
see "Slide this, and a touch is a cut. Miss the work? Slide it back."
kill()

-- The third dies before anybody has opened his eyes: the fight begins in the light, and with lightning.
see(eye, 20) see "Night"
kill()
gone "Night"
waitFor(function() return story "Dungeon1_2_HasFought" end, 20)
waitFor(function() return #enemies() > 0 end)
expect(not sees "Night" and not sees(eye), "the dark stays over the fight")
tap "Lightning"
waitFor(function() return player "isCasting" == 1 end, 2)

-- Who dies there comes back, and needn't learn it all again.
order "Set('TheMainStory.EscapeTheJail', 5)"
order "Dead()" arrive("Dungeon1_1", 20) hear()
go("Forward", "Dungeon1_2") hear "Let them come."
waitFor(function() return #enemies() > 0 end)
order "Dead()" arrive("Dungeon1_1", 20) hear()
go("Forward", "Dungeon1_2") hear "Once more, from the beginning."
see(lightning) see "Night"

-- So does who goes to the title out of the dark. No button stays behind, and a new game begins with the carcass.
enter "MainMenu" arrive "MainMenu" wait(1)
expect(not sees "Lightning" and not sees "Night")
enter "Dungeon1_2" arrive "Dungeon1_2" wait(2) hear()
see(lightning) see "Night" expect(shown "left" and shown "right")

-- Who has cut everything before a word was said goes on with what comes next.
enter "MainMenu" arrive "MainMenu" enter "Dungeon1_2" arrive "Dungeon1_2"
waitFor(function() drag({ 480, 440 }, { 930, 500 }, 0.05) return not shown "left" and not shown "right" end, 1.2)
wait(1) hear()
see "Hold your hand up. It hurts less than your face."

-- Whoever plays by keys has no use for the knob, and isn't told of it.
hold "Space" wait(0.3) release "Space"
for _ = 1, 2 do
  waitFor(function() return #enemies() > 0 end, 5)
  expect(not sees "Night", "keys are taught the knob")
  waitFor(function() press "Return" wait(0.2) return #enemies() == 0 end, 20)
end

-- Who has fought here before, cuts it at the last moment and lets them come isn't taught to block in the middle of it.
enter "MainMenu" arrive "MainMenu"
order "Set('Dungeon1_2_HasFought', true)"
enter "Dungeon1_2" arrive "Dungeon1_2" wait(1.08)
waitFor(function() drag({ 480, 440 }, { 930, 500 }, 0.05) return not shown "left" and not shown "right" end, 0.5)
waitFor(function() press "Return" return sees "Let them come." end, 1)
waitFor(function() press "Down" press "Return" return not sees "Let them come." end, 1)
waitFor(function() return #enemies() > 0 end, 5) wait(0.5)
expect(not sees "Night", "the lesson goes on over the fight")
