-- Night 5: the waterfall runs up into the sky, and whoever fights there goes with it. Green night, then space, then a
-- gilt heaven whose gate is the prison door in gold.
local view = include "places/view.lua"
local function still(name) return { [name] = { active = false } } end
local function both(...)
  local all = {}
  for _, part in ipairs { ... } do for name, dress in pairs(part) do all[name] = dress end end
  return all
end

local island = {
  aurora = { Drifting = { by = { 0.8, 0.4, 0 }, period = 11 } },
  curtainLeft = { Drifting = { by = { 0.04, 0, 0 }, period = 2.6 } },
  curtainRight = { Drifting = { by = { 0.04, 0, 0 }, period = 3.1 } },
  upwards = { Drifting = { by = { 0, 0.2, 0 }, period = 4 } },
  boulder = { Swaying = { degrees = 0.35, period = 6 } },
  sea = { sprite = { material = "Water" }, Water = {} },
  saintHand = { Swaying = { degrees = 1.2, period = 5 } },
}
-- What passes by on the way up, and above each of them the same once more.
local rolling = {
  "sky/sky", "sky/dolls1", "sky/dolls2", "sky/waterfall", "sky/cloud1", "sky/cloud2", "sky/cloud3", "sky/cloud4",
  "sky/cloud5", "sky/cloud6",
  "space/space", "space/planet1", "space/planet2", "space/planet3", "heaven/heaven",
}
local later = both(still "tower1", still "tower2", still "stairs", still "gateLeft", still "gateRight",
  still "gateCloud1", still "gateCloud2",
  still "gateCloud3", still "gateCloud4")

-- Three roads lead here. On each he waits, but not on each one has to fight him: that depends on how it ends, which is
-- settled before. The stage moves on as soon as somebody speaks, for whoever falls in the fight comes back to it.
local ending, isTaken = "Int('TheMainStory.TheSaintEnd')", "Bool('SideQuests.UltimateGoal.TakeMeeliaToTheSaint')"
local ultimate, backlash = "Int('SideQuests.UltimateGoal')", "Int('SideQuests.Backlash')"
local farewell = "Int('SideQuests.Farewell')"
local talks = "SideQuests/%s/Night5/IslandNight%s"
local function meets(when, talk, run) return { when = when, run = run, wait = 0, talk = talk } end

-- After his last words one can go, or somebody else speaks.
local function saint(when, words, seconds, talk)
  return {
    when = when, begins = "StartTheSaintBoss", boss = "TheSaintBoss", run = "RemoveInsertedBGM() StopAllBGM()",
    won = ([[
      Say('%s', %g)
      if Int('SideQuests.UltimateGoal') == 180 then Set('SideQuests.UltimateGoal', 200) end
      if Int('SideQuests.Farewell') == 200 then Set('SideQuests.Farewell', 220) end
      wait 4
    ]]):format(words, seconds) .. (talk and "" or "ShowMovementToIslandBeachNight()"),
    wait = 4, talk = talk,
  }
end

return include "places/place.lua" ("regions/island/IslandNight", {
  isClear = true,
  picture = false,
  place = "Location/IslandNight",
  cast = { always = "Meelia TheSaint LizardMan Witch Vasco Yanny" },
  rules = {
    { when = ultimate .. " == 180 or " .. backlash .. " == 240 or " .. farewell .. " == 200",
      run = "StartTheSaintBoss()" },
    { when = ultimate .. " > 180 or " .. farewell .. " > 200", run = "ShowMovementToIslandBeachNight()" },
    { when = ultimate .. " ~= 160 and " .. backlash .. " ~= 220 and " .. farewell .. " ~= 180", hide = "bg/aurora" },
    meets(backlash .. " == 220", talks:format("Backlash", "/Start")),
    meets(ultimate .. " == 160 and " .. isTaken, talks:format("UltimateGoal", "/KidnapMeelia")),
    meets(ultimate .. " == 160 and not " .. isTaken, talks:format("UltimateGoal", "/NotKidnapMeelia"),
      "Set('SideQuests.UltimateGoal', " .. ending .. " == 0 and 180 or 200)"),
    meets(farewell .. " == 180", talks:format("Farewell", ""),
      "Set('SideQuests.Farewell', " .. ending .. " == 0 and 200 or 220)"),
  },
  fights = {
    saint(ending .. " < 4", "TheSaintBossDeadCommon", 3.5),
    saint(ending .. " == 4", "TheSaintBossUltimateGoal", 3),
    saint(ending .. " == 5", "TheSaintBossDeadBacklash", 3, talks:format("Backlash", "/End")),
  },
  functions = {
    SetSaintHand = "Appear('bg/saintHand', 1)",
    TurnAuroraOff = "Vanish('bg/aurora', 2)",
    ShowAFewMomentsLaterText = "BlackScreen(true) ShowCaption('AFewMomentsLater')",
    ShowMoreMomentsLaterText = "BlackScreen(true) ShowCaption('MoreMomentsLater')",
    TextOff = "HideCaption() BlackScreen(false)",
  },
  backward = {
    { after = "ShowMovementToBeachNight", to = "ToBeachNight", step = "stepGrass" },
    { after = "ShowMovementToIslandBeachNight", to = "IslandBeachNight", step = "stepGrass" },
  },
  objects = {
    view("heaven", "regions/island/IslandNightHeaven", later, { active = false, patient = true }),
    view("space", "regions/island/IslandNightSpace", both(still "flatEarth", still "waterfall"),
      { active = false, patient = true }),
    view("sky", "regions/island/IslandNightSky", still "windLine", { active = false }),
    view("bg", "regions/island/IslandNight", island),
    {
      name = "Above",
      RollingSky = { sheets = rolling },
      UILogicIslandNight = {
        bg = "bg", sky = "sky", outerSpace = "space", heaven = "heaven", auroraRoot = "bg/aurora",
        saintHand = "bg/saintHand",
        rollingSky = "Above", windLine = "sky/windLine", fogFlyingToOuterSpace = "sky/fogFlyingToOuterSpace",
        fogFlyingToHeaven = "heaven/fogFlyingToHeaven", flatEarth = { "space/flatEarth", "space/waterfall" },
        heavenDust = "heaven/heavenDust",
        gateLeft = "heaven/gateLeft", gateRight = "heaven/gateRight",
        gateClouds = { "heaven/gateCloud1", "heaven/gateCloud2", "heaven/gateCloud3", "heaven/gateCloud4" },
        leftBehind = { "bg/sky", "bg/frame", "bg/curtainLeft", "bg/curtainRight", "bg/upwards" },
        towersAndStairs = { "heaven/tower1", "heaven/tower2", "heaven/stairs" },
      },
    },
  },
})
