-- The same, an evening later. The second time two cacti hold hands.
return include "regions/desert/halfFerry.lua" ("MistForestDesert3Sunset", 160, {
  cacti = { cactusGale = "Desert3SunsetCactus1", cactusFriend = "Desert3SunsetCactus2" },
  hat = 1.85,
  rules = {
    { when = "Int('SideQuests.Cycle') >= 170 and Bool('SideQuests.Cycle.WavedBack')", show = "hat" },
  },
  forward = { { to = "MistForestDesert3Night" } },
})
