-- The passenger of the night coach.
return include "characters/person.lua" ("UnknownWoman", { always = "body head" })
