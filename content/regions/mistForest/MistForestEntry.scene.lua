-- Coats on branches, up to where nobody looks. One rises once, to see how many there are, and which hanger is free.
local stage = "Int('TheMainStory.VedOvidIrezav')"
local withJoe = "Bool('TheMainStory.VedOvidIrezav.IsJoeGoingToMistForest')"
local sways = include "places/sways.lua"
local talk = "VedOvidIrezav/Day4/MistForest/Companions/"

local coats = {}
for i = 1, 6 do coats["coat" .. i] = { of = "Cloth" } end

return include "regions/mistForest/lower.lua" ("MistForestEntry", {
  taps = coats,
  place = "Location/MistForestEntry",
  cast = { always = "Gale Joe" },
  people = {
    { "Gale", feet = { 906, 522 }, depth = 4.7, size = 0.306, waits = true,
      talk = talk .. "Gale" },
    { "Joe", feet = { 466, 533 }, depth = 4.2, size = 0.234, waits = true,
      talk = talk .. "Joe" },
  },
  dress = {
    coat1 = sways(1.2, 5.2), coat2 = sways(1.5, 4.6), coat3 = sways(2, 3.9), coat4 = sways(1.1, 5),
    coat5 = sways(1.4, 4.8),
    coat6 = sways(1, 5.6), coatsAbove = sways(0.5, 6), hanger42 = sways(7, 2.1),
  },
  objects = { { name = "hangerTaken", active = false, picture = "regions/mistForest/MistForestEntry#hanger42" } },
  views = {
    WatchTheScene = { y = { 0, -1, 9, 4.3, "InOutSine", 9.2, 4.3, 16, -0.8, "OutQuad", 19, 0, "OutQuad" } },
    along = "frame mist1",
  },
  functions = {
    -- She has stood there all the time, as grey as the coats, and turns round.
    SetDay4Gale = [[
      Stretch('galeFromBehind', 0.05, 1, 0.17) Swing('coat5 coat6', 6, 2) Stretch('GaleHere', 0.05, 1, 0)
      wait 0.17
      Vanish('galeFromBehind', 0) Appear('GaleHere', 0) Stretch('GaleHere', 1, 1, 0.18)
    ]],
    -- The small red coat fills, and he comes out below it. He leaves past us, where nobody stands before him.
    SetDay4Joe = {
      on = [[
        Stretch('coat3', 1.25, 1.05, 0.3)
        wait 0.3
        WalkIn('JoeHere', 0, 1.2, 0.6) Stretch('coat3', 1, 1, 0.5) Swing('coat3', 9, 1.5)
      ]],
      off = [[
        WalkOut('JoeHere', 3, -3.5, 1.2) Swing('coat3', 14, 2)
        each 0.3 PlayOneShot('stepGrass stepGrass stepGrass stepGrass')
      ]],
    },
    -- Of the three roads through the morning one has been taken.
    SetQuest = [[
      local taken = Int('SideQuests.Farewell') >= 20 and 'Farewell' or Int('SideQuests.UltimateGoal') >= 70 and 'UltimateGoal'
        or Int('SideQuests.Backlash') >= 40 and 'Backlash'
      if Int('SideQuests.OniTheOnly') <= 29 and Int('SideQuests.Backlash') >= 40 then SetQuestFailure('OniTheOnly') end
      for _, road in ipairs { 'Backlash', 'UltimateGoal', 'Farewell' } do
        if taken and road ~= taken then SetQuestAbandoned(road) end
      end
    ]],
  },
  rules = {
    -- The wind goes through the coats. Afterwards one more of them moves, and it has legs.
    { when = stage .. " <= 149", show = "galeFromBehind", run = [[
      WatchTheScene()
      wait 7.6
      PlayOneShot('hangerSwings')
      wait 2.1
      PlayOneShot('windBlow') Swing('coatsAbove', 3, 2)
      wait 2
      each 0.12 Swing('coat1 coat2 coat3 coat4 coat5 coat6', 5, 2)
      wait 2.4
      PlayOneShot('touchedCloth') Swing('galeFromBehind', 9, 1.8)
    ]] },
    { when = stage .. " <= 149", talk = "VedOvidIrezav/Day4/MistForestEntry/Gale", wait = 18 },
    { when = stage .. " >= 150 and not Bool('IsDead.Gale')", show = "GaleHere" },
    { when = stage .. " >= 150 and not Bool('IsDead.Gale') and " .. withJoe, show = "JoeHere" },
    { when = stage .. " >= 500", show = "hangerTaken", hide = "hanger42" },
  },
  doors = { way = { to = "MistForestMaze1" } },
  backward = { to = "ToMistForest4", step = "stepGravel", arrow = stage .. " >= 150" },
})
