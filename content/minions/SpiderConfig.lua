return {
  maxHP = 110, bottomLegHP = 30, topLegHP = 30, webHP = 20, actionDuration = 3.5,
  meleeDamage = 9, meleeBlockDamage = 2, jumpAttckDamge = 13, jumpAttckBlockDamge = 4, spitDamage = 6, spitBlockDamage = 2,
  meleeAttackPercent = 45, jumpAttackPercent = 25, spitPercent = 30,
}
