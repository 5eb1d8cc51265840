-- The fisherman. His flute is his until somebody else has it.
local person = include "characters/person.lua" ("Fisherman", {
  always = "body",
  { "head warm cough" },
  hidden = "flute",
  looks = "Warm Cough",
  appears = { call("Only", "head") },
  commands = { Fisherman_Normal = { call("Only", "head") } },
})
person.FisherMan = { flute = "Figure/flute" }
return person
