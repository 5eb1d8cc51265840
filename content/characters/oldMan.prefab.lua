-- The old man of the square.
return include "characters/person.lua" ("oldMan", { always = "body head" })
