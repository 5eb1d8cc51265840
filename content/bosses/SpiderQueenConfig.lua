-- Legs and horns are worth the trouble: each ends something. Her teeth are only vanity.
return {
  maxHP = 6300, maxPoise = 1500, frontLegHP = 560, crownHP = 640, toothHP = 110, attackInterval = 0.5,
  meleeDamage = 46, meleeBlockDamage = 9, spitDamage = 16, spitBlockDamage = 5,
  specialAttackDamage = 50, specialAttackBlockDamage = 10,
  meleeAttackPercent = 45, spitPercent = 20, specialAttackPercent = 35,
  webHP = 80,
}
