-- Robert, now and when all the guests are gone.
return include "characters/person.lua" ("Robert", {
  always = "body",
  { "normal old tired" },
  looks = "Normal Old Tired",
  appears = { call("Only", "normal") },
})
