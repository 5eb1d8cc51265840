-- The player on his first day. Levels raise these numbers within the bounds of PlayerData.h.
return {
  maxHP = 100, maxEnergy = 100, maxPressure = 100, maxKillerVisionPoint = 100,
  defense = 0, teamBonus = 0,
  energyReg = 20, energyRegPerStack = 5, energyInstantRegParry = 5,
  killerVisionPointReg = 2,

  SlashDamage = 20, PoiseDamage = 20,
  slashMaxRange = 4, slashBase = 1, slashCost = 10,
  magicPower = 30, lightningStrikeCD = 7,

  auraHealthReg = 5, auraHealthDec = -5, auraEnergyRegModifier = 1.3, lightningBladeModifier = 1.3,
  pressureDegen = 1, pressureGenFromHealing = 6, pressureGenFromFortification = 3, pressureGenPerLightningBlade = 6,
}
