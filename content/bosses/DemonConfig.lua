-- As he is for somebody who kept his hands clean in the murder rooms.
-- All that can come off him is less than he can take: who wants to can leave him standing there.
return {
  HP = 2250, poisePoint = 1400, hairHP = 120, weaponHP = 560, headHP = 420,
  leftUpperArmHP = 620, rightUpperArmHP = 620, rightLegHP = 600,
  slashDamage = 14, clawDamage = 12, stompDamage = 14, stompBlockDamage = 14 / 3,
  slashPercent = 30, clawPercent = 30, stompPercent = 20, summonPercent = 6, increasePercentage = 10,
}
