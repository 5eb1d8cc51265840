-- The same by night, with a light in the ferry, unless somebody has blown it out.
local stage = "Int('SideQuests.Cycle')"
local drawing = "regions/desert/MistForestDesert3Night"
return include "regions/desert/halfFerry.lua" ("MistForestDesert3Night", 170, {
  isNight = true,
  cacti = { cactusGale = "Desert3NightCactus1" },
  cards = { SetShipPanel = { drawing .. "#shipPanel", over = drawing .. "#cakeFlame" } },
  objects = { include "regions/desert/lid.lua" },
  functions = {
    SetMorning = "Tint('cactusGale cactusFriend cactusHands', '#ffd8b0', 2)",
    SetBlackSceenInScene = {
      on = "Appear('Lid', 0) Cue('Lid', 'Down')", off = "Cue('Lid', 'Up')\nwait 1\nVanish('Lid', 0)",
    },
  },
  forward = {
    { to = "MistForestDesert3", when = stage .. " < 200" },
    { to = "MistForestDesert3Cycle", when = stage .. " >= 200" },
  },
})
