return {
  HP = 3400, poisePoint = 650, headHP = 2100, leftLegHP = 160, rightLegHP = 160, leftFootHP = 110, rightFootHP = 110,
  leftHandHP = 150, rightHandHP = 150,
  missilesDamage = 8, missilesBlockDamage = 2, humanShapeDamage = 16, humanShapeBlockDamage = 6, humanShapeInterval = 9,
  explosionDamage = 36, explosionBlockDamage = 11,
}
