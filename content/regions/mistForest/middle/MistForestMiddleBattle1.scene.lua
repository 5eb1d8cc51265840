-- Silk: a hat stand, his size.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle1", "Spider2_3", 1420, {
  says = "Guganza",
  waves = { { { "Spider", 0.9, doing = "Knit" }, { "Spider", -1.2, depth = 1.6, doing = "Knit" } } },
  place = "Location/MistForestMiddleBattle1",
  talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleBattleScene1", isTold = true,
  left = "MistForestMiddleMaze2", right = "MistForestMiddleBattle1_2", leaving = "stepWood",
})
