-- The fourth board: both want the square with the tea. One has to step back.
local stage = "Int('TheMainStory.TheTimeTraveler')"
return include "regions/castle/tower/groundPuzzle.lua" ("CastleTowerPuzzle5", {
  solved = 2300, from = "CastleTowerPuzzle4", to = "CastleTowerPuzzle6",
  circles = ".....G...",
  -- One comes from our side of the board, and one from the other.
  knights = { { 2, "HelmetOnly" }, { 8, "SwordOnly", { 733, 446, 0.55 } } },
  pieces = { { "Sword", "RG", 470, 232 }, { "Helmet", "BG", 806, 232 } },
  functions = {
    MoveGloves = {
      -- They hang over the board and think.
      [[
        Shift('gauntletLeft', 0, 0.09, 2.4) Shift('gauntletRight', 0, -0.07, 2.4)
        wait 3
        Shift('gauntletLeft', 0, -0.09, 2.4) Shift('gauntletRight', 0, 0.07, 2.4)
        wait 3
        again
      ]],
      -- They shake hands. Then there are two gloves.
      [[
        Shift('gauntletLeft', 3.1, -0.2, 0.9) Turn('gauntletLeft', 70, 0.9)
        Shift('gauntletRight', -3.1, -0.2, 0.9) Turn('gauntletRight', -70, 0.9)
        wait 1
        Swing('gauntletLeft gauntletRight', 8, 1)
        wait 1.2
        Throw('gauntletLeft', -0.5, -1.8, 0.5) Turn('gauntletLeft', 170, 0.5)
        Throw('gauntletRight', 0.5, -1.8, 0.5) Turn('gauntletRight', -170, 0.5)
        wait 0.5
        PlayOneShot('landedMetal')
      ]],
    },
  },
  rules = {
    { when = stage .. " < 2300", run = "MoveGloves(true, 0)" },
    { when = stage .. " >= 2300", run = [[
      Shift('gauntletLeft', 2.6, -2, 0) Turn('gauntletLeft', 170, 0)
      Shift('gauntletRight', -2.6, -2, 0) Turn('gauntletRight', -170, 0)
    ]] },
  },
})
