-- The fourth board: both want the square with the tea. One has to step back.
return include "regions/castle/tower/groundPuzzle.lua" ("CastleTowerPuzzle5", {
  solved = 2300, from = "CastleTowerPuzzle4", to = "CastleTowerPuzzle6",
  circles = ".....G...",
  knights = { { 2, "HelmetOnly", 905 }, { 8, "SwordOnly", 1000 } },
  pieces = { { "Sword", "RG", 470, 232 }, { "Helmet", "BG", 806, 232 } },
})
