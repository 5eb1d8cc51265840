-- The prefabs of the effects that all fights share.
return {
  gameObject = "combat/Slice",
  splitPoolObject = "combat/SplitPiece",
  splitPoolSize = 60,
  click = "combat/Click",
  runOutOfPowerIcon = "combat/RunOutOfPower",
  indicator = "combat/SlashAim",
  indicatorReleased = "combat/SlashTouch",
  sliceReleased = "combat/SlashFlash",
  lightningBladeSlash = "combat/LightningSlash",
  windBlastSmallPoolPrefab = "combat/WindBlastSmall",
  cutMetalPoolPrefab = "combat/CutMetal",
  cutWood = "combat/CutWood",
  cutBloodSpark = "combat/CutFlesh",
  bloodDirectional = "combat/BloodDirectional",
  sliceHitParticle = "combat/SliceHit",
}
