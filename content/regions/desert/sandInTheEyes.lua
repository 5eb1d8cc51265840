-- A burst of sand, right before the eye.
return {
  name = "SandInTheEyes", position = { 0, -0.6, -1.4 },
  ParticleSystem = {
    playOnShow = false, sortingLayer = "Monster", order = 95,
    pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, burst = 46, duration = 0.1, shape = "box",
    extent = { 1.6, 0.5 }, angle = 90, spread = 120, life = { 0.7, 1.6 },
    speed = { 0.3, 1.2 }, drag = 2, size = { 0.5, 1.2 }, colors = { "#f0a468", "#d8805a", "#ffd28a" },
    colorOverLife = { "#ffffff00", "#ffffff", "#ffffff00" },
  },
}
