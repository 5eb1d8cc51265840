-- Washing day. Whoever put it in has been called away, and it goes round.
local forest = "Int('TheMainStory.VedOvidIrezav')"

-- Once round the middle of the pool in nine seconds, seen flat: from { x, y }, in pixels from there.
local unit = include "places/pixel.lua".size(5)
local function round(x, y)
  local keys = { x = {}, y = {} }
  local far, from = math.sqrt(x * x + 16 * y * y), math.atan(4 * y, x)
  for step = 0, 18 do
    local turn = from + step * math.pi / 9
    for key, value in pairs { x = far * math.cos(turn) - x, y = y - far * math.sin(turn) / 4 } do
      table.insert(keys[key], step / 2)
      table.insert(keys[key], value * unit)
      if step > 0 then table.insert(keys[key], "Linear") end
    end
  end
  return keys
end
local goes = {
  parameters = { "Turn" }, first = "Lies",
  states = {
    Lies = { loop = true, clip = { length = 3, tracks = { Shirt = { y = { 0, 0, 1.5, 0.01, 3, 0 } } } } },
    Turns = { loop = true,
      clip = { length = 9, tracks = { Sock = round(36, 30), StoneEye = round(-84, 28),
        Shirt = { rotation = { 0, 0, 4.5, 9, 9, 0 } } } } },
  },
  transitions = { { on = "Turn", to = "Turns", blend = 2 } },
}

return include "places/place.lua" ("regions/mistForest/middle/MistForestMiddleMaze5", {
  air = "mistHighAmb",
  place = "Location/MistForestMiddleMaze5",
  isClear = true,
  chalk = { shellOnTree = false },
  taps = {
    shellOnTree = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleMaze5/Shell",
    washingLine = { of = "Cloth" },
  },
  cards = { SetShellOnTreePanel = "regions/mistForest/middle/MistForestMiddleMaze5CloseUps#shellOnTreePanel" },
  finds = include "regions/mistForest/middle/finds.lua".eyes,
  objects = { { name = "Pool", Animator = { rig = goes }, children = {
    { name = "Shirt", carries = "washing" }, { name = "Sock", carries = "sock" },
    { name = "StoneEye", carries = "eye1" },
  } } },
  dress = { swirl = { active = false }, washingLine = { Swaying = { degrees = 0.5, period = 6 } } },
  functions = { ShowSwirl = "Appear('swirl', 2) Cue('Pool', 'Turn')" },
  rules = {
    { when = "Bool('MistForest.Day4.MistForestMiddleMaze5.Swirl') and " .. forest .. " < 2050",
      run = "Appear('swirl', 0) Cue('Pool', 'Turn')" },
    { when = forest .. " >= 2050", show = "flooded" },
    { when = forest .. " <= 1799", talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleMaze5" },
  },
  left = "MistForestMiddleMaze4",
  right = { { when = forest .. " < 1900", to = "MistForestMiddleBattle5" }, { to = "MistForestMiddleMaze6" } },
  leaving = "stepWood",
})
