-- A scrap of night bursts.
return { name = "ShadowBurst", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 109, pictures = { "combat/effects#shadowScrap" }, burst = 26, duration = 0.1,
  life = { 0.3, 0.7 }, speed = { 0.6, 2.2 }, drag = 2, size = { 0.03, 0.1 }, turn = { 0, 360 }, spin = { -500, 500 },
  gravity = 0.4, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
} }
