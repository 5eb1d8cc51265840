return {
  maxHP = 210, lipHP = 90, poisePoint = 60, actionDuration = 1.7, bodyDefense = 0.4,
  meleeDamage = 9, meleeBlockDamage = 2, spitDamage = 7, spitBlockDamage = 2,
}
