-- Baguer, rope maker.
return include "characters/person.lua" ("Baguer", { always = "body head" })
