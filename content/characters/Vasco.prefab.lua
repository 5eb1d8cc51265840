-- Vasco, who can turn his back on things; that is where they hit him.
return include "characters/person.lua" ("Vasco", {
  { "body back" },
  { "normal sad nervous happy cry shout backOfHead" },
  hidden = "damageGreen",
  looks = "Normal Sad Nervous Happy Cry Shout",
  appears = { call("Only", "body"), call("Only", "normal") },
  leaves = { call("Hide", "damageGreen"), call("TurnRound", false) },
  commands = {
    Vasco_DamageGreenBack = { given, call("Show", "damageGreen") },
    Vasco_Strikes = { call("Lunge", 0.8, 0.4) },
    Vasco_YFlip = {
      call("TurnRound", true), call("Hide", "damageGreen"), call("Only", "back"), call("Only", "backOfHead"),
    },
  },
})
