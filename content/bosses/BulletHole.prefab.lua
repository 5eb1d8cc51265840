-- A shot goes through the sheet before the player's eyes.
return { name = "BulletHole", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 118, pictures = { "bosses/timeMachine#hole" }, burst = 1, duration = 0.1,
  life = 2,
  shape = "box", extent = { 4, 2 }, speed = 0, size = { 0.4, 0.55 }, turn = { 0, 360 },
  sizeOverLife = { 0.7, 1, 1, 1, 1, 1, 1, 1 },
  colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
} }
