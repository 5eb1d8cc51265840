#pragma once
#include "game/core/Config.h"
#include "game/core/Numbers.h"

namespace game {

// How hard and how long the picture shakes, and how far it zooms, at the great moments of a fight.
NUMBERS(CameraConfigObject,
        shakeMagnetudeOnBlock, shakeDurationOnBlock, shakeMagnetudeOnHit, shakeDurationOnHit,
        shakeMagnetudeOnMicroHit, shakeDurationOnMicroHit,
        shakeMagnetudeOnStrongHit, shakeDurationOnStrongHit, shakingIntervalOnStrongHit,
        shakeMagnetudeOnLightningStrike, shakeDurationOnLightningStrike, fovOnLightningStrike,
        zoomInTimeLightningStrike, zoomOutTimeLightningStrike,
        shakeMagnetudeOnLightningStrikeKill, shakeDurationOnLightningStrikeKill, fovOnLightningStrikeKill,
        zoomInTimeLightningStrikeKill, zoomOutTimeLightningStrikeKill,
        shakeDurationOnMelee, shakeStrengthMaxMelee, shakeStrengthMinMelee,
        shakeDurationOnMeleeKill, shakeStrengthMeleeKill);

}  // namespace game
