-- The nave by day: a ship upside down, and a blue spot of sun that visits another statue each day.
local stand = include "regions/city/townsfolk.lua" "day"
local farewell, goal, twins = "Int('SideQuests.Farewell')", "Int('SideQuests.UltimateGoal')", "Int('SideQuests.Twins')"
local rosebethWaits = "Bool('TheMainStory.TheMissingWoman.isRosebethAlive')"
  .. " and not Bool('TheMainStory.TheMissingWoman.isRosebethSentToMistForest')"
local tonic = "Int('SideQuests.TheMovingStatue.HairTonicTo')"
local statueThanks = "AddQuest('TheMovingStatue', 'TheMovingStatue_6') SetQuestSuccess('TheMovingStatue')"

return include "places/place.lua" ("regions/church/CathedralMain", {
  place = "Location/CathedralMain",
  cast = { D1 = "TheSaint", D4 = "TheSaint Meelia", D5 = "Laurel Yanny", D6 = "SmallDog BigDog" },
  people = {
    stand("TheSaint", { name = "TheSaintDay1", on = "D1", feet = { 690, 610 },
      talk = "TheMissingWoman/Day1/TheSaint" }),
    stand("TheSaint", { on = "D4", when = ("%s > 9 or %s >= 70"):format(farewell, goal), feet = { 640, 600 } }),
    stand("Meelia", { waits = true, feet = { 780, 610 }, talk = false }),  -- only while she asks him; then she goes
    stand("Yanny", { on = "D5", when = twins .. " > 299", feet = { 700, 610 }, talk = "SideQuests/Twins/Day5/Both" }),
    stand("Laurel", { on = "D5", when = twins .. " > 299", feet = { 820, 610 }, talk = "SideQuests/Twins/Day5/Both" }),
  },
  taps = {
    register = "City/Cathedral/Register",
    stoneMan = "SideQuests/TheMovingStatue/Day5/Statues", stoneDog = "SideQuests/TheMovingStatue/Day5/Statues",
  },
  cards = { SetRegister = { prefab = "menus/NameListOnBook" } },
  offers = { SetDay4TheSaintActive = "TheSaintHere", SetDay4MeeliaActive = "MeeliaHere", SetDay5Yanny = "YannyHere" },
  functions = {
    -- The dog stands behind the man as soon as nobody looks, and back again.
    StatuesQueue = {
      on = [[
        CloseEye(0.4)
        wait 0.8
        PlayOneShot('moveBrick') Shift('stoneDog', -8.5, 0, 0)
        wait 0.9
        OpenEye(0.4)
      ]],
      off = "PlayOneShot('moveBrick') Shift('stoneDog', 8.5, 0, 0.9)",
    },
  },
  rules = {
    {
      on = "D4", when = ("%s <= 9 and not (%s) and %s <= 10"):format(farewell, rosebethWaits, goal),
      talk = "SideQuests/Farewell/Day4/MeeliaStart", wait = 0,
    },
    { on = "D6", when = "Int('SideQuests.Backlash') >= 340", show = "openSky morningBeam fallenPlanks" },
    { on = "D6", when = tonic .. " == 0", show = "day6Vulture" },
    { on = "D6", when = tonic .. " == 1", show = "day6HumanStatue", run = statueThanks },
    { on = "D6", when = tonic .. " == 2", show = "day6DogStatue day6Dogs", run = statueThanks },
  },
  left = { { to = "CathedralConfession", step = "stepConcrete" } },
  backward = { { to = "Church", step = "stepConcrete", door = "doorMediumClose" } },
})
