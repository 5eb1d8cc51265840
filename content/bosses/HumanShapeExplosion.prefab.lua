-- Green light before one's eyes, and a taste that stays.
return { name = "HumanShapeExplosion", position = { 0, 0, -1.6 }, ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 112, pictures = { "screen/motes#mote", "combat/slash#flash" }, burst = 46,
  duration = 0.1, life = { 0.3, 1.1 },
  shape = "circle", extent = { 0.2, 0 }, outward = true, speed = { 0.4, 2.2 }, drag = 2, size = { 0.05, 0.4 },
  turn = { 0, 360 },
  colors = { "#b8f07a", "#9ff0c8", "#f0ffd8" }, sizeOverLife = { 1, 0 },
} }
