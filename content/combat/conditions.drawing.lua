-- What troubles the player, as small round icons: dizziness, fire, poison, threads that hold him, ice.
require "interface"
drawing { loose = true, width = 500, height = 100, scale = 1.5, grain = 0.17 }

local small = { shadow = { 1, 2, 2, 0.5 }, edge = 1, rough = 0.4 }
local function spiral()
  local points = {}
  for i = 0, 34 do
    local a, r = i * 0.42, 3 + i * 0.72
    points[#points + 1] = { math.cos(a) * r, math.sin(a) * r }
  end
  return line(curve(points, true), "#ffe08a", 5)
end
local function web()
  local text = many(6, function(i)
    local a = math.rad(i * 60)
    return line(path("M0 0L", math.cos(a) * 28, math.sin(a) * 28), cream, 3)
  end)
  for _, r in ipairs { 11, 21 } do
    local points = {}
    for i = 0, 6 do points[#points + 1] = { math.cos(math.rad(i * 60)) * r, math.sin(math.rad(i * 60)) * r } end
    text = text .. line(straight(points), cream, 2.6)
  end
  return text
end
local function crystal()
  return many(6, function(i)
    return ('<path d="M-3 0L-3 -20L0 -30L3 -20L3 0ZM0 -13L9 -21M0 -13L-9 -21" fill="#d8f0ff" stroke="#d8f0ff" stroke-width="2.6" transform="rotate(%d)"/>')
      :format(i * 60)
  end)
end
local drop = shape("M0 -32C18 -8 24 4 18 18C10 32 -10 32 -18 18C-24 4 -18 -8 0 -32Z", "#b4e86a")
  .. shape("M0 -32C18 -8 24 4 18 18C14 26 6 29 0 29Z", "#4f8a2a")

local icons = {
  { "dizzy", "#5a4a1a", spiral() }, {
    "fire", "#6a2410", signs.flame,
  }, { "poison", "#20401a", drop }, { "slow", "#4a4a66", web() },
  { "ice", "#1f4a7a", crystal() },
}
for i, icon in ipairs(icons) do
  group(icon[1], function()
    local x, y = i * 100 - 50, 50
    button(x, y, 40, gold, icon[2])
    at(x, y, 0.88, 0, 1, function() sheet(icon[3], small) end)
  end)
end
