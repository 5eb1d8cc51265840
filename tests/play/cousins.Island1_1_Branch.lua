-- Whoever beats the caterpillars on the way to the ninja meets them once more on the same visit, beside Vasco and
-- Meelia.
arrive "Island1_1_Branch"
skipFight() see "The Waterfall"  -- a fight at the door hides the name, and whoever wins reads it
wait(3) expect(not plays "islandMinion", "the music goes on without a fight")
order [[Set("TheMainStory.LeaveTheIsland", 5) Set("Island1_1_Branch_Monsters_completed", false)]]
enter "Island1_1" arrive "Island1_1" enter "Island1_1_Branch" arrive "Island1_1_Branch"
waitFor(function() return enemy().name end)
order [[Set("TheMainStory.LeaveTheIsland", 10)]]  -- as if the ninja had gone
win()
see "Right" tap "Right" see "Panel" hear()
waitFor(function() return enemy().name end)
