-- The opposition of the mice. It is larger, and it stays awake: its eyes go out one by one.
local coins = include "places/coins.lua"
local hasSkull, isDone = "Int('SideQuests.AelredChest') == 1", "Bool('Sewer.isSewer2LeftBattleDone')"
local beaten = "SideQuests/AelredChest/BeatMouse"

return include "regions/sewer/session.lua" ("Sewer2Left", {
  spawner = "SewerMouseGreenLV1EliteEyeDark2_3", done = "Sewer.isSewer2LeftBattleDone", when = hasSkull, delay = 1.3,
  talk = beaten, won = "wait 1.5\nAppear('eyes3', 0.4)",
}, {
  dress = {
    coins1 = coins("Sewer2Left1", "coins1", "Ledge", { count = 2 }),
    coins2 = coins("Sewer2Left2", "coins2", "FrontOfLedge", { count = 2 }),
  },
  objects = {
    { name = "Ledge", position = { -1.2, -1, 0 } },
    { name = "FrontOfLedge", position = { -0.95, -1.35, 0 } },
  },
  rules = {
    {
      when = hasSkull .. " and not " .. isDone,
      run = "wait 0.4\neach 0.15 Vanish('eyes1 eyes2 eyes3 eyes4 eyes5', 0.06)",
    },
    { when = isDone, hide = "eyes1 eyes2 eyes4 eyes5" },
    { when = hasSkull .. " and " .. isDone, wait = 2, talk = beaten },  -- he left before anybody had spoken
  },
  chalk = { tunnel = { 1122, 538, 150 } },
  doors = { tunnel = { to = "Sewer2Mid", step = "stepWater" } },
  backward = "Sewer1Left",
})
