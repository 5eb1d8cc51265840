-- The hyena, who is pushed, and pushes back with his teeth.
return include "characters/person.lua" ("HyenaMan", {
  always = "body head",
  hidden = "bloodOnStand1 bite",
  appears = { call("Hide", "bloodOnStand1 bite") },
  commands = {
    HyenaMan_SetBloodOnStand1 = { call("Switch", given, "bloodOnStand1") },
    HyenaMan_Bepushed = { call("Push", 0.2, 0.2), call("Sound", "deepPunchAttack") },
    HyenaMan_Attack = {
      call("Fade", "bite", 1, 0.08), call("Push", 0.1, 0.3), call("Sound", "sharpAttack"),
      call("Sound", "heavyAxeAttack"), 0.3, call("Throb", "bite"), 0.4, call("Hide", "bite"),
    },
  },
})
