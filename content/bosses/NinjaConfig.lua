-- He heals faster than a blade alone can hurt him: the mask has to go first.
return {
  NinjaHP = 1600, poisePoint = 800, headArmor = 240, NinjaArmHP = 700, maskHPReg = 240, attackInterval = 1,
  slashDamage = 18, slashBlockDamage = 3, throwDamage = 9, throwBlockDamage = 2, fastThrowDamage = 4, fastThrowBlockDamage = 1,
}
