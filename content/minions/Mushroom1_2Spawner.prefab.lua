return include "minions/spawner.lua" ("Mushroom1_2Spawner", {
  { { "Mushroom", 0.1 } },
  { { "Mushroom", -1.2 }, { "Mushroom", 1.2 } },
})
