return {
  maxHP = 340, lipHP = 130, poisePoint = 60, actionDuration = 1.1, bodyDefense = 0.4,
  meleeDamage = 9, meleeBlockDamage = 2, spitDamage = 7, spitBlockDamage = 2,
}
