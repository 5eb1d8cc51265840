-- An iris without a monster.
return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterDark", { paper = "NightEye", toughness = 1.3, strength = 1.2 })
