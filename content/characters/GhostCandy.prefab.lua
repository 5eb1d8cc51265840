-- The candy ghost.
return include "characters/person.lua" ("GhostCandy", { always = "body head flames" })
