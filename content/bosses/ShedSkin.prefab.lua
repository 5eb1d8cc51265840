-- A slash through him takes off last year's skin.
return { name = "ShedSkin", ParticleSystem = {
  sortingLayer = "Monster", order = 60, pictures = { "bosses/lizardSpells#scrap" }, burst = 9, duration = 0.1,
  life = { 0.8, 1.6 },
  shape = "circle", extent = { 0.2, 0 }, outward = true, speed = { 0.6, 2.4 }, drag = 1.8, gravity = 0.35,
  flutter = 1.5,
  size = { 0.14, 0.34 }, turn = { 0, 360 }, spin = { -180, 180 }, tumble = { 0, 240 },
  colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
} }
