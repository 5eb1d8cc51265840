return { maxHP = 110, actionDuration = 3.5, attackDamage = 9, jumpAttackDamage = 13 }
