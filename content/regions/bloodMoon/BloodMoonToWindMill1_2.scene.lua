-- A meadow without cows. The doormat lies there already, and an umbrella rolls about.
return include "regions/bloodMoon/road.lua" ("BloodMoonToWindMill1_2", {
  dress = { umbrella = { Swaying = { degrees = 7, period = 5.2 } } },
  signs = { doormat = { { "BloodMoon/Doormat", 1000, 531, width = 70, ink = "#f4dfc8" } } },
  forward = { to = "BloodMoonToWindMill1_3", step = "stepGrass" },
  backward = { to = "BloodMoonToWindMill", step = "stepGrass" },
})
