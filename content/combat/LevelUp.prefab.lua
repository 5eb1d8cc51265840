-- The light that rises from below when the player has learned something.
local screens = include "core/screens.lua"
return {
  name = "LevelUp",
  Canvas = { order = screens.levelUp },
  children = {
    {
      name = "Light",
      rect = { anchor = { 0.5, 0 }, position = { 0, -40 }, size = { 1700, 40 } },
      ParticleSystem = {
        pictures = { "screen/motes#mote", "screen/motes#spark" },
        playOnShow = false,
        duration = 0.9,
        rate = 90,
        burst = 24,
        world = false,
        shape = "line",
        extent = { 4.5, 0 },
        angle = 90,
        spread = 14,
        speed = { 1.6, 5 },
        drag = 0.9,
        flutter = 0.2,
        life = { 0.9, 2 },
        size = { 0.08, 0.26 },
        colors = { "#ffe2a0", "#fff6da", "#ffb96a" },
        sizeOverLife = { 0.4, 1, 0 },
      },
    },
  },
}
