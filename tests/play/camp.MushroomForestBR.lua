-- The rest of the mushrooms, three fights that each ask for more, a camp, and the sun.
-- Arrows come a moment after the scene, and then the black has gone.
local quest = "SideQuests.RedMushroomWhiteMushroom"

arrive "MushroomForestBR"
order [[Set("Day", 2) Set("TimeLine", 3) Set("IsRaining", true) Set("SideQuests.RedMushroomWhiteMushroom", 2)]]
for _, name in ipairs { "Red0", "Red1", "White0" } do order(("Set('%s.%s', true)"):format(quest, name)) end
enter "MushroomForestBR" arrive "MushroomForestBR" wait(1)

go("Left", "MushroomForestBL") skipFight() see("Forward", 30) pick("whiteMushroom1", "redMushroom2", "whiteMushroom2")
go("Forward", "MushroomForestTL") skipFight() see("Panel", 30) hear() pick("redMushroom3", "redMushroom4",
  "whiteMushroom3")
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
