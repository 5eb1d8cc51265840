-- One, as large as a door. Then one comes down behind the other.
return include "minions/spawner.lua" ("Spider1_2Spawner", {
  { { "Spider", -0.5 } },
  { { "Spider", 0.8 }, { "Spider", -1.7, depth = 2 } },
})
