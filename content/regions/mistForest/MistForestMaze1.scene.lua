-- A piano that has gone back to being a tree. One of its keys still works, and the guide has found it.
local stage = "Int('TheMainStory.VedOvidIrezav')"

return include "regions/mistForest/lower.lua" ("MistForestMaze1", {
  place = "Location/MistForestMaze1",
  guide = { 426, 240 }, isMaze = true, leads = 250,
  taps = { piano = { run = "Stretch('key', 1, 0.8, 0.05) PlayOneShot('Do')\nwait 0.2\nStretch('key', 1, 1, 0.15)" } },
  functions = {
    -- It shrinks back from him, and is embarrassed afterwards.
    FrightenMist = { on = "Stretch('mist2', 0.8, 0.6, 0.2)", off = "Stretch('mist2', 1, 1, 2)" },
    Play = "Shift('key', 0, -0.05, 0.05) PlayOneShot('Do')\nwait 0.25\nShift('key', 0, 0.05, 0.15)",
    Peck = "Turn('Navigator', -22, 0.08)\nwait 0.08\nPlay() Turn('Navigator', 0, 0.2)",
  },
  rules = {
    { when = stage .. " <= 249", run = "wait 1.9\nPeck()\nwait 1.1\nPeck()" },
    { when = stage .. " <= 249", talk = "VedOvidIrezav/Day4/MistForest/MistForestMaze1", wait = 3.8 },
    { when = stage .. " >= 250", run = "wait 1.6\nPlay()" },  -- by itself
  },
  doors = { way = { to = "MistForestBattleScene1" }, wayBack = { to = "MistForestEntry" } },
})
