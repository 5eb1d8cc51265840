return {
  maxHP = 1300, poisePoint = 220, wingHP = 240, brokenWingDamage = 150, actionInterval = 2.5,
  clawDamage = 12, clawBlockDamage = 4, fireTornadoDamage = 16, fireTornadoBlockDamage = 6,
  fireArrowDamage = 14, fireArrowBlockDamage = 5,
  clawPercent = 45, fireTornadoPercent = 25, fireArrowPercent = 30,
}
