-- The beach an age ago. The tide only goes out, and Drake must be lying properly by dawn.
local here = "regions/bloodMoon/BloodMoonIsland1_1"
local stage = "Int('TheMainStory.TheTimeTraveler')"

return include "places/place.lua" (here, {
  isClear = true,
  cast = { always = "Drake" },
  saves = "bottle",
  dress = include "regions/sea/tide.lua" (here, {
    drakeInScene = { Standing = { who = "Drake" } },
    boat = { Swaying = { degrees = 1, period = 5 } },
  }),
  air = "bloodMoonSeaAmb",
  rules = {
    { when = stage .. " < 170", talk = "TheTimeTraveler/BloodMoon/Island/Island1_1" },
    { when = stage .. " >= 170", run = "Turn('drakeInScene', -86, 0) Shift('drakeInScene', -1.15, 0.3, 0)" },
  },
  functions = {
    -- He lies down, tries how it will look, and stays so.
    SetDrakeActive = {
      on = "Turn('drakeInScene', 0, 0)",
      off = [[
        wait 0.6
        Turn('drakeInScene', -86, 0.7) Shift('drakeInScene', -1.15, 0.3, 0.7)
        wait 1.2
        Swing('drakeInScene', 11, 1.6)
      ]],
    },
  },
  forward = { to = "BloodMoonIsland1_2", step = "stepGrass" },
})
