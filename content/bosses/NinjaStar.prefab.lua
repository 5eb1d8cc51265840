-- A throwing star on its way: it takes a second and a half.
return {
  name = "NinjaStar",
  picture = "bosses/ninja#star",
  position = { 0, 0, 0 },
  sprite = { sortingLayer = "MonsterSkill", order = 60 },
  Collider3D = { radius = 0.2 },
  Damage = { blockSoundType = "physics" },
  ParticleExplosion = { ExplosionOnBlock = "combat/BlockSpark", ExplosionOnHit = "combat/CutMetal" },
  Projectile = { seconds = 1.5, spin = 900, swing = { 0, 0.35, 0 }, strays = { 0.7, 0.15, 0 } },
  children = { { name = "Trail", ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 59, pictures = { "combat/slash#spark" }, rate = 40, looping = true,
    life = 0.3, speed = 0, size = { 0.05, 0.12 }, sizeOverLife = { 1, 0 }, colors = { "#c8d4ff80" },
  } } },
}
