-- Five waiters in a row. One stroke can serve them all.
return include "minions/spawner.lua" ("SpiderWhiteMix2_0Spawner", {
  {
    { "SpiderWaiter", 0, depth = 0.6 }, { "SpiderWaiter", -1.1, depth = 0.6 }, { "SpiderWaiter", 1.1, depth = 0.6 },
    { "SpiderWaiter", -2.2, depth = 0.6 }, { "SpiderWaiter", 2.2, depth = 0.6 },
  },
})
