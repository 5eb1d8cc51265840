return include "minions/spawner.lua" ("MushroomElite2_2Spawner", {
  { { "Mushroom", -1.2 }, { "Mushroom", 1.2 } },
  { { "MushroomElite", 0.9 }, { "Mushroom", -1.4 } },
})
