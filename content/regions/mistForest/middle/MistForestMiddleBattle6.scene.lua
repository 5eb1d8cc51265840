-- Silk: a wedding portrait. Somebody is still at work on his face.
local clip = include "places/clip.lua"
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle6", "SpiderLV1LV2_2_2", 2000, {
  says = "Gale",
  waves = { {  -- they admire it
    { "Spider", 0.9, depth = 0.4, doing = "Listen" }, { "SpiderLV2", -0.6, depth = 1.4, doing = "Listen" },
    { "SpiderSmall", -1.9, depth = 1.8, doing = "Listen" },
  } },
  talk = "VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleBattleScene6",
  dress = { weaver = { Animator = clip(4, {
    x = { 0, 0, 1.2, 0.05, 2.4, -0.06, 4, 0 }, y = { 0, 0, 0.9, -0.17, 1.2, -0.17, 2.2, 0.05, 3, -0.1, 4, 0 },
  }, "again") } },
  rules = { { when = "Int('TheMainStory.VedOvidIrezav') < 2000", hide = "weaver" } },
  after = "Appear('weaver', 0.3)",
  forward = "MistForestMiddleRelic", leaving = "stepSand",
})
