-- Whoever left the sellsword in his cell on the first morning meets him here, ten thousand years too early. The talk comes on
-- every visit, and nobody walks away from it.
local later = "regions/bloodMoon/BloodMoonDungeon1_3#"

-- What the stone will look like. It comes over the new one while ten thousand years pass.
local function aged(name)
  return { name = name .. "Later", active = false, picture = later .. name }
end

return include "regions/bloodMoon/tour.lua" ("BloodMoonDungeon1_3_10000Ago", {
  cast = { always = "SellSword" },
  dress = {
    sellSwordInTheCell = { Standing = { who = "SellSword" }, Swaying = { degrees = 0.4, period = 5.6 } },
    tail = { Swaying = { degrees = 5, period = 3.4 } },
    ladder = {}, mortarDust = {},
  },
  objects = {
    aged "cell", aged "room", aged "archstones", aged "passage",
    { name = "TeleportSound", active = false, SoundEmitter = { event = "teleport", whileShown = true } },
  },
  rules = { { talk = "BloodMoon/Dungeon/Dungeon1_3", wait = 2 } },
  functions = {
    TeleportFromDungeon = [[
      Busy(true) Appear('TeleportSound', 0) SetBlurAndBloom(0, 0.25, 0, 4, 5)
      Appear('cellLater roomLater archstonesLater passageLater', 4.6)
      wait 0.8
      Turn('ladder', -74, 0.8)
      wait 0.7
      Vanish('ladder', 0.5) PlayOneShot('fallingImpact')
      wait 3.5
      ChangeScene('BloodMoonDungeon1_1')
    ]],
  },
})
