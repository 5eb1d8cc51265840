-- Small lights that glow up and go out over grass and water.
return {
  name = "Fireflies", position = { 0, -0.5, 1 },
  ParticleSystem = { pictures = { "screen/motes#mote" }, rate = 7, burst = 12, looping = true, shape = "box",
    extent = { 8, 1.8 }, angle = 90, spread = 300, speed = { 0.04, 0.18 }, life = { 2.4, 5 },
    size = { 0.06, 0.16 }, colors = { "#fff2b0", "#d8ffb0", "#ffd890" },
    colorOverLife = { "#ffffff00", "#ffffffff", "#ffffff60", "#ffffffff", "#ffffff00" } },
}
