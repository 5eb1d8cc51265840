return {
  ninjaHP = 1800, poisePoint = 640, poiseReg = 10, maskHP = 300, leftArmHP = 520, rightArmHP = 520,
  slashDamage = 15, heavySlashDamage = 24, heavySlashBlockDamage = 9, ninjaStarDamage = 9, ninjaStarBlockDamage = 3,
  ultimateDamage = 30, ultimateBlockDamage = 12,
  shadowCloakTime = 8, shadowCloneTime = 7, attackInterval = 0.7, dodgeInterval = 7,
}
