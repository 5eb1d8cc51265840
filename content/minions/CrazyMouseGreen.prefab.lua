-- Old water instead of clean water: its teeth are softer, and it is slower to make up its mind.
return include "minions/variant.lua" ("CrazyMouse", "CrazyMouseGreen", {
  paper = "MossyMouse", figures = { actionDuration = 0.9, biteDamage = 14, thornDamage = 17 },
})
