-- What a wound leaves on the paper for a while.
return { name = "BloodSplat", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 68, pictures = { "combat/effects#splat" }, burst = 1, duration = 0.1,
  life = 2.5,
  speed = 0, size = { 0.5, 0.9 }, turn = { 0, 360 }, sizeOverLife = { 0.5, 1, 1, 1, 1, 1, 1 },
  colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
} }
