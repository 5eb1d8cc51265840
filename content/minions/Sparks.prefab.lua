-- What flies off burning wood where the blade touches it.
return {
  name = "Sparks",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 72, pictures = { "combat/slash#ember" }, burst = 22, duration = 0.1,
    angle = 90, spread = 110, life = { 0.3, 0.7 }, speed = { 1, 4 }, drag = 1, size = { 0.1, 0.3 }, aligned = true,
    gravity = 0.8, colors = { "#ffd080", "#ff9a4a" }, sizeOverLife = { 1, 0.8, 0 },
  },
  children = { { name = "wood", ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 71, pictures = { "combat/slash#splinter", "combat/slash#splinter2" },
    burst = 10, duration = 0.1, angle = 90, spread = 180, life = { 0.5, 0.9 }, speed = { 0.5, 2.4 },
    size = { 0.05, 0.12 }, turn = { 0, 360 }, spin = { -500, 500 }, tumble = { 100, 500 }, gravity = 0.7,
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
  } } },
}
