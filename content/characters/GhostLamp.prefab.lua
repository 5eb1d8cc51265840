-- The lantern ghost.
return include "characters/person.lua" ("GhostLamp", { always = "glow body head flames" })
