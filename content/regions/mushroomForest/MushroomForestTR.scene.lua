-- A ring of white mushrooms bows to a red one.
local bows = {}
for i = 1, 10 do bows["bow" .. i] = { Swaying = { degrees = 1.6, period = 5 + i % 4 * 0.3 } } end
return include "regions/mushroomForest/clearing.lua" ("MushroomForestTR", {
  red = { 5 },
  white = { 4, 5 },
  fight = "TR",
  offers = { SetSnowMountain = "SnowMoutain" },
  dress = bows,
  objects = { include "regions/mushroomForest/snowView.lua" },
  left = { { to = "MushroomForestCamp", step = "stepLeaves" } },
  backward = { { to = "MushroomForestBR", step = "stepLeaves" } },
})
