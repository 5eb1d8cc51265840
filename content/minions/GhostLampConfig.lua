-- His fire does its whole damage to somebody who stands in it for four seconds.
return { maxHP = 430, leftHairHP = 70, rightHairHP = 70, actionDuration = 1.6, attackDamage = 11, fireAttackDamage = 18 }
