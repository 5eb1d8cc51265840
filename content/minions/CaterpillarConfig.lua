return {
  maxHP = 90, lipHP = 35, poisePoint = 60, actionDuration = 4, bodyDefense = 0.4,
  meleeDamage = 9, meleeBlockDamage = 2, spitDamage = 7, spitBlockDamage = 2,
}
