-- What drops of blood leave on the floor, one in a few. It stays until the place is left.
return { name = "BloodSplat", ParticleSystem = {
  playOnShow = false, pictures = { "combat/effects#splat1", "combat/effects#splat2", "combat/effects#splat3" },
  most = 9, life = { 25, 40 }, speed = 0, size = { 0.08, 0.2 }, shape = "box", extent = { 0.3, 0.5 },
  colors = { "#e0c8d0", "#c0a0b0" }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
} }
