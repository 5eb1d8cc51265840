-- The third board: a thing goes to the first whom it fits. Look before you move.
return include "regions/castle/tower/groundPuzzle.lua" ("CastleTowerPuzzle4", {
  solved = 2200, from = "CastleTowerPuzzle3", to = "CastleTowerPuzzle5",
  circles = "...G..R.B",
  knights = { { 0, "SwordOnly" }, { 2, "SwordOnly" } },
  -- Both pieces of chalk write at once.
  functions = { WriteTheScore = "Vanish('score4711', 0.4) Appear('score4712', 0.8) PlayOneShot('writeIn')" },
  rules = { { when = "Int('TheMainStory.TheTimeTraveler') >= 2200", show = "score4712", hide = "score4711" } },
  pieces = { { "Helmet", "GB", 816, 158 }, { "Helmet", "RG", 462, 158 } },
})
