-- The ninja. His mask hides what his diary tells.
return include "characters/person.lua" ("Ninja", { always = "body head" })
