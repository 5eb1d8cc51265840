return {
  dizzyDuration = 6,
  fireDuration = 4, fireDamage = 2.5,
  poisonDuration = 5, poisonDamage = 1, poisonMaxStack = 5,
  slowDownDuration = 6, slowDownEffectness = 0.15, slowDownMaxStack = 4,
  iceDuration = 5, iceEffectness = 0.3,
}
