return include "minions/variant.lua" ("Spider", "SpiderLV2", { level = 2, paper = "InkedWool" })
