-- What black blood leaves under the table, until the next guests come.
return { name = "BlackStains", ParticleSystem = {
  playOnShow = false, pictures = { "regions/shrine/MurderRoom#blackBloodPool" }, most = 12, life = { 25, 40 },
  speed = 0, size = { 0.4, 1.1 }, shape = "box", extent = { 0.5, 0.12 },
  colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
} }
