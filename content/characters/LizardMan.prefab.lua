-- The sellsword without his face. He comes as smoke comes.
return include "characters/person.lua" ("LizardMan", {
  always = "body head",
  appears = { call("GlowAll", "_DisAmount", -2, -2, 0) },
  commands = { LizardNPC_FadeIn = { call("GlowAll", "_DisAmount", 2, -2, 5) } },
})
