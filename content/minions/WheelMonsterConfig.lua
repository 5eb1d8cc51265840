return { maxHP = 380, fireDamage = 6, blockFireDamage = 2 }
