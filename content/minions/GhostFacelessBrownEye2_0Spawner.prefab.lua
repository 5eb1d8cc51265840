return include "minions/spawner.lua" ("GhostFacelessBrownEye2_0Spawner", {
  { { "GhostFacelessMonster", -0.6 }, { "NewEyeMonsterBrown", 1.7, 0.3 } },
})
