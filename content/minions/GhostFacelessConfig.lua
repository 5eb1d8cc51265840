-- A slow fighter behind his hands: half of what hits him is caught while he hides.
return {
  maxHP = 720, leftHandHP = 130, rightHandHP = 130, actionDuration = 1, damageReduction = 0.5,
  attackDamage = 16, attack2Damage = 13,
}
