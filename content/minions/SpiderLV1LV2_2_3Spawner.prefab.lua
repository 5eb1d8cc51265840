return include "minions/spawner.lua" ("SpiderLV1LV2_2_3Spawner", {
  { { "Spider", -1.45 }, { "SpiderLV2", 1.5 } },
  { { "SpiderLV2", 0.05 }, { "Spider", -1.85 }, { "Spider", 1.95 } },
}, { hurry = 0.9 })
