-- A wax seal as large as a cart wheel. The skull gives it a look.
local quest, isDone = "Int('SideQuests.AelredChest')", "Bool('Sewer.isSewer2RightBattleDone')"
local talk = "SideQuests/AelredChest/MagicSeal"

local sparks = {
  pictures = { "screen/motes#mote" }, rate = 60, looping = true, shape = "circle", extent = { 1.9, 1.9 },
  speed = { 0.1, 0.6 }, life = { 0.3, 0.8 }, size = { 0.05, 0.14 },
  colors = { "#ff5a40", "#a8f060" }, colorOverLife = { "#ffffff", "#ffffff00" },
}

return include "regions/sewer/sewer.lua" ("Sewer2Right", {
  skull = { SewerSkullInScene = { target = "seal" } },
  chalk = {
    seal = { 640, 322, 310, 310, shape = "frame" }, entry = { 640, 322, 270, 270, shape = "frame" },
  },
  taps = { seal = talk },
  signs = { seal = { { "Sewer2Right/Seal", 640, 436, width = 120, size = 26, ink = "#ffc0b0" } } },
  fights = { {
    when = "not " .. isDone, spawner = "SewerMouseLV1_2_3", music = "sewerBattle",
    won = ([[
      Set('Sewer.isSewer2RightBattleDone', true)
      wait 1.5
      if %s == 3 then Talk('%s') end
    ]]):format(quest, talk),
  } },
  objects = { { name = "Sparks", active = false, position = { 0, 0.6, 7.1 }, ParticleSystem = sparks } },
  functions = {
    SewerBreakMagicSeal = "Appear('Sparks', 0.3) Tint('seal', '#ffb0a0', 6)",
    -- The wax sinks into itself, and the hole opens from its middle.
    SewerShowHole = [[
      PlayOneShot('showSewerHole') Stretch('seal', 1.04, 0.9, 2) Shake(0.01, 2)
      wait 2
      Vanish('seal', 1) Vanish('Sparks', 0.5) Appear('sealBroken', 0.3) PlayOneShot('landedPaper')
      Appear('sewerHole', 0) Stretch('sewerHole', 0.05, 0.05, 0) Stretch('sewerHole', 1, 1, 1)
      wait 1
      Appear('entry', 0.5)
    ]],
  },
  rules = {
    { when = quest .. " >= 4", show = "sewerHole sealBroken entry", hide = "seal" },
    { when = quest .. " == 3 and " .. isDone, wait = 2, talk = talk },
  },
  doors = { entry = { to = "SewerExit", step = "stepWater" } },
  backward = "Sewer1Right",
})
