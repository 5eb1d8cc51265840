-- One stays up on her thread. Then one comes down, and another hangs higher still.
return include "minions/spawner.lua" ("Spider1_2Spawner", {
  { { "Spider", -0.3, -0.3, depth = 0.6 } },
  { { "Spider", 0.7 }, { "Spider", -1.2, 0.8, depth = 2 } },
})
