-- A corridor painted on a wall, and a knight who guards it. His shadow is there before him.
local isFree = "Int('TheMainStory.TheTimeTraveler') >= 2500"

return include "places/place.lua" ("regions/castle/tower/CastleTowerKnightBossBG", {
  isClear = true,
  place = "Location/CastleTowerKnightBossBG",
  air = "castleTowerAmb",
  dress = {
    KnightShadow = { Swaying = { degrees = 0.7, period = 4.6 } },
    candle = { Swaying = { degrees = 0.5, period = 1.3 } },
    thunder = {}, lightningBolt = {},
  },
  objects = { { name = "Storm", Thunderstorm = { bolt = "lightningBolt", lights = { "thunder" } } } },
  rules = { { when = isFree, hide = "KnightShadow" } },
  forward = { to = "CastleTowerStairs", arrow = isFree },
  backward = { to = "CastleTowerPuzzle6", arrow = isFree },
  leaving = "stepStone",
})
