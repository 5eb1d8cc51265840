-- The desert's whole road for somebody who runs from the demon, hits him on the way, and looks at him the next day.
dofile(debug.getinfo(1, "S").source:match "@(.*/)" .. "roads/desert.lua")
local function stage() return story "SideQuests.Cycle" end
local function meetDemon(...)
  skipFight(8)
  see "demonInDesert" press "Right" press "Return"  -- keys find him, too
  readTo(...)
end

arrive "MistForestDesert"
order [[AddCompanion("Guganza")]]
readTo("MistForestDesertLong1", "Stay here and count your jumps.")
leaveBy("Forward", "MistForestDesertSandWormArea", "Walk beside them.")
leaveBy("Backward", "MistForestDesertLong1", "Knock on a rib.")
leaveBy("Right", "MistForestDesertBattleField2")
waitFor(function() return #enemies() > 0 end) wait(0.5)
expect(not sees "Face1", "whoever was sent away doesn't fight")
meetDemon("MistForestDesertChase", "I can see your ears.")
readTo "MistForestDesert2"
expect(not story "SideQuests.Cycle.LookedBack", "nobody has cut him")
readTo("MistForestDesert2Phase1", "Who buys birthdays?", "Pay with a birthday.")
touchInTurn("Demon", "moonUp", "moonUp", "vaseInScene")
readUntil(isFree, "Put it down carefully.")
expect(not story "SideQuests.Cycle.MetTheMoon", "it waits for a fire")
touchInTurn "branch"  -- then it comes by itself, since it was invited
leaveBy("Forward", "MistForestDesertLong1")

leaveBy("Left", "MistForestDesertBattleField1")
meetDemon("MistForestDesertChase", "Run.")
readUntil(function()
  if enemy "Glances".hp then press "Return" end
  return story "SideQuests.Cycle.LookedBack"
end)
readTo "MistForestDesert2RunAway1"
touchInTurn "camp"
leaveBy("Forward", "MistForestDesertLong1", "Sit with your back to him.")
expect(stage() == 121 and story "SideQuests.Cycle.State" == 3)

leaveBy("Right", "MistForestDesertBattleField2")
meetDemon("MistForestDesert2FaceDemon2", "We could.")
leaveBy("Forward", "MistForestDesertLong1", "Where do you end?")
expect(stage() == 125 and story "SideQuests.Cycle.State" == 2)
leaveBy("Forward", "MistForestDesertSandWormArea")
throughTheNoons("Don't wave.", "Take a piece.")
readUntil(function() return stage() == 320 and player "talking" == 0 end)
enter "DungeonExplore1" arrive "DungeonExplore1"
waitFor(function() return fight "Caterpillar" end, 20)
see "Face2"  -- Gale and he come along again
