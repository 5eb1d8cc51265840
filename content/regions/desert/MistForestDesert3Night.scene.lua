-- The same by night, with a light in the ferry, unless somebody has blown it out.
local stage = "Int('SideQuests.Cycle')"
local drawing = "regions/desert/MistForestDesert3Night"
return include "regions/desert/halfFerry.lua" ("MistForestDesert3Night", 170, {
  isNight = true,
  cacti = { cactusGale = "Desert3NightCactus1" },
  hat = 0.6,
  cards = { SetShipPanel = { drawing .. "#shipPanel", over = drawing .. "#cakeFlame" } },
  dress = { ferryDark = {} },
  objects = { include "regions/desert/lid.lua" },
  functions = {
    -- One of them comes up again, and lights the whole sky.
    Hiccup = "PlayOneShot('StarBlink') Appear('stars', 0.1)\nwait 1.2\nVanish('stars', 1)",
    BlowOutTheCandle = [[
      PlayOneShot('windBlow') Vanish('CloseUps/Cards/cakeFlame', 0)
      wait 0.5
      Appear('ferryDark', 0) Vanish('ferry', 0)
    ]],
    SetMorning = "Tint('cactusGale cactusFriend cactusHands', '#ffd8b0', 2)",
    SetBlackSceenInScene = {
      on = "Appear('Lid', 0) Cue('Lid', 'Down')", off = "Cue('Lid', 'Up')\nwait 1\nVanish('Lid', 0)",
    },
  },
  rules = {
    { when = "Bool('SideQuests.Cycle.DrankTheStars')", hide = "stars" },
    { when = stage .. " >= 170 and Bool('SideQuests.Cycle.BlewOutTheCandle')", show = "ferryDark", hide = "ferry" },
    { when = stage .. " >= 170 and Bool('SideQuests.Cycle.WavedBack')", show = "hat" },
  },
  forward = {
    { to = "MistForestDesert3", when = stage .. " < 200" },
    { to = "MistForestDesert3Cycle", when = stage .. " >= 200" },
  },
})
