-- Night 5: the waterfall runs up into the sky, and whoever fights there goes with it. Green night, then space, then a
-- gilt heaven whose gate is the prison door in gold.
local view = include "places/view.lua"
-- One of the views above the island. Its parts wait unseen until the way up comes to them.
local function above(name, drawing, parts)
  local dress = {}
  for part in parts:gmatch "%S+" do dress[part] = { active = false } end
  return view(name, drawing, dress, { patient = true })
end
-- Small things that pass by there; the panel below begins and ends them.
local function passing(name, at, what, o)
  o.playOnShow, o.looping, o.shape = false, o.looping ~= false, "box"
  o.pictures = {}
  for one in what:gmatch "%S+" do o.pictures[#o.pictures + 1] = one:find "/" and one or "regions/island/passing#" .. one end
  return { name = name, position = at, ParticleSystem = o }
end
local fadesIn = { "#ffffff00", "#ffffff", "#ffffff", "#ffffff", "#ffffff00" }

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
  "sky/cloud5", "sky/cloud6", "sky/fogFlyingToOuterSpace",
  "space/space", "space/planet1", "space/planet2", "space/planet3", "heaven/heaven",
  "heaven/fogFlyingToHeaven",
}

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
    -- The sky is there once more, hand in hand. Then it lets go.
    LetGoOfOneAnother = [[
      Appear('bg/aurora', 1.5)
      wait 2.5
      Vanish('bg/aurora', 0.6) Tell('LettingGo', 'ParticleSystem.Play', true)
      Appear('PeopleRain', 0)
    ]],
    TurnAuroraOff = "Vanish('bg/aurora', 2)",
    -- Behind the black the hand has found somebody, and the sky is empty.
    ShowAFewMomentsLaterText = [[
      BlackScreen(true) ShowCaption('AFewMomentsLater')
      wait 1.5
      Vanish('bg/saintHand bg/aurora yourHand', 0)
    ]],
    -- He pulls, you pull, and nobody gets anywhere.
    PullEachOther = [[
      Appear('bg/saintHand', 0.6) Appear('yourHand', 0) SlideIn('yourHand', 0, -4, 0.9)
      wait 1.1
      Shift('bg/saintHand yourHand', 0, 0.5, 0.5)
      wait 0.7
      Shift('bg/saintHand yourHand', 0, -0.9, 0.6)
      wait 0.8
      Shift('bg/saintHand yourHand', 0, 0.4, 0.5)
    ]],
    ShowMoreMomentsLaterText = "BlackScreen(true) ShowCaption('MoreMomentsLater')",
    TextOff = "HideCaption() BlackScreen(false)",
  },
  backward = {
    { after = "ShowMovementToBeachNight", to = "ToBeachNight", step = "stepGrass" },
    { after = "ShowMovementToIslandBeachNight", to = "IslandBeachNight", step = "stepGrass" },
  },
  objects = {
    above("heaven", "regions/island/IslandNightHeaven", [[heaven rings frame nextGate gateLeft gateRight tower1 tower2
      stairs gateCloud1 gateCloud2 gateCloud3 gateCloud4]]),
    above("space", "regions/island/IslandNightSpace", "space planet1 planet2 planet3 frame flatEarth waterfall"),
    view("sky", "regions/island/IslandNightSky", {}, { active = false }),
    view("bg", "regions/island/IslandNight", island),
    -- By now it looks just like his.
    {
      name = "yourHand", active = false, picture = "regions/island/IslandNight#saintHand",
      sprite = { color = "#ffc8b0" },
      position = include "places/pixel.lua".at(812, 622, 2.95), rotation = { 0, 0, 180 }, scale = 1.2,
    },

    passing("SpeedLines", { 0, 9, 4 }, "speed", {
      rate = 60, extent = { 16, 1 }, depth = 5, angle = -90, spread = 0, aligned = true, life = 1.2,
      speed = { 14, 22 }, size = { 1.2, 2.6 }, colors = { "#ffffffa0", "#d8fff0d0" },
    }),
    passing("WhoHasLetGo", { 0, 7, 7 }, "letGo", {
      rate = 0.5, extent = { 15, 1 }, depth = 4, angle = -90, spread = 8, life = 7, speed = { 2, 3 }, size = { 0.7, 1.1 },
      turn = { -180, 180 }, spin = { -70, 70 },
    }),
    -- Where the chains of the sky have hung, each for himself.
    passing("LettingGo", { 17, 13, 27 }, "comesDown1 comesDown2", {
      looping = false, burst = 24, duration = 0.1, extent = { 30, 7 }, depth = 1, angle = -90, spread = 30,
      life = { 9, 14 }, speed = { 0.5, 1.6 }, size = { 3, 3.8 }, turn = { -20, 20 }, spin = { -10, 10 },
      flutter = 1, gravity = 0.03,
    }),
    include "regions/island/peopleRain.lua" (0),
    passing("FromTheIsland", { 0, 7, 5 }, "clod1 clod3 clod2 clod3", {
      looping = false, duration = 11, rate = 1.5, extent = { 13, 1 }, depth = 4, angle = -90, spread = 6, life = 6,
      speed = { 2.4, 4 }, size = { 0.8, 1.6 }, turn = { -20, 20 }, spin = { -25, 25 },
    }),
    passing("FallingStars", { 0, 8, 24 }, "fallingStar", {
      rate = 0.6, extent = { 40, 8 }, depth = 4, angle = -60, spread = 10, aligned = true, life = { 1, 1.8 },
      speed = { 12, 20 }, size = { 2, 3.6 }, colorOverLife = fadesIn,
    }),
    passing("LeftUpThere", { 0, 0, 9 }, "shoe spoon mug umbrella alarmClock", {
      rate = 0.32, extent = { 15, 7 }, depth = 3, angle = 10, spread = 40, life = { 14, 18 }, speed = { 0.2, 0.5 },
      size = { 0.6, 0.9 }, turn = { -180, 180 }, spin = { -16, 16 }, world = false, colorOverLife = fadesIn,
    }),
    passing("HeavenDust", { 0, 2.5, 4 }, "screen/motes#feather screen/motes#mote screen/motes#mote screen/motes#mote", {
      rate = 7, extent = { 13, 6 }, depth = 5, angle = -90, spread = 30, life = { 5, 8 }, speed = { 0.2, 0.5 },
      size = { 0.08, 0.24 }, flutter = 1, spin = { -20, 20 }, colors = { "#fffbe8", "#ffe08a" }, colorOverLife = fadesIn,
    }),
    {
      name = "Above",
      RollingSky = { sheets = rolling },
      UILogicIslandNight = {
        bg = "bg", auroraRoot = "bg/aurora", saintHand = "bg/saintHand",
        leftBehind = { "bg/sky", "bg/frame", "bg/curtainLeft", "bg/curtainRight", "bg/upwards" },
        rollingSky = "Above", windLine = "SpeedLines",
        sky = "sky", fogFlyingToOuterSpace = "sky/fogFlyingToOuterSpace",
        skyParticle = "WhoHasLetGo", earthParticle = "FromTheIsland",
        outerSpace = { "space/space", "space/planet1", "space/planet2", "space/planet3", "space/frame" },
        flatEarth = { "space/flatEarth", "space/waterfall" },
        outerSpaceParticle = "FallingStars", inOuterSpaceParticle = "LeftUpThere",
        heaven = { "heaven/heaven", "heaven/rings", "heaven/frame" },
        fogFlyingToHeaven = "heaven/fogFlyingToHeaven", heavenDust = "HeavenDust",
        gate = { "heaven/nextGate", "heaven/gateLeft", "heaven/gateRight" },
        gateLeft = "heaven/gateLeft", gateRight = "heaven/gateRight",
        gateClouds = { "heaven/gateCloud1", "heaven/gateCloud2", "heaven/gateCloud3", "heaven/gateCloud4" },
        towersAndStairs = { "heaven/tower1", "heaven/tower2", "heaven/stairs" },
      },
    },
  },
})
