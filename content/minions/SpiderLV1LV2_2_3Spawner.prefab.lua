-- Nobody comes near at first: one waits, one hangs. Then they stand in a row, each looking over the other's back.
return include "minions/spawner.lua" ("SpiderLV1LV2_2_3Spawner", {
  { { "Spider", -0.7, depth = 0.9 }, { "SpiderLV2", 0.85, 0.1, depth = 1.5 } },
  { { "Spider", -1.3 }, { "Spider", 0.5, depth = 1 }, { "SpiderLV2", 2.3, depth = 2 } },
})
