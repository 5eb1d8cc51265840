-- The ghost with three eyes.
return include "characters/person.lua" ("GhostThreeEyes", { always = "umbrella body head flames" })
