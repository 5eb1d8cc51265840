return {
  mainHP = 360, leftWingHP = 170, rightWingHP = 170,
  meleeDamage = 12, meleeBlockDamage = 2, laserDamage = 8, laserBlockDamage = 2,
  attackinterval = 1,
}
