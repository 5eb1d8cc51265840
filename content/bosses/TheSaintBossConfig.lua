return {
  HP = 2400, poisePoint = 340, headHP = 300, leftLegHP = 160, rightLegHP = 160, leftFootHP = 110, rightFootHP = 110,
  leftHandHP = 150, rightHandHP = 150,
  missilesDamage = 9, missilesBlockDamage = 3, humanShapeDamage = 16, humanShapeBlockDamage = 6, humanShapeInterval = 9,
  explosionDamage = 26, explosionBlockDamage = 11,
}
