-- Three lamps are worth 8000 each; what is left then is a frog in the dark, for the blade. The swarm bites sixteen times
-- and shares its damage out.
return {
  HP = 24600, poisePoint = 460, eyeHP = 160, leftMRHP = 200, midLeftMRHP = 280, midRightMRHP = 280, rightMRHP = 200,
  lickDamage = 12, lickBlockDamage = 4, stompDamage = 14, stompBlockDamage = 6, swarmDamage = 18, swarmBlockDamage = 6,
}
