-- Silk: a wedding portrait. Somebody is still at work on his face.
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle6", "SpiderLV1LV2_2_2", 2000, {
  talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleBattleScene6",
  dress = { weaver = { Animator = { rig = { states = { Weaves = { loop = true, clip = { length = 4, tracks = {
    ["."] = { y = { 0, 0, 0.9, -0.17, 1.2, -0.17, 2.2, 0.05, 3, -0.1, 4, 0 },
      x = { 0, 0, 1.2, 0.05, 2.4, -0.06, 4, 0 } },
  } } } } } } } },
  rules = { { when = "Int('TheMainStory.VedOvidIrezav') < 2000", hide = "weaver" } },
  after = "Appear('weaver', 0.3)",
  forward = "MistForestMiddleRelic", leaving = "stepSand",
})
