-- Met on the road to the windmill, by somebody who knows eyes and caterpillars.
return { maxHP = 680, actionDuration = 1.1, attackDamage = 11, jumpAttackDamage = 15 }
