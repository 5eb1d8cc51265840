-- The coachman, before and at eight.
local hit = { call("Push", 0.1, 0.2), call("Sound", "hit"), call("Show", "scratch") }
return include "characters/person.lua" ("HorseRider", {
  { "stand1 getKilled" },
  hidden = "bloodOnStand1 shoulderblood scratch",
  appears = { call("Hide", "bloodOnStand1 shoulderblood"), call("Only", "stand1") },
  commands = {
    HorseRider_ShowStand1 = { call("Hide", "bloodOnStand1 shoulderblood"), call("Only", "stand1") },
    HorseRider_ShowGetKilled = { call("Hide", "bloodOnStand1 shoulderblood"), call("Only", "getKilled") },
    HorseRider_BeAttacked = { hit[1], hit[2], hit[3], call("Show", "bloodOnStand1") },
    HorseRider_ShowShoulderBlood = { call("Show", "shoulderblood") },
    HorseRider_BeAttackNoBlood = hit,
  },
})
