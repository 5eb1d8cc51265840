-- Silk: a piano, with the strings that somebody else is looking for.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle2", "SpiderLV1LV2_2_2", 1470, {
  says = "Guganza",
  waves = { {  -- somebody plays, and the notes hang on their strings
    { "SpiderLV2", -1.5, depth = 2, doing = "Listen" },
    { "SpiderSmall", -0.2, -0.7 }, { "SpiderSmall", 0.4, -0.4 }, { "SpiderSmall", 1, -0.1 },
    { "SpiderSmall", 1.6, 0.2 },
  } },
  dress = { strings = { Swaying = { degrees = 0.3, period = 3 } } },
  left = "MistForestMiddleMaze3", right = "MistForestMiddleBattle2_2", leaving = "stepWood",
})
