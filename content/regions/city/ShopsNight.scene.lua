-- The shopping street by night: the scales glow, the sword doesn't, and under the lamp somebody lectures moths.
local stand = include "regions/city/townsfolk.lua" "night"
local isAlone = "Int('TheMainStory.TheMissingWoman') ~= 200"
local caterpillar = "not Bool('IsDead.smallCaterPillar')"

-- On the second night the player can step on the small caterpillar. Then it goes to look at the sea, in fifteen steps.
-- It stands so far back, and is so small, that even the last step is in the picture.
local pixel = include "places/pixel.lua"
local things = include "regions/city/signs.lua" "regions/city/ShopsNight"
things[#things + 1] = {
  prefab = "characters/SmallCaterpillarInScene", name = "SmallCaterpillarNight2", active = false,
  position = pixel.at(600, 528, 4.6), scale = 1.25, Standing = { who = "SmallCaterpillar" },
  children = { {
    name = "Walker",
    ConversationTrigger = { title = "SideQuests/TheMeaningOfLife/Night2/Step", condition = "Int('Day') == 2" },
  } },
}

return include "places/place.lua" ("regions/city/ShopsNight", {
  place = "Shops", leaving = "stepGravel", isSheathed = true,
  people = {
    stand("SmallCaterpillar", { on = "N1", when = caterpillar, feet = { 560, 600 },
      talk = "SideQuests/TheMeaningOfLife/Night1/Chew" }),
  },
  chalk = { coin = false },
  taps = { coin = { "City/Shops/Coin", when = "not Bool('City.Shops.TookTheCoin')" } },
  doors = { storeDoor = "GeneralStore", weaponDoor = "WeaponShopNight" },
  offers = { SetCoinOnSill = "coin" },
  objects = things,
  dress = { ground = { depth = 16.5 } },
  rules = {
    { on = "N1 N2", when = caterpillar, load = { "SmallCaterpillar" } },
    { on = "N2", when = caterpillar, show = "SmallCaterpillarNight2" },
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
