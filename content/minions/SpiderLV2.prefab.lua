return include "minions/variant.lua" ("Spider", "SpiderLV2", { level = 2, toughness = 1.3, strength = 1.1, paper = "InkedWool" })
