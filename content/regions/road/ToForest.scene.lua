-- The other gate: walking sticks lean on its wall, and the wind turns golden.
local roadside = include "regions/road/roadside.lua"
local coin = include "regions/city/tossedCoin.lua"
local lost = include "places/lost.lua"
local dogs = "SideQuests/HeroDogs/Day5/ToMistForest/Again"
return include "places/place.lua" ("regions/road/ToForest", {
  place = "Location/ToForest",
  color = 1,
  cast = { D4 = "Gale", D5 = "SmallDog BigDog" },
  people = {
    -- From the coats on she comes along.
    { "Gale", on = "D4", when = "Int('TheMainStory.VedOvidIrezav') < 150", feet = { 452, 616 }, depth = 4.6,
      size = 0.198, talk = "VedOvidIrezav/Day4/ToForest/GaleAgain" },
    { "SmallDog", on = "D5", when = "Int('SideQuests.HeroDogs') >= 10", feet = { 556, 640 }, depth = 4.6, size = 0.153,
      talk = dogs },
    { "BigDog", on = "D5", when = "Int('SideQuests.HeroDogs') >= 10", feet = { 652, 622 }, depth = 4.8, size = 0.171,
      talk = dogs },
  },
  chalk = {
    gate = { 942, 638, 210, depth = 5.4 },
    flowerOpen = { 272, 626, 80, 80, shape = "circle" },  -- round its head: the stem ends below the picture
  },
  taps = {
    gate = { "ToForest/MoveToCity", to = "CityMorning" }, sticks = "ToForest/Sticks", flower = "ToForest/Flower",
    flowerOpen = "ToForest/Flower",
  },
  cards = { SetFlowerPanel = "regions/road/ToForestCloseUps#flowerPanel" },
  dress = {
    flower = { InTheWind = { lean = 20 } },
    flowerOpen = { InTheWind = { lean = 20 } },
    flag = { Swaying = { degrees = 2.4, period = 1.9 } },
  },
  functions = coin.functions,
  objects = { roadside.wind, { prefab = "screen/Leaves" }, coin.object },
  rules = {
    { on = "D4", when = "Int('TheMainStory.VedOvidIrezav') <= 99", talk = "VedOvidIrezav/Day4/ToForest/Gale" },
    {
      on = "D5", when = "Bool('SideQuests.HeroDogs.isGivenInvisibleBlanket') and Int('SideQuests.HeroDogs') <= 99",
      talk = "SideQuests/HeroDogs/Day5/ToMistForest/Start",
    },
    { on = "D5", run = lost("HeroDogs", "not Bool('SideQuests.HeroDogs.isGivenInvisibleBlanket')") },
  },
  left = { { to = "ToMistForest2", step = "stepGravel", run = "ShutGate()" } },
})
