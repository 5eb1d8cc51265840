-- The button of the lightning strike, at the right. It fills from below until lightning can be called again.
local shine = {
  pictures = { "screen/motes#spark" }, looping = true, rate = 12, duration = 1, world = false, shape = "ring",
  extent = { 0.25, 0 }, outward = true, speed = { 0.1, 0.3 }, life = { 0.4, 0.8 }, size = { 0.03, 0.08 },
  colors = { "#8fd0ff", "#ffffff" }, sizeOverLife = { 0.4, 1, 0 },
}
local burst = {
  pictures = { "screen/motes#spark" }, playOnShow = false, burst = 30, duration = 0.1, world = false, shape = "ring",
  extent = { 0.2, 0 }, outward = true, speed = { 0.8, 2 }, drag = 2, life = { 0.4, 0.9 }, size = { 0.05, 0.13 },
  colors = { "#8fd0ff", "#ffffff" }, sizeOverLife = { 1, 0 },
}
return {
  name = "Lightning",
  Canvas = {},
  rect = { anchor = { 1, 1 }, position = { -44, -190 }, size = { 132, 132 } },
  Image = { picture = "screen/bars#bolt", color = "#6a6478" },
  Button = { onClick = call("Player", "PlayerController.LightningStrikeButton") },
  children = {
    { name = "LightningLit", rect = "fill", Image = { picture = "screen/bars#bolt", fillsUp = true } },
    { name = "LightningShine", rect = { size = { 60, 60 } }, ParticleSystem = shine },
    { name = "LightningBurst", rect = { size = { 60, 60 } }, ParticleSystem = burst },
    { prefab = "menus/keyHint", BindingDisplay = { action = "LightningStrike" } },
  },
}
