-- The same, an evening later.
return include "regions/desert/halfFerry.lua" ("MistForestDesert3Sunset", 160, {
  cacti = { cactusGale = "Desert3SunsetCactus1", cactusFriend = "Desert3SunsetCactus2" },
  rules = {
    { when = "Int('SideQuests.Cycle') >= 160", show = "cactusHands" },
    { when = "Int('SideQuests.Cycle') < 160", hide = "cactusHands" },
  },
  forward = { { to = "MistForestDesert3Night" } },
})
