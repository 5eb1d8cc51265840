-- The small dog, who does the talking.
return include "characters/person.lua" ("SmallDog", {
  scale = 0.8,
  always = "body head",
  hidden = "necklace glasses",
  appears = { call("Hide", "necklace glasses") },
  commands = {
    SmallDog_Shaking = { call("Shake", 0.01) },
    SmallDog_StopShaking = { call("StopShaking") },
    SmallDog_SetGlassesAndNecklace = { call("Switch", given, "necklace glasses") },
  },
})
