-- The gate stands open behind you, and nobody goes back through it. What is in the wheat watches who comes.
return include "regions/bloodMoon/road.lua" ("BloodMoonToWindMill", {
  left = { to = "BloodMoonToWindMill1_2", step = "stepGrass" },
})
