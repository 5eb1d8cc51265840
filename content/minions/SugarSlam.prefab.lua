-- A heavy sweet lands: sugar flies off along the floor.
return { name = "SugarSlam", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 72, pictures = { "minions/scraps#sugar" }, burst = 40, duration = 0.1,
  shape = "line",
  extent = { 1.4, 0 }, angle = 90, spread = 130, life = { 0.5, 1 }, speed = { 1, 4 }, drag = 1, size = { 0.06, 0.16 },
  turn = { 0, 360 },
  spin = { -500, 500 }, gravity = 1, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
}, children = { { name = "dust", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 71, pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, burst = 14,
  duration = 0.1,
  shape = "line", extent = { 1, 0 }, outward = true, life = { 0.4, 0.8 }, speed = { 1, 2.6 }, drag = 2.5,
  size = { 0.25, 0.5 },
  colors = { "#ffd8e0", "#fff0dc" }, sizeOverLife = { 0.4, 1, 0 },
} } } }
