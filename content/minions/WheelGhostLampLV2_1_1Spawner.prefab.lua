return include "minions/spawner.lua" ("WheelGhostLampLV2_1_1Spawner", {
  { { "WheelMonsterLV2", 1.1 } },
  { { "GhostLampLV2", 0.4, -0.1 } },
})
