-- The box, the grave, the two men at the mill, the way home, and the red gate that wants its wheel back.
-- Arrows come a moment after the scene, and then the black has gone.
local relic = "TheMainStory.TheOrientalWarrior"

arrive "ToWindMill"
order [[Set("Day", 2) Set("TimeLine", 3) Set("TheMainStory.TheMissingWoman", 11) Set("TheMainStory.VedOvidIrezav", 5)]]
order [[Set("SideQuests.RedMushroomWhiteMushroom", 11) Set("TheMainStory.TheOrientalWarrior", 4)]]
enter "ToWindMill1_3" arrive "ToWindMill1_3"
see "Forward" tap "Forward" see "Panel" hear()
expect(state() == "ToWindMill1_3", "first the box and the grave")
tap "box" see "Panel" hear "Take it."
tap "grave" see "tomb" hear "VAZEV would fit." gone "tomb"
expect(story(relic) == 5)
go("Forward", "ToWindMill1_4")
see "Backward" tap "Backward" see "Panel" hear()
tap "day2Warrior1" see "Panel" hear "Turn it round for them."
expect(story "TheMainStory.VedOvidIrezav" == 6 and story(relic) == 6)

go("Backward", "ToWindMill1_3") go("Backward", "ToWindMill1_2") go("Backward", "ToWindMill")
see "Panel" hear()
expect(story "TheMainStory.VedOvidIrezav" == 7)
wait(0.5) tap "gate" see "Back to town." hear "Back to town."
arrive "CityMorning"

-- What the fisherman reads there is told on the beach.
order [[Set("TheMainStory.TheOrientalWarrior", 7)]]
see "ToWindMill" tap "ToWindMill" see "Yes" tap "Yes" arrive "ToWindMill"
go("Left", "ToWindMill1_2") go("Forward", "ToWindMill1_3")
see "Forward" tap "shrineGate" see "Panel" hear "Put the wheel back."
arrive "JapaneseShrine"
expect(story(relic) == 8)
