-- The guardroom when the jail was new. Nobody has anything to guard yet, but one.
return include "regions/bloodMoon/tour.lua" ("BloodMoonDungeon1_2_10000Ago", {
  dress = { mortarDust = { Drifting = { by = { -0.2, 0.06, 0 }, period = 12 } } },
  forward = "BloodMoonDungeon1_3_10000Ago",
})
