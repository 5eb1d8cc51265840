-- The first board: stand on a colour, and what has it comes home. Nobody can lose it.
return include "regions/castle/tower/groundPuzzle.lua" ("CastleTowerPuzzle2", {
  solved = 2000, from = "CastleTowerPuzzle1", to = "CastleTowerPuzzle3",
  circles = "...G..B..",
  knights = { { 0, "Nothing" } },
  pieces = { { "Helmet", "GB", 470, 232 }, { "Sword", "BG", 806, 232 } },
})
