-- The small caterpillar in a talk; packed when he is about to leave.
return include "characters/person.lua" ("SmallCaterpillar", {
  scale = 0.7,
  always = "body head",
  hidden = "bagBack bagFront",
  appears = { call("Hide", "bagBack bagFront") },
  commands = { SmallCaterpillar_SetBag = { call("Switch", given, "bagBack bagFront") } },
})
