-- The tall one of the two with the warrant.
return include "characters/person.lua" ("Warrior1", {
  always = "body warrant", { "normal smile" }, looks = "Normal Smile",
  appears = { call("Only", "normal"), call("Show", "warrant") },
  commands = { Warrior1_HoldsItUp = { on = { call("Hide", "warrant") }, off = { call("Show", "warrant") } } },
})
