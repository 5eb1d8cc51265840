-- The fisherman. His flute is his until somebody else has it.
local person = include "characters/person.lua" ("Fisherman", { always = "body head", hidden = "flute" })
person.FisherMan = { flute = "Figure/flute" }
return person
