-- The big dog, who does the rest.
return include "characters/person.lua" ("BigDog", {
  always = "body head",
  hidden = "necklace hairTonic glasses",
  written = "necklace",
  appears = { call("Hide", "necklace hairTonic glasses") },
  commands = {
    BigDog_SetHairTonicActive = { call("Switch", given, "hairTonic") },
    BigDog_Shaking = { call("Shake", 0.015) },
    BigDog_StopShaking = { call("StopShaking") },
    BigDog_SetGlassesAndNecklace = { call("Switch", given, "necklace glasses") },
  },
})
