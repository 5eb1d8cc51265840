-- The page on which everything is written that can be read: letters, menus, price lists. Words go between the two
-- curls.
require "interface"
drawing { loose = true, scale = 2, grain = 0.28 }

local light, dark, brown = "#f6ead0", "#dfc595", "#8a5a34"
local left, right, top, bottom = 60, 640, 70, 560

-- A long edge that hands have worn, from one point to another.
local function worn(x1, y1, x2, y2, seed)
  local d, points = dice(seed), {}
  for i = 1, 13 do
    local share = i / 14
    local depth = d:between(0, 7) + (d:next() > 0.85 and 8 or 0)
    points[i] = { x1 + (x2 - x1) * share + (x1 == x2 and depth * (x1 == left and 1 or -1) or 0),
      y1 + (y2 - y1) * share }
  end
  return points
end

local function outline()
  local points = { { left, top }, { right, top + 4 } }
  for _, p in ipairs(worn(right, top + 4, right, bottom, 3)) do points[#points + 1] = p end
  points[#points + 1], points[#points + 2] = { right - 4, bottom }, { left + 5, bottom - 3 }
  for _, p in ipairs(worn(left, bottom - 3, left, top, 8)) do points[#points + 1] = p end
  return straight(points)
end

-- One end of the page, rolled up: it catches the light along its middle.
local function curl(y, height, seed)
  local d = dice(seed)
  local x1, x2 = left - 12 - d:between(0, 4), right + 12 + d:between(0, 4)
  local roll = path(
    "M", x1, y + 3, "Q", { 350, y - 5 }, { x2, y + 1 }, "Q", { x2 + 9, y + height / 2 }, { x2 - 1, y + height },
    "Q", { 350, y + height + 5 }, { x1 + 2, y + height - 1 }, "Q", { x1 - 9, y + height / 2 }, { x1, y + 3 }, "Z"
  )
  local shades = fade { { 0, "#cfae78" }, { 0.3, "#fff5df" }, { 0.62, "#e6cd9e" }, { 1, "#a57f4e" } }
  leaf(shape(roll, shades), { rough = 2, shadow = { 2, 9, 9, 0.5 } })
  local inner = path("M", x2 - 5, y + height * 0.3, "q", -7, height * 0.24, 1, height * 0.46)
  add(line(inner, brown, 2, { opacity = 0.6 }))
end

group("page", function()
  local page = outline()
  leaf(shape(page, fade({ { 0, light }, { 0.7, "#f0deb8" }, { 1, dark } }, 0, 0, 0.5, 1)), {
    rough = 3, edge = 2, shadow = { 0, 14, 16, 0.6 },
  })
  inside(page, function()
    soft(line(page, brown, 26, { opacity = 0.55 }), 13, 0.6)
    -- It was folded in three and carried for a long time.
    for _, y in ipairs { 232, 396 } do
      soft(line(path("M", left, y + 3, "Q", { 350, y - 3 }, { right, y + 2 }), brown, 5), 4, 0.3)
      add(line(path("M", left, y, "Q", { 350, y - 6 }, { right, y - 1 }), "#fff8e8", 1.6, { opacity = 0.8 }))
    end
    -- Somebody put his cup down while he read.
    soft(disc(566, 468, 44, "none", { stroke = "#9a6a3a", stroke_width = 7, ry = 42 }), 2, 0.26)
    soft(disc(560, 472, 38, "#9a6a3a"), 12, 0.1)
    dust(60, { left, top, right, bottom }, "#9a7448", 4, 0.5, 1.5)
  end)
  curl(top - 22, 34, 5)
  curl(bottom - 12, 34, 9)
end)

-- What held it shut.
group("seal", function()
  local red = "#c8283e"
  leaf(shape(curve {
    { 780, 96 }, { 806, 84 }, { 834, 92 }, { 852, 112 }, { 848, 140 }, { 826, 156 }, { 800, 154 }, { 776, 138 },
    { 768, 116 },
  }, red), { rough = 1.5, edge = 2.4, edgeShare = 0.7, shadow = { 2, 5, 5, 0.5 } })
  add(disc(811, 120, 25, "#a81e34") .. disc(811, 121.5, 24, "#b8243a"))
  at(811, 121, 0.56, 0, 1, function() add(signs.eye) end)
end)
