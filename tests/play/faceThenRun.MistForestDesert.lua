-- The desert's whole road for somebody who first stands still before the demon, and the next day runs from him.
local function stage() return story "SideQuests.Cycle" end
local function to(scene, ...) readUntil(function() return state() == scene end, ...) end
-- Reads on until the place can be left that way, and leaves.
local function leave(arrow, scene, ...)
  readUntil(function() return sees(arrow) and player "talking" == 0 end, ...)
  tap(arrow)
  arrive(scene)
end
local function meetDemon(...)
  skipFight(8)
  see "demonInDesert" tap "demonInDesert"
  to(...)
end

arrive "MistForestDesert"
to("MistForestDesertLong1", "Go back to the tree.")
leave("Forward", "MistForestDesertSandWormArea", "Walk in them.")
leave("Backward", "MistForestDesertLong1", "Feel the washing.")
expect(stage() == 71)
leave("Left", "MistForestDesertBattleField1")
meetDemon("MistForestDesertChase")
to "MistForestDesert2"
to("MistForestDesert2Phase1", "Pay with a birthday.")
leave("Forward", "MistForestDesertLong1", "Lay a fire.", "Look into the vase.", "Drink.", "Ask the moon to sit down.")
expect(stage() == 100)
leave("Right", "MistForestDesertBattleField2")
meetDemon("MistForestDesert2FaceDemon1", "Stand still.")
leave("Forward", "MistForestDesertLong1")
expect(stage() == 121 and story "SideQuests.Cycle.State" == 1)

leave("Left", "MistForestDesertBattleField1")
meetDemon("MistForestDesertChase2", "I run.")
to "MistForestDesert2RunAway2"
leave("Forward", "MistForestDesertLong1", "Lend him the boot.")
expect(stage() == 125 and story "SideQuests.Cycle.State" == 4)
readUntil(function() return player "battle" == 1 end)
expect(not sees "Forward", "he stands in the way")
win() leave("Forward", "MistForestDesertSandWormArea")

readUntil(function() return player "battle" == 1 end)
win() readUntil(function() return player "battle" == 1 end)
expect(stage() == 125, "the small one is still to come")
win() leave("Forward", "MistForestDesertLong2")
expect(stage() == 131)
leave("Forward", "MistForestDesert3")
for round = 1, 2 do
  leave("Forward", "MistForestDesert3Sunset", "Wave back.")
  leave("Forward", "MistForestDesert3Night")
  leave("Forward", round == 1 and "MistForestDesert3" or "MistForestDesert3Cycle", "Blow it out.")
end
for phase = 1, 5 do
  readUntil(function() return sees "Forward" and player "talking" == 0 end)
  expect(stage() == 200 + phase * 10)
  tap "Forward" wait(0.5)
end
arrive "MistForestDesert2"
to "MistForestMiddleMazeTreeHeart"
expect(stage() == 300)
