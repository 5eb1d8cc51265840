-- Nine small shots or a large one. The gun is two thirds of the work; without it there is only a decision left.
return {
  maxHP = 5400, machineGunHP = 3600, poisePoint = 1300,
  machineGunDamage = 5, machineGunBlockDamage = 0.9, sniperShotDamage = 66, sniperShotBlockDamage = 13,
  attackInterval = 2.4,  -- and up to half as long again: a shot every 3 s
}
