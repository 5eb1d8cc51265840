-- The weaver among them: from the first moment on she throws webs, and comes near only when she has none.
return include "minions/variant.lua" ("Spider", "SpiderLV2", {
  level = 2, toughness = 1.2, strength = 1.1, paper = "InkedWool",
  actions = {
    { trigger = "Spit", weight = 60, wait = 3, instead = "Attack" }, { trigger = "Attack", weight = 30 },
    { trigger = "JumpAttack", weight = 10, first = 8, instead = "Attack" },
  },
})
