-- Drake's tour of the jail, always a room ahead, and over the beach to the man who wants to take his face off.
local function stage() return story "TheMainStory.TheTimeTraveler" end

arrive "BloodMoonDungeon1_1"
order [[Set("Day", 4) Set("IsMorning", true) Set("TheMainStory.TheTimeTraveler", 20)]]
enter "DebugScene" arrive "DebugScene" enter "BloodMoonDungeon1_1" arrive "BloodMoonDungeon1_1" wait(1)
expect(not sees "Forward", "first the guide")
see("Panel", 8) readUntil(function() return stage() == 120 end)
go("Forward", "BloodMoonDungeon1_2") readUntil(function() return stage() == 130 end) hear()
touch "turningCard"
go("Forward", "BloodMoonDungeon1_3") readUntil(function() return stage() == 140 end) hear()
go("Left", "BloodMoonDungeon1_4") readUntil(function() return stage() == 150 end) hear()
expect(not sees "Forward", "a door is in the way")
touch "door" hear() gone "door"
expect(stage() == 160)
-- It is shut again on every visit, and opens again.
go("Backward", "BloodMoonDungeon1_3") go("Left", "BloodMoonDungeon1_4")
touch "door" hear()
go("Forward", "BloodMoonIsland1_1") readUntil(function() return stage() == 170 end) hear()
go("Forward", "BloodMoonIsland1_2") see("Panel", 8)
