-- A slow fighter behind his hands: most of what hits him is caught while he defends.
return {
  maxHP = 140, leftHandHP = 50, rightHandHP = 50, actionDuration = 4, damageReduction = 0.5,
  attackDamage = 16, attack2Damage = 14,
}
