return include "minions/spawner.lua" ("NewEyeMonsterBrownSpawner", {
  { { "NewEyeMonsterBrown", 0.2, 0.1 } },
  { { "NewEyeMonsterBrown", -1.3, 0.2 }, { "NewEyeMonsterBrown", 1.4, 0 } },
})
