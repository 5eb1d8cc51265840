-- A family's chairs, up in a tree. The sixth is still on its thread.
return include "regions/mistForest/lower.lua" ("MistForestBattleScene1_2", {
  air = "mistDeepAmb",
  guide = { 900, 300 },
  views = { Rise = { y = { 0, 0, 0.8, 0.5, "InOutSine", 1.4, 0.5, 2, 0, "InOutSine" } }, along = "frame mist1" },
  functions = {
    -- It turns its seat to us. It is the right height.
    LookUp = "Rise() LetChairDown()",
    LetChairDown = "Shift('chair6 thread', 0, -0.95, 1.6) Stretch('chair6', -1, 1, 1.6)",
  },
  rules = { { when = "HasFoughtHere()", run = "MoveNavigator() LetChairDown()" } },
  fights = { {
    begins = "LetSpidersDown", delay = 1.6, spawner = "Spider1_2", music = "mistForestBattle",
    run = "Swing('chair1 chair2 chair3 chair4 chair5', 9, 2) wait 5 Shout('Gale', 'MidFight/MistForestBattleScene1_2')",
    won = "Swing('chair1 chair2 chair3 chair4 chair5 chair6', 12, 2.4)",
    talk = "VedOvidIrezav/Day4/MistForest/MistForestBF1_1",
  } },
  doors = { way = { to = "MistForestMaze2" }, wayBack = { to = "MistForestBattleScene1" } },
})
