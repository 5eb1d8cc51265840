-- Noon. An old man flies past and waves; if somebody waves back, his hat comes off, and needs the whole day to come down.
local stage, waved = "Int('SideQuests.Cycle')", "Bool('SideQuests.Cycle.WavedBack')"
return include "regions/desert/halfFerry.lua" ("MistForestDesert3", 150, {
  place = "Location/MistForestDesert3",
  cacti = { cactusGale = "Desert3Cactus1" },
  functions = { MoveUFO = [[
    SlideIn('UFO', -16, -9, 1.2)
    wait 1.3
    Swing('UFO', 8, 3)
    wait 5
    Lift('UFO', 14, 2)
  ]] },
  rules = { { when = stage .. " >= 150 and " .. waved, run = "wait 3\nDrop('hat', 3, 4)" } },
  forward = { { to = "MistForestDesert3Sunset" } },
})
