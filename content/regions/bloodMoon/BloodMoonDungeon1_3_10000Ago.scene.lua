-- Whoever left the sellsword in his cell on the first morning meets him here, ten thousand years too early. The talk
-- comes on every visit, and nobody walks away from it.
return include "regions/bloodMoon/tour.lua" ("BloodMoonDungeon1_3_10000Ago", {
  cast = { always = "SellSword" },
  dress = {
    sellSwordInTheCell = { Standing = { who = "SellSword" }, Swaying = { degrees = 0.4, period = 5.6 } },
    tail = { Swaying = { degrees = 5, period = 3.4 } },
  },
  objects = {
    { name = "TeleportSound", active = false, SoundEmitter = { event = "teleport", whileShown = true } },
  },
  rules = { { talk = "BloodMoon/Dungeon/Dungeon1_3", wait = 2 } },
  functions = {
    -- The stone darkens, ladder and dust fall to dust. He stays as he is: in the end he is all that is bright.
    TeleportFromDungeon = [[
      Busy(true) Appear('TeleportSound', 0)
      Tint('room', '#7a2c30', 1.6) Tint('archstones passage plate destructibleDoor cell bench', '#7a2c30', 2.2)
      wait 0.8
      Turn('ladder', -74, 0.8)
      wait 0.7
      Tint('room archstones passage plate destructibleDoor cell bench', '#3c0c14', 1.6)
      Vanish('ladder mortarDust', 0.5) PlayOneShot('fallingImpact') SetBlurAndBloom(0, 0.25, 0, 4, 3.5)
      wait 3.5
      ChangeScene('BloodMoonDungeon1_1')
    ]],
  },
})
