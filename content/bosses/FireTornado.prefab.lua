-- Rings of fire that stand on each other, each with a will of its own. It takes its time, and then it is there.
local rings = {}
for i = 1, 8 do
  local size = 0.07 + i * 0.055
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
  Collider3D = { radius = 0.25 }, Damage = {}, Projectile = { seconds = 2.4, swing = { 1.3, 0, 0.4 } },
  ParticleExplosion = { ExplosionOnBlock = "combat/BlockSpark" },
  children = rings,
}
