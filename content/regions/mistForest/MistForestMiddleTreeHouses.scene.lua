-- A bridge with a knot for each who fell. The only way down is a basket.
local stage = "Int('TheMainStory.VedOvidIrezav')"
local houses = "VedOvidIrezav/Day4/MistForestTown/MiddleTreeHouses/"
local near = "regions/mistForest/MistForestMiddleTreeHousesCloseUps#"

return include "places/place.lua" ("regions/mistForest/MistForestMiddleTreeHouses", {
  air = "treeTownAmb",
  place = "Location/MistForestMiddleTreeHouses",
  isClear = true,
  cast = { always = "Guganza Gale" },
  chalk = {
    knots = false, elderDoor = { 1040, 480, 120 }, fountain = { 646, 356, 120, shape = "ground", depth = 10.4 },
  },
  taps = { knots = houses .. "Bridge" },
  cards = {
    SetTreeHouseBridgePanel = near .. "treeHouseBridgePanel",
    SetTreeHousePanel = { near .. "treeHousePanel", over = near .. "treeHouseThread" },
  },
  exact = "fountain",  -- round it is mist
  dress = { navigatorsBeam = include "regions/mistForest/sorry.lua" },
  rules = {
    { run = "Drop('rope basket', -2.6, 2)" },
    { when = stage .. " == 700", talk = houses .. "JustLeftElderRoom", wait = 2 },
    { when = stage .. " >= 500", show = "navigatorsBeam" },
  },
  doors = {
    elderDoor = { to = "MistForestMiddleTreeHousesElderRoom", step = "stepWood", door = "doorSmallOpen" },
    fountain = { to = "MistForestFountain", step = "stepWood" },
    basket = { to = "MistForestBottomTreeHouses", run = "Shift('rope basket', 0, -2.1, 2)", step = "reelIn", walk = 1 },
  },
  leaving = "stepGrass",
})
