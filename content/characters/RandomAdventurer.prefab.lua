-- A customer on his way to himself.
return include "characters/person.lua" ("RandomAdventurer", { always = "gear body head" })
