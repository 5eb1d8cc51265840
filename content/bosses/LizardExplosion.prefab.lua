-- Fire out of nothing, somewhere before the player's eyes.
return { name = "LizardExplosion", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 108,
  pictures = { "combat/slash#flash", "minions/scraps#flame", "minions/scraps#flame2" },
  burst = 34, duration = 0.1, shape = "circle", extent = { 0.3, 0 }, outward = true, life = { 0.3, 0.8 },
  speed = { 1, 4 }, drag = 2,
  size = { 0.3, 1 }, turn = { 0, 360 }, colors = { "#ffe08a", "#ff9a4a" }, sizeOverLife = { 0.5, 1, 0 },
} }
