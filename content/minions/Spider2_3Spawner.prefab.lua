-- One before, one far behind; then one between two who weave on.
return include "minions/spawner.lua" ("Spider2_3Spawner", {
  { { "Spider", -0.9 }, { "Spider", 2.1, depth = 2.2 } },
  { { "Spider", 0.1 }, { "Spider", -2, depth = 1.6 }, { "Spider", 2.3, depth = 2.2 } },
})
