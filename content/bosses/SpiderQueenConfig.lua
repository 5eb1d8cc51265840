return {
  maxHP = 1350, maxPoise = 240, frontLegHP = 130, crownHP = 200, toothHP = 110, attackInterval = 2.8,
  meleeDamage = 16, meleeBlockDamage = 5, spitDamage = 10, spitBlockDamage = 3,
  specialAttackDamage = 22, specialAttackBlockDamage = 8,
  meleeAttackPercent = 45, spitPercent = 30, specialAttackPercent = 25,
}
