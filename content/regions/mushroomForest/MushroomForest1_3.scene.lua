-- Wet footprints as large as tables. All lead to the cave, none back.
return include "regions/mushroomForest/joesPath.lua" ("MushroomForest1_3", {
  spawner = "MushroomElite2_2",
  forward = "MushroomForest1_4",
  backward = "MushroomForest1_2",
})
