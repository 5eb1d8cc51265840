return {
  maxHP = 100, poisePoint = 70, actionDuration = 4,
  headHP = 45, bodySkinHP = 35, rightArmHP = 25, leftArmHP = 25, jumpAttackDamage = 11,
}
