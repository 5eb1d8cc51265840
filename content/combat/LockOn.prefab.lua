-- The reticle of killer vision: a line that closes in on a part, and how much of it is left.
local digits = {}
for i = 0, 9 do digits[i + 1] = "combat/effects#digit" .. i end

local function digit(name, x, picture)
  return {
    name = name,
    picture = picture or digits[1],
    position = { x, 0.02, -0.05 },
    scale = 0.7,
    sprite = { sortingLayer = "MonsterSkill", order = 81 },
    UISpriteChanger = { changeSpriteList = digits, isAutoChange = false },
  }
end

return {
  name = "LockOn",
  LineRenderer = { sortingLayer = "MonsterSkill", order = 79, color = "#8fd0ff" },
  LockOn = {
    center = "centre", hundredGO = "hundreds", tensGO = "tens", onesGO = "ones", percentageGO = "percent",
    initSize = 0.55, endSize = 0.16,
  },
  children = {
    {
      name = "centre", picture = "combat/effects#plate", position = { 0, 0, 0 },
      sprite = { sortingLayer = "MonsterSkill", order = 80 },
    },
    digit("hundreds", -0.19), digit("tens", -0.08), digit("ones", 0.03),
    digit("percent", 0.16, "combat/effects#percent"),
  },
}
