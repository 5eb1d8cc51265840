-- A soup for Vasco: Gale stands in the way until somebody picks mushrooms, and a save in the middle keeps them.
-- Arrows come a moment after the scene, and then the black has gone.
local quest = "SideQuests.RedMushroomWhiteMushroom"

arrive "ToWindMill"
order [[Set("Day", 2) Set("TimeLine", 3) Set("IsRaining",
  true) Set("TheMainStory.TheMissingWoman", 11) Set("TheMainStory.VedOvidIrezav", 5)]]
enter "ToWindMill" arrive "ToWindMill"
go("Left", "ToWindMill1_2")
see "Backward" expect(not sees "Forward", "Gale stands in the way")
tap "day2Gale" see "Panel" hear()  -- this goes on in the wood
arrive "MushroomForestBR" wait(1)
if sees "Panel" then hear() end
expect(story(quest) == 2)

pick("redMushroom0", "whiteMushroom0", "redMushroom1")
wait(0.3)
expect(sees "2/6" and sees "1/6", "a second tap counts nothing")

-- A save in the middle keeps what was picked.
enter "InnIndoor" arrive "InnIndoor" see "bottle" wait(1)
tap "bottle" see "Slot1" tap "Slot1" see "Yes" tap "Yes" see "Remove"
order(([[Set("%s.Red0", false)]]):format(quest))
tap "Load" wait(0.3) tap "Slot1" see "Yes" tap "Yes"
waitFor(function() return state() ~= "InnIndoor" end, 5)
arrive "InnIndoor"
enter "MushroomForestBR" arrive "MushroomForestBR" see "Left"
expect(not sees "redMushroom0" and sees "2/6", "they are still in the bag")
