-- Now! A red star closes in on what is about to strike: the blow falls 0.6 s after it appears.
return { name = "IncomingAttack", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 98, pictures = { "combat/effects#marker" }, burst = 1, duration = 0.1,
  world = false,
  life = 0.45, speed = 0, size = 0.95, sizeOverLife = { 2, 1.2, 1, 1, 0.95 },
  colorOverLife = { "#ffffff40", "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
} }
