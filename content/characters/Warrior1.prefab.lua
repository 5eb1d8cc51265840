-- The tall one of the two with the warrant.
return include "characters/person.lua" ("Warrior1", {
  always = "body", { "normal smile" }, looks = "Normal Smile", appears = { call("Only", "normal") },
})
