-- The passenger of the night coach.
return include "characters/person.lua" ("UnknownWoman", {
  always = "body",
  { "head lookDown" },
  looks = "LookDown",
  appears = { call("Only", "head") },
  commands = { UnknownWoman_Normal = { call("Only", "head") } },
})
