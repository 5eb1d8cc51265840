-- The opposition of the mice. It is larger, and it stays awake: its eyes go out one by one.
local quest = "Int('SideQuests.AelredChest')"
local coins = include "regions/sewer/coins.lua"
return include "regions/sewer/session.lua" ("Sewer2Left", {
  spawner = "SewerMouseGreenLV1EliteEyeDark2_3", done = "Sewer.isSewer2LeftBattleDone", when = quest .. " == 1", delay = 1.3,
  wait = 2, talk = "SideQuests/AelredChest/BeatMouse", won = "wait 1.5\nAppear('eyes3', 0.4)",
}, {
  dress = { gavel = {}, coins1 = coins("Sewer2Left1", "coins1", "Ledge", true), coins2 = coins("Sewer2Left2", "coins2", "Ledge", true) },
  objects = { { name = "Ledge", position = { -1.2, -1, 0 } } },
  rules = {
    { when = quest .. " == 1 and not Bool('Sewer.isSewer2LeftBattleDone')", run = "wait 0.4\neach 0.15 Vanish('eyes1 eyes2 eyes3 eyes4 eyes5', 0.06)" },
    { when = "Bool('Sewer.isSewer2LeftBattleDone')", hide = "eyes1 eyes2 eyes4 eyes5" },
    -- Somebody died or left between the last blow and the words.
    { when = quest .. " == 1 and Bool('Sewer.isSewer2LeftBattleDone')", wait = 2, talk = "SideQuests/AelredChest/BeatMouse" },
  },
  doors = { tunnel = { to = "Sewer2Mid", step = "stepWater" } },
  backward = "Sewer1Left",
})
