return include "minions/spawner.lua" ("SewerMouseLV1_2_3Spawner", {
  { { "CrazyMouse", -1.3 }, { "CrazyMouse", 1.2 } },
  { { "CrazyMouse", -0.2 }, { "CrazyMouse", -1.8 }, { "CrazyMouse", 1.35 } },
})
