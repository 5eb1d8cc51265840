-- The spider queen's nest: she has laid for two. Later that day the elder sits there himself, beside a glider.
local queen, traveller = "Int('TheMainStory.VedOvidIrezav')", "Int('TheMainStory.TheTimeTraveler')"
local isEvening = traveller .. " >= 600"
local near = "regions/mistForest/top/MistForestTopMaze2CloseUps#"

return include "places/place.lua" ("regions/mistForest/top/MistForestTopMaze2", {
  air = "mistHighAmb",
  isClear = true,
  place = "Location/MistForestTopMaze2",
  cast = { always = "Guganza Gale Joe" },
  people = { { "MistForestElder", when = isEvening, eyes = { 494, 346 }, depth = 4.92, size = 0.3 } },
  cards = {
    SetSpiderQueenInPanelActive = near .. "spiderQueenInPanel",
    SetBloodInPanleActive = near .. "bloodInPanel",
  },
  taps = { nest = { of = "Wood" }, lid = { of = "Metal" } },
  dress = {
    clouds2 = { Drifting = { by = { 0.5, 0, 0 }, period = 26 } },
    steam = { Swaying = { degrees = 3, period = 3.4 } },
  },
  rules = {
    { when = "not (" .. isEvening .. ")", show = "steam" },  -- by the evening it has gone cold
    { when = isEvening, show = "sunsetBG betterChair hangGlider", hide = "morningBG" },
    {
      when = isEvening .. " and " .. traveller .. " < 800",
      talk = "TheTimeTraveler/Day4/MistForestTop/Maze2/ElderTalk",
    },
  },
  fights = {
    {
      when = queen .. " < 2200", boss = "SpiderQueen",
      talk = "VedOvidIrezav/Day4/MistForestTop/Maze2/DoneKillingSpiderQueen",
    },
  },
  backward = { to = "MistForestTopMaze1", arrow = queen .. " < 2500" },
  leaving = "stepWood",
})
