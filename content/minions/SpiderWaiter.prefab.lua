-- The white ones who wait on people in hammocks. They are many.
return include "minions/variant.lua" ("Spider", "SpiderWaiter",
  { scale = 0.55, toughness = 0.25, strength = 0.5, paper = "WeddingDress" })
