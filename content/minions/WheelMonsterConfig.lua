return { maxHP = 60, fireDamage = 10, blockFireDamage = 3 }
