-- The hypnotist of the tree town.
return include "characters/person.lua" ("MistForestHypnotist", { always = "halo body head" })
