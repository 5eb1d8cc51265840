-- Yanny, the sister with the oar.
local normal = { call("Only", "normal"), call("Only", "pos1") }
return include "characters/person.lua" ("Yanny", {
  { "pos1 pos2 pos3" },
  { "normal angry happy sad" },
  looks = "Angry Happy Sad Pos1 Pos2 Pos3",
  appears = normal,
  leaves = normal,
  commands = { Yanny_Normal = normal },
})
