-- Something bursts: drops of red paper on all sides.
return { name = "Blood", ParticleSubEmitter = {}, ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 72,
  pictures = { "combat/slash#drop", "combat/slash#drop2", "combat/slash#chip" },
  burst = 44, duration = 0.1, life = { 0.5, 1.1 }, speed = { 0.8, 3.4 }, drag = 0.8, size = { 0.05, 0.16 },
  turn = { 0, 360 }, spin = { -400, 400 }, tumble = { 100, 500 }, gravity = 0.8, collides = { "Enviroment" },
  colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
} }
