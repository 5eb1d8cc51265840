-- The laboratory on Day 3, in the night after it, and on Day 4 with an Igor who is twenty years older. On any other day
-- there are only his mugs.
local stage, clip = "Int('TheMainStory.TheTimeTraveler')", include "places/clip.lua"
local near = "regions/lab/Lab1_1CloseUps#"

-- Plans unroll from the right, and their roll goes along; the computer comes up from its desk.
local half = 598
local unrolls = clip(0.4, { scaleX = { 0, 0.02, 0.4, 1, "OutQuad" }, x = { 0, half, 0.4, 0, "OutQuad" } }).rig
local rolls = clip(0.5, {
  x = { 0, half * 2, 0.4, 0, "OutQuad" }, scaleX = { 0, 1, 0.4, 0.5, 0.5, 0.3 }, alpha = { 0, 1, 0.4, 1, 0.5, 0 },
}).rig
local comesUp = clip(0.45, { y = { 0, -900, 0.45, 0, "OutBack" } }).rig
local blinks = clip(1, { alpha = { 0, 0, 0.5, 0, 0.52, 1, 0.98, 1, 1, 0 } }, "again").rig

local function igor(name, x, talk, head)
  return { "Igor", name = name, waits = true, feet = { x, 644 }, depth = 3.5, size = 0.378, head = head, talk = talk }
end

return include "places/place.lua" ("regions/lab/Lab1_1", {
  place = "Location/Lab",
  isClear = true,
  cast = { D3 = "Igor SmallCaterpillar", ["N3 D4"] = "Igor" },
  people = {
    igor("igorWalks", 838), igor("igor30InScene", 1130, "TheTimeTraveler/Lab/Igor"),
    igor("igor50InScene", 1130, "TheTimeTraveler/Lab/Igor", 50),
  },
  objects = {
    { name = "Tubs", SoundEmitter = { event = "labAmb", whileShown = true } },
  },
  chalk = {
    computer = { shape = "frame" }, plans = false,  -- the navigator beside the plans begins the same talk
    mug30 = false, mug50 = { 586, 373, 380, 128, shape = "frame" }, mug70 = false,  -- one round all three
  },
  taps = {
    computer = "TheTimeTraveler/Lab/Computer",
    plans = "TheTimeTraveler/Lab/Plans",
    navigator = "TheTimeTraveler/Lab/Plans",
    mug30 = "TheTimeTraveler/Lab/Mugs",
    mug50 = "TheTimeTraveler/Lab/Mugs",
    mug70 = "TheTimeTraveler/Lab/Mugs",
    Day3CaterPillarInScene = "TheTimeTraveler/Day3/Caterpillar",
  },
  cards = {
    SetLabComputer = {
      near .. "labComputer", comes = comesUp, sound = "computerFan", over = near .. "cursor", moves = blinks,
      text = { "Lab/ThreeDays", "Lab/TwoDays", "Lab/MakeRoom" }, ink = "#a8f4ff", scale = 1.3,
    },
    SetNavigatorPanel = {
      near .. "navigatorPanel", comes = unrolls, sound = "plansUnroll", over = near .. "roll", moves = rolls,
      signs = {
        { "Lab/PartNumber", 318, 548, width = 40, size = 38, ink = "#e8fffa" },
        { "Lab/Conscience", 440, 548, width = 200, size = 44, ink = "#e8fffa" },
        { "Lab/Smaller", 626, 546, width = 180, size = 54, ink = "#ffb060", turn = 6 },
      },
    },
  },
  exact = "computer",  -- above it are the plans
  dress = {
    bubbles1 = { Drifting = { by = { 0, 0.12, 0 }, period = 4.2 } },
    bubbles2 = { Drifting = { by = { 0, 0.14, 0 }, period = 5.4 } },
  },
  functions = {
    SetIgorWalksActive = { on = "Appear('igorWalks', 0)", off = "Vanish('igorWalks chalkLine', 0)" },
    -- Backwards, since he is drawing a line; into the navigator, whose pardon he begs.
    ShowIgorWalks = [[
      WalkIn('igorWalks', 6.4, 0, 1.7)
      Stretch('chalkLine', 0.01, 1, 0) Appear('chalkLine', 0) Stretch('chalkLine', 1, 1, 1.7)
      each 0.3 PlayOneShot('stepConcrete stepConcrete stepConcrete stepConcrete stepConcrete')
      wait 0.2
      Swing('navigator', 14, 1.2) Swing('igorWalks', 4, 0.8) PlayOneShot('NavigatorNormal')
    ]],
    -- As far as the desk; then it looks up at what it has found, and goes back to its cushion.
    RollNavigator = [[
      Turn('navigator', -170, 0.8) Shift('navigator', 1.4, -0.25, 0.8)
      wait 0.8
      PlayOneShot('swordOnWoodWeak') Turn('navigator', -130, 0.4) Shift('navigator', -0.3, 0, 0.4)
      wait 0.5
      Swing('navigator', 16, 1) PlayOneShot('NavigatorNormal')
      wait 1.4
      Turn('navigator', 0, 0.9) Shift('navigator', -1.1, 0.25, 0.9)
    ]],
    -- Back along his line, the right way round. He stays at its end.
    IgorInScene2FadeOut = "WalkOut('igorWalks', 3.03, 0, 1.5)",
    SetIgorInScene = {
      on = ([[
        Vanish('igorWalks', 0)
        Appear(%s < 200 and 'igor30InScene' or 'igor50InScene', 0)
      ]]):format(stage),
      off = "Vanish('igor30InScene igor50InScene', 0)",
    },
  },
  rules = {
    { on = "N3", show = "night",
      run = "Tint('dome', '#5a68a8', 0) Tint('wall floor plans hooks toolBox toolBoxFront', '#8c90c0', 0)" },
    { on = "D3", when = "not Bool('IsDead.smallCaterPillar')", show = "Day3CaterPillarInScene" },
    { on = "D3", when = stage .. " == 1", talk = "TheTimeTraveler/Day3/MeetScientist" },
    { on = "D3", when = "Within('TheMainStory.TheTimeTraveler', 2, 4)", show = "igorWalks" },
    { on = "D3", when = stage .. " > 4", run = "SetIgorInScene(true)" },
    { on = "N3 D4", run = "SetIgorInScene(true)" },
    { on = "D4", when = stage .. " < 420", talk = "TheTimeTraveler/Day4/TalkingToIgor" },
  },
  backward = { to = "ToWindMill1_2", step = "stepConcrete" },
})
