-- As he is for somebody who kept his hands clean in the murder rooms.
return {
  HP = 1850, poisePoint = 800, hairHP = 120, weaponHP = 700, headHP = 450,
  leftUpperArmHP = 800, rightUpperArmHP = 800, rightLegHP = 720,
  slashDamage = 19, clawDamage = 17, stompDamage = 17, lightningBallHP = 25, lightningBallDamage = 8,
  slashPercent = 30, clawPercent = 30, stompPercent = 20, summonPercent = 20, increasePercentage = 10,
}
