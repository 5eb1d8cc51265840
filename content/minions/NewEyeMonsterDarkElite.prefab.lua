-- An iris without a monster, and more of it.
return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterDarkElite",
  { level = 3, toughness = 1.4, paper = "NightEyeElite" })
