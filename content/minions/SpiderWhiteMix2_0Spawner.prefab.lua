-- The bride, and her witness.
return include "minions/spawner.lua" ("SpiderWhiteMix2_0Spawner", {
  { { "SpiderWhite", -0.8 }, { "Spider", 1.9, depth = 1.8 } },
})
