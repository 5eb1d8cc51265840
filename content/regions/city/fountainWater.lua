-- The fountain's water: where each of its six jets ends, drops jump up and rings run out.
local pixel = include "places/pixel.lua"
local near = 4.1

local function splash(x)
  return {
    name = "Splash", position = pixel.at(x, 524, near),
    ParticleSystem = {
      pictures = { "screen/motes#mote" }, looping = true, rate = 16, shape = "line", extent = { 0.04, 0 }, angle = 90,
      spread = 70,
      speed = { 0.7, 1.4 }, gravity = 0.5, life = { 0.28, 0.42 }, size = { 0.05, 0.1 },
      colors = { "#ffffff", "#d8f8ff", "#a8e8f8" },
    },
    children = { {
      name = "Rings",
      ParticleSystem = {
        pictures = { "screen/motes#ripple" }, looping = true, rate = 1.6, speed = 0, life = { 0.8, 1.1 },
        size = { 0.4, 0.6 },
        sizeOverLife = { 0.2, 1 }, colorOverLife = { "#ffffffd0", "#ffffff00" },
      },
    } },
  }
end

local objects = {}
for i, x in ipairs { 580, 622, 665, 702, 740, 776 } do objects[i] = splash(x) end
return objects
