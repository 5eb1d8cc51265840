-- The small cow.
return include "characters/person.lua" ("SmallCow", {
  scale = 0.8,
  always = "body head",
  hidden = "blood",
  commands = { SmallCow_BeKilled = { call("Show", "blood"), call("Sound", "cutFlesh") } },
})
