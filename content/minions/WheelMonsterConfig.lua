return { maxHP = 230, fireDamage = 9, blockFireDamage = 3 }
