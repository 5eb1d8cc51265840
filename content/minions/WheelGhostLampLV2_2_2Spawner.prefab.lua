return include "minions/spawner.lua" ("WheelGhostLampLV2_2_2Spawner", {
  { { "WheelMonsterLV2", 1.4 }, { "GhostLampLV2", -0.4, 0 } },
  { { "WheelMonsterLV2", 1.5 }, { "WheelMonsterLV2", -1.5 } },
})
