-- Two cuts open the coat, seven more are enough for what is below it.
return {
  maxHP = 340, poisePoint = 70, actionDuration = 1.1,
  headHP = 170, bodySkinHP = 110, rightArmHP = 100, leftArmHP = 100, jumpAttackDamage = 10,
}
