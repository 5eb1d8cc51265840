-- Where the shadow of the mill passes over a grave without a name. On the third day a ninja comes down this road.
local roadside = include "regions/road/roadside.lua"
local main, stone = "TheMainStory.TheOrientalWarrior", "SideQuests.TheAmazingStone"

-- The sun stands behind the sails, so their shadow sweeps over the ground towards us: it turns on a flat disc.
local flat = 0.36
local sweep = { rig = { states = { Turn = { loop = true, clip = { length = 7, tracks = {
  ["."] = { rotation = { 0, -62, 7, 74, "Linear" } },
  ["Upright/sailShadow"] = { alpha = { 0, 0, 1.6, 1, 5.4, 1, 7, 0 } },
} } } } } }
local function shadow(drawing)
  return {
    name = "Ground", scale = { 1, flat, 1 }, position = { -1.78, -1.31, 5.9 },
    children = { { name = "Sweep", Animator = sweep, children = {
      {
        name = "Upright",
        scale = { 1, 1 / flat, 1 },
        children = { { name = "sailShadow", picture = drawing .. "#sailShadow", position = { 0, 0, 0 } } },
      },
    } } },
  }
end

-- The same road to somebody who fights a ninja in it: it lies over the other and is faded in, the sky last.
local ink, inkSky = {}, {}
for i, group in ipairs(include "regions/road/ToWindMill1_3Ink.atlas.lua".groups) do
  if not group.hidden and group.name ~= "box" then
    table.insert(group.depth >= 30 and inkSky or ink, {
      name = "Ink" .. i, picture = "regions/road/ToWindMill1_3Ink#" .. group.name,
      sprite = { order = 50, color = "#ffffff00" },
      WindmillFans = group.name == "sails" and roadside.sails.WindmillFans or nil,
    })
  end
end
table.insert(ink, 1, { name = "ninjaBG", children = inkSky })

-- The road has two looks, one in the sun and one in ink, each with a fog of its own: mist, and dark puffs. A burst of
-- ninja smoke hides the change to ink.
local function fog(name, o)
  for word, value in pairs {
    order = 60, looping = true, ahead = 6, shape = "box", extent = { 15, 0.7 }, life = { 6, 9 }, speed = { 0.1, 0.3 },
    angle = 0, spread = 20,
  } do o[word] = value end
  return { name = name, position = { 0, -1.7, 4 }, ParticleSystem = o }
end
local mist = fog("scene1Fog", {
  pictures = { "screen/motes#smoke" }, rate = 2, size = { 4, 8 }, colors = { "#fff4dc", "#f0f4ff" },
  colorOverLife = { "#ffffff00", "#ffffff70", "#ffffff00" },
})
local puffs = fog("scene2Fog", {
  playOnShow = false, pictures = { "minions/scraps#puff2" }, rate = 6, size = { 1.6, 3.2 },
  colors = { "#8a5cd0", "#6a3cb0" }, colorOverLife = { "#ffffff00", "#ffffff30", "#ffffff00" },
})
local burst = { name = "Scene2TransitionPS", position = { 0, -1.4, 2.6 }, ParticleSystem = {
  order = 70, playOnShow = false, pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, burst = 160,
  duration = 0.1, shape = "box", extent = { 3, 1 }, angle = 90, spread = 180, life = { 0.7, 2 }, speed = { 2, 22 },
  drag = 3, gravity = 0.3, size = { 0.15, 2 }, colors = { "#3a1c6a", "#5a2c98", "#24104a" },
  sizeOverLife = { 0.4, 1, 0.7 }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
} }

-- They had come first. Each can be cut.
local function caterpillar(name, x, y, size)
  local parts = {}
  for _, part in ipairs { "body5", "body4", "body3", "body2", "body1", "head", "lips" } do
    parts[#parts + 1] = {
      name = part, picture = "minions/caterpillar#" .. part, layer = "Flesh",
      Collider2D = { fit = "picture" }, Body2D = {},
    }
  end
  return {
    name = name,
    position = { x, y, 4.6 },
    scale = size,
    Swaying = { degrees = 1.6, period = 1.7 + size },
    children = parts,
  }
end

-- They come when somebody is back from the shrine, or when a talk calls them.
local function shrineGuards(fight)
  fight.on, fight.spawner, fight.music = "D2", "NewEyeMonsterTutorial", "islandMinion"
  fight.run = "Set('" .. main .. "', 30) ShowSideLBTutorial(true)"
  return fight
end

