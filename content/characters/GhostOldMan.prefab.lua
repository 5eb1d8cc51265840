-- The ghost who counts.
return include "characters/person.lua" ("GhostOldMan", { always = "body head flames" })
