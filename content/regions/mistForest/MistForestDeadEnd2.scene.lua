-- Three trees that stand as a family does for a photograph. There's room for one more.
local trees = "bgTree tree1 tree2 tree3"

return include "regions/mistForest/lower.lua" ("MistForestDeadEnd2", {
  isOpen = true, leaving = "",
  printed = {
    bg = "Back2", ground = "Terrain2", grass = "Grass2",
    bgTree = "Trees", tree1 = "Trees", tree2 = "Trees", tree3 = "Trees",
  },
  functions = {
    Init = ([[
      Stretch('%s', 0.004, 1, 0) Tint('%s', '#101010', 0)
      Tint('grass', '#808080', 0) Tint('ground', '#c0c0c0', 0)
    ]]):format(trees, trees),
    ShowTrees = "each 0.25 Stretch('" .. trees .. "', 1, 1, 1.2)\nPlayOneShot('slidingDoor')",
    DarkenEnviroment = [[
      Look('ground grass bg bgTree tree1 tree2 tree3', '_HologramBlend', 0, 4)
      Look('ground grass bg bgTree tree1 tree2 tree3', '_GlitchAmount', 0, 4)
      Look('bgTree tree1 tree2 tree3', '_HologramStripesSpeed', 0, 4)
      Tint('grass ground', '#333333', 4) Tint('bg', '#262626', 4)
    ]],
    BlackenEnviroment = [[
      Tint('bg bgTree ground grass tree1 tree2 tree3', '#000000', 4)
      wait 3
      Appear('yourPlace', 1.2)
    ]],
    -- Each step comes sooner than the one before.
    RunAway = [[
      Vanish('yourPlace', 0.8) PlayOneShot('stepGrass')
      wait 0.35
      PlayOneShot('stepGrass')
      wait 0.25
      PlayOneShot('stepGrass')
      wait 0.17
      PlayOneShot('stepGrass')
    ]],
  },
  rules = {
    { run = "Init() InsertBGM('beforeDying')" },
    { talk = "VedOvidIrezav/Day4/MistForest/MistForestDead2", wait = 1.6 },
  },
})
