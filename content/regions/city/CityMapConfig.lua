-- The town by day and by night: the sea on the left, the hill with the windmill behind on the right.
local places, at = include "regions/mapPlaces.lua" ()

at(230, 330, 0.9, "Inn InnNight InnIndoor InnRoom")
at(320, 590, 1, "ToBeach ToBeachNight")
at(480, 450, 1, "Fountain FountainNight", "left")
at(610, 320, 0.9, "PlazaMorning PlazaNight")
at(740, 430, 0.95, "Shops ShopsNight GeneralStore WeaponShop WeaponShopNight")
at(850, 590, 1, "ToForest ToForestNight")
at(940, 270, 0.85, "Church ChurchNight CathedralMain CathedralMainNight", "left")
at(1050, 170, 0.75, "ToWindMill")

return { mapPosAndSize = places }
