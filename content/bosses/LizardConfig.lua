return {
  maxHP = 1200, maxPoise = 220, attackInterval = 3,
  summonItemDamage = 8, summonItemBlockDamage = 2, summonBuildingDamage = 18, summonBuildingBlockDamage = 7,
  explosionDamage = 22, explosionBlockDamage = 9,
  summonItemsPercent = 35, summonBuildingsPercent = 30, explosionPercent = 35,
}
