-- Her wings are half of her. The claws share their damage among four cuts, the arrows among twenty-five.
return {
  maxHP = 4000, poisePoint = 1500, wingHP = 520, brokenWingDamage = 650, actionInterval = 0.9,
  clawDamage = 24, clawBlockDamage = 1, fireTornadoDamage = 20, fireTornadoBlockDamage = 1,
  fireArrowDamage = 18, fireArrowBlockDamage = 1,
  clawPercent = 45, fireTornadoPercent = 25, fireArrowPercent = 30,
}
