return {
  ninjaHP = 2600, poisePoint = 1300, poiseReg = 10, maskHP = 300, leftArmHP = 800, rightArmHP = 800,
  slashDamage = 21, heavySlashDamage = 24, heavySlashBlockDamage = 9, ninjaStarDamage = 11, ninjaStarBlockDamage = 3,
  ultimateDamage = 30, ultimateBlockDamage = 12,
  shadowCloakTime = 8, shadowCloneTime = 7, attackInterval = 0.7, dodgeInterval = 7,
}
