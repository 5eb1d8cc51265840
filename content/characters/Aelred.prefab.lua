-- The lord of the castle.
return include "characters/person.lua" ("Aelred", {
  alwaysObeys = true,
  always = "chair body head",
  hidden = "blood",
  commands = { Aelred_Blood = { call("Switch", given, "blood") } },
})
