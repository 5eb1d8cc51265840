-- The tree's heart: all light comes from it, and goes with every beat. The fifth beat it leaves out.
local screens = include "core/screens.lua"
local here = "regions/mistForest/middle/MistForestMiddleMazeTreeHeart"
local near = here .. "CloseUps#"
local talk = "SideQuests/Cycle/Day4/MistForestMiddleMazeTreeHeart/"
local cycle = "Int('SideQuests.Cycle')"
local isHatHere = "Bool('IsDead.Gale') and Within('SideQuests.Cycle', 60, 299)"
-- It dreams aloud: a little with each beat.
local sand = "SlideIn('sand1', 0, -1, 0.5)\nwait 6\nSlideIn('sand2', 0, -1, 0.8)\nwait 6\nSlideIn('sand3', 0, -1, 0.8)"

local function sheet(group, more)
  local made = { name = group, picture = here .. "#" .. group, active = false }
  for key, value in pairs(more or {}) do made[key] = value end
  return made
end
-- Before the spiders; only their eyes are at 40.
local function over(order) return { sortingLayer = "Monster", order = order } end
-- Before everything, also what still flies about after the last cut.
local function last(order) return { sortingLayer = "NPC", order = order } end
local place = include "places/pixel.lua".at

-- ---------------------------------------------------------------- the heart

