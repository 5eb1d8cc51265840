#pragma once
#include "engine/data/Describe.h"

namespace game {

// The player's statistics: where he starts, what levels and choices raise, and what a save keeps. All rates are
// per second.
struct PlayerBaseSettings {
  float maxHP = 100, maxEnergy = 100, maxPressure = 100, maxKillerVisionPoint = 100;
  float defense = 0;    // the part of a hit that is absorbed
  float teamBonus = 0;  // how much companions profit, 0 to 1
  float auraHealthReg = 5, auraHealthDec = -5, auraEnergyRegModifier = 1.3f;
  float energyReg = 20, energyRegPerStack = 5, energyInstantRegParry = 5;
  float killerVisionPointReg = 2, pressureDegen = 1;
  float SlashDamage = 20, PoiseDamage = 20;
  float lightningStrikeCD = 7, magicPower = 30, lightningBladeModifier = 1.3f;
  float slashMaxRange = 4;  // a slash counts up to this length
  float slashBase = 1;      // the unit of length for costs and streaks
  float slashCost = 10;     // energy for one such unit
  float pressureGenFromHealing = 6, pressureGenFromFortification = 3;
  float pressureGenPerLightningBlade = 6;  // for one unit of length
  bool isHealingAuraLearn = false, isLightningBladeAuraLearn = false, isFortificationAuraLearn = false;
  bool isAttackModeManual = true;  // false: the blade aims by itself

  template <class V> static void Describe(V& v) {
    FIELDS(maxHP, maxEnergy, maxPressure, maxKillerVisionPoint, defense, teamBonus, auraHealthReg, auraHealthDec,
           auraEnergyRegModifier, energyReg, energyRegPerStack, energyInstantRegParry, killerVisionPointReg,
           pressureDegen, SlashDamage, PoiseDamage, lightningStrikeCD, magicPower, lightningBladeModifier,
           slashMaxRange, slashBase, slashCost, pressureGenFromHealing, pressureGenFromFortification,
           pressureGenPerLightningBlade, isHealingAuraLearn, isLightningBladeAuraLearn, isFortificationAuraLearn,
           isAttackModeManual);
  }
};

}  // namespace game
