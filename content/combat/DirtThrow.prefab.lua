-- What throws a clod, and is gone before it arrives.
return {
  name = "DirtThrow",
  ProjectileSpell = { projectile = "combat/DirtSpell", poolName = "Spells", spawingTime = 0.6, destoryTime = 1.7 },
  children = { { name = "Dust", picture = "screen/props#stain1", position = { 0, 0, 0.01 } } },
}
