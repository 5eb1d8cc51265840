return include "minions/spawner.lua" ("NewEyeMonsterDarkSpawner", {
  { { "NewEyeMonsterDark", 0.2, 0.1 } },
  { { "NewEyeMonsterDark", -1.3, 0.2 }, { "NewEyeMonsterDark", 1.4, 0 } },
})
