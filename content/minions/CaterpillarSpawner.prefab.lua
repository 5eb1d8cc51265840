return include "minions/spawner.lua" ("CaterpillarSpawner", {
  { { "Caterpillar", 0.2 } },
  { { "Caterpillar", -1.35 }, { "Caterpillar", 1.25 } },
})
