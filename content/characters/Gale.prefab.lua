-- Gale, who laughs after everybody else.
return include "characters/person.lua" ("Gale", {
  always = "bow body",
  { "normal happy laugh" },
  looks = "Normal Happy Laugh",
  appears = { call("Only", "normal") },
})
