-- The weaver stays up at her work and lets her sister go first; then there are two weavers.
return include "minions/spawner.lua" ("SpiderLV1LV2_2_2Spawner", {
  { { "Spider", 1 }, { "SpiderLV2", -0.35, -0.2, depth = 1.9 } },
  { { "SpiderLV2", -0.9, depth = 0.5 }, { "SpiderLV2", 1.9, depth = 2 } },
})
