return include "minions/spawner.lua" ("CaterpillarSandSpawner", {
  { { "CaterpillarSand", 0.2 } },
  { { "CaterpillarSand", -1.35 }, { "CaterpillarSand", 1.25 } },
})
