-- Silk: a chest of drawers. One of them isn't quite shut.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle1_3", "SpiderLV1LV2_2_2", 1450, {
  says = "Gale",
  dress = {
    warmHole = { Swaying = { degrees = 0.6, period = 5 } },
    coins = include "places/coins.lua" ("MistForestMiddleBattle1_3", "coins", "OnTheRoad", { count = 7 }),
  },
  objects = { { name = "OnTheRoad", position = { 0.2, -1, 0 } } },
  rules = { { when = "Int('TheMainStory.VedOvidIrezav') < 1450", hide = "coins" } },
  after = "Appear('coins', 0.5)",
  left = "MistForestMiddleBattle1_2", right = "MistForestMiddleMaze3", leaving = "stepWood",
})
