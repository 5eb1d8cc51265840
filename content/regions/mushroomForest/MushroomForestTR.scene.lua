-- A ring of white mushrooms bows to a red one. They spring back when somebody brushes past.
local bows = { king = { InTheWind = { lean = 8, height = 2.4, stiffness = 24 } } }
for i = 1, 10 do bows["bow" .. i] = { InTheWind = { lean = 20, height = 1, stiffness = 40 + i % 4 * 9 } } end
return include "regions/mushroomForest/clearing.lua" ("MushroomForestTR", {
  red = { 5 },
  white = { 4, 5 },
  fight = "TR",
  offers = { SetSnowMountain = "SnowMoutain -Rain" },
  dress = bows,
  taps = { king = "MushroomForest/King" },
  objects = { include "regions/mushroomForest/snowView.lua" },
  left = { { to = "MushroomForestCamp", step = "stepLeaves" } },
  backward = { { to = "MushroomForestBR", step = "stepLeaves" } },
})
