-- A parry: a thin ring of blue opens once, and what was thrown at the player runs back into him as light.
return {
  name = "ParryBurst",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 184, pictures = { "combat/effects#ring" }, burst = 1, duration = 0.1,
    life = 0.45, speed = 0, size = 2.3, sizeOverLife = { 0.15, 0.7, 0.92, 1, 1.04 },
    colorOverLife = { "#ffffff", "#ffffff", "#ffffffb0", "#ffffff00" },
  },
  children = {
    {
      name = "flash",
      ParticleSystem = {
        sortingLayer = "MonsterSkill", order = 183, pictures = { "combat/slash#flash" }, burst = 2, duration = 0.1,
        life = { 0.12, 0.22 }, speed = 0, size = { 1, 1.5 }, turn = { 0, 90 }, sizeOverLife = { 0.5, 1, 0.1 },
      },
    },
    {
      name = "shards",
      ParticleSystem = {
        sortingLayer = "MonsterSkill", order = 185, pictures = { "combat/slash#chip", "combat/slash#chip2" },
        burst = 16, duration = 0.1, life = { 0.4, 0.8 }, speed = { 1, 2.6 }, drag = 2.5, size = { 0.03, 0.08 },
        spin = { -400, 400 }, tumble = { 200, 600 }, gravity = 0.3, colors = { "#d8f0ff", "#8fd0ff" },
        colorOverLife = { "#ffffff", "#ffffff00" },
      },
    },
  },
}
