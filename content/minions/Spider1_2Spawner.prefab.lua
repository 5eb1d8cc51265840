return include "minions/spawner.lua" ("Spider1_2Spawner", {
  { { "Spider", 0.1 } },
  { { "Spider", -1.4 }, { "Spider", 1.5 } },
}, { hurry = 0.9 })
