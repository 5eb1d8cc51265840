-- The head is worth less than all of it together: who aims is done sooner.
return {
  maxHP = 320, headHP = 230, jawHP = 110, tailHP = 110, actionDuration = 1.2,
  biteDamage = 17, biteBlockDamage = 5, thornDamage = 21, thornBlockDamage = 6,
}
