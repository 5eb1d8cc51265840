return {
  maxHP = 470, bottomLegHP = 50, topLegHP = 90, webHP = 30, actionDuration = 1,
  meleeDamage = 8, meleeBlockDamage = 2, jumpAttckDamge = 12, jumpAttckBlockDamge = 4, spitDamage = 6, spitBlockDamage = 2,
  meleeAttackPercent = 45, jumpAttackPercent = 25, spitPercent = 30,
}
