-- A clock at half past five. It strikes once, for the spiders.
local stage = "Int('TheMainStory.VedOvidIrezav')"
local withJoe = "Bool('TheMainStory.VedOvidIrezav.IsJoeGoingToMistForest')"
local talk = "VedOvidIrezav/Day4/MistForest/Companions/"

return include "regions/mistForest/lower.lua" ("MistForestBattleScene2", {
  air = "mistDeepAmb",
  guide = { 916, 300 }, leads = 400,
  people = {
    { "Gale", feet = { 520, 510 }, depth = 5.3, size = 0.306, waits = true,
      talk = talk .. "Gale" },
    { "Joe", feet = { 300, 533 }, depth = 4.6, size = 0.234, waits = true,
      talk = talk .. "Joe" },
  },
  taps = { clock = { run = "PlayOneShot('trapSwitch') Swing('pendulum', 8, 1.6)" } },
  exact = "clock",  -- its shadow lies at Gale's feet
  functions = {
    -- Once to each side, and no further.
    WindUp = [[
      PlayOneShot('trapSwitch') Turn('pendulum', 14, 0.35)
      wait 0.4
      PlayOneShot('trapSwitch') Turn('pendulum', -14, 0.5)
      wait 0.6
      Turn('pendulum', 5, 0.4)
    ]],
    SetGaleActive = { on = "WalkIn('GaleHere', -1.1, 0, 0.5)", off = "Vanish('GaleHere', 0)" },
    SetJoeActive = { on = "WalkIn('JoeHere', 0.5, 0.7, 0.5) Swing('clock', 2, 1)", off = "Vanish('JoeHere', 0)" },
  },
  rules = {
    { when = stage .. " <= 399", run = [[
      Vanish('clockSpiders', 0)
      wait 1.2
      PlayOneShot('BigBell') Swing('pendulum', 6, 1.4)
      wait 0.5
      Appear('clockSpiders', 0.2)
    ]] },
    { when = stage .. " >= 400", hide = "clockSpiders" },
    { when = stage .. " >= 400 and not Bool('IsDead.Gale')", show = "GaleHere" },
    { when = stage .. " >= 400 and not Bool('IsDead.Gale') and " .. withJoe, show = "JoeHere" },
  },
  fights = { {
    when = stage .. " <= 399", delay = 3, spawner = "Spider1_2", music = "mistForestBattle",
    waves = { { { "Spider", 0.2 }, { "Spider", 1.9, depth = 1.4 }, { "Spider", -1.3, depth = 2.2 } } },  -- on time
    run = "Vanish('clockSpiders', 0.3) wait 5 Shout('Gale', 'MidFight/MistForestBattleScene2')",
    won = "Swing('pendulum', 10, 2.5)",
    talk = "VedOvidIrezav/Day4/MistForest/MistForestBF2",
  } },
  doors = { way = { to = "MistForestMaze3" }, wayBack = { to = "MistForestMaze2" } },
})
