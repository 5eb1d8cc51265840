-- Rosebeth above the fire on the beach, who speaks from there. Her bones are a part of the drawing; they have her pose,
-- and float with her.
local pixel = include "places/pixel.lua"

local x, y, depth = 700, 560, 3.2
local rosebeth = include "places/people.lua" ("Witch", nil, {
  name = "farewareRosebethNormal", active = false, stays = true, pose = "floats", feet = { x, y }, depth = depth,
  size = 0.3,
})
rosebeth.position = { 0, 0, 0 }

-- What flies off as she comes, and as she goes.
local feathers = {
  sortingLayer = "NPC", order = 3, playOnShow = false, pictures = { "screen/motes#feather" }, burst = 56,
  duration = 0.1, shape = "circle", extent = { 0.9, 0.9 }, outward = true, life = { 1.4, 3 }, speed = { 3, 11 },
  drag = 2.4, gravity = 0.12, flutter = 2, size = { 0.25, 0.6 }, turn = { 0, 360 }, spin = { -160, 160 },
  tumble = { 0, 200 }, colors = { "#3a4a8a", "#283060", "#5a6cb8" }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
}
local sparks = {
  sortingLayer = "NPC", order = 2, playOnShow = false, pictures = { "screen/motes#spark" }, burst = 46,
  duration = 0.1, shape = "circle", extent = { 0.8, 1.2 }, outward = true, life = { 0.5, 1.5 }, speed = { 3, 12 },
  drag = 2.6, size = { 0.15, 0.55 }, colors = { "#8aff9a", "#d8ffb0" }, sizeOverLife = { 0.5, 1, 0 },
}
-- What rises round her as long as she is there.
local embers = {
  sortingLayer = "NPC", order = 2, playOnShow = false, looping = true, pictures = { "screen/motes#mote" },
  rate = 14, shape = "circle", extent = { 1, 0.3 }, angle = 90, spread = 20, speed = { 0.8, 2.2 }, flutter = 0.5,
  life = { 1.4, 2.8 }, size = { 0.08, 0.24 }, colors = { "#8aff9a", "#d8ffb0" }, sizeOverLife = { 0, 1, 0.6, 0 },
}

return {
  name = "farewareRosebeth",
  position = pixel.at(x, y, depth),
  children = {
    {
      name = "Floating", RosebethFloating = { amplitude = 0.08 },
      carries = "farewareRosebethCorpse", children = { rosebeth },
    },
    {
      name = "transformation", position = { 0, 1.8, -0.1 }, ParticleSystem = feathers,
      children = { { name = "sparks", ParticleSystem = sparks } },
    },
    { name = "embers", position = { 0, 0.1, -0.1 }, ParticleSystem = embers },
  },
}
