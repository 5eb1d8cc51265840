return include "minions/spawner.lua" ("SpiderWhiteMix2_0Spawner", {
  { { "SpiderWhite", -1.4 }, { "Spider", 1.5 } },
})
