-- An altar of spectacles, from people who had seen enough. The eye in the middle has picked out the best pair.
local clip = include "places/clip.lua"
local forest = "Int('TheMainStory.VedOvidIrezav')"
local dress = { hung = { Swaying = { degrees = 1.4, period = 6 } } }
for i = 1, 7 do
  dress["glint" .. i] = { Animator = clip(7, { scale = { 0, 0, i - 1, 0, i - 0.7, 1, i - 0.2, 0 } }, "again") }
end
return include "places/place.lua" ("regions/mistForest/middle/MistForestMiddleRelic", {
  air = "mistHighAmb",
  place = "Location/MistForestMiddleRelic",
  isClear = true,
  finds = include "regions/mistForest/middle/finds.lua".eyes,
  taps = { spectacles = { of = "Glass" }, hung = { of = "Glass" } },
  dress = dress,
  rules = { { when = forest .. " <= 2049", talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleRelic" } },
  left = "MistForestMiddleMaze6",
  leaving = "stepStone",
})
