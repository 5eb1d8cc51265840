-- A cut lets sand out of somebody who is made of it.
return { name = "SandSpray", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 72, pictures = { "combat/slash#chip", "combat/slash#chip2" }, burst = 60,
  duration = 0.25,
  shape = "circle", extent = { 0.2, 0 }, angle = -90, spread = 200, life = { 0.6, 1.2 }, speed = { 0.3, 1.8 },
  size = { 0.02, 0.06 },
  colors = { "#ffd28a", "#f0a468", "#d8805a" }, gravity = 0.9, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
}, children = { { name = "dust", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 71, pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, burst = 7,
  duration = 0.1,
  life = { 0.5, 0.9 }, speed = { 0.2, 1.2 }, drag = 2, size = { 0.2, 0.45 }, colors = { "#f0a468", "#ffd28a" },
  sizeOverLife = { 0.3, 1, 0 },
} } } }
