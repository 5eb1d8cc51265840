-- One comes down, and a small one beside her. The third has been sitting in a drawer.
return include "minions/spawner.lua" ("SpiderLV1LV2_2_2Spawner", {
  {
    { "SpiderLV2", 0.7, depth = 0.6 }, { "SpiderSmall", -0.9, -0.3, depth = 1.6 },
    { "SpiderSmall", -2.45, 0.5, depth = 2, doing = "Listen" },
  },
})
