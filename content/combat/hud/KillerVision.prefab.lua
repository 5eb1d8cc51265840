-- The eye beside the gauges: how full killer vision is, and the button that begins it.
local shine = {
  pictures = { "screen/motes#spark" }, looping = true, rate = 14, duration = 1, world = false, shape = "ring",
  extent = { 0.2, 0 }, outward = true, speed = { 0.1, 0.3 }, life = { 0.4, 0.8 }, size = { 0.03, 0.08 },
  colors = { "#ff8a7a", "#fff6da" }, sizeOverLife = { 0.4, 1, 0 },
}
local burst = {
  pictures = { "screen/motes#spark" }, playOnShow = false, burst = 26, duration = 0.1, world = false, shape = "ring",
  extent = { 0.15, 0 }, outward = true, speed = { 0.6, 1.6 }, drag = 2, life = { 0.4, 0.9 }, size = { 0.05, 0.12 },
  colors = { "#ff5a4a", "#fff6da" }, sizeOverLife = { 1, 0 },
}
return {
  name = "KillerVisionHud",
  Canvas = {},
  rect = { anchor = { 0, 1 }, position = { 640, -34 }, size = { 100, 100 } },
  Image = { picture = "screen/bars#eye", color = "#6a6478" },
  Button = { reach = 20, onClick = call("KillerVisionHud", "KillerVisionController.KillerVisionButtonPress") },
  KillerVisionController = {
    fillBarImage = "Lit", shinyButtonParticle = "Shine", shinyButtonParticleExplode = "Burst",
  },
  children = {
    { name = "Lit", rect = "fill", Image = { picture = "screen/bars#eye", fillsUp = true } },
    { name = "Shine", active = false, rect = { size = { 60, 60 } }, ParticleSystem = shine },
    { name = "Burst", rect = { size = { 60, 60 } }, ParticleSystem = burst },
    { prefab = "menus/keyHint", BindingDisplay = { action = "KillerVision" } },
  },
}
