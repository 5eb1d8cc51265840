-- Old water instead of clean water.
return include "minions/variant.lua" ("CrazyMouse", "CrazyMouseGreen", { paper = "MossyMouse", toughness = 1.25, strength = 1.15 })
