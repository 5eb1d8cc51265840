return include "minions/spawner.lua" ("Spider2_3Spawner", {
  { { "Spider", -1.4 }, { "Spider", 1.5 } },
  { { "Spider", 0.05 }, { "Spider", -1.8 }, { "Spider", 1.9 } },
}, { hurry = 0.9 })