local function beat(at) return { at + 0.12, 1.055, "OutQuad", at + 0.6, 1 } end
local function beats(count)
  local keys, events = { 0, 1 }, {}
  for i = 0, count - 1 do
    for _, key in ipairs(beat(i * 1.1)) do keys[#keys + 1] = key end
    events[2 * i + 1], events[2 * i + 2] = i * 1.1 + 0.02, call("SoundEmitter.Play")
  end
  return keys, events
end
local function pulse(length, count, isDark)
  local keys, events = beats(count)
  return { loop = true, clip = { length = length, events = events, tracks = {
    treeHeart = { scale = keys },
    Left = { active = isDark and { 0, false, length - 1.1, true, length - 0.6, false } or { 0, false } },
  } } }
end
-- Clean, it beats twice more, folds up like the lantern that it is, and is drawn up on its veins.
local folds = { clip = { length = 2, tracks = {
  treeHeart = {
    scaleX = { 0, 1, 0.1, 1.08, 0.25, 1, 0.35, 1.08, 0.5, 1 },
    scaleY = { 0, 1, 0.1, 1.08, 0.25, 1, 0.35, 1.08, 0.5, 1, 1, 0.08, "InOutSine" },
    y = { 0, 0, 1, 0, 1.5, 7, "InQuad" },
  },
  Left = { active = { 0, false } },
}, events = { 0.02, call("SoundEmitter.Play"), 0.27, call("SoundEmitter.Play") } } }
local silent = { loop = true, clip = { length = 1, tracks = { Left = { active = { 0, false } } } } }
local heart = {
  name = "Heart", SoundEmitter = { event = "farHeartBeat" },
  Animator = { rig = {
    parameters = { "Forgets", "Even", "Silent", "Folds" },
    first = "Forgets",
    states = { Forgets = pulse(5.5, 4, true), Even = pulse(1.1, 1, false), Silent = silent, Folds = folds },
    transitions = {
      { on = "Forgets", to = "Forgets" }, { on = "Even", to = "Even" }, { on = "Silent", to = "Silent" },
      { on = "Folds", to = "Folds" },
    },
  } },
  children = {
    sheet("treeHeart", { active = true, Collider2D = { fit = "bounds", isTrigger = true },
      ConversationTrigger = { title = talk .. "Heart", condition = cycle .. " >= 60" } }),
    { name = "Left", active = false,
      children = { sheet("heartOut", { name = "leftOut", active = true, sprite = over(30) }) } },
  },
}

-- ---------------------------------------------------------------- ten of the queen's children

local spots = { { 196, 560, 3.2 }, { 330, 610, 2.6 }, { 300, 470, 4 }, { 452, 540, 3.4 }, { 560, 630, 2.4 },
  { 690, 560, 3.3 }, { 792, 640, 2.5 },
  { 860, 470, 4.1 }, { 980, 590, 2.9 }, { 1090, 520, 3.6 } }
local spiders, names = {}, {}
for i, spot in ipairs(spots) do
  names[i] = "spider" .. i
  spiders[i] = { name = names[i], position = place(spot[1], spot[2] - 60, spot[3]), scale = 0.62 }
end
local hand = {
  name = "Teacher", Canvas = { order = screens.counter },
  Animator = { rig = {
    parameters = { "Click", "Away" },
    first = "Away",
    states = {
      Away = { loop = true, clip = { length = 1, tracks = { Strokes = { alpha = 0 } } } },
      Click = { clip = { length = 1.9, tracks = {
        Strokes = { alpha = { 0, 0, 0.25, 1, 1.4, 1, 1.8, 0 } },
        Finger = { x = { 0, -150, 0.4, -150, 0.75, 165, "InOutSine" },
          y = { 0, -98, 0.4, -98, 0.75, 107, "InOutSine" } },
        Cut = { alpha = { 0, 0, 0.55, 0, 0.75, 1, 1.1, 1, 1.6, 0 }, scale = { 0, 0.4, 0.5, 0.4, 0.8, 0.78 } },
      } } },
    },
    transitions = { { on = "Click", to = "Click" }, { on = "Away", to = "Away", blend = 0.3 },
      { from = "Click", to = "Away" } },
  } },
  children = { { name = "Strokes", rect = { position = { -250, -150 }, size = { 10, 10 } }, CanvasGroup = { alpha = 0 },
    children = {
    { name = "Cut", image = "screen/hints#cut" },
    { name = "Finger", image = "screen/hints#hand", rect = { pivot = { 0.13, 0.93 } } },
  } } },
}

-- ---------------------------------------------------------------- what one sees of the shots

-- Each flash lights everything for a tenth of a second.
local function shots(count, boys)
  local steps = {}
  for i = 1, count do
    local seen = "shot" .. i .. (boys and " boy" .. i or "")
    steps[i] = ("Appear('%s', 0) PlayOneShot('GunShot')\nwait 0.12\nVanish('%s', 0)\nwait 0.18\n"):format(seen, seen)
  end
  local dark = "RemoveInsertedBGM() StopAllBGM() Cue('Heart', 'Silent')"
    .. " Appear('heartOut', 0) Vanish('spiderOnTree fog1 fog2 fog3', 0)\n"
  return dark .. table.concat(steps)
end

-- Down like a leaf, in three swings.
local hat = {
  name = "HatComesDown", active = false,
  Animator = { rig = { states = { Once = { clip = { length = 2.4, tracks = { hat = {
    y = { 0, 4.6, 1.6, 0, "OutSine" }, x = { 0, -0.5, 0.4, 0.5, 0.85, -0.4, 1.3, 0.2, 1.6, 0 },
    rotation = { 0, 24, 0.4, -26, 0.85, 22, 1.3, -12, 1.6, 3, 1.8, 0 },
  } } } } } } },
  children = { sheet("galeHat", { name = "hat", active = true,
    Collider2D = { fit = "bounds", isTrigger = true }, ConversationTrigger = { title = talk .. "Hat" } }) },
}

-- ---------------------------------------------------------------- what lives in the heart

local trembles = { loop = true,
  clip = { length = 0.16,
    tracks = { worm = { x = { 0, 0, 0.04, 0.03, 0.08, -0.02, 0.12, 0.025, 0.16, 0 },
      y = { 0, 0, 0.05, 0.025, 0.11, -0.025, 0.16, 0 } } } } }
local looks = { loop = true, clip = { length = 3, tracks = { worm = { rotation = { 0, -3, 1.5, 4, 3, -3 } } } } }
local worm = {
  name = "Worm", active = false,
  Animator = { rig = {
    parameters = { "Looks", "Trembles" }, first = "Looks", states = { Looks = looks, Trembles = trembles },
    transitions = { { on = "Looks", to = "Looks" }, { on = "Trembles", to = "Trembles" } },
  } },
  children = { sheet("parasite", { name = "worm", active = true }) },
}

local fog = { fog1 = -6, fog2 = 6, fog3 = -7 }
local function mist(order, more)
  local orders = {}
  for _, name in ipairs { "fog1", "fog2", "fog3" } do
    orders[#orders + 1] = ("%s('%s', %d, 0, 1)"):format(order, name, fog[name])
  end
  return table.concat(orders, " ") .. (more or "")
end
-- Nearer than anything but the frame.
local strong = { name = "StrongFog", active = false, children = {} }
for i = 1, 3 do
  strong.children[i] = sheet("fog" .. i,
    { name = "strongFog" .. i, active = true, position = { (i - 2) * 1.6, -0.9, 0 }, scale = 1.4 })
end

return include "places/place.lua" (here, {
  place = "Location/MistForestMiddleMazeTreeHeart",
  isClear = true,
  cast = { always = "Gale Guganza Joe" },
  -- "He says somebody has to mind it." While one is in the desert he takes it down to the hatter.
  people = {
    {
      "Joe", name = "joeMindsTheHat", when = isHatHere,
      feet = { 1016, 548 },
      depth = 4.4, size = 0.18, shade = "#f0b8b0", talk = talk .. "JoeMindsTheHat",
    },
  },
  taps = { galeHat = talk .. "Hat", comb = { of = "Wood" } },
  -- She is the first whom one tries to cut. She finds it funny.
  cuts = { spiderOnTree = { of = "Destructible", blows = 1, when = "false" } },
  cards = { SetCoin = near .. "coin" },
  fades = { SetStrongFog = "StrongFog" },
  dress = {
    entryToTopMaze1 = { active = false }, heartOut = { sprite = last(50) }, shot1 = { sprite = last(51) },
    shot2 = { sprite = last(51) },
    shot3 = { sprite = last(51) }, boy1 = { sprite = last(52) }, boy2 = { sprite = last(52) }, galeHat = {},
    parasite = {}, fog1 = {}, fog2 = {}, fog3 = {},
    spiderOnTree = { SlashAnswer = { sound = "spiderGiggle", shakes = true } },
    comb = { Swaying = { degrees = 0.4, period = 7 } },
  },
  objects = {
    heart, worm, hat, hand, strong,
    {
      name = "Ground", children = spiders,
      SpiderOnTheGroundInTreeHeart = {
        spider = "regions/mistForest/middle/SpiderInSceneInTreeHeart", places = names, hand = "Teacher",
        onDone = call("Place", "Visit.Do", "AfterBattle()"),
      },
    },
  },
  functions = {
    SetFog = {
      on = mist("SlideIn", "\nwait 1\nShift('fog1', 0.9, 0, 14) Shift('fog2', -0.8, 0, 16) Shift('fog3', 0.6, 0, 12)"),
      off = mist "SlideOut",
    },
    -- She has always been there.
    SetSpiderOnTree = {
      on = "SlideIn('whiteBG', 0, -7, 2)\nwait 2\nAppear('spiderOnTree', 0) SlideOut('whiteBG', 0, -7, 2)",
      off = "SlideIn('whiteBG', 0, -7, 2)\nwait 2\nVanish('spiderOnTree', 0) SlideOut('whiteBG', 0, -7, 2)",
    },
    AfterBattle = ([[
      if Bool('TheMainStory.VedOvidIrezav.IsJoeGoingToMistForest') then Talk('%sWithJoeAfterBattle')
      else Talk('%sWithoutJoeAfterBattle') end
    ]]):format(talk, talk),
    MistForestBattle = "InsertBGM('mistForestBattle')",
    GunShot2 = shots(2, true),
    GunShot3 = shots(3) .. "wait 0.1\nVanish('heartOut', 0) Cue('Heart', 'Forgets')",
    -- The reader's own click brings the light back, and her hat. The bard had it: now let him down again, gently.
    GaleGoneMusic = [[
      Vanish('heartOut', 0) Cue('Heart', 'Forgets') Appear('HatComesDown', 0)
      each 0.55 PlayOneShot('farSo farFa farMi farRe farDo')
      wait 0.8
      InsertBGM('sad')
    ]],
    RunAwayFootStep = "PlayOneShot('stepWood')",
    AssignButtons = sand,
    SetParasiteActive = {
      { on = "Appear('Worm', 0.3) Cue('Worm', 'Looks') Vanish('parasiteDead honey', 0)",
        off = "Vanish('Worm parasiteDead honey', 0)" },
      { on = "Appear('Worm', 0) Cue('Worm', 'Looks') Vanish('parasiteDead', 0)\n"
          .. "Appear('honey', 0) SlideIn('honey', 0, 5, 0.6)" },
      { on = "Appear('Worm honey', 0) Cue('Worm', 'Trembles')" },
      { on = "Vanish('Worm honey', 0) Appear('parasiteDead', 0) Cue('Heart', 'Even')" },
    },
    SetTreeHeartOffInOneSecond = [[
      Cue('Heart', 'Folds') Vanish('parasiteDead sand1 sand2 sand3', 0.6)
      wait 1
      Appear('entryToTopMaze1', 0.6) Appear('daylight', 1.6)
    ]],
  },
  rules = {
    { when = isHatHere, show = "galeHat" },
    { when = cycle .. " <= 59", talk = talk .. "Start" },
    { when = cycle .. " == 60", run = sand },
    { when = cycle .. " > 60 and " .. cycle .. " < 400", show = "sand1 sand2 sand3" },
    { when = cycle .. " == 300", talk = talk .. "ReturnFromDesert" },
    { when = cycle .. " == 370", talk = talk .. "CleanParasite" },
    { when = cycle .. " >= 400", show = "entryToTopMaze1 daylight", hide = "Heart" },
  },
  chalk = { entryToTopMaze1 = { 1042, 240, 160, 190, shape = "frame" } },  -- round the hole, without the steps
  doors = { entryToTopMaze1 = { to = "MistForestTopMaze1", step = "stepWood" } },
  backward = {
    { arrow = cycle .. " > 59", when = cycle .. " == 60", talk = talk .. "GoingToDesert" },
    { arrow = cycle .. " > 59", to = "MistForestMiddleMaze4", step = "stepWood" },
  },
})
