#pragma once
#include "game/core/Config.h"
#include "game/core/Numbers.h"

// What the minions can take and deal. A blocked attack does its "BlockDamage", names ending in "Percent" weigh the
// choice of the next action, and durations and intervals are seconds between two actions.
namespace game {

NUMBERS(CaterpillarConfig, maxHP, lipHP, poisePoint, actionDuration, bodyDefense, meleeDamage, meleeBlockDamage,
        spitDamage, spitBlockDamage);
NUMBERS(CrazyMouseConfig, biteDamage, thornDamage, biteBlockDamage, thornBlockDamage, actionDuration, maxHP, headHP,
        jawHP, tailHP);
NUMBERS(FallenAngelConfig, meleeDamage, meleeBlockDamage, laserDamage, laserBlockDamage, mainHP, leftWingHP,
        rightWingHP);
NUMBERS(GhostCandyConfig, attackDamage, jumpAttackDamage, actionDuration, maxHP);
NUMBERS(GhostFacelessConfig, attackDamage, attack2Damage, damageReduction, actionDuration, maxHP, leftHandHP,
        rightHandHP);
NUMBERS(GhostLampConfig, attackDamage, fireAttackDamage, actionDuration, maxHP, leftHairHP, rightHairHP);
NUMBERS(MushroomConfig, jumpAttackDamage, maxHP, poisePoint, actionDuration, headHP, bodySkinHP, rightArmHP,
        leftArmHP);
NUMBERS(NewEyeMonsterConfig, attackCD, shadowMissleDamage, shadowMissleBlockDamage, bodyHP, eyeHP, AHP, BHP, CHP, DHP);
NUMBERS(SpiderConfig, maxHP, bottomLegHP, topLegHP, webHP, actionDuration, meleeDamage, jumpAttckDamge, spitDamage,
        meleeBlockDamage, jumpAttckBlockDamge, spitBlockDamage, meleeAttackPercent, jumpAttackPercent, spitPercent);
NUMBERS(WheelMonsterConfig, maxHP, fireDamage, blockFireDamage);

}  // namespace game
