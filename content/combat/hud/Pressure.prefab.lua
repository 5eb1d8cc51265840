-- How much the auras weigh on the player, beside their buttons.
local smoke = {
  pictures = { "screen/motes#mote" }, playOnShow = false, burst = 30, duration = 0.6, world = false, speed = { 0.3, 1 },
  angle = 90, spread = 60, drag = 1, life = { 0.6, 1.4 }, size = { 0.08, 0.24 }, colors = { "#c8c0d0", "#ff8a6a" },
  sizeOverLife = { 0.6, 1.4 }, colorOverLife = { "#ffffffc0", "#ffffff00" },
}
return {
  name = "Pressure",
  rect = { anchor = { 0, 1 }, position = { 36, -270 }, size = { 104, 104 } },
  PressureMeter = { pointer = "Needle", pressureMeter = "Dial", smoke = "PressureSmoke" },
  children = { { name = "Dial", rect = "fill", image = "combat/gauges#dial", children = {
    { name = "Needle", rect = { size = { 20, 80 } }, Image = { picture = "combat/gauges#needle", keepsShape = true } },
    { name = "PressureSmoke", rect = { size = { 40, 40 } }, ParticleSystem = smoke },
  } } },
}
