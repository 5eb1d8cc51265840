return include "minions/spawner.lua" ("SpiderLV1LV2_2_2Spawner", {
  { { "Spider", -1.45 }, { "SpiderLV2", 1.5 } },
  { { "SpiderLV2", -1.45 }, { "SpiderLV2", 1.5 } },
}, { hurry = 0.9 })
