return {
  mainHP = 220, leftWingHP = 80, rightWingHP = 80,
  meleeDamage = 14, meleeBlockDamage = 4, laserDamage = 18, laserBlockDamage = 6,
}
