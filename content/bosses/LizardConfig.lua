-- He only gives half of his health away. Each door throws eleven things, and buildings come for ten seconds: one of
-- them is never much, all of them are.
return {
  maxHP = 7000, maxPoise = 900, attackInterval = 1,
  summonItemDamage = 2.2, summonItemBlockDamage = 0.3, summonBuildingDamage = 6, summonBuildingBlockDamage = 2,
  explosionDamage = 32, explosionBlockDamage = 8,
  summonItemsPercent = 35, summonBuildingsPercent = 30, explosionPercent = 35,
}
