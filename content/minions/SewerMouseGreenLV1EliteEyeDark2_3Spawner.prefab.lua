return include "minions/spawner.lua" ("SewerMouseGreenLV1EliteEyeDark2_3Spawner", {
  { { "CrazyMouseGreen", -1.3 }, { "CrazyMouseGreen", 1.2 } },
  { { "CrazyMouseGreen", -1.7 }, { "CrazyMouseGreen", 1.35 }, { "NewEyeMonsterDarkElite", -0.15, 0.3 } },
})
