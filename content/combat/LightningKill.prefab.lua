-- Lightning took it: blue shards, and a glow that stays for a moment.
return {
  name = "LightningKill",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 100, pictures = { "combat/effects#string" }, burst = 4, duration = 0.12,
    life = { 0.15, 0.35 }, speed = { 0, 0.4 }, size = { 0.7, 1.3 }, turn = { 0, 360 },
    colorOverLife = { "#ffffff", "#ffffff00" },
  },
  children = { {
    name = "shards",
    ParticleSystem = {
      sortingLayer = "MonsterSkill", order = 101, pictures = { "combat/slash#flash", "combat/slash#chip" },
      burst = 32, duration = 0.1, life = { 0.4, 0.9 }, speed = { 1.2, 4.2 }, drag = 1.5, size = { 0.05, 0.2 },
      spin = { -300, 300 }, gravity = 0.4, colors = { "#ffffff", "#8fd0ff" },
      colorOverLife = { "#ffffff", "#ffffff00" },
    },
  } },
}
