-- A boss's health and poise, above the middle. A small flame says which block of the poise has a soul in it.
local bar, blocks, souls = {}, {}, {}
for i, name in ipairs { "slot", "damage", "health" } do bar[i] = { name = name, drawn = "bosses/bar#" .. name } end
for i = 1, 4 do
  blocks[i], souls[i] = "block" .. i, "Soul" .. i
  bar[#bar + 1] = { name = blocks[i], drawn = "bosses/bar#" .. blocks[i], children = { {
    name = souls[i], active = false, image = "combat/slash#ember", rect = { position = { 0, 12 }, size = { 54, 92 } },
    Swaying = { degrees = 7, period = 0.7 },
  } } }
end
return {
  name = "BossBar",
  rect = "fill",
  BossHealthController = {
    bossUICanvas = "BossHealth",
    damage = "damage",
    health = "health",
    poiseBlockArray = blocks,
    soulParticleObj = souls,
  },
  children = { { name = "BossHealth", rect = "fill", Canvas = {}, active = false, children = bar } },
}
