-- The first afternoon: a boy at the fountain, a store that knows better, a smith who shuts for lunch, and a bed.

arrive "CityMorning"
order [[Set("TheMainStory.VedOvidIrezav", 4) Set("TheMainStory.TheMissingWoman", 2) Set("SideQuests.JoeMission", 1)]]
order [[Set("SideQuests.TheAmazingStone", 1) Set("SideQuests.OniTheOnly", 1) AddCoin(10)]]
travel "Fountain" arrive "Fountain"
hear()
expect(story "SideQuests.JoeMission" == 2)

-- Coins become courage: it says before what that costs, and after what has changed. What is put back costs nothing.
-- Whoever pays on his way out gets nothing, and keeps his coins.
wait(0.5) tap "fountain" see "Courage"
tap "More2" tap "More3" tap "Less2" see "10  →  7"
tap "Put back" gone "10  →  7"
tap "Ware1"
press "Right" see "Throw them in" see "10  →  7"
press "Return" gone "Throw them in"
expect(story "Attributes.Courage" == 11 and story "Attributes.NumSpent" == 1)
tap "Bar1" see "110"
tap "More2" see "Accept"
local x, y = place "Accept"
enter "Fountain" tap { x, y }
expect(order "return Item('Coin')" == 7)
arrive "Fountain"
see "Backward" tap "Backward" arrive "CityMorning"

travel "Shops" arrive "Shops"
wait(0.5) tap "storeDoor" arrive "GeneralStore"
hear()
expect(story "SideQuests.TheAmazingStone" == 3)
touch "seahorseNerve" hear "Doesn't he want it back?"
expect(order "return Item('Coin')" == 3 and order "return Item('SeahorseNerve')" == 1)
see "Backward" tap "Backward" wait(0.4)
expect(heard "stepCarpet" and heard "doorSmallClose", "he leaves the store without a sound")
arrive "Shops"
wait(0.5) tap "weaponDoor" arrive "WeaponShop"
see("Panel", 5) hear()
arrive "Shops"
expect(story "SideQuests.OniTheOnly" == 3)

see "Backward" tap "Backward" arrive "CityMorning"
travel "Inn" arrive "Inn"
see "door" wait(0.5) tap "door" arrive "InnIndoor"
see "Right" tap "Right" hear "Good night, Robert."
arrive "InnRoom" wait(1) tap "bed" hear()
see "Backward"
expect(story "TimeLine" == 2 and sees "Night1", "it has become night")
