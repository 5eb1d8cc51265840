return include "minions/spawner.lua" ("SewerMouseGreenLV1EliteEyeDark2_3Spawner", {
  { { "CrazyMouseGreen", -1.3 }, { "CrazyMouseGreen", 1.2 } },
  { { "CrazyMouseGreen", -1.6 }, { "CrazyMouseGreen", 1.6 }, { "NewEyeMonsterDarkElite", 0.1, 0.3 } },
}, { hurry = 1 })
