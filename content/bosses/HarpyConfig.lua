-- Her wings are half of her. The claws share their damage among four cuts, the arrows among twenty-five.
return {
  maxHP = 4700, poisePoint = 1500, wingHP = 520, brokenWingDamage = 750, actionInterval = 0.9,
  clawDamage = 31, clawBlockDamage = 1, fireTornadoDamage = 24, fireTornadoBlockDamage = 1,
  fireArrowDamage = 25, fireArrowBlockDamage = 1,
  clawPercent = 45, fireTornadoPercent = 25, fireArrowPercent = 30,
}
