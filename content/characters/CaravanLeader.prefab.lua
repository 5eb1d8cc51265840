-- The leader of the caravan.
return include "characters/person.lua" ("CaravanLeader", { always = "load body head" })
