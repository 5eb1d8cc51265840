return include "minions/variant.lua" ("Caterpillar", "CaterpillarLV2",
  { level = 2, toughness = 1.2, strength = 0.7, paper = "OldCaterpillar" })
