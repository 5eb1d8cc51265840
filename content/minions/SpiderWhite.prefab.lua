-- The wedding dress: bone-white wool, a blue skull.
return include "minions/variant.lua" ("Spider", "SpiderWhite",
  { paper = "WeddingDress", toughness = 1.3, strength = 1.1 })
