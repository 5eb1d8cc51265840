-- Lengths in the world's measure (the stage is about 6 wide), times in seconds, angles in degrees of view.
return {
  shakeMagnetudeOnBlock = 0.04, shakeDurationOnBlock = 0.18,
  shakeMagnetudeOnHit = 0.14, shakeDurationOnHit = 0.35,
  shakeMagnetudeOnMicroHit = 0.05, shakeDurationOnMicroHit = 0.15,
  shakeMagnetudeOnStrongHit = 0.05, shakeDurationOnStrongHit = 0.8, shakingIntervalOnStrongHit = 0.02,
  shakeMagnetudeOnLightningStrike = 0.12, shakeDurationOnLightningStrike = 0.25, fovOnLightningStrike = 54,
  zoomInTimeLightningStrike = 0.08, zoomOutTimeLightningStrike = 0.35,
  shakeMagnetudeOnLightningStrikeKill = 0.16, shakeDurationOnLightningStrikeKill = 0.6, fovOnLightningStrikeKill = 50,
  zoomInTimeLightningStrikeKill = 0.1, zoomOutTimeLightningStrikeKill = 0.5,
  shakeDurationOnMelee = 0.12, shakeStrengthMaxMelee = 0.06, shakeStrengthMinMelee = 0.015,
  shakeDurationOnMeleeKill = 0.3, shakeStrengthMeleeKill = 0.1,
}
