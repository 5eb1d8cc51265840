-- A warder whom nobody relieved.
return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterBrown", { paper = "RustyEye", toughness = 1.15 })
