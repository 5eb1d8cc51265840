-- Two cuts open the coat, seven more are enough for what is below it. His third puff makes three of one jump.
return {
  maxHP = 400, poisePoint = 70, actionDuration = 0.8,
  headHP = 170, bodySkinHP = 110, rightArmHP = 100, leftArmHP = 100, jumpAttackDamage = 4.2,
}
