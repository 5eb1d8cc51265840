-- Oni, who is beaten, bleeds and burns, in that order.
local function body(name) return { call("Calm", "bodyOnFire"), call("Only", name) } end

return include "characters/person.lua" ("Oni", {
  alwaysObeys = true,
  { "body bodyWithKnife bodyOnFire" },
  { "normal sad injured injuredWorse arrogant" },
  hidden = "blood1 blood2 blood3",
  looks = "Injured InjuredWorse Sad Arrogant",
  appears = { call("Only", "normal"), call("Only", "body"), call("Hide", "blood1 blood2 blood3") },
  commands = {
    Oni_Normal = { call("Only", "normal"), call("Calm", "bodyOnFire"), call("Only", "body") },
    Oni_GetPunched = { call("Push", 0.15, 0.2), call("Sound", "punch") },
    Oni_GetPunchedRepeat = { call("Beat", "punch") },
    Oni_StopGettingPunched = { call("StopBeating") },
    Oni_ShowBlood = { call("ShowUpTo", given, "blood1 blood2 blood3") },
    Oni_HideBloodAll = { call("Hide", "blood1 blood2 blood3") },
    Oni_ShowKnife = body "bodyWithKnife",
    Oni_ShowBodyOnFire = { call("Only", "bodyOnFire"), call("Pulse", "bodyOnFire", "_Emission", 0.25, 0.6) },
    Oni_ShowNormalBody = body "body",
  },
})
