-- A ball of fire meets somebody.
return { name = "FireBurst", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 109, pictures = { "combat/slash#spark", "combat/slash#ember" }, burst = 30,
  duration = 0.1, life = { 0.3, 0.8 }, speed = { 0.6, 2.6 }, drag = 2, size = { 0.08, 0.24 }, gravity = 0.3,
  aligned = true,
  colors = { "#ffd080", "#ff8a3a" }, sizeOverLife = { 1, 0.6, 0 },
} }
