-- He heals faster than a blade alone can hurt him: the mask has to go first.
return {
  NinjaHP = 2550, poisePoint = 1000, headArmor = 150, NinjaArmHP = 950, maskHPReg = 150, attackInterval = 1,
  slashDamage = 17, slashBlockDamage = 2, throwDamage = 9, throwBlockDamage = 2,
  fastThrowDamage = 5, fastThrowBlockDamage = 1,
}
