-- The last door of the tower. He tires nobody so much as himself: his stance heals, and a broken shield ends it.
return {
  MAXHP = 2500, MAXPoise = 1000, MAXShieldHP = 800, MAXHeadHP = 260, MaxAdditionalObjectsHP = 120, MaxLeftArmHP = 220,
  slashPercent = 25, shieldAttackPercent = 15, bashPercent = 15, twohandedSlashPercent = 15, buffPercent = 10,
  twohandedFirebBallPercent = 10, fireBallPercent = 10,
  actionInterval = 2.4, shieldUpDuration = 5, hpGenPerSecond = 12,
  slashDamage = 27, slashBlockDamage = 7, shieldAttackDamage = 24, shieldAttackBlockDamage = 5,
  bashDamage = 24, bashBlockDamage = 6, twoHandedSlashDamage = 33, twoHandedSlashBlockDamage = 10,
  buffDamage = 8, fireBallDamage = 18,
  autoAttackMin = 3, autoAttackMax = 6, floatingSwordHP = 60, floatingSwordDamage = 10, floatingSwordBlockDamage = 3,
}
