-- The jailer's hall: a locked door full of daylight, and somebody who is on duty.
local stage = "Int('TheMainStory.EscapeTheJail')"
return include "places/place.lua" ("regions/dungeon/Dungeon1_4", {
  place = "Location/Dungeon1_3",
  fights = {
    {
      when = stage .. " < 20",
      begins = "StartNewPigWarriorFight",
      boss = "NewPigWarrior",
      won = "Vanish('fog', 3)",
      wait = 3,
      talk = "Dungeon/Dungeon1_4_firstTime_End",
    },
  },
  rules = {
    { when = stage .. " < 20", wait = 1, talk = "Dungeon/Dungeon1_4_firstTime_Start" },
    { when = stage .. " >= 20", hide = "fog" },
    { when = stage .. " >= 30", hide = "door/Chalk", run = "Stretch('door', 0.1, 1, 0.01)" },
  },
  chalk = { door = { 640, 500, 260, shape = "ground", depth = 2.9 } },
  taps = {
    door = { "Dungeon/Dungeon1_4_Door", when = stage .. " >= 20" },
    slate = "Dungeon/Dungeon1_4_Slate", keyRack = "Dungeon/Dungeon1_4_KeyRack",
  },
  cards = { SetRegister = { "regions/dungeon/closeups#register", "regions/dungeon/closeups#registerSigned" } },
  functions = { OpenHallDoor = "PlayOneShot('doorHudeOpen') Vanish('door/Chalk', 0) Stretch('door', 0.1, 1, 2)" },
  dress = {
    slate = { Swaying = { degrees = 0.7, period = 5.2 } },
    dust = { Drifting = { by = { 0.05, 0.09, 0 }, period = 11 } },
  },
  objects = { { prefab = "screen/Dust" } },
  -- After so long in the dark one is dazzled for five seconds.
  forward = {
    { when = stage .. " < 30", talk = "Enter/NeedKeyToOpenDoor" },
    { to = "Island1_1", wait = 5, run = "SetBlurAndBloom(0, 0.25, 0, 5, 5)" },
  },
  backward = { when = stage .. " >= 20", to = "Dungeon1_3", step = "stepStone" },
})
