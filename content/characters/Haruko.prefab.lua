-- Haruko, who is mostly light.
return include "characters/person.lua" ("Haruko", {
  always = "dust ghostCore head",
  hidden = "moveToPlayer",
  appears = { call("Show", "dust ghostCore head"), call("Hide", "moveToPlayer") },
  commands = {
    Haruko_MoveToPlayer = {
      call("Fade", "moveToPlayer", 1, 0.5), 0.5, call("Throb", "moveToPlayer"), 0.4, call("Hide", "moveToPlayer"),
    },
    Haruko_Disappear = {
      call("Fade", "ghostCore", 0, 1.5), call("Fade", "head", 0, 1.5), 0.5, call("Fade", "dust", 0, 2),
    },
  },
})
