-- The queen's dressing table. The mirror sees you first, and who stands behind you; then she comes out of it.
local stage = "Int('TheMainStory.VedOvidIrezav')"

-- She leans forward, and the frame is too small for her.
local jump = {
  ["."] = {
    scale = { 0, 1, 0.5, 0.86, "OutQuad", 0.95, 2.3, "InCubic", 1.25, 2.6 },
    y = { 0, 0, 0.5, -0.08, "OutQuad", 0.95, 0.5, "InCubic", 1.4, 6, "InCubic" },
    rotation = { 0, 0, 0.5, 4, 0.95, -7, 1.4, 3 },
  },
}
local mirrored = {
  parameters = { "Jump" },
  first = "Looks",
  states = {
    Looks = { loop = true, clip = { length = 4, tracks = {
      ["."] = { rotation = { 0, -1.4, 2, 1.4, 4, -1.4 }, scale = { 0, 1, 2, 1.03, 4, 1 } },
    } } },
    Jumps = { clip = { length = 1.5, tracks = jump, events = {
      0.5, call("SoundEmitter.Play"), 1.5, call("StartBattle"),
    } } },
  },
  transitions = { { on = "Jump", to = "Jumps", blend = 0.1 } },
}

return include "places/place.lua" ("regions/mistForest/middle/MistForestMiddleBattle5_2", {
  isClear = true,
  dress = {
    queenInMirror = {
      Animator = { rig = mirrored },
      SoundEmitter = { event = "spiderQueenScream" },
      SpiderQueenInMistForestMiddleBattle5_2 = {},
    },
  },
  objects = {
    { prefab = "bosses/SpiderQueenBoss", name = "SpiderQueen" },
    {
      name = "Wardrobe",
      UILogicMistForestMiddleBattle5_2 = { spiderQueenGO = "SpiderQueen", spiderQueenInScene = "queenInMirror" },
    },
  },
  rules = {
    { when = stage .. " < 1900", talk = "VedOvidIrezav/Day4/MistForestMiddle/SpiderQueen" },
    { when = stage .. " >= 1900 and not Bool('TheMainStory.VedOvidIrezav.TookTheRing')", show = "ring", follows = true },
  },
  forward = { to = "MistForestMiddleMaze6", arrow = stage .. " >= 1900" },
  leaving = "stepSand",
})
