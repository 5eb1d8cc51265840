return { maxHP = 460, fireDamage = 7, blockFireDamage = 2, attackInterval = 1.8 }
