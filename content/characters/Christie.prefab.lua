-- Christie, who knows what you will buy.
return include "characters/person.lua" ("Christie", {
  alwaysObeys = true,
  always = "body",
  { "normal disappointed" },
  looks = "Normal Disappointed",
  appears = { call("Only", "normal") },
})
