return {
  HP = 3600, poisePoint = 700, headHP = 2150, leftLegHP = 160, rightLegHP = 160, leftFootHP = 110, rightFootHP = 110,
  leftHandHP = 150, rightHandHP = 150,
  missilesDamage = 10, missilesBlockDamage = 0.3,
  humanShapeDamage = 24, humanShapeBlockDamage = 2, humanShapeInterval = 9,
  explosionDamage = 38, explosionBlockDamage = 3,
}
