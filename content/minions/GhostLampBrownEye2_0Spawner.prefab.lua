return include "minions/spawner.lua" ("GhostLampBrownEye2_0Spawner", {
  { { "GhostLampMonster", -0.9, -0.1 }, { "NewEyeMonsterBrown", 1.3, 0.2 } },
})
