-- Noon. An old man flies past and waves; if somebody waves back, his hat comes off.
return include "regions/desert/halfFerry.lua" ("MistForestDesert3", 150, {
  place = "Location/MistForestDesert3",
  cacti = { cactusGale = "Desert3Cactus1" },
  hat = 3.1, comes = "SlideIn('hat', -3.9, -0.1, 7)",
  functions = { MoveUFO = [[
    SlideIn('UFO', -16, -9, 2)
    wait 2
    Swing('UFO', 8, 4)
    wait 6
    Lift('UFO', 14, 2)
  ]] },
  -- The next noon it lands, and fits.
  rules = { {
    when = "Int('SideQuests.Cycle') >= 150 and Bool('SideQuests.Cycle.WavedBack')",
    run = "SlideIn('hat', 0, 0.6, 5)\nwait 5\nSwing('hat cactusFriend', 5, 1.5)",
  } },
  forward = { { to = "MistForestDesert3Sunset" } },
})
