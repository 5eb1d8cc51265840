-- The first cell when the jail was new. The masons have gone to lunch without theirs.
return include "regions/bloodMoon/tour.lua" ("BloodMoonDungeon1_1_10000Ago", {
  dress = { mortarDust = { Drifting = { by = { 0.2, 0.06, 0 }, period = 11 } } },
  forward = "BloodMoonDungeon1_2_10000Ago",
})
