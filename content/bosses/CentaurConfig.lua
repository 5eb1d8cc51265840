-- What he gives to a lamp he has no more; each meal costs him `healingPerSecond` and nourishes four times as much.
return {
  HP = 2600, poisePoint = 520, headHP = 420, shoulderArmorHP = 220, horseArmorHP = 300,
  meleeDamage = 18, meleeBlockDamage = 7, iceSpikeDamage = 16, iceSpikeBlockDamage = 6,
  damageReduction = 0.35, damageIncreased = 1.3, healingPerSecond = 60,
}
