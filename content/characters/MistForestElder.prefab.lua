-- The elder of the tree town.
return include "characters/person.lua" ("MistForestElder", { always = "body head" })
