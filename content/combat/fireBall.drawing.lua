-- A ball of burning paper that looks for somebody. Its eyes open when it has found him.
require "interface"
drawing { loose = true, width = 600, height = 200, scale = 2, grain = 0.15 }

local lit = { shadow = { 1, 3, 4, 0.4 }, edge = 1.2, rough = 1.2, shadowColour = "#3a0a10" }
-- Tongues of flame round (x, 100), all bent the same way.
local function flames(x, count, outer, inner, bend, colour)
  local points = {}
  for i = 0, count * 2 - 1 do
    local a, r = math.rad(i * 180 / count + (i % 2) * bend), i % 2 == 0 and inner or outer * (i % 4 == 1 and 1 or 0.84)
    points[#points + 1] = { x + math.cos(a) * r, 100 + math.sin(a) * r }
  end
  return shape(straight(points), colour)
end

group("outer", { joint = { 100, 100 } }, function()
  sheet(flames(100, 11, 84, 54, 16, halo { { 0, "#ff8a3a" }, { 1, "#a81e28" } }), lit)
end)
group("inner", { joint = { 300, 100 } }, function()
  sheet(flames(300, 9, 62, 40, -14, halo { { 0, "#ffe08a" }, { 1, "#ff8a2a" } }), lit)
end)
group("core", { joint = { 450, 100 } }, function()
  sheet(disc(450, 100, 34, halo { { 0, "#fffbe8" }, { 1, "#ffd86a" } }), lit)
end)
group("eyes", { joint = { 550, 100 } }, function()
  for _, side in ipairs { -1, 1 } do
    at(550 + side * 14, 98, 1, side * 16, 1, function()
      sheet(
        shape("M-10 0Q0 -11 10 0Q0 11 -10 0Z", "#5a0a1a") .. disc(0, 0, 3.4, "#ffe08a"),
        { rough = 0.4, edge = 0.8 }
      )
    end)
  end
end)
