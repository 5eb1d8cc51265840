-- For practice: they throw, and it doesn't hurt.
return include "minions/spawner.lua" ("NewEyeMonsterTutorialNoDamageSpawner", {
  { { "NewEyeMonsterTutorialNoDamage", 0.2, 0.1 } },
  { { "NewEyeMonsterTutorialNoDamage", 0.2, 0.1 } },
})
