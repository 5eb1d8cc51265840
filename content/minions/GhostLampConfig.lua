-- His fire does its whole damage to somebody who stands in it for four seconds.
return { maxHP = 500, leftHairHP = 70, rightHairHP = 70, actionDuration = 0.9, attackDamage = 9, fireAttackDamage = 14 }
