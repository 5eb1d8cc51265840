-- As he is for somebody who kept his hands clean in the murder rooms.
return {
  HP = 1400, poisePoint = 240, hairHP = 120, weaponHP = 180, headHP = 200,
  leftUpperArmHP = 160, rightUpperArmHP = 160, rightLegHP = 160,
  slashDamage = 18, clawDamage = 15, stompDamage = 16, lightningBallHP = 25, lightningBallDamage = 10,
  slashPercent = 30, clawPercent = 30, stompPercent = 20, summonPercent = 20, increasePercentage = 10,
}
