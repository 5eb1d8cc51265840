-- Fire that reaches somebody, or his blade.
return { name = "FlameLick", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 109, pictures = { "minions/scraps#flame", "minions/scraps#flame2" },
  burst = 7, duration = 0.1,
  shape = "circle", extent = { 0.5, 0 }, angle = 90, spread = 110, life = { 0.25, 0.5 }, speed = { 0.5, 1.8 },
  size = { 0.25, 0.5 },
  turn = { -40, 40 }, sizeOverLife = { 0.6, 1, 0 },
} }
