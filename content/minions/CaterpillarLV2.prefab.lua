return include "minions/variant.lua" ("Caterpillar", "CaterpillarLV2", { level = 2, paper = "OldCaterpillar" })
