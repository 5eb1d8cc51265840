-- The last cut of a minion: a cold flash, and white paper that flies along the blade's way.
return {
  name = "KillSparks",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 100, pictures = { "combat/slash#flash" }, burst = 2, duration = 0.1,
    life = { 0.15, 0.3 }, speed = 0, size = { 1, 1.7 }, turn = { 0, 90 }, spin = 120, sizeOverLife = { 0.4, 1, 0.1 },
  },
  children = { {
    name = "paper",
    ParticleSystem = {
      sortingLayer = "MonsterSkill", order = 101, pictures = { "combat/slash#chip", "combat/slash#chip2" },
      burst = 30, duration = 0.1, life = { 0.5, 1.1 }, speed = { 1, 4 }, drag = 1.2, size = { 0.05, 0.14 },
      turn = { 0, 360 }, spin = { -400, 400 }, tumble = { 200, 600 }, gravity = 0.6,
      colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
    },
  } },
}
