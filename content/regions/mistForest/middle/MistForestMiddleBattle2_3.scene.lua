-- Silk: a bath. It holds water, and a duck.
local clip = include "places/clip.lua"
local drops = {}
for i = 1, 3 do
  local falls = { y = { 0, 0, 0.3, 0, 1.1, -4.4, "InQuad" }, alpha = { 0, 1, 1.05, 1, 1.1, 0 } }
  drops["drop" .. i] = { Animator = clip(2.2 + i * 0.7, falls, "again") }
end
drops.duck = { Drifting = { by = { 0.09, 0.02, 0 }, period = 4 } }
return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle2_3", "SpiderLV1LV2_2_3", 1500, {
  says = "Gale",
  dress = drops,
  rules = { { when = "Int('TheMainStory.VedOvidIrezav') < 1500", hide = "duck puddle" } },
  after = "Appear('puddle', 0.6) Appear('duck', 0) PlayOneShot('ding')",
  left = "MistForestMiddleBattle2_2", right = "MistForestMiddleBranchEnd", leaving = "stepWood",
})
