-- They come in a row, one looking over the other's back.
return include "minions/spawner.lua" ("SpiderLV1LV2_2_3Spawner", {
  { { "Spider", -0.1 }, { "SpiderLV2", 1.6, depth = 1.4 } },
  { { "Spider", -1.3 }, { "Spider", 0.5, depth = 1 }, { "SpiderLV2", 2.3, depth = 2 } },
}, { hurry = 0.9 })
