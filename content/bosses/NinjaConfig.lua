-- He heals faster than a blade alone can hurt him: the mask has to go first.
return {
  NinjaHP = 2550, poisePoint = 1000, headArmor = 150, NinjaArmHP = 950, maskHPReg = 120, attackInterval = 1,
  slashDamage = 13, slashBlockDamage = 2, throwDamage = 8, throwBlockDamage = 2,
  fastThrowDamage = 4, fastThrowBlockDamage = 1,
}