return include "places/place.lua" ("regions/road/ToWindMill1_3", {
  cast = { D2 = "Yanny", D3 = "Ninja", D4 = "Witch", D6 = "SmallCaterpillar Guganza" },
  people = {
    roadside.rosebeth(40, { 740, 564 }),
    {
      "Yanny", name = "YannyWaits", on = "D2", when = "Int('" .. main .. "') < 40", feet = { 780, 570 }, depth = 4.4,
      size = 0.18, talk = "ToWindmill/ToWindmill1_3/Yanny",
    },
    {
      "Ninja", name = "NinjaInScene", waits = true, feet = { 606, 526 }, depth = 4.4, size = 0.108,
    },
    {
      "Ninja", name = "NinjaInInk", waits = true, feet = { 606, 526 }, depth = 4.4, size = 0.108, shade = "#3c2466",
      stays = true,
    },
    {
      "SmallCaterpillar", name = "day6SmallCaterpillar", on = "D6",
      when = "Int('SideQuests.TheMeaningOfLife') <= 199 and not Bool('IsDead.smallCaterPillar')",
      feet = { 470, 630 }, depth = 4.4, size = 0.144, talk = "SideQuests/TheMeaningOfLife/Day6/Answer",
    },
  },
  taps = {
    box = "TheOrientalWarrior/Day2/Box",
    grave = {
      "TheOrientalWarrior/Day2/Grave",
      when = "Int('Day') == 2 or Int('Day') < 6 and Bool('" .. main .. ".isGraveChecked')",
    },
    shrineGate = { "TheOrientalWarrior/Day2/Shrine", when = "Int('Day') == 2 and Int('" .. main .. "') < 40" },
    christieBody = { "SideQuests/TheAmazingStone/Day3/ChristiesBody", when = "Int('" .. stone .. "') >= 30" },
  },
  cards = { SetTombPanel = "regions/road/ToWindMill1_3CloseUps#tomb" },
  offers = {
    SetRelicActive = "relic", SetChristieGrave = "christieGrave", SetDay3ChristieDeadBody = "christieBody", SetSpade = "spade",
    SetChristieDeadBody2 = "christieBody", ShowSideLBTutorial = "Hint", HideCaterpillarInScene = "-CaterpillarsInScene",
  },
  dress = {
    wheat = { active = false },
    sails = roadside.sails,
    christieBody = { sprite = {} },
    christieGrave = { sprite = {} },
  },
  objects = {
    roadside.wind, shadow "regions/road/ToWindMill1_3",
    roadside.wheat { { -70, 150, 700 }, { 1130, 1340, 684 } },
    roadside.poppies { { 196, 716 }, { 1096, 718 } },
    { name = "scene2", active = false, children = ink },
    mist, puffs, burst,
    { name = "CaterpillarsInScene", active = false, children = {
      caterpillar("First", -1.1, -0.4, 0.62),
      caterpillar("Second", 0.5, -0.2, 0.54),
      caterpillar("Third", -0.2, -1, 0.7),
    } },
    {
      name = "RandomImage",
      active = false,
      picture = "regions/road/ToWindMill1_3CloseUps#vision",
      sprite = { sortingLayer = "NPC", order = -1 },
    },
    {
      name = "Hint", active = false,
      AtStart = { calls = call("SideButtons", "UILogicPuzzleTutorial.ShowSideButtonTutorial") },
      children = { {
        prefab = "screen/SideButtons",
        UILogicPuzzleTutorial = {
          text = "TutorialLB", button = 1, rootAnimator = "SideButtons", sideButtonsText = "SideButtons/Strip/Words",
          place = "SideButtons/Place",
        },
      } },
    },
  },
  rules = {
    roadside.evening,
    { hide = "box" },
    { when = "Bool('" .. stone .. ".BuryChristie') and Int('Day') < 6", show = "christieGrave" },
    { on = "D2", when = "Int('" .. main .. "') <= 4", show = "box" },
    {
      on = "D2",
      when = "Int('SideQuests.RedMushroomWhiteMushroom') <= 10",
      talk = "SideQuests/RedMushroomWhiteMushroom/LeaveMushroomForest",
    },
    {
      -- She lies there until somebody buries her, or fetches her in the night.
      on = "D3",
      when = ("Int('%s') >= 30 and not Bool('%s.IsGivenTheStoneToChristie') and not Bool('%s.BuryChristie')"):format(stone, stone, stone),
      show = "christieBody spade",
    },
    {
      on = "D4",
      when = "Int('SideQuests.UltimateGoal') == 40",
      talk = "SideQuests/UltimateGoal/Day4/LieToRosebethToWindmill3",
    },
  },
  fights = { shrineGuards { when = "Int('" .. main .. "') == 12" }, shrineGuards { begins = "Day2LBTutorial" } },
  forward = {
    {
      on = "D2", when = "not Bool('" .. main .. ".isGraveChecked') or Int('" .. main .. "') <= 4",
      talk = "General/Investigate/NotDoneYet",
    },
    { on = "D3", arrow = "Int('" .. stone .. "') >= 30", to = "ToWindMill1_4", step = "stepGravel", walk = 1 },
    { on = "D2 D4 D6", to = "ToWindMill1_4", step = "stepGravel", walk = 1 },
  },
  backward = {
    { on = "D2", when = "Int('TheMainStory.VedOvidIrezav') < 6", talk = "General/Investigate/NotDoneYet" },
    { on = "D3", arrow = "Int('" .. stone .. "') >= 30", to = "ToWindMill1_2", step = "stepGravel" },
    { on = "D2 D4 D6", to = "ToWindMill1_2", step = "stepGravel" },
  },
})
