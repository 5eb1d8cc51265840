-- What rises in a jar when its guest moves.
return { name = "Bubbles", position = { 0, 0.35, 0 }, ParticleSystem = {
  playOnShow = false, sortingLayer = "Monster", order = 29, pictures = { "minions/scraps#bubble" }, rate = 14,
  duration = 1.2,
  shape = "line", extent = { 0.4, 0 }, angle = 90, spread = 14, life = { 0.8, 1.3 }, speed = { 0.3, 0.55 },
  size = { 0.03, 0.08 },
  sizeOverLife = { 0.5, 1, 1, 0 },
} }
