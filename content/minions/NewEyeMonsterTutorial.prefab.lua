-- Somebody's drawing of one.
return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterTutorial", { paper = "PencilEye" })
