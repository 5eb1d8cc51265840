-- The white ones who wait on people in hammocks: many, and prompt.
return include "minions/variant.lua" ("Spider", "SpiderWaiter",
  { scale = 0.55, toughness = 0.25, strength = 0.5, uiOffSet = { 0, 1.05, 0 }, hesitates = 0.3, paper = "WeddingDress",
    locks = "leftLeg2_2 rightLeg2_2" })
