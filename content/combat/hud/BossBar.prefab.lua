-- A boss's health and poise, above the middle.
local bar = {}
for i, name in ipairs { "slot", "damage", "health", "block1", "block2", "block3", "block4" } do
  bar[i] = { name = name, drawn = "bosses/bar#" .. name }
end
return {
  name = "BossBar",
  rect = "fill",
  BossHealthController = {
    bossUICanvas = "BossHealth",
    damage = "damage",
    health = "health",
    poiseBlockArray = { "block1", "block2", "block3", "block4" },
  },
  children = { { name = "BossHealth", rect = "fill", Canvas = {}, active = false, children = bar } },
}
