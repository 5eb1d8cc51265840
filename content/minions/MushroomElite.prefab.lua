-- The one that isn't in the book: it takes a lot, and comes down no harder than the others.
return include "minions/variant.lua" ("Mushroom", "MushroomElite",
  { level = 3, toughness = 1.45, strength = 1.8, paper = "BadMushroom" })
