-- Four cuts side by side: she has helped herself.
return { name = "Carved", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 119, pictures = { "combat/effects#scar" }, burst = 4, duration = 0.1,
  life = 0.8,
  shape = "line", extent = { 3.2, 0 }, speed = 0, size = { 1.2, 1.8 }, turn = { 40, 60 },
  sizeOverLife = { 0.6, 1, 1, 1, 1, 1, 1, 1 },
  colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
} }
