return {
  HP = 5600, poisePoint = 700, headHP = 2900, leftLegHP = 160, rightLegHP = 160, leftFootHP = 110, rightFootHP = 110,
  leftHandHP = 150, rightHandHP = 150,
  missilesDamage = 24, missilesBlockDamage = 0.4,
  humanShapeDamage = 62, humanShapeBlockDamage = 3, humanShapeInterval = 9,
  explosionDamage = 84, explosionBlockDamage = 5,
  actionInterval = 1.4, everything = 1e6,
}
