return {
  maxHP = 1600, machineGunHP = 260, poisePoint = 260,
  machineGunDamage = 4, machineGunBlockDamage = 1, sniperShotDamage = 22, sniperShotBlockDamage = 8,
}
