-- Silk: a garden gate. Whoever goes through it shuts it behind him.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle3", "SpiderLV1LV2_2_2", 1600, {
  says = "Gale",
  waves = {  -- one at a time, please
    { { "Spider", 0.1, depth = 0.6, doing = "Knit" } },
    { { "SpiderLV2", 0.1, depth = 0.6 } },
  },
  place = "Location/MistForestMiddleBattle3",
  cast = { always = "Gale Guganza Joe" },
  talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleBattleScene3",
  company = { Gale = { 1010, 516 }, Guganza = { 470, 527 }, Joe = { 930, 536 } },
  forward = "MistForestMiddleMaze4", leaving = "stepSand",
})
