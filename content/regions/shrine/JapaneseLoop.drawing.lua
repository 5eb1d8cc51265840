-- A corridor of paper doors. Somebody stands behind four of them, and one room is dark.
require "halls"
drawing()

local p = palettes.shrine
local wall, height, depth = 1.65, 2.75, 13
local eye = camera { focus = 620, horizon = 340, height = 1.5 }
local lit = light(p.ambient, {
  { 640, 330, 110, "#ff9a5a", 0.9 },
  { 360, 400, 230, p.lamps[1], 0.7 },
  { 920, 400, 230, p.lamps[1], 0.62 },
  { 640, 480, 180, "#ffc070", 0.5 },
})
local bays = { 13, 9.6, 7.2, 5.4, 4.05, 3, 2.15, 1.4, 0.8 }

group("boards", 9, function()
  add(everywhere(p.frame))
  local d, ceiling, floor = dice(9), "", ""
  for i = 0, 8 do
    local a, b = -wall + i * 2 * wall / 9, -wall + (i + 1) * 2 * wall / 9
    for j, z0 in ipairs { 13, 9, 6, 4, 2.7, 1.7 } do
      local z1 = ({ 9, 6, 4, 2.7, 1.7, 0.7 })[j]
      local q = { eye(a, 0, z0), eye(b, 0, z0), eye(b, 0, z1), eye(a, 0, z1) }
      local x, y = centre(q)
      floor = floor
        .. shape(straight(q), lit("#9a5a3a", x, y, d:between(0.8, 1.12)), { stroke = "#1c0d14", stroke_width = 1.4 })
      q = { eye(a, height, z0), eye(b, height, z0), eye(b, height, z1), eye(a, height, z1) }
      x, y = centre(q)
      ceiling = ceiling
        .. shape(straight(q), lit("#6a4436", x, y, d:between(0.7, 1)), { stroke = "#12080f", stroke_width = 2 })
    end
  end
  sheet(ceiling .. floor, { rough = 1.5, edge = 0, shadow = { 0, 0, 1, 0 } })
end)

-- The far end: a pine before a red sun.
group("end", 8.9, function()
  local x0, y0 = table.unpack(eye(-wall, height, depth))
  local x1, y1 = table.unpack(eye(wall, 0, depth))
  local w, h = x1 - x0, y1 - y0
  add(shape(path("M", x0, y0, "H", x1, "V", y1, "H", x0, "Z"), fade { { 0, "#f0d9a8" }, { 1, "#c98a5a" } }))
  sheet(
    disc(640, y0 + h * 0.42, h * 0.23, p.accents[1]),
    { rough = 1, edge = 1, edgeShare = 0.6, shadow = { 1, 2, 2, 0.3 } }
  )
  add(line(path("M", x0 + w * 0.08, y1, "l", w * 0.26, -h * 0.5), "#2a1a22", 4) .. many(4, function(i)
    local b = ({ { 0.16, 0.4, 0.16 }, { 0.34, 0.33, 0.14 }, { 0.46, 0.5, 0.13 }, { 0.22, 0.56, 0.12 } })[i]
    return disc(x0 + w * b[1], y0 + h * b[2], w * b[3], p.accents[2], { ry = w * b[3] * 0.3 })
  end)
    .. line(path("M640", y0, "V", y1), "#2a1418", 3)
    .. disc(632, (y0 + y1) / 2 + 6, 2.5, "#1a0c12")
    .. disc(648, (y0 + y1) / 2 + 6, 2.5, "#1a0c12"))
  shine(
    shape(
      straight {
        eye(-wall * 0.95, 0, 12.8), eye(wall * 0.95, 0, 12.8), eye(wall * 0.7, 0, 3.4), eye(-wall * 0.7, 0, 3.4),
      },
      fade({ { 0, "#ffd08a", 0.75 }, { 0.4, "#e0673a", 0.25 }, { 1, "#e0673a", 0 } }, 0, eye(0, 0, 13)[2], 0, 560, true)
    ),
    3
  )
end)

local behind = {
  [-1] = {
    [6] = function(m) return shadows.man(m) .. shadows.ring(m, 0.02, 1.66, 0.045) .. shadows.blade(m) end,
    [4] = function(m) return shadows.man(m) end,
  },
  [1] = { [6] = function(m) return shadows.man(m, 0.86) .. shadows.hairpins(m) end, [7] = shadows.hand },
}
local brightness = { 0.95, 0.85, 0.7, 1, 0.9, 0.55, 0.8, 0.35 }

local function beam(z)
  local thick, colour = 0.085, lit(p.middle, 640 - 620 * wall / z, 340, 0.75)
  local posts = ""
  for side = -1, 1, 2 do
    local a, b = side * wall, side * (wall - thick * 1.5)
    posts = posts
      .. shape(
        straight { eye(a * 1.02, height, z), eye(b, height, z), eye(b, 0, z), eye(a * 1.02, 0, z) },
        side < 0 and colour or mix(colour, "#12060f", 0.2)
      )
  end
  sheet(posts
    .. shape(straight { eye(-wall, height + 0.02, z), eye(wall, height + 0.02, z), eye(wall, height - thick * 2, z),
      eye(-wall, height - thick * 2, z) }, mix(colour, "#12060f", 0.15)),
    { rough = 2, edge = 1.6, edgeColour = "#ffca90", edgeShare = 0.7, shadow = { 0, 6, 7, 0.5 }, angle = 90 })
end

for part, range in ipairs { { 1, 3, 6 }, { 4, 6, 2.5 }, { 7, 8, 0.6 } } do
  group(({ "farDoors", "doors", "nearDoors" })[part], range[3], function()
    for i = range[1], range[2] do
      for side = -1, 1, 2 do
        paperWall(eye, {
          side = side,
          wall = wall,
          height = height,
          far = bays[i],
          near = bays[i + 1],
          glow = side > 0 and i == 5 and 0.12 or brightness[i] * (side < 0 and 1 or 0.92),
          behind = behind[side][i],
          lit = lit,
        })
      end
      beam(bays[i + 1])
      if i == 2 or i == 4 or i == 6 then
        paperLantern(eye, i < 6 and 0 or 0.55, height - 0.62, (bays[i] + bays[i + 1]) / 2, height)
      end
    end
  end)
end

-- Drops of red on the boards, leading on.
group("drops", 2.4, function()
  local d = dice(3)
  for _, drop in ipairs { { 0.2, 9 }, { 0.1, 7 }, { 0.26, 5.6 }, { 0.12, 4.6 }, { 0.3, 3.9 }, { 0.1, 3.2 },
    { 0.34, 2.75 }, { 0.2, 2.4 }, { 0.42, 2.15 } } do
    local at, s = eye(drop[1], 0.005, drop[2]), 620 / drop[2]
    add(disc(at[1], at[2], s * 0.035 * d:between(0.7, 1.6), "#8a0f1e", { ry = s * 0.012 * d:between(0.8, 1.5) })
      .. disc(at[1] + s * 0.05, at[2] + s * 0.01, s * 0.012, "#8a0f1e", { ry = s * 0.005 }))
  end
end)

group("corners", { depth = 0, scale = 0.5, grain = 0 }, function() vignette("#08020c", 0.8, 0.5) end)
group("motes", { depth = 0.4, light = true, grain = 0 }, function()
  dust(40, { 300, 150, 980, 600 }, "#ffe6b0", 3, 0.6, 1.8)
end)
