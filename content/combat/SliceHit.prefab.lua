-- The blow itself: a cold star where the slash had its middle. Its size follows the length of the slash.
return {
  name = "SliceHit",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 97, pictures = { "combat/slash#flash" }, burst = 1, duration = 0.1,
    life = 0.16, speed = 0, size = 0.34, turn = { 0, 90 }, spin = 200, sizeOverLife = { 0.4, 1, 0.2 },
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff40" },
  },
}
