-- Silk: a hat stand, his size.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle1", "Spider2_3", 1420, {
  says = "Guganza", isMirrored = true,
  place = "Location/MistForestMiddleBattle1",
  talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleBattleScene1", isTold = true,
  left = "MistForestMiddleMaze2", right = "MistForestMiddleBattle1_2", leaving = "stepWood",
})
