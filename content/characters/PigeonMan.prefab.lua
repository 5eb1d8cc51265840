-- The pigeon with the letter.
return include "characters/person.lua" ("PigeonMan", { always = "body head" })
