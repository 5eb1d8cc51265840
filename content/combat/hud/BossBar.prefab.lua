-- A boss's health and poise, above the middle. A small flame says which block of the poise has a soul in it.
local bar, blocks, souls = {}, {}, {}
local above = { anchor = { 0.5, 1 }, pivot = { 0.5, 0.5 } }
for i, name in ipairs { "slot", "damage", "health" } do
  bar[i] = { name = name, drawn = "bosses/bar#" .. name, rect = above }
end
for i = 1, 4 do
  blocks[i], souls[i] = "block" .. i, "Soul" .. i
  bar[#bar + 1] = { name = blocks[i], drawn = "bosses/bar#" .. blocks[i], rect = above, children = { {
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
  children = { {
    name = "BossHealth", active = false, Canvas = {}, children = bar,
    rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 54, 0 } },  -- a little aside, for the eye's sake
  } },
}
