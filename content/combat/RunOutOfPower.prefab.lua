-- No strength for another slash.
return {
  name = "RunOutOfPower",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 60, pictures = { "combat/slash#tired" }, burst = 1, duration = 0.1,
    life = 0.9, speed = 0.3, spread = 0, size = 0.32, sizeOverLife = { 0.2, 1.15, 1, 1, 1, 0.9 },
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
  },
}
