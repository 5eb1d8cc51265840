-- The swarm bites sixteen times and shares its damage out.
return {
  HP = 900, poisePoint = 180, eyeHP = 90, leftMRHP = 70, midLeftMRHP = 70, midRightMRHP = 70, rightMRHP = 70,
  lickDamage = 13, lickBlockDamage = 4, stompDamage = 16, stompBlockDamage = 6, swarmDamage = 24, swarmBlockDamage = 8,
}
