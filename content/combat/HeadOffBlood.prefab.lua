-- A fountain from where something sat.
return { name = "HeadOffBlood", ParticleSubEmitter = {}, ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 72, pictures = { "combat/slash#drop", "combat/slash#drop2" }, rate = 60,
  duration = 1.2, life = { 0.5, 0.9 }, speed = { 1.8, 3.2 }, angle = 90, spread = 34, size = { 0.04, 0.13 },
  aligned = true, stretch = 0.1, gravity = 1, collides = { "Enviroment" },
  colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
} }
