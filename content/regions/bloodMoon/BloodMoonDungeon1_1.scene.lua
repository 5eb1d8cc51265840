-- Your cell an age ago. Drake gives the tour, beside his own bones.
local stage = "Int('TheMainStory.TheTimeTraveler')"
local halves = "TheTimeTraveler/BloodMoon/Dungeon/Dungeon1_1_BrokenDoor"

return include "regions/bloodMoon/tour.lua" ("BloodMoonDungeon1_1", {
  cast = { always = "Drake" },
  title = "TheTimeTraveler/BloodMoon/Dungeon/Dungeon1_1", below = 110,
  dress = { drakeInScene = { Standing = { who = "Drake" } } },
  rules = {
    { hide = "drakeInScene" },  -- he comes when he is announced, and is always a room ahead afterwards
    { when = "Within('TheMainStory.TheTimeTraveler', 110, 119)", talk = halves },
  },
  functions = {
    SetDrakeInSceneActive = {
      on = "SlideIn('drakeInScene', 0, -2.4, 0.5)",
      off = ([[
        WalkOut('drakeInScene', -3.4, 0, 1.2)
        wait 1.3
        if %s < 120 then Talk('%s') end
      ]]):format(stage, halves),
    },
  },
  taps = { bones = "BloodMoon/Looking/Bones" },
  forward = { arrow = stage .. " >= 110", to = "BloodMoonDungeon1_2" },
})
