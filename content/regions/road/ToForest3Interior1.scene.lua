-- The left half of the red house: half a table, sawn off by the wall.
local dead = "Bool('IsDead.VascoKillsOni')"
return include "places/place.lua" ("regions/road/ToForest3Interior1", {
  place = "Location/ToForest3Interior1",
  cast = { always = "SmallCaterpillar" },
  people = {
    {
      "SmallCaterpillar", name = "day4CaterPillarInScene", on = "D4", when = "not Bool('IsDead.smallCaterPillar')",
      feet = { 770, 508 }, depth = 4, size = 0.126, talk = "ToForest3Interior1/Caterpillar",
    },
  },
  chalk = { hideCoin = false, brokenChickenToy = false },
  taps = {
    oniDead = "ToForest3Interior1/Oni", hideCoin = "ToForest3Interior1/Coin",
    brokenChickenToy = "ToForest3Interior1/ChickToy",
  },
  dress = {
    hideCoin = include "places/coins.lua" ("ToForest3Interior1GoodBeToAlive", "hideCoin", "BeforeTheTable"),
    flies = { Swaying = { degrees = 7, period = 0.9 } },
  },
  objects = { { prefab = "screen/Dust" }, { name = "BeforeTheTable", position = { 0.2, -1, 0 } } },
  rules = {
    { when = dead, show = "oniDead", run = "StopAllBGM() Set('TheMainStory.TheMissingWoman.isOniAlive', false)" },
    { on = "D5", when = dead, show = "magots" },
    { when = "Int('SideQuests.GoodToBeAlive') >= 260", show = "hideCoin" },
    {
      when = "Bool('IsDead.Vasco') and not Item('BrokenChickToy', 'isAcquired')", show = "brokenChickenToy",
      follows = true,
    },
  },
  backward = { { to = "ToMistForest3", step = "stepGravel", door = "doorSmallClose" } },
})
