-- Beneath the kitchen: steam, a knife on a board, somebody who hums, and after a while a rope with a bow.
local night = "TheTimeTraveler/Night4/Sewer/"
return include "regions/sewer/sewer.lua" ("SewerUnderKitchen", {
  place = "Location/SewerUnderKitchen",
  skull = false,
  chalk = { hole = false, rope = { 640, 446, 160, 110, shape = "circle" } },
  taps = { menu = night .. "Menu", hole = night .. "Rope", rope = night .. "Climb" },
  reads = { Parchment = "SewerUnderKitchen/Menu" },
  dress = { steam = { Swaying = { degrees = 1.5, period = 6 } } },
  air = "castleKitchenAmb",
  functions = {
    SetRope = {
      on = [[
        wait 0.4
        Appear('feet', 0.2)
        wait 0.3
        Drop('rope', 5, 0.5) PlayOneShot('landedPaper')
        wait 0.6
        Swing('rope', 4, 1.5)
      ]],
      off = "Vanish('rope feet', 0)",
    },
  },
  rules = { { when = "Int('TheMainStory.TheTimeTraveler') < 1700", hide = "rope feet" } },
  backward = "SewerExit",
})
