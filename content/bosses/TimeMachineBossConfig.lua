-- It fires nine small shots or a large one. The gun bears two thirds as much as the whole machine, which is harmless
-- without it.
return {
  maxHP = 5400, machineGunHP = 3600, poisePoint = 1300,
  machineGunDamage = 5, machineGunBlockDamage = 0.9, sniperShotDamage = 66, sniperShotBlockDamage = 13,
  attackInterval = 2.4,  -- and up to half as long again: a shot every 3 s
}
