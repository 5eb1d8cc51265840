#pragma once
#include "game/core/Config.h"
#include "game/core/Numbers.h"

// What the bosses can take and deal, named as for the minions (MinionConfigs.h). Poise is how much a boss bears
// before it staggers; names ending in "Armor" are the hit points of what it wears.
namespace game {

NUMBERS(CentaurConfig, HP, poisePoint, headHP, shoulderArmorHP, horseArmorHP, meleeDamage, iceSpikeDamage,
        meleeBlockDamage, iceSpikeBlockDamage, damageReduction, damageIncreased, healingPerSecond);
NUMBERS(FrogConfig, HP, poisePoint, lickDamage, stompDamage, swarmDamage, lickBlockDamage, stompBlockDamage,
        swarmBlockDamage, leftMRHP, midLeftMRHP, midRightMRHP, rightMRHP, eyeHP);
NUMBERS(HarpyConfig, maxHP, poisePoint, wingHP, brokenWingDamage, clawDamage, fireTornadoDamage, fireArrowDamage,
        clawBlockDamage, fireTornadoBlockDamage, fireArrowBlockDamage, actionInterval, clawPercent, fireTornadoPercent,
        fireArrowPercent);
NUMBERS(KnightConfig, MAXHP, MAXPoise, MAXShieldHP, MAXHeadHP, MaxAdditionalObjectsHP, MaxLeftArmHP, slashPercent,
        shieldAttackPercent, bashPercent, twohandedSlashPercent, buffPercent, twohandedFirebBallPercent,
        fireBallPercent, actionInterval, shieldUpDuration, hpGenPerSecond, slashDamage, shieldAttackDamage, bashDamage,
        twoHandedSlashDamage, buffDamage, slashBlockDamage, shieldAttackBlockDamage, bashBlockDamage,
        twoHandedSlashBlockDamage, fireBallDamage, autoAttackMin, autoAttackMax, floatingSwordHP, floatingSwordDamage,
        floatingSwordBlockDamage);
NUMBERS(LizardConfig, maxHP, maxPoise, attackInterval, summonItemDamage, summonItemBlockDamage, summonBuildingDamage,
        summonBuildingBlockDamage, explosionDamage, explosionBlockDamage, summonItemsPercent, summonBuildingsPercent,
        explosionPercent);
NUMBERS(NewPigWarriorConfig, slashDamage, slashBlockDamage, stompDamage, stompBlockDamage, chargeDamage,
        chargeBlockDamage, maxHealth, poisePoint, attackInterval, pantArmor, helmetArmor, axeArmor, handleArmor);
NUMBERS(NinjaConfig, slashDamage, slashBlockDamage, fastThrowDamage, fastThrowBlockDamage, throwDamage,
        throwBlockDamage, poisePoint, NinjaHP, attackInterval, NinjaArmHP, maskHPReg, headArmor);
NUMBERS(NinjaWithSwordConfig, poisePoint, ninjaHP, maskHP, leftArmHP, rightArmHP, poiseReg, ultimateDamage,
        ultimateBlockDamage, slashDamage, heavySlashDamage, heavySlashBlockDamage, ninjaStarDamage,
        ninjaStarBlockDamage, shadowCloakTime, shadowCloneTime, attackInterval, dodgeInterval);
NUMBERS(SpiderQueenConfig, maxHP, maxPoise, frontLegHP, crownHP, toothHP, meleeDamage, spitDamage, specialAttackDamage,
        meleeBlockDamage, spitBlockDamage, specialAttackBlockDamage, attackInterval, meleeAttackPercent, spitPercent,
        specialAttackPercent);
NUMBERS(TheSaintBossConfig, HP, poisePoint, missilesDamage, missilesBlockDamage, humanShapeDamage,
        humanShapeBlockDamage, humanShapeInterval, explosionDamage, explosionBlockDamage, headHP, leftLegHP, rightLegHP,
        leftFootHP, rightFootHP, leftHandHP, rightHandHP);
NUMBERS(TimeMachineBossConfig, maxHP, machineGunHP, poisePoint, machineGunDamage, machineGunBlockDamage,
        sniperShotDamage, sniperShotBlockDamage);

struct DemonConfig {
  // The demon as the murder rooms have made it: each level adds `increasePercentage` to its strength, not to its
  // lightning balls.
  DemonConfig AtLevel(int level) const;

  NUMBERS_IN(HP, hairHP, weaponHP, headHP, leftUpperArmHP, rightUpperArmHP, rightLegHP, poisePoint,
             slashDamage, clawDamage, stompDamage, lightningBallHP, lightningBallDamage, slashPercent, clawPercent,
             stompPercent, summonPercent, increasePercentage)
};

}  // namespace game
