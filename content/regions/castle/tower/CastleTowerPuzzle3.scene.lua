-- The second board: a blow turns a thing to its other side.
return include "regions/castle/tower/groundPuzzle.lua" ("CastleTowerPuzzle3", {
  solved = 2100, from = "CastleTowerPuzzle2", to = "CastleTowerPuzzle4",
  circles = "...G.B...",
  knights = { { 0, "SwordOnly" }, { 2, "SwordOnly" } },
  rules = { { when = "Int('TheMainStory.TheTimeTraveler') >= 2100", show = "track1 track2" } },
  pieces = { { "Helmet", "BG", 470, 232 }, { "Helmet", "BG", 806, 232 } },
})
