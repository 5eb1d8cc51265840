-- The other one of the two with the warrant.
return include "characters/person.lua" ("Warrior2", {
  always = "body", { "normal smile pain" }, looks = "Normal Smile Pain", appears = { call("Only", "normal") },
})
