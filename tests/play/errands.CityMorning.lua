-- The first afternoon: a boy at the fountain, a store that knows better, a smith who shuts for lunch, and a bed.

arrive "CityMorning"
order [[Set("TheMainStory.VedOvidIrezav", 4) Set("TheMainStory.TheMissingWoman", 2) Set("SideQuests.JoeMission", 1)]]
order [[Set("SideQuests.TheAmazingStone", 1) Set("SideQuests.OniTheOnly", 1) AddCoin(10)]]
travel "Fountain" arrive "Fountain"
hear()
expect(story "SideQuests.JoeMission" == 2)

-- Coins become courage: it says before what that costs, and after what has changed.
wait(0.5) tap "fountain" see "Courage"
press "Right" see "Throw them in" see "10  →  7"
press "Return" gone "Throw them in"
expect(story "Attributes.Courage" == 11 and story "Attributes.NumSpent" == 1)
press "Escape" gone "Make a wish"
see "Backward" tap "Backward" arrive "CityMorning"

travel "Shops" arrive "Shops"
wait(0.5) tap "storeDoor" arrive "GeneralStore"
hear()
expect(story "SideQuests.TheAmazingStone" == 3)
-- Whoever pays on his way out gets nothing, and keeps his coins.
see "seahorseNerve" tap "seahorseNerve" see "More2" tap "More2" see "Accept"
local coins, x, y = order "return Item('Coin')", place "Accept"
enter "Shops" tap { x, y }
expect(order "return Item('Coin')" == coins)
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
