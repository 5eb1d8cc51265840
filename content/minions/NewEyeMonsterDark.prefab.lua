-- An iris without a monster. Its fans are as tough as the brown one's.
return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterDark", {
  paper = "NightEye",
  strength = 1.1,
  figures = { attackCD = 1.2, AHP = 175, BHP = 175, CHP = 175 },
})
