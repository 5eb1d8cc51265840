-- The older one, who begs between lessons.
return include "characters/person.lua" ("SecretMan", { always = "scarf body head tallies" })
