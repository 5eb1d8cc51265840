return {
  maxHP = 80, headHP = 35, jawHP = 30, tailHP = 25, actionDuration = 3,
  biteDamage = 8, biteBlockDamage = 2, thornDamage = 11, thornBlockDamage = 3,
}
