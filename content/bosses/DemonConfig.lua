-- As he is for somebody who kept his hands clean in the murder rooms.
return {
  HP = 1900, poisePoint = 800, hairHP = 120, weaponHP = 560, headHP = 450,
  leftUpperArmHP = 620, rightUpperArmHP = 620, rightLegHP = 560,
  slashDamage = 20, clawDamage = 18, stompDamage = 19, lightningBallHP = 25, lightningBallDamage = 10,
  slashPercent = 30, clawPercent = 30, stompPercent = 20, summonPercent = 20, increasePercentage = 10,
}
