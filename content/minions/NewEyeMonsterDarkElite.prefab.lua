-- An iris without a monster, and more of it.
return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterDarkElite", { level = 3, paper = "NightEyeElite" })
