-- The weaver among them: she throws webs more than all else, and seldom comes near.
return include "minions/variant.lua" ("Spider", "SpiderLV2", {
  level = 2, toughness = 1.2, strength = 1.1, paper = "InkedWool",
  figures = { meleeAttackPercent = 30, jumpAttackPercent = 10, spitPercent = 60 },
})
