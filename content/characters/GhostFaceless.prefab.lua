-- The faceless ghost.
return include "characters/person.lua" ("GhostFaceless", { always = "hair body head flames" })
