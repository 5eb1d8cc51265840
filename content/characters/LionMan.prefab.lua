-- The lion: three poses, one of them hungry.
return include "characters/person.lua" ("LionMan", {
  { "stand1 stand2 biteStand" },
  hidden = "ls smoke",
  appears = { call("Hide", "ls smoke"), call("Only", "stand1") },
  commands = {
    LionMan_ShowStand1 = { call("Only", "stand1") },
    LionMan_ShowStand2 = { call("Only", "stand2") },
    LionMan_ShowBite = { call("Only", "biteStand") },
    LionMan_Attack = { call("Push", 0.1, 0.3), call("Sound", "lionmanAttack") },
    -- Struck by lightning he is blue and bright, but for the bite.
    LionMan_SetLightning = {
      on = { call("Glow", "stand1", "_ColorRampBlend", 1, 0), call("Glow", "stand2", "_ColorRampBlend", 1, 0) },
      off = { call("Glow", "stand1", "_ColorRampBlend", 0, 0), call("Glow", "stand2", "_ColorRampBlend", 0, 0) },
    },
    LionMan_GetLS = {
      call("Sound", "lightningStrike"), call("Sound", "lightningStrikeImpact"), call("Fade", "ls", 1, 0.05), 0.25,
      call("Fade", "ls", 0, 0.4),
    },
    LionMan_SetSmoke = { on = { call("Fade", "smoke", 1, 0.6) }, off = { call("Fade", "smoke", 0, 1.5) } },
  },
})
