-- A slash through feathers.
return { name = "FeatherBurst", ParticleSystem = {
  sortingLayer = "Monster", order = 60, pictures = { "bosses/harpy#feather" }, burst = 16, duration = 0.1,
  life = { 0.7, 1.6 }, angle = 90, spread = 150, speed = { 0.8, 3.6 }, drag = 2.4, gravity = 0.15, flutter = 2,
  size = { 0.14, 0.3 }, turn = { 0, 360 }, spin = { -200, 200 }, tumble = { 0, 200 },
  colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
} }
