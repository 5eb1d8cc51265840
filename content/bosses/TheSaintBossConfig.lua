return {
  HP = 6000, poisePoint = 700, headHP = 4900, leftLegHP = 160, rightLegHP = 160, leftFootHP = 110, rightFootHP = 110,
  leftHandHP = 150, rightHandHP = 150,
  missilesDamage = 21, missilesBlockDamage = 0.4,
  humanShapeDamage = 55, humanShapeBlockDamage = 3, humanShapeInterval = 9,
  explosionDamage = 75, explosionBlockDamage = 5,
  actionInterval = 1.4, everything = 1e6,
}
