-- Somebody's drawing of one. It can't mean it.
return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterTutorialNoDamage", {
  paper = "PencilEye",
  figures = { shadowMissleDamage = 0, shadowMissleBlockDamage = 0 },
})
