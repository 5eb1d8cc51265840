-- The shopping street by night: the scales glow, the sword doesn't, and under the lamp somebody lectures moths.
local stand = include "regions/city/townsfolk.lua" "night"
local isAlone = "Int('TheMainStory.TheMissingWoman') ~= 200"
local caterpillar = "not Bool('IsDead.smallCaterPillar')"

return include "places/place.lua" ("regions/city/ShopsNight", {
  place = "Shops", leaving = "stepGravel",
  people = {
    stand("SmallCaterpillar", { on = "N1", when = caterpillar, feet = { 560, 600 },
      talk = "SideQuests/TheMeaningOfLife/Night1/Chew" }),
    stand("SmallCaterpillar", {
      name = "SmallCaterpillarNight2", on = "N2", when = caterpillar, feet = { 560, 600 },
      talk = "SideQuests/TheMeaningOfLife/Night2/Step",
    }),
  },
  chalk = { coin = false },
  taps = { coin = { "City/Shops/Coin", when = "not Bool('City.Shops.TookTheCoin')" } },
  doors = { storeDoor = "GeneralStore", weaponDoor = "WeaponShopNight" },
  offers = { SetCoinOnSill = "coin" },
  functions = { Caterpillar_Leave = "SetCaterpillarInScene(false)" },
  fades = { SetCaterpillarInScene = "SmallCaterpillarNight2" },
  objects = include "regions/city/signs.lua" "regions/city/ShopsNight",
  dress = { ground = { depth = 16.5 } },
  rules = {
    { on = "N1 N2", when = caterpillar, load = { "SmallCaterpillar" } },
    { when = "Bool('City.Shops.TookTheCoin')", hide = "coin" },
    { on = "N1", when = "Int('TheMainStory.TheOrientalWarrior') == 3",
      talk = "TheOrientalWarrior/AboutTheMurder/Summerize" },
    {
      on = "N3", when = "not (" .. isAlone .. ")", load = { "Witch", "Meelia", "Vasco" },
      talk = "TheMissingWoman/Night3/ShopsNight/WitchIsAlive",
    },
  },
  backward = { { arrow = isAlone .. " or Int('Day') ~= 3", to = "CityNight" } },
})
