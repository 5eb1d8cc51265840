-- The one shot that was aimed.
return { name = "SniperHole", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 119, pictures = { "bosses/timeMachine#hole" }, burst = 1, duration = 0.1,
  life = 3,
  shape = "box", extent = { 0.8, 0.5 }, speed = 0, size = 1.5, turn = { 0, 360 },
  sizeOverLife = { 0.7, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1 },
  colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
} }
