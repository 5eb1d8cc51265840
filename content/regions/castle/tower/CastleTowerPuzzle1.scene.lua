-- The lid of the box in which one stands. The rules have been torn out.
local stage = "Int('TheMainStory.TheTimeTraveler')"
return include "places/place.lua" ("regions/castle/tower/CastleTowerPuzzle1", {
  place = "Location/CastleTowerPuzzle1",
  isClear = true,
  cast = { always = "Guganza" },
  saves = "bottle",
  dress = { thunder = {} },
  objects = { { name = "Storm", Thunderstorm = { lights = { "thunder" } } } },
  rules = { { when = stage .. " < 1900", talk = "TheTimeTraveler/Night4/CastleTowerPuzzle/CastleTowerPuzzle1/Start" } },
  forward = "CastleTowerPuzzle2",
  leaving = "stepStone",
})
