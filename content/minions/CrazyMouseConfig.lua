-- The head is worth less than all of it together: who aims is done sooner.
return {
  maxHP = 460, headHP = 340, jawHP = 140, tailHP = 140, actionDuration = 0.6,
  biteDamage = 17, biteBlockDamage = 5, thornDamage = 21, thornBlockDamage = 6,
}
