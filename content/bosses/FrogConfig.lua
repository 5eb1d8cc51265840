-- Three lamps are worth 8000 each; what is left then is a frog in the dark, for the blade. The swarm bites sixteen times
-- and shares its damage out.
return {
  HP = 24900, poisePoint = 460, eyeHP = 160, leftMRHP = 200, midLeftMRHP = 280, midRightMRHP = 280, rightMRHP = 200,
  lickDamage = 14, lickBlockDamage = 4, stompDamage = 16, stompBlockDamage = 6, swarmDamage = 11, swarmBlockDamage = 6,
}
