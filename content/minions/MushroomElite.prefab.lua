-- The one that isn't in the book.
return include "minions/variant.lua" ("Mushroom", "MushroomElite", { level = 3, paper = "BadMushroom" })
