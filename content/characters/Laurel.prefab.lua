-- Laurel, the sister with the list.
local normal = { call("Only", "normal"), call("Only", "pos1") }
return include "characters/person.lua" ("Laurel", {
  { "pos1 pos2 pos3 holdingKnife apron" },
  { "normal angry happy sad" },
  looks = "Angry Happy Sad Pos1 Pos2 Pos3 Apron",
  appears = normal,
  leaves = normal,
  commands = { Laurel_Normal = normal, Laurel_HoldingKnife = { call("Only", "holdingKnife"), call("Only", "sad") } },
})
