-- The farmer with his hat, which knows everything.
return include "characters/person.lua" ("Farmer", { always = "body head hat" })
