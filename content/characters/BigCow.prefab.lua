-- The big cow.
return include "characters/person.lua" ("BigCow", {
  always = "body head",
  hidden = "blood",
  commands = { BigCow_BeKilled = { call("Show", "blood"), call("Sound", "cutFlesh") } },
})
