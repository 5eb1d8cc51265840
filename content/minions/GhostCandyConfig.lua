-- Met on the road to the windmill, by somebody who knows eyes and caterpillars.
return { maxHP = 400, actionDuration = 1.5, attackDamage = 9, jumpAttackDamage = 13 }
