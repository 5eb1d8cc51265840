return {
  HP = 3600, poisePoint = 650, headHP = 2100, leftLegHP = 160, rightLegHP = 160, leftFootHP = 110, rightFootHP = 110,
  leftHandHP = 150, rightHandHP = 150,
  missilesDamage = 11, missilesBlockDamage = 3, humanShapeDamage = 16, humanShapeBlockDamage = 6, humanShapeInterval = 9,
  explosionDamage = 26, explosionBlockDamage = 11,
}
