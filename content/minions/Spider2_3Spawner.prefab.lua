-- Two who listen to somebody between them.
return include "minions/spawner.lua" ("Spider2_3Spawner", {
  { { "Spider", -0.4, depth = 0.9, doing = "Listen" }, { "Spider", 2.5, depth = 2.2, doing = "Listen" } },
})
