-- The first boss, for a player who learned to block ten minutes ago. His armour is worth the trouble.
return {
  maxHealth = 650, poisePoint = 140, attackInterval = 3.2,
  pantArmor = 80, helmetArmor = 90, axeArmor = 110, handleArmor = 70,
  slashDamage = 13, slashBlockDamage = 3, stompDamage = 11, stompBlockDamage = 3, chargeDamage = 17, chargeBlockDamage = 6,
}
