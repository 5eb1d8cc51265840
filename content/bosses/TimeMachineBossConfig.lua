-- Nine small shots or a large one. The gun is a third of the work; without it there is only a decision left.
return {
  maxHP = 3300, machineGunHP = 1600, poisePoint = 1300,
  machineGunDamage = 2.2, machineGunBlockDamage = 0.6, sniperShotDamage = 37, sniperShotBlockDamage = 9,
}
