-- What he gives to a lamp he has no more; each meal costs him `healingPerSecond` and nourishes four times as much.
return {
  HP = 5000, poisePoint = 520, headHP = 420, shoulderArmorHP = 220, horseArmorHP = 300,
  meleeDamage = 34, meleeBlockDamage = 10, iceSpikeDamage = 31, iceSpikeBlockDamage = 9,
  damageReduction = 0.35, damageIncreased = 1.3, healingPerSecond = 60,
  actionInterval = 1,
}
