-- Her wings are half of her. The claws share their damage among four cuts, the arrows among twenty-five.
return {
  maxHP = 3800, poisePoint = 900, wingHP = 520, brokenWingDamage = 650, actionInterval = 0.9,
  clawDamage = 27, clawBlockDamage = 8, fireTornadoDamage = 22, fireTornadoBlockDamage = 7,
  fireArrowDamage = 22, fireArrowBlockDamage = 8,
  clawPercent = 45, fireTornadoPercent = 25, fireArrowPercent = 30,
}
