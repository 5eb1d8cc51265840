return {
  HP = 3600, poisePoint = 650, headHP = 2100, leftLegHP = 160, rightLegHP = 160, leftFootHP = 110, rightFootHP = 110,
  leftHandHP = 150, rightHandHP = 150,
  missilesDamage = 9, missilesBlockDamage = 1.5, humanShapeDamage = 17, humanShapeBlockDamage = 6, humanShapeInterval = 9,
  explosionDamage = 42, explosionBlockDamage = 7,
}
