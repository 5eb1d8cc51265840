-- The town's own fountain: the hero in stone, with a spoon.
local trade = include "places/trade.lua"

return include "places/place.lua" ("regions/mistForest/MistForestFountain", {
  air = "treeTownAmb",
  place = "Location/MistForestFountain",
  chalk = { fountain = {} },
  dress = {
    fountain = { Collider2D = { fit = "picture", isTrigger = true }, Tap = call("Wishes", "UILogicFountain.Open") },
    pigeon = { KeepsAnEye = { reach = 0.03, turns = true } },
    jets = { Swaying = { degrees = 0.4, period = 1.3 } },
  },
  objects = { trade("Wishes", "MakeAWish", "UILogicFountain") },
  backward = { to = "MistForestMiddleTreeHouses" },
  leaving = "stepWood",
})
