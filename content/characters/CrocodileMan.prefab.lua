-- The crocodile of the laboratory.
return include "characters/person.lua" ("CrocodileMan", { always = "body head" })
