-- A deep cut: a fan of red paper along the slash.
return {
  name = "BloodDirectional",
  ParticleSubEmitter = {},
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 69, pictures = { "combat/slash#drop", "combat/slash#drop2" }, burst = 22,
    duration = 0.1, life = { 0.35, 0.8 }, speed = { 1.5, 4.5 }, angle = 0, spread = 34, size = { 0.03, 0.1 },
    aligned = true, stretch = 0.2, gravity = 0.7, drag = 1, collides = { "Enviroment" },
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
  },
}
