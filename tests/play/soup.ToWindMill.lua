-- A soup for Vasco: twelve mushrooms, three fights that each ask for more, a camp, and the sun.
-- Arrows come a moment after the scene, and then the black has gone.
local function go(arrow, scene) see(arrow, 30) tap(arrow) arrive(scene) wait(1) end
local quest = "SideQuests.RedMushroomWhiteMushroom"

arrive "ToWindMill"
order [[Set("Day", 2) Set("TimeLine", 3) Set("IsRaining", true) Set("TheMainStory.TheMissingWoman", 11) Set("TheMainStory.VedOvidIrezav", 5)]]
enter "ToWindMill" arrive "ToWindMill"
go("Left", "ToWindMill1_2")
see "Backward" expect(not sees "Forward", "Gale stands in the way")
tap "day2Gale" see "Panel" hear()  -- this goes on in the wood
arrive "MushroomForestBR" wait(1)
if sees "Panel" then hear() end
expect(story(quest) == 2)

local function pick(...)
  for _, name in ipairs { ... } do
    see(name)
    local x, y = place(name)
    tap { x, y } tap { x, y }
    gone(name)
  end
end
pick("redMushroom0", "whiteMushroom0", "redMushroom1")
expect(sees "2" and sees "1", "a second tap counts nothing")

-- A save in the middle keeps what was picked.
enter "InnIndoor" arrive "InnIndoor" see "bottle" wait(1)
tap "bottle" see "Slot1" tap "Slot1" see "Yes" tap "Yes" see "Remove"
order(([[Set("%s.Red0", false)]]):format(quest))
tap "Load" wait(0.3) tap "Slot1" see "Yes" tap "Yes"
waitFor(function() return state() ~= "InnIndoor" end, 5)
arrive "InnIndoor"
enter "MushroomForestBR" arrive "MushroomForestBR" see "Left"
expect(not sees "redMushroom0" and sees "2", "they are still in the bag")

go("Left", "MushroomForestBL") skipFight() see("Forward", 30) pick("whiteMushroom1", "redMushroom2", "whiteMushroom2")
go("Forward", "MushroomForestTL") skipFight() see("Panel", 30) hear() pick("redMushroom3", "redMushroom4", "whiteMushroom3")
go("Right", "MushroomForestCamp") see "Panel" hear()
go("Right", "MushroomForestTR") skipFight() see("Left", 30) pick("whiteMushroom4", "whiteMushroom5", "redMushroom5")
expect(story(quest .. ".Fights") == 3)

go("Left", "MushroomForestCamp") see "Panel" hear()
expect(story(quest) == 4 and not sees "Left")
see "GaleSits"
for _ = 1, 3 do wait(0.5) tap "pan" see "Panel" hear "Taste it." end
expect(story "IsRaining" == false)
go("Forward", "ToWindMill1_3") see "Panel" hear()
expect(story(quest) == 11)
