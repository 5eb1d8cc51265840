-- Beyond the forest gate: who refuses whom on the fourth day, a book in a red house, a harpy, and Igor's way home.
-- Arrows come a moment after the scene, and then the black has gone.

arrive "ToForest"
order [[Set("Day", 4) Set("TimeLine", 7) Set("TheMainStory.VedOvidIrezav", 50) Set("SideQuests.Farewell", 10)]]
enter "ToForest" arrive "ToForest" see "Panel" hear()
go("Left", "ToMistForest2") go("Forward", "ToMistForest3")
see "Forward" tap "Forward" see "Panel" hear()
expect(state() == "ToMistForest3", "somebody is crying in there")
tap "door2" arrive "ToForest3Interior2" see "Backward"
tap "MeeliaHere" see "Panel" hear()
go("Backward", "ToMistForest3") go("Forward", "ToMistForest4")

order [[Set("TheMainStory.TheMissingWoman.isRosebethSentToMistForest", true)]]
see "Backward" tap "milestone" arrive "ToMistForest4_1" see "Panel" hear "Draw the sword."
skipFight(3)
waitFor(function() return not story "TheMainStory.TheMissingWoman.isRosebethAlive" end, 60)
wait(1) if sees "Keep it" then tap "Keep it" end

order [[Set("Day", 5) Set("TimeLine", 9) Set("TheMainStory.TheTimeTraveler", 3350)]]
enter "ToMistForest3" arrive "ToMistForest3" see "Panel" hear()
go("Backward", "ToMistForest2") see "Panel" hear "No. Go home, Igor."
expect(story "TheMainStory.TheTimeTraveler" == 3500)
go("Backward", "ToForest") see "Left"
tap "gate" see "Back to town." hear "Back to town."
arrive "PlazaMorning"
