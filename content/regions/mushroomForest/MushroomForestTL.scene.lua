-- A cap lies upside down, full of rain, and on it a paper boat.
return include "regions/mushroomForest/clearing.lua" ("MushroomForestTL", {
  cast = { always = "Gale" },
  red = { 3, 4 },
  white = { 3 },
  fight = "TL",
  afterwards = "SideQuests/RedMushroomWhiteMushroom/RobertsFather",
  offers = { SetSnowMountain = "SnowMoutain -Rain" },
  taps = { boat = "MushroomForest/Boat" },
  dress = { boat = { Swaying = { degrees = 3, period = 3.1 } } },
  objects = { include "regions/mushroomForest/snowView.lua" },
  right = { { to = "MushroomForestCamp", step = "stepLeaves" } },
  backward = { { to = "MushroomForestBL", step = "stepLeaves" } },
})
