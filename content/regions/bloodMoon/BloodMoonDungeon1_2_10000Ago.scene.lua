-- The guardroom when the jail was new. Nobody has anything to guard yet, but one.
return include "regions/bloodMoon/tour.lua" ("BloodMoonDungeon1_2_10000Ago", {
  forward = "BloodMoonDungeon1_3_10000Ago",
})
