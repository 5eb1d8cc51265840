-- The cliff path: a rod fishes alone, and two boots wait for their feet.
local here = "regions/island/Island1_2"
local gull = include "regions/island/gull.lua" (here)
return include "places/place.lua" (here, {
  place = "Island1_2",
  color = 1,
  cast = { always = "Vasco Meelia" },
  taps = {
    rod = "Island/Cliff/Rod",
    boots = "Island/Cliff/boots",
    bucket = "Island/Cliff/bucket",
    arch = "Island/Cliff/House",
  },
  chalk = { rod = { 362, 592, 130 } },  -- its line goes on below the picture
  exact = "rod arch",  -- between rod and line is the sea, and before the arch a meadow
  dress = include "regions/sea/tide.lua" (here, {
    rod = { Swaying = { degrees = 0.9, period = 4.6 } },
    sail = { Drifting = { by = { 1.2, 0, 0 }, period = 60 }, Swaying = { degrees = 3, period = 4 } },
  }),
  objects = { gull("gull1", -0.6, 1.2, 0), gull("gull2", 0.4, 1.6, 7) },
  rules = { { when = "Int('TheMainStory.LeaveTheIsland') == 20", talk = "Vasco_Island" } },
  left = "Island1_1",
  right = { to = "Island1_3", at = { 1214, 462 } },
  leaving = "stepGrass",
})
