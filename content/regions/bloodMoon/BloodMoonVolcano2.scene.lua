-- A laboratory half under lava, and a ghost who dusts. One sees what he wears, and the places where there is no dust.
local stage = "Int('TheMainStory.TheTimeTraveler')"

-- Wide calm circles; his elbow goes along a little.
local circles = include "places/clip.lua" (1.8, {
  x = { 0, 0, 0.45, 0.34, "InOutSine", 0.9, 0, "InOutSine", 1.35, -0.34, "InOutSine", 1.8, 0, "InOutSine" },
  y = { 0, 0.2, 0.45, 0, "InOutSine", 0.9, -0.2, "InOutSine", 1.35, 0, "InOutSine", 1.8, 0.2, "InOutSine" },
}, "again")

return include "places/place.lua" ("regions/bloodMoon/BloodMoonVolcano2", {
  isClear = true,
  taps = {
    desk = "TheTimeTraveler/BloodMoon/Volcano2/Card",
    card = "TheTimeTraveler/BloodMoon/Volcano2/Card",
    ghost = "TheTimeTraveler/BloodMoon/Volcano2/Ghost",
    clock = { run = [[
      Shift('clockHat', 0, 0.45, 0.25) Swing('clockHat', 14, 1) PlayOneShot('ding')
      wait 0.8
      Shift('clockHat', 0, -0.45, 0.25)
    ]] },
  },
  dress = include "regions/bloodMoon/embers.lua" ("regions/bloodMoon/BloodMoonVolcano2", {
    duster = { Animator = circles },
    ghost = { Swaying = { degrees = 0.6, period = 5 } },
    card = { active = true },
  }),
  cards = { SetCardActive = { "regions/bloodMoon/BloodMoonVolcano2CloseUps#bill", text = "BloodMoonVolcano2/Bill" } },
  left = { to = "BloodMoonVolcano", step = "stepGravel" },
})
