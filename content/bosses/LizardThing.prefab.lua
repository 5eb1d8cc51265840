-- Something that the lizard was once killed with; he says what it is when he throws it.
return {
  name = "LizardThing", scale = 0.6, picture = "bosses/lizardSpells#boot", position = { 0, 0, 0 },
  sprite = { sortingLayer = "MonsterSkill", order = 62 },
  Collider3D = { radius = 0.2 }, Damage = {},
  ParticleExplosion = { ExplosionOnBlock = "combat/BlockSpark" },
  Projectile = { seconds = 1, spin = 300, swing = { 0, 0.3, 0 }, strays = { 0.6, 0.2, 0 } },
}
