-- Wood: splinters, and dust of paper.
return {
  name = "CutWood",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 70,
    pictures = { "combat/slash#splinter", "combat/slash#splinter2", "combat/slash#chip2" }, burst = 16,
    duration = 0.1, life = { 0.5, 0.95 }, speed = { 0.5, 2.3 }, angle = 80, spread = 200, size = { 0.03, 0.1 },
    turn = { 0, 360 }, spin = { -500, 500 }, tumble = { 100, 500 }, gravity = 0.65, drag = 0.6,
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
  },
}
