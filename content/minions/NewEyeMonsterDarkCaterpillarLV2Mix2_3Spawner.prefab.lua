return include "minions/spawner.lua" ("NewEyeMonsterDarkCaterpillarLV2Mix2_3Spawner", {
  { { "CaterpillarLV2", -0.9 }, { "NewEyeMonsterDark", 1.2, 0.15 } },
  { { "CaterpillarLV2", 0.2 }, { "NewEyeMonsterDark", -1.7, 0.2 }, { "NewEyeMonsterDark", 1.9, 0.1 } },
})
