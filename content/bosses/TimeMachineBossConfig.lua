-- Nine small shots or a large one. The gun is a third of the work; without it there is only a decision left.
return {
  maxHP = 3000, machineGunHP = 900, poisePoint = 620,
  machineGunDamage = 2.6, machineGunBlockDamage = 0.8, sniperShotDamage = 30, sniperShotBlockDamage = 9,
}
