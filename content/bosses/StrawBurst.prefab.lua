-- What a slash beats out of a haystack, whoever is inside.
return { name = "StrawBurst", ParticleSystem = {
  sortingLayer = "Monster", order = 60,
  pictures = { "bosses/ninja#stalk" },
  burst = 22, duration = 0.1, life = { 0.5, 1.1 },
  angle = 90, spread = 150, speed = { 1, 4.5 }, drag = 2, gravity = 0.5, size = { 0.12, 0.3 }, turn = { 0, 360 },
  spin = { -300, 300 },
  tumble = { 0, 300 }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
} }
