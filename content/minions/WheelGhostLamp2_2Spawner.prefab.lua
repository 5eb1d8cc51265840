return include "minions/spawner.lua" ("WheelGhostLamp2_2Spawner", {
  { { "WheelMonster", 1.4 }, { "GhostLampMonster", -0.4, 0 } },
  { { "WheelMonster", 1.5 }, { "WheelMonster", -1.5 } },
})
