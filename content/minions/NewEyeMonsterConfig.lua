-- The first thing that Vazev ever fights: three good slashes, and its missiles are slow enough to block.
return {
  attackCD = 4, shadowMissleDamage = 7, shadowMissleBlockDamage = 1,
  bodyHP = 70, eyeHP = 40, AHP = 20, BHP = 20, CHP = 20, DHP = 20,
}
