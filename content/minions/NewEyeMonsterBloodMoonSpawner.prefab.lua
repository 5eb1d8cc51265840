-- They come out of the fields, some of them from far away.
return include "minions/spawner.lua" ("NewEyeMonsterBloodMoonSpawner", {
  { { "NewEyeMonsterBloodMoon", -0.8, 0.1 }, { "NewEyeMonsterBloodMoon", 1.7, 0.3, depth = 1.2 } },
  { { "NewEyeMonsterBloodMoon", 0.9, 0 }, { "NewEyeMonsterBloodMoon", -0.7, 0.3, depth = 0.8 },
    { "NewEyeMonsterBloodMoon", -2.4, 0.5, depth = 1.8 } },
})
