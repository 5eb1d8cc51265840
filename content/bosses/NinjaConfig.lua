-- He heals faster than a blade alone can hurt him: the mask has to go first.
return {
  NinjaHP = 1400, poisePoint = 420, headArmor = 130, NinjaArmHP = 420, maskHPReg = 240, attackInterval = 1,
  slashDamage = 13, slashBlockDamage = 4, throwDamage = 9, throwBlockDamage = 2, fastThrowDamage = 4, fastThrowBlockDamage = 1,
}
