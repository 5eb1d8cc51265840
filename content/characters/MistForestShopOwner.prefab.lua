-- The shop owner of the tree town, with and without somebody's hat.
return include "characters/person.lua" ("MistForestShopOwner", {
  always = "body head",
  hidden = "hat",
  appears = { call("Hide", "hat") },
  commands = { MistForestShopOwner_SetHatActive = { call("Switch", given, "hat") } },
})
