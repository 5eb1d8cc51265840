-- Steel on steel: a flash, and sparks that fall in arcs.
return {
  name = "CutMetal",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 70, pictures = { "combat/slash#spark" }, burst = 1, duration = 0.1,
    life = 0.14, speed = 0, size = 0.55, turn = { 0, 90 }, sizeOverLife = { 0.5, 1, 0.3 },
  },
  children = { { name = "Sparks", ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 71, pictures = { "combat/slash#ember" }, burst = 18, duration = 0.1,
    life = { 0.25, 0.6 }, speed = { 1.2, 3.6 }, size = { 0.05, 0.13 }, gravity = 0.8, drag = 1.2, aligned = true,
    stretch = 0.25, angle = 80, spread = 230, colorOverLife = { "#ffffff", "#ffd080", "#ff6a2000" },
  } } },
}
