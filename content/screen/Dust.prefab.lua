-- Motes that hang in the light of a window or between trees.
return {
  name = "Dust", position = { 0, 0.2, 1 },
  ParticleSystem = { pictures = { "screen/motes#mote" }, rate = 6, burst = 30, looping = true, shape = "box",
    extent = { 7, 3.4 }, angle = 30, spread = 200, speed = { 0.02, 0.09 }, life = { 5, 9 },
    size = { 0.02, 0.06 }, colors = { "#fff8e0", "#ffeec0" },
    colorOverLife = { "#ffffff00", "#ffffffa0", "#ffffffa0", "#ffffff00" } },
}
