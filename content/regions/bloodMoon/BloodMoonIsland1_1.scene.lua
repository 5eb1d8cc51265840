-- The beach an age ago. The tide only goes out, and Drake must be lying properly by dawn.
local here = "regions/bloodMoon/BloodMoonIsland1_1"
local stage = "Int('TheMainStory.TheTimeTraveler')"

return include "places/place.lua" (here, {
  isClear = true,
  cast = { always = "Drake" },
  dress = include "regions/sea/tide.lua" (here, {
    drakeInScene = { Standing = { who = "Drake" } },
    boat = { Swaying = { degrees = 1, period = 5 } },
  }),
  rules = {
    { when = stage .. " < 170", talk = "TheTimeTraveler/BloodMoon/Island/Island1_1" },
    { when = stage .. " >= 170", run = "Turn('drakeInScene', -86, 0)" },
  },
  functions = {
    -- He lies down, tries two positions, and stays as he will be found.
    SetDrakeActive = {
      on = "Turn('drakeInScene', 0, 0)",
      off = [[
        wait 0.6
        Turn('drakeInScene', -78, 0.7)
        wait 1.3
        Turn('drakeInScene', -96, 0.4)
        wait 0.9
        Turn('drakeInScene', -86, 0.4)
      ]],
    },
  },
  forward = { to = "BloodMoonIsland1_2", step = "stepGrass" },
})
