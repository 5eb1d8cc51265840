-- The third day on the windmill road: a ninja who wants a stone. Whoever kept it finds out what it cost Christie.
local stone = "SideQuests.TheAmazingStone"
-- Arrows come a moment after the scene, and then the black has gone.

arrive "ToWindMill"
order [[Set("Day", 3) Set("TimeLine", 5) Set("TheMainStory.TheOrientalWarrior", 40) Set("TheMainStory.VedOvidIrezav",
  25)]]
order [[Set("SideQuests.TheAmazingStone", 3)]]
enter "ToWindMill1_3" arrive "ToWindMill1_3" see "Panel"
hear "Take the stone and go."
skipFight(10)
waitFor(function() return story(stone) == 30 end)
see "Keep it" tap "Keep it"
see "Forward"
tap "christieBody" see "Panel" hear "Dig."
expect(story "SideQuests.TheAmazingStone.BuryChristie" and sees "christieGrave" and not sees "christieBody")

-- Once it was sold, he comes alone, and only one of his arms is awake.
order [[Set("SideQuests.TheAmazingStone", 3) Set("SideQuests.TheAmazingStone.IsGivenTheStoneToChristie", true)]]
enter "ToWindMill1_3" arrive "ToWindMill1_3" see "Panel"
hear "I was in bed."
skipFight(10) see("Panel", 20) hear()
go("Forward", "ToWindMill1_4")
see "day3Haruko" wait(0.5) tap "day3Haruko" see "Panel" hear "Yes."
expect(story "SideQuests.GoodToBeAlive" == 20 and not sees "day3Haruko")
go("Backward", "ToWindMill") see "Panel" hear()
arrive "CityMorning"
