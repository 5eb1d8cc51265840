-- Three lamps are worth so much each; what is left then is a frog in the dark, for the blade. The swarm bites sixteen
-- times and shares its damage out.
return {
  HP = 25100, lamp = 8000, poisePoint = 520, actionInterval = 1.4,
  eyeHP = 160, leftMRHP = 300, midLeftMRHP = 420, midRightMRHP = 300, rightMRHP = 300,
  lickDamage = 14, lickBlockDamage = 3, stompDamage = 18, stompBlockDamage = 4, swarmDamage = 12, swarmBlockDamage = 5,
}
