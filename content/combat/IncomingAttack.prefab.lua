-- A glint that says: now!
return {
  name = "IncomingAttack",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 98, pictures = { "combat/slash#flash" }, burst = 1, duration = 0.1,
    life = 0.45, speed = 0, size = 1.2, spin = 160, sizeOverLife = { 0.2, 1, 0 },
  },
}
