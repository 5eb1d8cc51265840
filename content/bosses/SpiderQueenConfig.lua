-- Legs and horns are worth the trouble: each ends something. Her teeth are only vanity.
return {
  maxHP = 5600, maxPoise = 1500, frontLegHP = 400, crownHP = 460, toothHP = 110, attackInterval = 0.5,
  meleeDamage = 38, meleeBlockDamage = 7, spitDamage = 10, spitBlockDamage = 3,
  specialAttackDamage = 42, specialAttackBlockDamage = 8,
  meleeAttackPercent = 45, spitPercent = 20, specialAttackPercent = 35,
}
