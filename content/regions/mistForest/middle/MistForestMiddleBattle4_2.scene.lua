-- Silk: a cradle.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle4_2", "SpiderLV1LV2_2_3", 1750, {
  says = "Gale", isMirrored = true,
  left = "MistForestMiddleBattle4", right = "MistForestMiddleMaze5", leaving = "stepWood",
})
