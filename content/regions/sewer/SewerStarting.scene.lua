-- The door that the mice use. One is asked to jump quietly.
local stage = "Int('TheMainStory.TheTimeTraveler')"
return include "regions/sewer/sewer.lua" ("SewerStarting", {
  place = "Location/SewerStarting",
  cast = { always = "Guganza" },
  taps = { doormat = "Castle/Sewer/Doormat" },
  saves = "bottle",
  rules = {
    { when = stage .. " < 1600", show = "lampInside", follows = true },  -- somebody has turned over
    { when = stage .. " < 1600", talk = "TheTimeTraveler/Night4/Sewer/SewerStarting/Start" },
  },
  forward = "Sewer1Mid",
})
