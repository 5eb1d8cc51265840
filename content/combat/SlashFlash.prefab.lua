-- The released slash: a lens of white paper in blue light that thins out, and scraps that fly off it. The light stays
-- narrow: else quick strokes flicker on more of the picture than sensitive eyes bear.
return {
  name = "SlashFlash", scale = 0,
  Animator = { rig = {
    states = { Idle = { clip = { length = 0.24, tracks = {
      Glow = { alpha = { 0, 0.9, 0.05, 1, 0.24, 0 }, scaleX = { 0, 0.5, 0.06, 0.5, 0.24, 0.35 } },
      Blade = { alpha = { 0, 1, 0.13, 1, 0.2, 0 }, scaleX = { 0, 0.3, 0.05, 1, 0.2, 0.1 } },
    } } } },
  } },
  children = {
    { name = "Glow", SpriteRenderer = { picture = "combat/slash#glow", sortingLayer = "MonsterSkill", order = 92 } },
    { name = "Blade", SpriteRenderer = { picture = "combat/slash#blade", sortingLayer = "MonsterSkill", order = 93 } },
    { name = "Scraps", position = { 0, 0.5 }, rotation = 90,
      ParticleSystem = {
        sortingLayer = "MonsterSkill", order = 94, pictures = { "combat/slash#chip", "combat/slash#chip2" },
        shape = "line", extent = { 0.7, 0 }, burst = 7, duration = 0.1, life = { 0.3, 0.6 }, speed = { 0.3, 1.1 },
        size = { 0.012, 0.028 }, turn = { 0, 360 }, spin = { -300, 300 }, tumble = { 200, 700 }, gravity = 0.35,
        drag = 1.5, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
      } },
  },
}
