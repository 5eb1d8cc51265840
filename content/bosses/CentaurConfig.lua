return {
  HP = 1500, poisePoint = 260, headHP = 220, shoulderArmorHP = 140, horseArmorHP = 200,
  meleeDamage = 22, meleeBlockDamage = 7, iceSpikeDamage = 18, iceSpikeBlockDamage = 6,
  damageReduction = 0.3, damageIncreased = 1.3, healingPerSecond = 50,
}
