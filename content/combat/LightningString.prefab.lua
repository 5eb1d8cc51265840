-- Sparks that run over somebody who was struck.
return { name = "LightningString", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 99, pictures = { "combat/effects#string" }, rate = 14, duration = 1.1,
  shape = "circle",
  extent = { 0.35, 0 }, life = { 0.08, 0.16 }, speed = 0, size = { 0.5, 0.95 }, turn = { -40, 40 },
} }
