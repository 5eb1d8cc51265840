-- A felled mushroom; its rings count ten thousand. That is where one fights.
return include "regions/mushroomForest/joesPath.lua" ("MushroomForest1_2", {
  spawner = "MushroomCaterpillarlv2Mix2_2",
  dress = { shafts = { Swaying = { degrees = 0.8, period = 9 } } },
  forward = "MushroomForest1_3",
  backward = "MushroomForest1_1",
})
