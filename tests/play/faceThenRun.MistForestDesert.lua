-- The desert's whole road for somebody who stands still before the demon, and runs from him the next day.
dofile(debug.getinfo(1, "S").source:match "@(.*/)" .. "roads/desert.lua")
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
touchInTurn("branch", "moonUp", "vaseInScene")
leaveBy("Forward", "MistForestDesertLong1", "Drink.")
expect(stage() == 100)

expect(signpostStands())
leaveBy("Right", "MistForestDesertBattleField2")
meetDemon("MistForestDesert2FaceDemon1", "Stand still.")
touchInTurn "camp"
leaveBy("Forward", "MistForestDesertLong1")
expect(stage() == 121 and story "SideQuests.Cycle.State" == 1)

expect(not signpostStands(), "each morning lacks one thing more")
leaveBy("Left", "MistForestDesertBattleField1")
meetDemon("MistForestDesertChase2", "I run.")
readTo "MistForestDesert2RunAway2"
readUntil(isFree, "Lend him the boot.")
touchInTurn "campfire"
leaveBy("Forward", "MistForestDesertLong1")
expect(stage() == 125 and story "SideQuests.Cycle.State" == 4)
readUntil(function() return player "battle" == 1 end)
expect(not sees "Forward", "he stands in the way")
win() leaveBy("Forward", "MistForestDesertSandWormArea")
throughTheNoons("Wave back.", "Blow it out.")
