return {
  maxHP = 560, bottomLegHP = 50, topLegHP = 90, webHP = 30, actionDuration = 0.3,
  meleeDamage = 18, meleeBlockDamage = 5, jumpAttckDamge = 26, jumpAttckBlockDamge = 8, spitDamage = 14,
  spitBlockDamage = 4,
  meleeAttackPercent = 45, jumpAttackPercent = 25, spitPercent = 30,
}
