-- As he is for somebody who kept his hands clean in the murder rooms.
return {
  HP = 1900, poisePoint = 360, hairHP = 120, weaponHP = 180, headHP = 200,
  leftUpperArmHP = 240, rightUpperArmHP = 240, rightLegHP = 240,
  slashDamage = 22, clawDamage = 18, stompDamage = 19, lightningBallHP = 25, lightningBallDamage = 10,
  slashPercent = 30, clawPercent = 30, stompPercent = 20, summonPercent = 20, increasePercentage = 10,
}
