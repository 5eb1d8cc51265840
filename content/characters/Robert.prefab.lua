-- Robert, now and when all the guests are gone.
return include "characters/person.lua" ("Robert", {
  always = "body",
  { "normal old" },
  looks = "Normal Old",
  appears = { call("Only", "normal") },
})
