-- Tina, cook of the castle.
return include "characters/person.lua" ("PigTina", { always = "body head" })
