-- Where the lightning blade bites.
return { name = "LightningBladeExplosion", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 98, pictures = { "combat/effects#string", "combat/slash#flash" }, burst = 5,
  duration = 0.1, life = { 0.1, 0.25 }, speed = { 0, 0.6 }, size = { 0.35, 0.8 }, turn = { 0, 360 },
  colorOverLife = { "#ffffff", "#ffffff00" },
} }
