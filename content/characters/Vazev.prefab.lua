-- The player, when others see him talk.
return include "characters/person.lua" ("Vazev", { always = "scarf body head" })
