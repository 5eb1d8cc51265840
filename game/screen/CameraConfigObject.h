#pragma once
#include "game/core/Config.h"

namespace game {

// How hard and how long the picture shakes, and how far it zooms, at the great moments of a fight.
struct CameraConfigObject {
  float shakeMagnetudeOnBlock = 0, shakeDurationOnBlock = 0, shakeMagnetudeOnHit = 0, shakeDurationOnHit = 0;
  float shakeMagnetudeOnMicroHit = 0, shakeDurationOnMicroHit = 0;
  float shakeMagnetudeOnStrongHit = 0, shakeDurationOnStrongHit = 0, shakingIntervalOnStrongHit = 0;
  float shakeMagnetudeOnLightningStrike = 0, shakeDurationOnLightningStrike = 0, fovOnLightningStrike = 60;
  float zoomInTimeLightningStrike = 0, zoomOutTimeLightningStrike = 0;
  float shakeMagnetudeOnLightningStrikeKill = 0, shakeDurationOnLightningStrikeKill = 0, fovOnLightningStrikeKill = 60;
  float zoomInTimeLightningStrikeKill = 0, zoomOutTimeLightningStrikeKill = 0;
  float shakeDurationOnMelee = 0, shakeStrengthMaxMelee = 0, shakeStrengthMinMelee = 0;
  float shakeDurationOnMeleeKill = 0, shakeStrengthMeleeKill = 0;

  template <class V> static void Describe(V& v) {
    FIELDS(shakeMagnetudeOnBlock, shakeDurationOnBlock, shakeMagnetudeOnHit, shakeDurationOnHit,
           shakeMagnetudeOnMicroHit, shakeDurationOnMicroHit, shakeMagnetudeOnStrongHit, shakeDurationOnStrongHit,
           shakingIntervalOnStrongHit, shakeMagnetudeOnLightningStrike, shakeDurationOnLightningStrike,
           fovOnLightningStrike, zoomInTimeLightningStrike, zoomOutTimeLightningStrike,
           shakeMagnetudeOnLightningStrikeKill, shakeDurationOnLightningStrikeKill, fovOnLightningStrikeKill,
           zoomInTimeLightningStrikeKill, zoomOutTimeLightningStrikeKill, shakeDurationOnMelee, shakeStrengthMaxMelee,
           shakeStrengthMinMelee, shakeDurationOnMeleeKill, shakeStrengthMeleeKill);
  }
};

}  // namespace game
