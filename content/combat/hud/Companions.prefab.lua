-- The strip of those who fight along, at the right under the lightning: as many as there are, while there is a fight.
local function burst(name, o)
  local system = {
    playOnShow = false, duration = 0.1, world = false, life = { 0.25, 0.5 }, drag = 2, gravity = 0.4,
    turn = { 0, 360 }, spin = { -300, 300 }, sizeOverLife = { 1, 1, 0 },
  }
  for key, value in pairs(o) do system[key] = value end
  return { name = name, rect = { size = { 40, 40 } }, ParticleSystem = system }
end

-- The bars lie in the card as they are drawn, moved by so much.
local drawn = {}
for _, group in ipairs(include("combat/team.atlas.lua").groups) do drawn[group.name] = group end
local card, pixel = drawn.slot, 1.5
local function bar(name, x, y)
  local g = drawn[name]
  return {
    name = name,
    rect = {
      anchor = { 0, 1 }, size = { g.width * pixel, g.height * pixel },
      position = { (g.x + x - card.x) * pixel, (card.y - g.y - y) * pixel },
    },
    image = "combat/team#" .. name,
  }
end

local slots, names = {}, {}
for i = 1, 4 do
  names[i] = "Companion" .. i
  slots[i] = {
    name = names[i],
    active = false,
    rect = { anchor = { 1, 1 }, position = { 0, (1 - i) * 116 }, size = { 230, 110 } },
    CompanionSlot = {
      portrait = "Face"
        .. i, healthBar = "health", attackBar = "attack", cross = "Fallen", blood = "Blood", spark = "Spark",
    },
    children = {
      {
        name = "Card",
        rect = { anchor = { 0, 0.5 }, position = { -82, 0 }, size = { card.width * pixel, card.height * pixel } },
        image = "combat/team#slot",
        children = { bar("health", -168, 0), bar("attack", -166.5, -19) },
      },
      {
        name = "Face" .. i, rect = { anchor = { 1, 0.5 }, size = { 100, 104 } }, Image = { keepsShape = true },
        children = {
          { name = "Fallen", active = false, rect = { size = { 84, 84 } }, image = "combat/team#fallen" },
          burst("Blood", {
            pictures = { "combat/slash#drop", "combat/slash#drop2" }, burst = 10, speed = { 0.6, 1.6 },
            size = { 0.05, 0.1 },
          }),
          burst("Spark", {
            pictures = { "combat/effects#goldSpark" }, burst = 9, speed = { 0.8, 2 }, size = { 0.03, 0.07 }, spin = 0,
            aligned = true,
          }),
        },
      },
    },
  }
end
return {
  name = "Companions",
  rect = { anchor = { 1, 1 }, position = { -40, -340 }, size = { 230, 460 } },
  Canvas = {},
  CanvasGroup = { alpha = 0 },
  children = slots,
}
