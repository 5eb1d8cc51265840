-- Legs and horns are worth the trouble: each ends something. Her teeth are only vanity.
return {
  maxHP = 3500, maxPoise = 1500, frontLegHP = 420, crownHP = 480, toothHP = 110, attackInterval = 0.75,
  meleeDamage = 42, meleeBlockDamage = 7, spitDamage = 10, spitBlockDamage = 3,
  specialAttackDamage = 46, specialAttackBlockDamage = 8,
  meleeAttackPercent = 45, spitPercent = 20, specialAttackPercent = 35,
}
