return include "minions/spawner.lua" ("NewEyeMonsterBloodMoonSpawner", {
  { { "NewEyeMonsterBloodMoon", -1.2, 0.2 }, { "NewEyeMonsterBloodMoon", 1.3, 0 } },
  { { "NewEyeMonsterBloodMoon", -1.5, 0 }, { "NewEyeMonsterBloodMoon", 0.1, 0.22 },
    { "NewEyeMonsterBloodMoon", 1.7, 0 } },
}, { hurry = 1.5 })
