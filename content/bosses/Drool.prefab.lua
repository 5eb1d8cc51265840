-- What a tongue leaves on the picture: it hangs there for two seconds and goes in one more.
return { name = "Drool", position = { 0, 0, 0 }, ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 119, pictures = { "bosses/frog#drool" }, burst = 1, duration = 0.1, life = 3,
  speed = 0, size = 6.4, gravity = 0.004, colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
} }
