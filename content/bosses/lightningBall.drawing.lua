-- A storm as large as a head, and the ring that closes round it.
require "beasts"
drawing { width = 1280, height = 720, scale = 1.5, grain = 0.1 }
local pale, blue, deep = "#dff2ff", "#8fd0ff", "#2f6ad0"

local function bolts(count, from, to, seed, width)
  local d = dice(seed)
  return many(count, function(i)
    local a, way = i * 2 * math.pi / count + d:between(-0.2, 0.2), {}
    for k = 0, 5 do
      local r, turn = from + (to - from) * k / 5, a + d:between(-0.24, 0.24)
      way[k + 1] = { math.cos(turn) * r, math.sin(turn) * r }
    end
    return line(straight(way, true), i % 2 == 0 and "#ffffff" or blue, width)
  end)
end
puppet(640, 360, {
  { "orb", nil, 0, 0, 0, 1, function()
    glow(0, 0, 120, blue, 0.8)
    hide(disc(0, 0, 58, halo({ { 0, "#ffffff" }, { 0.3, pale }, { 0.62, blue }, { 1, deep } }, 0.42, 0.38, 0.7)),
      { shadow = { 0, 2, 6, 0.5 }, edge = 1.4 })
    add(bolts(7, 12, 52, 4, 4))
    add(bolts(6, 60, 104, 9, 3.5))
  end },
  { "ring", "orb", 0, 0, 0, 2, function()
    add(disc(0, 0, 150, "none", { stroke = deep, stroke_width = 13, opacity = 0.5 })
      .. disc(0, 0, 150, "none", { stroke = "#ffffff", stroke_width = 5 }))
    for i = 0, 3 do at(0, 0, 1, i * 90 + 45, 1, function() add(shape("M150 -15L122 0L150 15Z", "#ffffff")) end) end
  end },
})
