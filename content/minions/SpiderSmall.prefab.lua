-- Half as large as the others, and gone after a cut or two.
return include "minions/variant.lua" ("Spider", "SpiderSmall",
  { scale = 0.55, toughness = 0.25, strength = 0.5, uiOffSet = { 0, 1.05, 0 }, locks = "leftLeg2_2 rightLeg2_2" })
