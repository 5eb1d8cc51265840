-- The last door of the tower. He tires nobody so much as himself: his stance heals, and a broken shield ends it.
return {
  MAXHP = 5800, MAXPoise = 1000, MAXShieldHP = 800, MAXHeadHP = 260, MaxAdditionalObjectsHP = 120, MaxLeftArmHP = 220,
  slashPercent = 25, shieldAttackPercent = 15, bashPercent = 15, twohandedSlashPercent = 15, buffPercent = 10,
  twohandedFirebBallPercent = 10, fireBallPercent = 10,
  actionInterval = 2, shieldUpDuration = 5, hpGenPerSecond = 12,
  slashDamage = 40, slashBlockDamage = 9, shieldAttackDamage = 36, shieldAttackBlockDamage = 8,
  bashDamage = 36, bashBlockDamage = 8, twoHandedSlashDamage = 48, twoHandedSlashBlockDamage = 13,
  buffDamage = 12, leftLegArmor = 100,
}
