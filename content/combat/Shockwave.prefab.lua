-- The air that a great blow pushes away.
return { name = "Shockwave", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 106, pictures = { "combat/effects#wave" }, burst = 1, duration = 0.1,
  life = 0.45,
  speed = 0, size = 5.5, spin = 30, sizeOverLife = { 0.1, 0.6, 0.85, 1 },
  colorOverLife = { "#ffffff", "#ffffffa0", "#ffffff00" },
} }
