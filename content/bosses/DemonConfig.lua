-- As he is for somebody who kept his hands clean in the murder rooms.
-- All that can come off him is less than he can take: who wants to can leave him standing there.
return {
  HP = 2050, poisePoint = 1400, hairHP = 120, weaponHP = 500, headHP = 420,
  leftUpperArmHP = 540, rightUpperArmHP = 540, rightLegHP = 500,
  slashDamage = 20, clawDamage = 18, stompDamage = 18, lightningBallHP = 25, lightningBallDamage = 4,
  slashPercent = 30, clawPercent = 30, stompPercent = 20, summonPercent = 6, increasePercentage = 10,
}
