-- The desert's whole road for somebody who runs from the demon, hits him on the way, and looks at him the next day.
local function stage() return story "SideQuests.Cycle" end
local function meetDemon(...)
  skipFight(8)
  see "demonInDesert" press "Right" press "Return"  -- keys find him, too
  readTo(...)
end

arrive "MistForestDesert"
readTo("MistForestDesertLong1", "Stay here and count your jumps.")
leaveBy("Forward", "MistForestDesertSandWormArea", "Walk beside them.")
leaveBy("Backward", "MistForestDesertLong1", "Knock on a rib.")
leaveBy("Right", "MistForestDesertBattleField2")
meetDemon("MistForestDesertChase", "I can see your ears.")
readTo "MistForestDesert2"
expect(not story "SideQuests.Cycle.LookedBack", "nobody has cut him")
readTo("MistForestDesert2Phase1", "Who buys birthdays?", "Pay with a birthday.")
leaveBy("Forward", "MistForestDesertLong1", "Who's there?", "Lay a fire.", "Look into the vase.",
  "Ask the moon to sit down.")

leaveBy("Left", "MistForestDesertBattleField1")
meetDemon("MistForestDesertChase", "Run.")
readUntil(function()
  if enemy "Glances".hp then press "Return" end
  return story "SideQuests.Cycle.LookedBack"
end)
readTo "MistForestDesert2RunAway1"
leaveBy("Forward", "MistForestDesertLong1", "Sit with your back to him.")
expect(stage() == 121 and story "SideQuests.Cycle.State" == 3)

leaveBy("Right", "MistForestDesertBattleField2")
meetDemon("MistForestDesert2FaceDemon2", "We could.")
leaveBy("Forward", "MistForestDesertLong1", "Where do you end?")
expect(stage() == 125 and story "SideQuests.Cycle.State" == 2)
leaveBy("Forward", "MistForestDesertSandWormArea")

-- The big worm, and after it the small one.
readUntil(function() return player "battle" == 1 end)
win() readUntil(function() return player "battle" == 1 end)
expect(stage() == 125, "the small one is still to come")
win() leaveBy("Forward", "MistForestDesertLong2")
expect(stage() == 131)
leaveBy("Forward", "MistForestDesert3")

for round = 1, 2 do
  leaveBy("Forward", "MistForestDesert3Sunset", "Don't wave.")
  leaveBy("Forward", "MistForestDesert3Night")
  leaveBy("Forward", round == 1 and "MistForestDesert3" or "MistForestDesert3Cycle", "Take a piece.")
end
for phase = 1, 5 do
  readUntil(function() return sees "Forward" and player "talking" == 0 end)
  expect(stage() == 200 + phase * 10, "each step takes one thing away")
  tap "Forward" wait(0.5)
end
readTo "MistForestMiddleMazeTreeHeart"
expect(stage() == 300)
