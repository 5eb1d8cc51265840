-- The girl at the window.
return include "characters/person.lua" ("PoorGirl", { always = "body head" })
