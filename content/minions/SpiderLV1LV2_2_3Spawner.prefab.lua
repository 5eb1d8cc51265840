-- A queue. They are patient, and stand by size.
return include "minions/spawner.lua" ("SpiderLV1LV2_2_3Spawner", {
  {
    { "SpiderLV2", -0.4, doing = "Listen" }, { "Spider", 0.9, depth = 1.2, doing = "Listen" },
    { "SpiderSmall", 1.8, depth = 1.8, doing = "Listen" }, { "SpiderSmall", 2.6, depth = 2.3, doing = "Listen" },
  },
})
