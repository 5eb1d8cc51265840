-- Green light before one's eyes, and a taste that stays.
return { name = "HumanShapeExplosion", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 112, pictures = { "screen/motes#mote", "combat/slash#chip" }, burst = 46,
  duration = 0.1, life = { 0.3, 1.1 },
  shape = "circle", extent = { 0.2, 0 }, outward = true, speed = { 0.4, 2.2 }, drag = 2, size = { 0.05, 0.4 },
  turn = { 0, 360 },
  colors = { "#8ad84a", "#5ac89a", "#c8f0a0" }, sizeOverLife = { 1, 0 },
} }
