return {
  ninjaHP = 3800, poisePoint = 1500, maskHP = 300, leftArmHP = 1700, rightArmHP = 1700,
  slashDamage = 46, heavySlashDamage = 50, heavySlashBlockDamage = 5, ninjaStarDamage = 19, ninjaStarBlockDamage = 1,
  ultimateDamage = 54, ultimateBlockDamage = 7,
  shadowCloakTime = 8, shadowCloneTime = 7, attackInterval = 0.7, dodgeInterval = 7, dodge = 0,
}
