-- The farmer's death holds a child's hand. There is no child on it.
return include "regions/bloodMoon/lastNight.lua" ("BloodMoonChurch", {
  dead = {
    "farmerDeath", inScene = "farmerDeathInScene", death = "farmersDeath", talk = "Farmer",
  },
  signs = include "regions/city/bellPulls.lua".signs,
  left = { to = "BloodMoonFountain", step = "stepGravel" },
  right = { to = "BloodMoonShops", step = "stepGravel" },
})
