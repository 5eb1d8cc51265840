-- A meadow without cows. The doormat lies there already, and an umbrella rolls about.
return include "regions/bloodMoon/road.lua" ("BloodMoonToWindMill1_2", {
  dress = { umbrella = { Swaying = { degrees = 7, period = 5.2 } } },
  forward = { to = "BloodMoonToWindMill1_3", step = "stepGrass" },
  backward = { to = "BloodMoonToWindMill", step = "stepGrass" },
})
