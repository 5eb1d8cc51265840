-- Above the basket. The whole town sees one off, with handkerchiefs, as if one went to sea.
local rope = "Int('SideQuests.Cycle')"
local waves = { streamers = { Swaying = { degrees = 1, period = 5 } },
  handkerchief3b = { Swaying = { degrees = 20, period = 2.6 } } }
for i, period in ipairs { 0.9, 1.2, 0.76, 1.3, 0.7, 1.04 } do
  waves["handkerchief" .. i] = { Swaying = { degrees = 15 + i, period = period } }
end

return include "places/place.lua" ("regions/mistForest/middle/MistForestMiddleMaze1", {
  air = "mistDeepAmb",
  place = "Location/MistForestMiddleMaze1",
  cast = { always = "MistForestElder MistForestHypnotist MistForestShopOwner Guganza Baguer Gale Joe" },
  saves = "bottle",
  taps = { bollards = { of = "Wood" }, streamers = { of = "Paper" } },
  dress = waves,
  functions = { Boing = "CameraBoing() PlayOneShot('boing') Guganza_Jump()" },
  rules = { { when = "Int('TheMainStory.VedOvidIrezav') <= 1349",
    talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleMaze1" } },
  forward = "MistForestMiddleMaze2",
  backward = { to = "MistForestMiddleTreeHousesElderRoom", arrow = rope .. " >= 40" },
  leaving = "stepStone",
})
