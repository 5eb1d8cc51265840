-- The first fight of all.
return include "minions/spawner.lua" ("NewEyeMonsterSpawner", {
  { { "NewEyeMonster", 0.2, 0.1 } },
  { { "NewEyeMonster", -1.3, 0.2 }, { "NewEyeMonster", 1.4, 0 } },
})
