return {
  mainHP = 360, leftWingHP = 170, rightWingHP = 170,
  meleeDamage = 14, meleeBlockDamage = 4, laserDamage = 18, laserBlockDamage = 6,
}
