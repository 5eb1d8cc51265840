#pragma once
#include "game/core/Config.h"
#include "game/core/Numbers.h"

namespace game {

// What the knight, his fireballs and his floating weapons can take and deal.
NUMBERS(KnightConfig, MAXHP, MAXPoise, MAXShieldHP, MAXHeadHP, MaxAdditionalObjectsHP, MaxLeftArmHP, slashPercent,
        shieldAttackPercent, bashPercent, twohandedSlashPercent, buffPercent, twohandedFirebBallPercent,
        fireBallPercent, actionInterval, shieldUpDuration, hpGenPerSecond, slashDamage, shieldAttackDamage, bashDamage,
        twoHandedSlashDamage, buffDamage, slashBlockDamage, shieldAttackBlockDamage, bashBlockDamage,
        twoHandedSlashBlockDamage, fireBallDamage, autoAttackMin, autoAttackMax, floatingSwordHP, floatingSwordDamage,
        floatingSwordBlockDamage);

}  // namespace game
