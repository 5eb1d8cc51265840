-- Two chairs, and one of them is for nobody. The way up begins at the hatch, for whoever can say who is going.
local stage = "Int('TheMainStory.VedOvidIrezav')"
local room = "VedOvidIrezav/Day4/MistForestTown/MiddleTreeHouses/ElderRoom/"
local isCaterpillarHere = stage .. " >= 850 and not Bool('IsDead.smallCaterPillar')"
local isElderHere = stage .. " < 1650"

return include "places/place.lua" ("regions/mistForest/MistForestMiddleTreeHousesElderRoom", {
  air = "treeHouseAmb",
  place = "Location/MistForestMiddleTreeHousesElderRoom",
  cast = { always = "MistForestElder SmallCaterpillar Guganza" },
  people = {
    {
      "MistForestElder", when = isElderHere, pose = "sits", feet = { 566, 604 }, depth = 4.2, size = 0.36,
      talk = room .. "Exit",
    },
    -- Nobody else ever may sit on the better chair.
    {
      "SmallCaterpillar", name = "smallCaterpillarInScene", when = isCaterpillarHere .. " and " .. stage .. " < 2200",
      feet = { 334, 490 }, depth = 4.3, size = 0.144, talk = room .. "Caterpillar",
    },
    {
      "SmallCaterpillar", name = "smallCaterpillarOnFloor", when = isCaterpillarHere .. " and " .. stage .. " >= 2200",
      feet = { 250, 630 }, depth = 4, size = 0.144, talk = room .. "Caterpillar",
    },
  },
  taps = {
    hatch = { room .. "Exit", when = isElderHere },
    betterChair = { of = "Cloth" }, plainChair = { of = "Wood" }, ends = { of = "Paper" },
  },
  chalk = { hatch = { 856, 88, 190, 96, shape = "frame" } },  -- not round the light that falls through it
  -- Between its legs one sees the floor, and there a tap means the elder, who sits on it.
  exact = "plainChair",
  functions = {
    SetRopeActive = { on = "Drop('rope', 4, 0.5) OpenHatch()", off = "Vanish('rope', 0) OpenHatch()" },
    PullTheRopeUp = "Shift('rope', 0, 1.6, 2.6) PlayOneShot('reelIn')",
  },
  rules = {
    { when = stage .. " <= 699", talk = room .. "FirstTime" },
    {
      when = isCaterpillarHere .. " and " .. isElderHere .. " and Int('SideQuests.TheMeaningOfLife') <= 99",
      talk = "SideQuests/TheMeaningOfLife/Day4/ElderRoom/SmallCaterpillarTalkToElder",
    },
    { when = stage .. " >= 1300", show = "rope" },
    { when = stage .. " >= 2200", hide = "betterChair", show = "ends" },  -- it has gone up before him
    { when = stage .. " == 2200", talk = room .. "AfterKillingSpider" },
  },
  forward = {
    { at = { 856, 500 }, arrow = stage .. " >= 2500", talk = room .. "MoveToTheTop" },
    { at = { 856, 500 }, arrow = stage .. " >= 1300", to = "MistForestMiddleMaze1" },
    { at = { 856, 500 }, after = "OpenHatch", to = "MistForestMiddleMaze1" },
  },
  backward = { to = "MistForestMiddleTreeHouses", door = "doorSmallClose" },
  leaving = "stepGrass",
})
