return {
  NinjaHP = 700, poisePoint = 130, headArmor = 120, NinjaArmHP = 90, maskHPReg = 8, attackInterval = 2.6,
  slashDamage = 14, slashBlockDamage = 4, throwDamage = 9, throwBlockDamage = 2, fastThrowDamage = 6, fastThrowBlockDamage = 1,
}
