-- Two chairs, and one of them is for nobody. The way up begins at the hatch, for whoever can say who is going.
local stage = "Int('TheMainStory.VedOvidIrezav')"
local room = "VedOvidIrezav/Day4/MistForestTown/MiddleTreeHouses/ElderRoom/"
local isCaterpillarHere = stage .. " >= 850 and not Bool('IsDead.smallCaterPillar')"

return include "places/place.lua" ("regions/mistForest/MistForestMiddleTreeHousesElderRoom", {
  place = "Location/MistForestMiddleTreeHousesElderRoom",
  cast = { always = "MistForestElder SmallCaterpillar Guganza" },
  people = {
    { "MistForestElder", when = stage .. " < 1650", eyes = { 566, 372 }, depth = 4.2, size = 0.38 },
  },
  taps = { hatch = room .. "Exit" },
  functions = { SetRopeActive = { on = "Drop('rope', 4, 0.5)", off = "Vanish('rope', 0)" } },
  rules = {
    { when = stage .. " <= 699", talk = room .. "FirstTime" },
    { when = isCaterpillarHere .. " and Int('SideQuests.TheMeaningOfLife') <= 99", talk = "SideQuests/TheMeaningOfLife/Day4/ElderRoom/SmallCaterpillarTalkToElder" },
    { when = stage .. " >= 1300", show = "rope" },
    { when = stage .. " == 2200", talk = room .. "AfterKillingSpider" },
  },
  forward = {
    { arrow = stage .. " >= 2500", talk = room .. "MoveToTheTop" },
    { arrow = stage .. " >= 1300", to = "MistForestMiddleMaze1" },
  },
  backward = { to = "MistForestMiddleTreeHouses", step = "stepGrass", door = "doorSmallClose" },
})
