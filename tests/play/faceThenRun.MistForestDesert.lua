-- The desert's whole road for somebody who stands still before the demon, and runs from him the next day.
local function stage() return story "SideQuests.Cycle" end
local function meetDemon(...)
  skipFight(8)
  see "demonInDesert" tap "demonInDesert"
  readTo(...)
end
local function signpostStands()
  readUntil(function() return sees "Left" and player "talking" == 0 end)
  wait(0.5)
  return sees "signpost"
end

arrive "MistForestDesert"
readTo("MistForestDesertLong1", "Go back to the tree.")
leaveBy("Forward", "MistForestDesertSandWormArea", "Walk in them.")
leaveBy("Backward", "MistForestDesertLong1", "Feel the washing.")
expect(stage() == 71)
leaveBy("Left", "MistForestDesertBattleField1")
meetDemon("MistForestDesertChase")
readTo "MistForestDesert2"
readTo("MistForestDesert2Phase1", "Pay with a birthday.")
leaveBy("Forward", "MistForestDesertLong1", "Lay a fire.", "Look into the vase.", "Drink.", "Ask the moon to sit down.")
expect(stage() == 100)

expect(signpostStands())
leaveBy("Right", "MistForestDesertBattleField2")
meetDemon("MistForestDesert2FaceDemon1", "Stand still.")
leaveBy("Forward", "MistForestDesertLong1")
expect(stage() == 121 and story "SideQuests.Cycle.State" == 1)

expect(not signpostStands(), "each morning lacks one thing more")
leaveBy("Left", "MistForestDesertBattleField1")
meetDemon("MistForestDesertChase2", "I run.")
readTo "MistForestDesert2RunAway2"
leaveBy("Forward", "MistForestDesertLong1", "Lend him the boot.")
expect(stage() == 125 and story "SideQuests.Cycle.State" == 4)
readUntil(function() return player "battle" == 1 end)
expect(not sees "Forward", "he stands in the way")
win() leaveBy("Forward", "MistForestDesertSandWormArea")

-- The big worm, and after it the small one.
readUntil(function() return player "battle" == 1 end)
win() readUntil(function() return player "battle" == 1 end)
expect(stage() == 125, "the small one is still to come")
win() leaveBy("Forward", "MistForestDesertLong2")
expect(stage() == 131)
leaveBy("Forward", "MistForestDesert3")

for round = 1, 2 do
  leaveBy("Forward", "MistForestDesert3Sunset", "Wave back.")
  leaveBy("Forward", "MistForestDesert3Night")
  leaveBy("Forward", round == 1 and "MistForestDesert3" or "MistForestDesert3Cycle", "Blow it out.")
end
for phase = 1, 5 do
  readUntil(function() return sees "Forward" and player "talking" == 0 end)
  expect(stage() == 200 + phase * 10, "each step takes one thing away")
  expect(plays "forgottenNoon" == (phase < 5), "the music goes last")
  tap "Forward" wait(0.5)
end
readTo "MistForestMiddleMazeTreeHeart"
expect(stage() == 300)
