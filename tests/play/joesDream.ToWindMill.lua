-- Joe's dream: from the hay to the frog, a lock with a birthday on it, and a boy who has to share.
-- Arrows come a moment after the scene, and then the black has gone.
-- A talk that may have been heard already: those that lead into a scene go on there.
local function read()
  wait(1.5)
  if sees "Panel" then hear() end
end
local quest = "SideQuests.JoeMission"
local function purse() return order "return Item('Coin')" end

arrive "ToWindMill"
order [[Set("Day", 3) Set("TimeLine", 5) Set("SideQuests.JoeMission", 2) Set("TheMainStory.VedOvidIrezav", 30)]]
enter "ToWindMill" arrive "ToWindMill" see "Left"
tap "cart" see "Panel" hear "Then let's go."
arrive "MushroomForest1_1" read()
go("Forward", "MushroomForest1_2") skipFight() see("Panel", 30) hear()
go("Forward", "MushroomForest1_3") skipFight() see("Panel", 30) hear()
go("Forward", "MushroomForest1_4") see "Panel" hear()
arrive "CaveInMushroomForest" read()
skipFight(3) see("Panel", 20) hear() see "chestClose"
expect(story(quest) == 60)

-- The first tap asks, the next shows the wheels. Any wheel may be the last.
see "Backward" tap "chestClose" see "Panel" hear()
expect(story(quest) == 70)
tap "chestClose" see "Wheel1"
for wheel, count in ipairs { 4, 1, 7 } do
  for _ = 1, count do tap("Wheel" .. wheel) wait(0.1) end
end
expect(story(quest) == 80 and story(quest .. ".Dialled"), "four, one, seven")
gone "Wheel1"
tap "chestClose" see "Panel" hear "Half each. Fifteen."
expect(story(quest) == 80, "nobody gets rich by talking")
local before = purse()
tap "coin6" wait(0.5)
expect(story(quest) == 90 and purse() == before + 15)
go("Backward", "MushroomForest1_4") go("Forward", "ToWindMill") see "Panel" hear()
expect(story(quest) == 101 and sees "JoeHere")
