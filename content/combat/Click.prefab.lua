-- Where the player pressed: a ring of paper that opens and goes.
return {
  name = "Click",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 50, pictures = { "combat/slash#click" }, burst = 1, duration = 0.1,
    life = 0.3, speed = 0, size = 0.3, turn = { 0, 360 }, spin = 140, sizeOverLife = { 0.4, 1, 1.2, 1.3 },
    colorOverLife = { "#ffffff", "#ffffffc0", "#ffffff00" },
  },
}
