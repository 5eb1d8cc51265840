-- The Saint, before and behind.
return include "characters/person.lua" ("TheSaint", {
  { "normal surprised back squeeze" },
  hidden = "tattooBack tattooGlow",
  appears = { call("Hide", "tattooBack tattooGlow"), call("Only", "normal") },
  commands = {
    TheSaint_ShowNormal = { call("Only", "normal") },
    TheSaint_Surprised = { call("Only", "surprised") },
    TheSaint_ShowBack = { call("Only", "back") },
    -- Two beats, 1.2 seconds apart.
    TheSaint_TattooHeartBeat = {
      call("Sound", "HeartBeat"), call("Throb", "tattooBack"), 1.2, call("Throb", "tattooBack"), 0.6,
      call("Hide", "tattooBack"),
    },
    TheSaint_TattooGlow = { call("Fade", "tattooGlow", 1, 1), 1, call("Fade", "tattooGlow", 0, 1) },
    TheSaint_ShowSqueezeFromBack = {
      call("Only", "squeeze"), 0.8, call("Push", 0.03, 0.6), call("Sound", "bodySplat"), 1.4, call("Push", 0.05, 0.6),
      call("Sound", "LizardFireExplosion"),
    },
    TheSaint_FadeOutAfterSqueeze = { call("Fade", "squeeze", 0, 1.2) },
  },
})
