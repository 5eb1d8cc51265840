-- The player's sword, the same one wherever it lies, hangs or stands.
require "paper"

-- The guard lies at (0, 0), the blade points up, 470 long and bent to the left; the hilt is 200 long. Place it with
-- `at`.
function katana()
  local steel = { { 0, "#f4f8ff" }, { 0.45, "#b9c8e6" }, { 0.55, "#7d8cb8" }, { 1, "#4a5a8a" } }
  local hilt, ties, brass = "#2a1430", "#f4e8cf", "#e8b04a"
  local function blade(t, across) return { across - 44 * t * t, -12 - 430 * t } end
  local function along(across)
    local points = {}
    for i = 0, 6 do points[i + 1] = blade(i / 6, across * (1 - 0.18 * i / 6)) end
    return points
  end
  local function outline(left, right)
    local points, back = along(left), along(right)
    points[#points + 1] = { -62, -474 }
    for i = #back, 1, -1 do points[#points + 1] = back[i] end
    return straight(points)
  end
  sheet(shape(outline(-15, 15), fade(steel, 0, 0, 1, 0)), {
    rough = 0.6, edge = 2, edgeShare = 0.9, shadow = { 12, 14, 10, 0.55 },
  })
  -- Where the steel was hardened it is white.
  add(shape(outline(-15, -6), "#ffffff", { opacity = 0.7 }))
  sheet(shape("M-16 8H16L14 200Q0 210 -14 200Z", hilt), { rough = 0.6, edge = 1.6, shadow = { 8, 10, 8, 0.5 } })
  add(many(7, function(i)
    local y = 8 + i * 24
    return shape(path("M-14", y, "L0", y - 12, "L14", y, "L0", y + 12, "Z"), ties)
  end))
  sheet(disc(0, 2, 54, brass, { ry = 18 })
    .. disc(0, 0, 42, "#a86a20", { ry = 11 })
    .. disc(0, -2, 36, brass, { ry = 8 }),
    { rough = 0.6, edge = 1.8, shadow = { 5, 9, 7, 0.5 } })
end
