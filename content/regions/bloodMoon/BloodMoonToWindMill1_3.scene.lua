-- A grave, open and swept, and of your length.
return include "regions/bloodMoon/road.lua" ("BloodMoonToWindMill1_3", {
  forward = { to = "BloodMoonToWindMill1_4", step = "stepGravel" },
  backward = { to = "BloodMoonToWindMill1_2", step = "stepGravel" },
})
