-- A picnic for six. Six candles burn until somebody comes.
local stage = "Int('TheMainStory.VedOvidIrezav')"
local flames = "flame1 flame2 flame3 flame4 flame5 flame6"

return include "regions/mistForest/lower.lua" ("MistForestBattleScene1", {
  air = "mistDeepAmb",
  place = "Location/MistForestBattleScene1",
  guide = { 916, 300 }, leads = 300,
  -- The steam bends towards us, and that was all of it.
  functions = { Drink = "Turn('steam', -38, 0.7) Stretch('steam', 1.2, 1.6, 0.7)\nwait 0.6\nVanish('steam', 0.5)" },
  rules = {
    { when = stage .. " <= 299", run = "wait 1\neach 0.1 Vanish('" .. flames .. "', 0.1)" },
    { when = stage .. " >= 300", hide = flames },
    { when = "not Bool('TheMainStory.VedOvidIrezav.DrankTheTea')", show = "steam", follows = true },
  },
  fights = { {
    when = stage .. " <= 299", delay = 1.2, spawner = "Spider1_2", music = "mistForestBattle",
    waves = {  -- one has begun with the cake; two come who were late
      { { "Spider", -0.85, depth = 2.2, doing = "Eat" } },
      { { "Spider", 0.5 }, { "Spider", 1.9, depth = 2 } },
    },
    run = "wait 4 Shout('Gale', 'MidFight/MistForestBattleScene1')",
    won = "Swing('plate', 14, 2.5)", talk = "VedOvidIrezav/Day4/MistForest/MistForestBF1",
  } },
  doors = { way = { to = "MistForestBattleScene1_2" }, wayBack = { to = "MistForestMaze1" } },
})
