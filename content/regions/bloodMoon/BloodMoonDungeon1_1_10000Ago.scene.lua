-- The first cell when the jail was new. The masons have gone to lunch without theirs.
return include "regions/bloodMoon/tour.lua" ("BloodMoonDungeon1_1_10000Ago", {
  forward = "BloodMoonDungeon1_2_10000Ago",
})
