-- Legs and horns are worth the trouble: each ends something. Her teeth are only vanity.
return {
  maxHP = 2800, maxPoise = 700, frontLegHP = 190, crownHP = 240, toothHP = 110, attackInterval = 0.9,
  meleeDamage = 27, meleeBlockDamage = 7, spitDamage = 10, spitBlockDamage = 3,
  specialAttackDamage = 31, specialAttackBlockDamage = 8,
  meleeAttackPercent = 45, spitPercent = 20, specialAttackPercent = 35,
}
