-- The bar over a minion. The ribbons slide to the left and are seen only where the slot is.
local function ribbon(name, order, color)
  return {
    name = name,
    SpriteRenderer = {
      picture = "screen/bars#enemy", sortingLayer = "MonsterSkill", order = order, color = color, mask = "window",
    },
  }
end
return {
  name = "MinionHealth",
  MinionHealthBar = { health = "health", damage = "damage", width = 1.59 },
  scale = 0.55,
  children = {
    { name = "slot", picture = "screen/bars#enemySlot", position = { 0, 0, 0 },
      sprite = { sortingLayer = "MonsterSkill", order = 40 } },
    { name = "window", active = false, picture = "screen/bars#enemy", position = { 0, 0, 0 } },
    ribbon("damage", 41, "#ffd080"), ribbon("health", 42, "#ffffff"),
  },
}
