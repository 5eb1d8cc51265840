-- The first thing that Vazev ever fights. A fan of blades comes off with three cuts; who goes for the eye needs six.
return {
  attackCD = 1.8, shadowMissleDamage = 7, shadowMissleBlockDamage = 1,
  eyeHP = 290, AHP = 110, BHP = 110, CHP = 110, DHP = 60,
}
