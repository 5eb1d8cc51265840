-- Whoever ran finds him at the fire already. His shadow reaches across the sand: he has kept a place.
return include "regions/desert/night.lua" ("MistForestDesert2RunAway1", {
  taps = { bed = { of = "Cloth" } },
  feet = { 1016, 556 }, depth = 6.3, size = 2, state = 3,
  functions = { ReachOut = "Shift('shadow', -0.35, 0, 1.5)" },  -- as far as the blanket
})
