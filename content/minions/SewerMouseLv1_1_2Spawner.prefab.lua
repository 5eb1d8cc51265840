return include "minions/spawner.lua" ("SewerMouseLv1_1_2Spawner", {
  { { "CrazyMouse", 0.1 } },
  { { "CrazyMouse", -1.3 }, { "CrazyMouse", 1.2 } },
})
