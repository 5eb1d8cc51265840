-- Beneath the kitchen: steam, a knife on a board, somebody who hums, and after a while a rope with a bow.
local has_rope = "Int('TheMainStory.TheTimeTraveler') >= 1700"
return include "regions/sewer/sewer.lua" ("SewerUnderKitchen", {
  place = "Location/SewerUnderKitchen",
  skull = false,
  taps = {
    menu = "TheTimeTraveler/Night4/Sewer/Menu", hole = "TheTimeTraveler/Night4/Sewer/Rope", rope = "TheTimeTraveler/Night4/Sewer/Climb",
  },
  reads = { Parchment = "SewerUnderKitchen/Menu" },
  dress = { foot = {}, steam = { Swaying = { degrees = 1.5, period = 6 } } },
  functions = {
    SetRope = {
      on = [[
        wait 0.4
        Drop('foot', 0.8, 0.3)
        wait 0.3
        Drop('rope', 5, 0.5) PlayOneShot('landedPaper')
        wait 0.6
        Swing('rope', 4, 1.5)
      ]],
      off = "Vanish('rope foot', 0)",
    },
  },
  rules = { { hide = "rope foot" }, { when = has_rope, show = "rope foot" } },
  backward = "SewerExit",
})
