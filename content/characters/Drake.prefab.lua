-- Drake, who has been here before you and still is.
return include "characters/person.lua" ("Drake", { always = "pack body head" })
