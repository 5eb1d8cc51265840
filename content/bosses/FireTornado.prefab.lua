-- Rings of fire that stand on each other, each with a will of its own. They rise one after the other, and then it comes.
local clip = include "places/clip.lua"
local gathers = 3.5
local rings, rises = {}, {}
for i = 1, 8 do
  local size, from = 0.07 + i * 0.055, (i - 1) * 0.3
  rises["Ring" .. i] = { scale = { 0, 0, from, 0, from + 0.5, size * 1.15, from + 0.8, size } }
  rings[i] = {
    name = "Ring" .. i, picture = "bosses/harpy#fireRing", position = { 0, i * 0.14 - 0.75, 0 }, scale = size,
    sprite = { sortingLayer = "MonsterSkill", order = 60 - i },
    Drifting = { by = { 0.04 + i * 0.014, 0, 0 }, period = 0.5 + i * 0.07 },
    Swaying = { degrees = 3, period = 0.6 + i % 3 * 0.2 },
  }
end
rings[#rings + 1] = { name = "Sparks", position = { 0, -0.5, 0 }, ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 61, pictures = { "combat/slash#spark" }, rate = 50, looping = true,
  shape = "line", extent = { 1, 0 }, life = { 0.5, 1.1 }, angle = 90, spread = 40, speed = { 1, 2.4 }, flutter = 3,
  size = { 0.04, 0.1 }, colors = { "#ffb04a", "#ff7a3a" }, sizeOverLife = { 1, 0 },
} }
return {
  name = "FireTornado",
  Collider3D = { radius = 0.25 }, Damage = {}, Projectile = { gathers = gathers, seconds = 2, swing = { 1.3, 0, 0.4 } },
  Animator = clip(gathers, rises),
  ParticleExplosion = { ExplosionOnBlock = "combat/BlockSpark" },
  children = rings,
}
