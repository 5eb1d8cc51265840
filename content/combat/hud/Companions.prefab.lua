-- The strip of those who fight along, at the right under the blade: two by two, so that no arrow lies under it. It lets
-- every touch through, and in fights it steps aside for the lightning.
local function burst(name, o)
  local system = {
    playOnShow = false, duration = 0.1, world = false, life = { 0.25, 0.5 }, drag = 2, gravity = 0.4,
    turn = { 0, 360 }, spin = { -300, 300 }, sizeOverLife = { 1, 1, 0 },
  }
  for key, value in pairs(o) do system[key] = value end
  return { name = name, rect = { size = { 40, 40 } }, ParticleSystem = system }
end

-- Cards and bars lie over each other as they are drawn, each so far beside.
local drawn, pixel = {}, 1.5
for _, group in ipairs(include("combat/team.atlas.lua").groups) do drawn[group.name] = group end
local function paper(name, beside, o)
  local g, under = drawn[name], drawn.slot
  local middle = { g.x + g.width / 2 - beside - under.x - under.width / 2, under.y - g.y + (under.height - g.height) / 2 }
  o = o or {}
  o.name, o.image = name, "combat/team#" .. name
  o.rect = { position = { middle[1] * pixel, middle[2] * pixel }, size = { g.width * pixel, g.height * pixel } }
  return o
end

local slots, names = {}, {}
for i = 1, 4 do
  names[i] = "Companion" .. i
  slots[i] = {
    name = names[i],
    active = false,
    rect = { anchor = { 1, 1 }, position = { i > 2 and -116 or 0, i % 2 == 0 and -108 or 0 }, size = { 108, 104 } },
    CompanionSlot = {
      portrait = "Face" .. i, healthBar = "health", attackBar = "attack", timer = "Timer", cross = "Fallen",
      blood = "Blood", spark = "Spark",
    },
    children = {
      { name = "Timer", active = false, rect = { anchor = { 0.5, 0 }, position = { 0, 14 } }, children = {
        paper("timer", 200), paper("attack", 300),
      } },
      {
        name = "Face" .. i, rect = { anchor = { 0.5, 1 }, size = { 86, 90 } }, Image = { keepsShape = true },
        children = {
          { name = "Fallen", active = false, rect = { size = { 72, 72 } }, image = "combat/team#fallen" },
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
      { name = "Health", rect = { anchor = { 0.5, 0 }, position = { 0, 14 } }, children = {
        paper("slot", 0), paper("health", 100),
      } },
    },
  }
end
return {
  name = "Companions",
  rect = { anchor = { 1, 1 }, position = { -52, -294 }, size = { 224, 212 } },
  Canvas = {},
  CanvasGroup = { touchable = false },
  children = slots,
}
