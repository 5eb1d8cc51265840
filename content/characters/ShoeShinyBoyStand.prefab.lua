-- The shoe-shine boy who stands.
return include "characters/person.lua" ("ShoeShinyBoyStand", { always = "body head" })
