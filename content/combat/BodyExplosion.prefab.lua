-- A large body comes apart: paper in its own weight, and a breath of dust.
return {
  name = "BodyExplosion",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 107,
    pictures = { "combat/slash#chip", "combat/slash#chip2", "combat/slash#drop", "combat/slash#drop2" }, burst = 90,
    duration = 0.1, shape = "circle", extent = { 0.5, 0 }, life = { 0.8, 1.8 }, speed = { 1, 4.5 }, drag = 1,
    size = { 0.06, 0.22 }, turn = { 0, 360 }, spin = { -400, 400 }, tumble = { 100, 600 }, gravity = 0.9,
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
  },
  children = { {
    name = "dust",
    ParticleSystem = {
      sortingLayer = "MonsterSkill", order = 105, pictures = { "screen/motes#mote" }, burst = 26, duration = 0.1,
      life = { 0.7, 1.4 }, speed = { 0.4, 1.6 }, drag = 1.5, size = { 0.4, 1 }, colors = { "#c8b8a8", "#9a8a9a" },
      colorOverLife = { "#ffffff80", "#ffffff00" },
    },
  } },
}
