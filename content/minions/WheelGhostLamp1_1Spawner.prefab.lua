return include "minions/spawner.lua" ("WheelGhostLamp1_1Spawner", {
  { { "WheelMonster", 1.1 } },
  { { "GhostLampMonster", 0.4, -0.1 } },
})
