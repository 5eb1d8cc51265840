return {
  maxHP = 410, bottomLegHP = 50, topLegHP = 90, webHP = 30, actionDuration = 0.5,
  meleeDamage = 15, meleeBlockDamage = 4, jumpAttckDamge = 22, jumpAttckBlockDamge = 7, spitDamage = 12, spitBlockDamage = 4,
  meleeAttackPercent = 45, jumpAttackPercent = 25, spitPercent = 30,
}
