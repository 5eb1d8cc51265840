-- Lightning all over the picture, for the blink of an eye.
return { name = "Struck", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 118, pictures = { "combat/effects#string" }, burst = 5, duration = 0.1,
  life = { 0.12, 0.3 }, shape = "box", extent = { 3.4, 2 }, speed = 0, size = { 1.4, 3 }, turn = { 0, 360 },
  colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
} }
