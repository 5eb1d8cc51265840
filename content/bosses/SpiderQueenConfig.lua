-- Legs and horns are worth the trouble: each ends something. Her teeth are only vanity.
return {
  maxHP = 3100, maxPoise = 1500, frontLegHP = 500, crownHP = 600, toothHP = 110, attackInterval = 0.6,
  meleeDamage = 38, meleeBlockDamage = 7, spitDamage = 10, spitBlockDamage = 3,
  specialAttackDamage = 42, specialAttackBlockDamage = 8,
  meleeAttackPercent = 45, spitPercent = 20, specialAttackPercent = 35,
}
