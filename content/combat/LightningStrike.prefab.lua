-- Lightning falls on the place where this stands.
return {
  name = "LightningStrike",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 117, pictures = { "combat/slash#flash" }, burst = 3, duration = 0.1,
    life = { 0.15, 0.35 }, speed = 0, size = { 0.9, 1.6 }, turn = { 0, 90 }, sizeOverLife = { 0.6, 1, 0.1 },
  },
  children = {
    { name = "bolt", position = { 0, 1.75, 0 }, ParticleSystem = {
      sortingLayer = "MonsterSkill", order = 116, pictures = { "combat/effects#bolt1", "combat/effects#bolt2" },
      rate = 16, duration = 0.2, life = { 0.07, 0.12 }, speed = 0, size = 3.7,
      colorOverLife = { "#ffffff", "#ffffff", "#ffffff60" },
    } },
    { name = "embers", ParticleSystem = {
      sortingLayer = "MonsterSkill", order = 118, pictures = { "combat/slash#flash" }, burst = 20, duration = 0.1,
      life = { 0.4, 0.9 }, speed = { 1, 3.5 }, angle = 90, spread = 200, drag = 1.5, gravity = 0.7,
      size = { 0.04, 0.12 }, colorOverLife = { "#ffffff", "#8fd0ff", "#2f6ad000" },
    } },
  },
}
