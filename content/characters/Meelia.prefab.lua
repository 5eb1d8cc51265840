-- Meelia and the fire that she keeps in her sleeve.
return include "characters/person.lua" ("Meelia", {
  always = "hair",
  { "normalBody castingBody" },
  { "normal cry sad worrySmile angry depression empty" },
  hidden = "castingFire castingFire/strongFire",  -- talks may order the strong flame before she casts
  looks = "Normal Cry Sad WorrySmile Angry Depression Empty",
  loop = "KnightFireBallBurning",
  appears = { call("Only", "normal"), call("Only", "normalBody"), call("Hide", "castingFire strongFire") },
  commands = {
    Meelia_ShowCasting = {
      on = {
        call("Only", "castingBody"), call("Fade", "castingFire", 1, 1), call("Sound", "meeliaCastFire"),
        call("StartLoop"),
      },
      off = {
        call("StopLoop"), call("Hide", "strongFire"), call("Fade", "castingFire", 0, 1), 1, call("Only", "normalBody"),
      },
    },
    Meelia_SetFireStrength = {
      on = { call("Fade", "strongFire", 1, 1), call("LoudenLoop", 1.5) },
      off = { call("Fade", "strongFire", 0, 1), call("LoudenLoop", 0) },
    },
    Meelia_ShowNormalBody = { call("Hide", "castingFire strongFire"), call("Only", "normalBody") },
  },
})
