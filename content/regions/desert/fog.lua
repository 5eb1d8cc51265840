-- Fog of the great tree, in wads. Tell('Fog', 'ParticleSystem.Play', true) lets it come.
return {
  name = "Fog", position = { 0, -0.3, 1.5 },
  ParticleSystem = {
    playOnShow = false, looping = true, sortingLayer = "Monster", order = 96,
    pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, shape = "box", extent = { 9, 4.6 },
    rate = 36, burst = 18, life = { 3, 5 }, speed = { 0, 0.5 }, angle = 0, size = { 2, 4 },
    colors = { "#c8d4c8", "#dfe8dc" },
    colorOverLife = { "#ffffff00", "#ffffffa0", "#ffffff00" },
  },
}
