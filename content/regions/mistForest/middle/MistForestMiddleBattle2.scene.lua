-- Silk: a piano, with the strings that somebody else is looking for.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle2", "SpiderLV1LV2_2_2", 1470, {
  says = "Guganza", isMirrored = true,
  dress = { strings = { Swaying = { degrees = 0.3, period = 3 } } },
  left = "MistForestMiddleMaze3", right = "MistForestMiddleBattle2_2", leaving = "stepWood",
})
