-- Wind that carries leaves across the picture.
return {
  name = "Leaves", position = { 3.6, 1, 0.6 },
  ParticleSystem = { pictures = { "screen/motes#leaf1", "screen/motes#leaf2", "screen/motes#leaf3" }, rate = 3.2,
    burst = 6, looping = true, ahead = 4, flutter = 0.25, shape = "box", extent = { 1.2, 4.4 },
    angle = 186, spread = 26, speed = { 0.7, 1.6 }, life = { 6, 9 }, size = {
      0.09, 0.17,
    }, turn = { 0, 360 }, spin = { -90, 90 }, tumble = { 60, 240 }, gravity = 0.012, force = { -0.05, 0 },
    sizeOverLife = { 0.2, 1, 1, 1, 1, 1, 1, 0.2 } },
}
