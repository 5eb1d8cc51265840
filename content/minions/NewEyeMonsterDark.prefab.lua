-- An iris without a monster.
return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterDark", { paper = "NightEye" })
