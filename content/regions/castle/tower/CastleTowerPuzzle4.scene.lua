-- The third board: a thing goes to the first whom it fits. Look before you move.
return include "regions/castle/tower/groundPuzzle.lua" ("CastleTowerPuzzle4", {
  solved = 2200, from = "CastleTowerPuzzle3", to = "CastleTowerPuzzle5",
  circles = "...G..R.B",
  knights = { { 0, "SwordOnly" }, { 2, "SwordOnly" } },
  pieces = { { "Helmet", "GB", 816, 158 }, { "Helmet", "RG", 462, 158 } },
})
