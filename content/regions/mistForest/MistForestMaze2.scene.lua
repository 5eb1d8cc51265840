-- A front door without a house. Somebody is at home, and the milk is delivered.
local stage = "Int('TheMainStory.VedOvidIrezav')"
local milk = "TheMainStory.VedOvidIrezav.MilkBottles"
local unit = include "places/pixel.lua".size(8)  -- a pixel of the hill

return include "regions/mistForest/lower.lua" ("MistForestMaze2", {
  guide = { 620, 250 }, isMaze = true, isWide = true, leads = 350,  -- one sees the cave
  signs = { mat = { { "Door/Home", 429, 581, width = 130, size = 34, ink = "#f0dcb0" } } },
  taps = { door = { run = [[
    PlayOneShot('knockDoor')
    wait 0.8
    LetterFlap(true)
    wait 1.6
    LetterFlap(false)
  ]] } },
  functions = {
    LetterFlap = {
      on = [[
        Stretch('letterFlap', 1, -0.5, 0.2) PlayOneShot('woodShield') Appear('eyes1 eyes2', 0.2)
        wait 0.7
        Vanish('eyes1', 0.06)
        wait 0.12
        Appear('eyes1', 0.06)
        wait 0.2
        Vanish('eyes2', 0.06)
        wait 0.12
        Appear('eyes2', 0.06)
      ]],
      off = "Stretch('letterFlap', 1, 1, 0.08) Vanish('eyes1 eyes2', 0.05) PlayOneShot('closetDoor')",
    },
  },
  rules = {
    { when = stage .. " <= 349", talk = "VedOvidIrezav/Day4/MistForest/MistForestMaze2/Start", wait = 2 },
    { when = stage .. " >= 350", run = ("Set('%s', math.min(2, Int('%s') + 1))"):format(milk, milk) },
    { when = ("Int('%s') >= 1"):format(milk), show = "milk2" },
    { when = ("Int('%s') >= 2"):format(milk), show = "milk3" },
  },
  -- The hill is as wide as the picture, and the path's corner reaches up to the guide: only the cave's mouth leads in,
  -- and the path itself.
  dress = {
    cave = { Collider2D = { box = { 200 * unit, 160 * unit }, offset = { 508 * unit, 165 * unit }, isTrigger = true } },
  },
  exact = "wayRight",
  chalk = { cave = false, wayRight = { 975, 516, 150, depth = 5.9 } },  -- both lead to the cave
  doors = {
    way = { to = "MistForestBattleScene2" }, wayBack = { to = "MistForestBattleScene1_2" },
    wayRight = { to = "MistForestCave" }, cave = { to = "MistForestCave" },
  },
})
