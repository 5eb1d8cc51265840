-- Rosebeth, whom all look for.
return include "characters/person.lua" ("Witch", { always = "collar body head" })
