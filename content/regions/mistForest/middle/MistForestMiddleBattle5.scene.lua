-- Silk: a bed, turned down on one side.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle5", "SpiderLV1LV2_2_3", 1850, {
  says = "Gale",
  waves = { { { "Spider", -0.9, depth = 0.6, doing = "Sleep" }, { "SpiderLV2", 1, depth = 0.9, doing = "Sleep" } } },
  left = "MistForestMiddleMaze5", right = "MistForestMiddleBattle5_2", leaving = "stepWood",
})
