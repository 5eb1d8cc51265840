-- The desert's whole road for somebody who runs from the demon, hits him on the way, and looks at him the next day.
local function stage() return story "SideQuests.Cycle" end
local function to(scene, ...) readUntil(function() return state() == scene end, ...) end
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
to("MistForestDesertLong1", "Stay here and count your jumps.")
leave("Forward", "MistForestDesertSandWormArea", "Walk beside them.")
leave("Backward", "MistForestDesertLong1", "Knock on a rib.")
leave("Right", "MistForestDesertBattleField2")
meetDemon("MistForestDesertChase", "I can see your ears.")
expect(not story "SideQuests.Cycle.LookedBack")
to "MistForestDesert2"
expect(not story "SideQuests.Cycle.LookedBack", "nobody has cut him")
to("MistForestDesert2Phase1", "Pay with a birthday.")
leave("Forward", "MistForestDesertLong1", "Who's there?", "Lay a fire.", "Look into the vase.", "Ask the moon to sit down.")

leave("Left", "MistForestDesertBattleField1")
meetDemon("MistForestDesertChase", "Run.")
readUntil(function() return enemy "desertDayDemon".hp end)
waitFor(function()
  slash { x = 640, y = 360 }
  return story "SideQuests.Cycle.LookedBack"
end, 20)
to "MistForestDesert2RunAway1"
leave("Forward", "MistForestDesertLong1", "Sit with your back to him.")
expect(stage() == 121 and story "SideQuests.Cycle.State" == 3)

leave("Right", "MistForestDesertBattleField2")
meetDemon("MistForestDesert2FaceDemon2", "We could.")
leave("Forward", "MistForestDesertLong1", "Where do you end?")
expect(stage() == 125 and story "SideQuests.Cycle.State" == 2)
leave("Forward", "MistForestDesertSandWormArea")
