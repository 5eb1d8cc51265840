-- Silk: a cradle.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle4_2", "SpiderLV1LV2_2_3", 1750, {
  says = "Gale",
  waves = { { { "SpiderLV2", -1, depth = 1.4, doing = "Listen" }, { "Spider", 1.3, depth = 1.6, doing = "Sleep" } } },
  left = "MistForestMiddleBattle4", right = "MistForestMiddleMaze5", leaving = "stepWood",
})
