-- The mill at arm's length. The fence ends one post early, and behind it nothing begins.
local roadside = include "regions/road/roadside.lua"
local clip, pixel = include "places/clip.lua", include "places/pixel.lua"
local backlash, goal = "Int('SideQuests.Backlash')", "Int('SideQuests.UltimateGoal')"

-- Somebody falls past the cliff, slowly at first.
local falls = { ShiftingObj = { finalPos = { 7.2, -16, 16 }, delayTime = 0.2, time = 3.4, EaseType = "InQuad" } }

-- And somebody comes up again there, and doesn't stop.
local rises = {
  name = "rosebethRises", active = false, position = pixel.at(1130, 420, 12),
  Animator = clip(8, {
    x = { 0, 0, 2.6, -3, "InOutSine", 8, -9.5, "OutSine" },
    y = { 0, -9, 2.6, 2, "OutSine", 8, 6, "InOutSine" },
    scale = { 0, 1, 2.6, 1.1, 8, 0.4 },
  }),
  children = { {
    name = "Wings", picture = "regions/road/ToWindMill1_4#rosebethFalling", position = { 0, 0, 0 },
    Animator = clip(0.8, {
      rotation = { 0, 180, 0.8, 180 },
      scaleX = { 0, 1, 0.4, 0.7, 0.8, 1 },
      y = { 0, 0, 0.4, 0.25, 0.8, 0 },
    }, "again"),
  } },
}

return include "places/place.lua" ("regions/road/ToWindMill1_4", {
  place = "Location/Towindmill1_4",
  color = 1,
  cast = { D2 = "Warrior1 Warrior2", D3 = "Haruko", D4 = "TheSaint Witch", D6 = "Witch Meelia" },
  people = {
    {
      "Warrior1", name = "day2Warrior1", waits = true, feet = { 604, 564 }, depth = 4.6,
      size = 0.18, talk = "VedOvidIrezav/Day2/Warriors",
    },
    {
      "Warrior2", name = "day2Warrior2", waits = true, feet = { 704, 570 }, depth = 4.5,
      size = 0.18, talk = "VedOvidIrezav/Day2/Warriors",
    },
    {
      "Haruko", name = "day3Haruko", on = "D3", when = "Int('SideQuests.GoodToBeAlive') < 20",
      feet = { 872, 564 }, depth = 5.2,
      size = 0.18, talk = "SideQuests/GoodToBeAlive/Haruko",
    },
    {
      "TheSaint", name = "day4TheSaint", waits = true,
      feet = { 862, 560 },
      depth = 5.2, size = 0.189, talk = "SideQuests/Backlash/Day4/TheSaint",
    },
  },
  chalk = { gap = false },
  taps = { gap = "ToWindmill/ToWindmill1_4/Gap" },
  cards = {
    SetWarrantPanel = {
      "regions/road/ToWindMill1_4CloseUps#warrant", "regions/road/ToWindMill1_4CloseUps#warrantTurned",
    },
    SetWindmillCityPanel = "regions/road/ToWindMill1_4CloseUps#windmillCity",
    SetDay4SaintFallingPanel = "regions/road/ToWindMill1_4CloseUps#saintFalling",
    SetDay4RosebethFallingPanel = "regions/road/ToWindMill1_4CloseUps#rosebethFalling",
  },
  offers = {
    SetDay3Haruko = "day3Haruko", SetDay4TheSaint = "day4TheSaint", SetDay4TheSaintFalling = "saintFalling",
    SetDay4RosebethFalling = "rosebethFalling",
  },
  functions = { RosebethGoesUp = "Appear('rosebethRises', 0) PlayOneShot('WingsFlapping')" },
  dress = {
    wheat = { active = false },
    sails = roadside.sails,
    ribbon = { InTheWind = { lean = 40, height = 0.2 } },
    saintFalling = falls,
    rosebethFalling = falls,
  },
  objects = {
    roadside.wind, rises,
    roadside.wheat { { -70, 170, 704 } },
    roadside.poppies { { 208, 716 }, { 1120, 712 }, { 1214, 700 } },
  },
  rules = {
    roadside.evening,
    { on = "D2", when = "Int('TheMainStory.VedOvidIrezav') < 6", show = "day2Warrior1 day2Warrior2" },
    {
      on = "D4",
      when = "Within('SideQuests.Backlash', 20, 39) and " .. goal .. " <= 49",
      show = "day4TheSaint",
    },
    { on = "D4", when = goal .. " == 50", talk = "SideQuests/UltimateGoal/Day4/LieToRosebethToWindmill4" },
    { on = "D6", when = backlash .. " == 360", talk = "SideQuests/Backlash/Day6/ToWindMill1_4/Start" },
  },
  forward = { { on = "D6", to = "AirshipStation", step = "stepGrass" } },
  backward = {
    { on = "D2", when = "Int('TheMainStory.VedOvidIrezav') < 6", talk = "General/Investigate/NotDoneYet" },
    { on = "D3", when = "Int('SideQuests.GoodToBeAlive') == 20", to = "ToWindMill", step = "stepGrass" },
    { on = "D2 D3 D4 D6", to = "ToWindMill1_3", step = "stepGrass" },
  },
})
