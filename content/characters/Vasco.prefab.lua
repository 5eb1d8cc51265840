-- Vasco, who can turn his back on things; that is where they hit him.
return include "characters/person.lua" ("Vasco", {
  always = "body",
  { "normal sad nervous" },
  hidden = "damageGreen",
  looks = "Normal Sad Nervous",
  appears = { call("Only", "normal") },
  leaves = { call("Hide", "damageGreen"), call("TurnRound", false) },
  commands = {
    Vasco_DamageGreenBack = { given, call("Show", "damageGreen") },
    Vasco_YFlip = { call("TurnRound", true) },
  },
})
