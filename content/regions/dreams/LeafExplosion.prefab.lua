-- A falling leaf that is cut was many small ones.
return { name = "LeafExplosion", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 71, pictures = { "screen/motes#leaf2", "screen/motes#leaf3" }, burst = 14,
  duration = 0.1, life = { 0.6, 1.3 }, speed = { 0.8, 3 }, drag = 2.2, gravity = 0.15, flutter = 2, size = { 0.08, 0.2 },
  turn = { 0, 360 }, spin = { -260, 260 }, tumble = { 0, 300 }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
} }
