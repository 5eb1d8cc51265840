return { maxHP = 120, leftHairHP = 35, rightHairHP = 35, actionDuration = 4, attackDamage = 9, fireAttackDamage = 12 }
