-- The shoe-shine boy who sits.
return include "characters/person.lua" ("ShoeShinyBoySit", { always = "body head" })
