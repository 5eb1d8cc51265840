return {
  ninjaHP = 1700, poisePoint = 260, poiseReg = 10, maskHP = 240, leftArmHP = 180, rightArmHP = 180,
  slashDamage = 16, heavySlashDamage = 24, heavySlashBlockDamage = 9, ninjaStarDamage = 9, ninjaStarBlockDamage = 3,
  ultimateDamage = 30, ultimateBlockDamage = 12,
  shadowCloakTime = 8, shadowCloneTime = 12, attackInterval = 2.2, dodgeInterval = 7,
}
