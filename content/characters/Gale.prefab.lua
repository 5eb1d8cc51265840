-- Gale, who laughs after everybody else.
return include "characters/person.lua" ("Gale", {
  always = "bow body",
  { "normal happy laugh grave" },
  looks = "Normal Happy Laugh Grave",
  appears = { call("Only", "normal") },
})
