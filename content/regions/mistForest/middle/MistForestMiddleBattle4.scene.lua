-- Silk: stairs to where nobody has woven a floor yet.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle4", "Spider2_3", 1700, {
  says = "Guganza",
  waves = { {
    { "SpiderSmall", -1.4, -0.7 }, { "Spider", 0, -0.4, depth = 1 }, { "Spider", 1.6, 0.2, depth = 2 },
  } },
  cast = { always = "Gale Guganza Joe" },
  company = { Gale = { 1010, 516 }, Guganza = { 1110, 547 }, Joe = { 930, 536 } },
  forward = "MistForestMiddleBattle4_2", leaving = "stepSand",
})
