-- A warder whom nobody relieved. His fans hold longer than those in the jail, and he waits less.
return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterBrown", {
  paper = "RustyEye",
  figures = { attackCD = 1.2, AHP = 160, BHP = 160, CHP = 160 },
})
