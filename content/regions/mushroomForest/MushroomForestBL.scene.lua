-- Little doors are painted on the stems. One is real.
return include "regions/mushroomForest/clearing.lua" ("MushroomForestBL", {
  red = { 2 },
  white = { 1, 2 },
  nods = { "giant1", "giant3", "giant4" },
  fight = "BL",
  taps = { door = "MushroomForest/Door" },
  forward = { { to = "MushroomForestTL", step = "stepLeaves" } },
  right = { { to = "MushroomForestBR", step = "stepLeaves" } },
})
