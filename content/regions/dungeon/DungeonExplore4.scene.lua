-- The tunnel that clears its throat: sand, dust, a rock.
local clip = include "places/clip.lua"
local function flame(name, speed)
  return {
    prefab = "regions/dungeon/Flame",
    name = name,
    picture = "regions/dungeon/DungeonExplore4#" .. name,
    Animator = { speed = speed },
  }
end
local function sand(name, x)
  return { name = name, position = { x, 2.6, 1.5 }, ParticleSystem = { playOnShow = false,
    pictures = { "screen/motes#mote" }, rate = 90, looping = true, shape = "line", extent = { 0.16, 0 },
    angle = 270, spread = 4, speed = { 0.8, 1.6 }, gravity = 0.6, life = { 1.3, 1.8 }, size = { 0.03, 0.08 },
    colors = { "#e8c88a", "#c8a060", "#fff0c8" } } }
end

return include "places/place.lua" ("regions/dungeon/DungeonExplore4", {
  air = "dungeon1_1_Ambience",
  hasPointer = false,
  rules = { { talk = "Dungeon/DungeonExplore4" } },
  objects = {
    {
      name = "Tunnel",
      UILogicDungeonExplore4 = {
        rock = "Rock",
        torches = { "flame1", "flame2", "torchlight" },
        dust = "Dust",
        sandLeft = "SandLeft",
        sandRight = "SandRight",
      },
    },
    flame("flame1", 1.05), flame("flame2", 0.9),
    { name = "torchlight", picture = "regions/dungeon/DungeonExplore4#torchlight" },
    sand("SandLeft", -1.9), sand("SandRight", 1.6),
    { name = "Dust", position = { 0, 0.6, 1 }, ParticleSystem = { playOnShow = false,
      pictures = { "screen/motes#mote" }, rate = 40, burst = 60, looping = true, shape = "box", extent = { 7, 3.4 },
      angle = 270, spread = 60,
      speed = { 0.1, 0.4 }, life = { 2, 4 }, size = { 0.04, 0.12 }, colors = { "#c8b090", "#e8d8b8" },
      colorOverLife = { "#ffffff00", "#ffffffb0", "#ffffff00" } } },
    { name = "Rock", active = false, position = { 0, 0, 9 },
      children = { { name = "Ball", picture = "regions/dungeon/rock#rock", position = { 0, 0, 0 },
      Animator = clip(2.4, { rotation = { 0, 0, 2.4, -360, "Linear" } }, "again") } } },
  },
})
