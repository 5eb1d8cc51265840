-- Rosebeth, whom all look for.
return include "characters/person.lua" ("Witch", {
  always = "collar body",
  { "head soft smile" },
  looks = "Soft Smile",
  appears = { call("Only", "head") },
  commands = { Witch_Normal = { call("Only", "head") } },
})
