#pragma once
#include "game/core/Config.h"
#include "game/core/Numbers.h"

namespace game {

// How long conditions last, what fire and poison take a second, and how much ice and webs slow the energy.
NUMBERS(ConditionConfig, dizzyDuration, fireDuration, fireDamage, poisonDuration, poisonDamage, poisonMaxStack,
        slowDownDuration, slowDownEffectness, slowDownMaxStack, iceDuration, iceEffectness);

}  // namespace game
