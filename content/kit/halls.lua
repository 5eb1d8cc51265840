-- Halls, churches, castles and the rooms of old houses: columns and arches hung one behind the other, tall windows,
-- banners, candles, sliding doors of paper.
--
--   local eye = camera { focus = 720, horizon = 392, height = 1.7 }
--   arcade(eye, { z = 9.6, height = 9.2, spread = 3.9, wall = 5.6, colour = "#6a749e", dark = "#232848" })
--   candles(eye, -2.35, 13)      banner { x = 420, y = 90, width = 78, height = 196 }
--
-- All of these put down their own sheets. Repeat an arcade nearer and darker, and there is depth.
require "stage"

local function corners(...) return straight({ ... }) end

-- A pair of columns with the arch between them, as one wing. Options besides those above: edge (colour of the light).
function arcade(eye, o)
  local z, colour, dark, edge = o.z, o.colour, o.dark, o.edge or "#cfe0ff"
  local metre, rise = eye(1, 0, z)[1] - eye(0, 0, z)[1], o.height * 0.62
  local middle = eye(0, 0, z)[1]
  for side = -1, 1, 2 do
    local x, y = table.unpack(eye(side * o.spread, 0, z))
    local w, top = metre * 0.52, eye(0, rise, z)[2]
    local far, near = mix(colour, dark, 0.75), colour
    local body = shape(path("M", x - w / 2, y, "V", top, "h", w, "V", y, "Z"),
      fade({ { 0, side > 0 and near or far }, { 0.5, mix(colour, dark, 0.35) }, { 1, side > 0 and far or near } }, 0,
        0, 1, 0))
      .. many(4, function(i)
        return line(
          path("M", x + (i - 2.5) * 0.2 * w, y - metre * 0.5, "V", top + metre * 0.4),
          mix(colour, "#060818", 0.65),
          w * 0.05,
          { opacity = 0.6 }
        )
      end)
    for _, ring in ipairs { { y, -0.28, 1.55 }, { y - metre * 0.28, -0.2, 1.25 }, { top + metre * 0.42, -0.18, 1.2 },
      { top + metre * 0.24, -0.26, 1.6 } } do
      local at, high, wide = table.unpack(ring)
      body = body
        .. shape(
          path("M", x - w * wide / 2, at, "h", w * wide, "v", metre * high, "h", -w * wide, "Z"),
          mix(mix(colour, dark, 0.2), "#ffffff", 0.1)
        )
    end
    sheet(body, {
      rough = 2.5, edge = 1.7, edgeColour = edge, edgeShare = 0.6, shadow = { side * 8, 4, 9, 0.5 },
      angle = side > 0 and 45 or 135,
    })
  end
  local left, right, top = eye(-o.spread, rise, z), eye(o.spread, rise, z), eye(0, o.height + 2.6, z)[2]
  local wallLeft, wallRight = eye(-o.wall, 0, z)[1], eye(o.wall, 0, z)[1]
  sheet(shape(path("M", wallLeft, left[2], "V", top, "H", wallRight, "V", left[2], "H", right[1] - metre * 0.3,
    "Q", right[1] - metre * 0.5, left[2] - metre * 2.2, middle, left[2] - metre * 3.1,
    "Q", left[1] + metre * 0.5, left[2] - metre * 2.2, left[1] + metre * 0.3, left[2], "Z"),
    fade({ { 0, mix(dark, "#000010", 0.3) }, { 1, mix(colour, dark, 0.45) } }, 0, top, 0, left[2], true)),
    { rough = 3, edge = 2, edgeColour = edge, edgeShare = 0.55, shadow = { 0, 10, 12, 0.6 }, angle = 90 })
end

-- The outline of a tall pointed window: its middle, its sill, half its width, its height.
function lancet(x, y, half, height)
  return path(
    "M", x - half, y, "V", y - height * 0.62, "Q", x - half * 0.95, y - height * 0.86, x, y - height, "Q",
    x + half * 0.95, y - height * 0.86, x + half, y - height * 0.62, "V", y, "Z"
  )
end

-- A lancet of coloured glass in its frame. Options: x, y, half, height, sky (stops), panes (colours), frame, seed.
function glassWindow(o)
  local d, x, y, w, h = dice(o.seed or 1), o.x, o.y, o.half, o.height
  local opening = lancet(x, y, w, h)
  sheet(
    shape(lancet(x, y + 4, w + 9, h + 14), o.frame or "#aab6dc"),
    { rough = 1.5, edge = 1.4, edgeShare = 0.7, shadow = { 0, 4, 5, 0.5 } }
  )
  local panes, rows = o.panes or { "#3f6fd0", "#6f9cf0", "#a8c8ff", "#c8344a", "#e8f2ff", "#5f4fc0" }, math.ceil(h / 20)
  inside(opening, function()
    add(shape(
      path("M", x - w - 4, y - h, "h", 2 * w + 8, "v", h + 4, "h", -2 * w - 8, "Z"),
      fade(o.sky or { { 0, "#3e63c8" }, { 0.6, "#7fa8f0" }, { 1, "#cfe2ff" } }, 0, y - h, 0, y, true)
    ))
    add(many(rows * 3, function(i)
      local px, py = x + ((i - 1) % 3 - 1) * w * 0.7, y - (i - 1) // 3 * 20
      return shape(
        corners(
          { px - w * 0.32, py - 2 }, { px + w * 0.32, py - 2 }, { px + w * 0.32, py - 17 }, { px - w * 0.32, py - 17 }
        ),
        d:pick(panes),
        { opacity = 0.75 }
      )
    end))
    add(line(opening, "#141a38", 5))
  end)
end

-- A banner on its rod. Options: x (middle), y (top), width, height, colours (light, middle, dark), sign (shapes around
-- (0, 0), 100 wide), gold.
function banner(o)
  local x, y, w, h, rim = o.x, o.y, o.width, o.height, o.gold or "#e8b04a"
  local c = o.colours or { "#d8344a", "#a01e38", "#5a1030" }
  sheet(line(path("M", x - w * 0.62, y, "h", w * 1.24), "#caa04a", w * 0.07, { stroke_linecap = "butt" })
    .. shape(
      path("M", x - w / 2, y, "h", w, "v", h * 0.86, "l", -w / 2, h * 0.14, "l", -w / 2, -h * 0.14, "Z"),
      fade({ { 0, c[1] }, { 0.5, c[2] }, { 1, c[3] } }, 0, 0, 1, 0.3)
    )
    .. line(
      path("M", x - w * 0.4, y, "v", h * 0.8, "l", w * 0.4, h * 0.12, "l", w * 0.4, -h * 0.12, "v", -h * 0.8),
      rim,
      w * 0.045,
      { stroke_linecap = "butt" }
    ),
    { edgeColour = "#ffd0b0", edgeShare = 0.75, shadow = { 7, 9, 8, 0.5 } })
  at(x, y + h * 0.42, w / 100, 0, 1, function()
    sheet(o.sign or crow, { rough = 0.8, edge = 1, edgeShare = 0.9, shadow = { 1.5, 2, 2, 0.5 } })
  end)
end

-- The sign of the castle: a crow over a blade.
crow = shape("M0 -46L7 -30L5 34L0 44L-5 34L-7 -30ZM-20 -22H20V-15H-20Z", "#f4dfa8")
  .. shape(
    "M-6 -4C-30 -24 -42 -14 -46 4C-34 -2 -30 6 -22 6C-22 14 -12 16 -6 10ZM6 -4C30 -24 42 -14 46 4C34 -2 30 6 22 6C22 14 12 16 6 10Z",
    "#f4dfa8"
  )

-- A flame on its wick: x, y (foot), height.
function flame(x, y, h)
  local f = h * 0.32
  return shape(
    path(
      "M", x, y, "C", x - f, y - h * 0.18, x - f * 0.7, y - h * 0.53, x, y - h, "C", x + f * 0.7, y - h * 0.53, x + f,
      y - h * 0.18, x, y, "Z"
    ),
    "#ffe9a0"
  )
    .. disc(x, y - h * 0.3, f * 0.35, "#ffffff")
end

-- A tall stand with candles, in metres before the camera.
function candles(eye, x, z, count, colour)
  count = count or 3
  local px, py = table.unpack(eye(x, 0, z))
  local s = eye(x + 1, 0, z)[1] - px
  sheet(line(path("M", px, py, "v", -s * 1.7, "M", px - s * 0.32, py - s * 1.62, "h", s * 0.64), "#c99a4a", s * 0.06,
    { stroke_linecap = "butt" })
    .. shape(path("M", px, py - s * 0.25, "l", -s * 0.26, s * 0.25, "h", s * 0.52, "Z"), "#8a6430"),
    { rough = 1, edge = 1.2, edgeColour = "#ffe6b0", edgeShare = 0.9, shadow = { 4, 5, 4, 0.5 } })
  for i = 1, count do
    local cx, top = px + (i - (count + 1) / 2) * s * 0.3, py - s * 1.64
    sheet(
      shape(path("M", cx - s * 0.05, top, "h", s * 0.1, "v", -s * 0.3, "h", -s * 0.1, "Z"), "#f4e6cc"),
      { rough = 0.6, edge = 0.8, shadow = { 1, 1, 1, 0.3 } }
    )
    add(flame(cx, top - s * 0.3, s * 0.34))
  end
  glow(px, py - s * 2, s * 1.9, colour or "#ffa640", 0.75)
end

-- Checkered or boarded floor of a hall: from -wall to wall, from z far to z near. colours = { light, dark }, size of a
-- tile.
function chequer(eye, o)
  local d, out = dice(o.seed or 1), {}
  local size = o.size or 0.8
  for row = 0, math.ceil((o.far - o.near) / size) - 1 do
    for column = 0, math.ceil(2 * o.wall / size) - 1 do
      local z0, z1, x0 = o.far - row * size, math.max(0.5, o.far - (row + 1) * size), -o.wall + column * size
      local q = { eye(x0, 0, z0), eye(x0 + size, 0, z0), eye(x0 + size, 0, z1), eye(x0, 0, z1) }
      local x, y = centre(q)
      out[#out + 1] = shape(
        straight(q),
        o.lit(o.colours[(row + column) % 2 + 1], x, y, d:between(0.88, 1.1)),
        { stroke = o.joint or "#141830", stroke_width = 1.2 }
      )
    end
  end
  return table.concat(out)
end

-- Whoever stands behind a paper wall, in metres on that wall: m(x, y) gives pixels.
shadows = {
  man = function(m, width)
    local w = width or 1
    local points = {
      m(-0.30 * w, 0), m(-0.27 * w, 0.7), m(-0.29 * w, 1.12), m(-0.24 * w, 1.26), m(-0.07, 1.33), m(-0.06, 1.42),
      m(0.06, 1.42), m(0.07, 1.33), m(0.24 * w, 1.26), m(0.29 * w, 1.12), m(0.27 * w, 0.7), m(0.32 * w, 0),
    }
    return shape(curve(points, false, 0.4), "#2a0a14") .. shadows.ring(m, 0, 1.5, 0.11, 1.15)
  end,
  ring = function(m, x, y, r, tall)
    local points = {}
    for i = 0, 17 do
      points[i + 1] = m(x + r * math.cos(i * math.pi / 9), y + r * (tall or 1) * math.sin(i * math.pi / 9))
    end
    return shape(straight(points), "#2a0a14")
  end,
  blade = function(m)
    return shape(straight { m(-0.24, 1.2), m(-0.40, 1.30), m(-0.36, 1.42), m(-0.18, 1.26) }, "#2a0a14")
      .. shape(straight { m(-0.40, 1.28), m(-0.36, 1.30), m(-0.12, 2.08), m(-0.15, 2.09) }, "#2a0a14")
  end,
  hairpins = function(m)
    return shadows.ring(m, 0, 1.64, 0.09, 0.8)
      .. shadows.ring(m, -0.11, 1.56, 0.05)
      .. shadows.ring(m, 0.11, 1.56, 0.05)
      .. shape(straight { m(-0.2, 1.74), m(0.2, 1.62), m(0.2, 1.60), m(-0.2, 1.71) }, "#2a0a14")
  end,
  hand = function(m)
    local out = shadows.ring(m, -0.15, 1.0, 0.085, 1.1)
      .. shape(straight { m(-0.2, 0.95), m(-0.1, 0.95), m(-0.08, 0.2), m(-0.22, 0.2) }, "#2a0a14")
    out = out .. shape(curve { m(-0.08, 0.95), m(0, 1.02), m(0.07, 1.12), m(0.03, 1), m(-0.07, 0.9) }, "#2a0a14")
    for _, f in ipairs { { -0.075, 0.08 }, { -0.03, 0.15 }, { 0.02, 0.16 }, { 0.065, 0.1 } } do
      local a, h = f[1], f[2]
      out = out
        .. shape(
          curve {
            m(-0.17 + a, 1.06),
            m(-0.17 + a * 1.5, 1.2 + h * 0.5),
            m(-0.15 + a * 1.9, 1.24 + h),
            m(-0.13 + a * 1.5, 1.2 + h * 0.5),
            m(-0.13 + a, 1.06),
          },
          "#2a0a14"
        )
    end
    return out
  end,
}

-- One bay of sliding paper doors along a side wall, lit from behind. Options: side (-1 left, 1 right), wall (x),
-- height, far, near (z), glow (0 dark to 1 bright), behind (a function that gets m(x, y) and gives shapes), lit.
function paperWall(eye, o)
  local x, glowing, high = o.side * o.wall, o.glow or 0.9, o.height * 0.8
  local function f(a, b) return eye(x, high * (1 - b) + 0.02, o.far + (o.near - o.far) * a) end
  local function up(a, b) return eye(x, b, o.far + (o.near - o.far) * a) end
  local lintel = { up(0, o.height), up(1, o.height), up(1, high), up(0, high) }
  local lx, ly = centre(lintel)
  add(shape(straight(lintel), o.lit(o.plaster or "#b08a68", lx, ly, 0.62)))
  local q = { f(0, 0), f(1, 0), f(1, 1), f(0, 1) }
  local cx, cy = centre(q)
  add(shape(
    straight(q),
    halo(
      {
        { 0, ramp({ "#120810", "#6a2c16", "#f0a04a", "#fff0bc" }, glowing) },
        { 1, ramp({ "#0c060c", "#4a1c14", "#c8602a", "#f0963e" }, glowing) },
      },
      cx,
      cy - 10,
      math.abs(q[1][1] - q[2][1]) * 0.75 + 60,
      true
    )
  ))
  if o.behind then
    local length = o.far - o.near
    soft(o.behind(function(px, py) return f(0.5 + px / length, 1 - py / high) end), 1.6, 0.88)
  end
  local thick, bars = 13.5 / (o.far + o.near), ""
  for door = 0, 1 do
    local a = door / 2
    for j = 1, 3 do bars = bars .. line(straight({ f(a + j / 8, 0), f(a + j / 8, 0.74) }, true), "#2a1218", thick) end
    for _, b in ipairs { 0.12, 0.245, 0.37, 0.495, 0.62 } do
      bars = bars .. line(straight({ f(a, b), f(a + 0.5, b) }, true), "#2a1218", thick)
    end
    bars = bars
      .. shape(straight { f(a, 0.74), f(a + 0.5, 0.74), f(a + 0.5, 1), f(a, 1) }, o.lit("#8a4a34", cx, cy, 0.56))
      .. shape(
        straight { f(a, 0), f(a + 0.5, 0), f(a + 0.5, 1), f(a, 1) }
          .. straight { f(a + 0.035, 0.025), f(a + 0.035, 0.965), f(a + 0.465, 0.965), f(a + 0.465, 0.025) },
        "#3a1a1e",
        { fill_rule = "evenodd" }
      )
  end
  sheet(bars, {
    rough = 1.2, edge = 1.3, edgeColour = "#ffc98a", edgeShare = 0.75, shadow = { 3, 4, 3, 0.4 },
    angle = o.side < 0 and 45 or 135,
  })
  -- Its light on the floor.
  local from, to = o.far - 0.1 * (o.far - o.near), o.near + 0.1 * (o.far - o.near)
  shine(shape(straight { eye(x, 0.01, from), eye(x, 0.01, to), eye(x * 0.15, 0.01, to), eye(x * 0.15, 0.01, from) },
    fade({ { 0, "#ffb45a", 0.5 * glowing }, { 1, "#ffb45a", 0 } }, o.side < 0 and 0 or 1, 0, o.side < 0 and 1
      or 0, 0)), 3)
end

-- A paper lantern on its string, in metres.
function paperLantern(eye, x, y, z, ceiling)
  local px, py = table.unpack(eye(x, y, z))
  local s = (eye(x + 1, y, z)[1] - px) * 0.17
  add(line(path("M", px, py - s * 1.2, "V", eye(x, ceiling, z)[2]), "#12060f", math.max(1, s * 0.05)))
  local body = shape(curve({ { px - s * 0.5, py - s * 1.2 }, { px - s, py - s * 0.5 }, { px - s, py + s * 0.5 },
    { px - s * 0.5, py + s * 1.2 }, { px + s * 0.5, py + s * 1.2 }, { px + s, py + s * 0.5 }, { px + s, py - s * 0.5 },
    { px + s * 0.5, py - s * 1.2 } }, false, 0.56), halo { { 0, "#fff0b8" }, { 0.5, "#ffb04a" }, { 1, "#d8482e" } })
  for _, k in ipairs { -0.8, -0.4, 0, 0.4, 0.8 } do
    local half = s * math.sqrt(1 - (k * 0.62) ^ 2)
    body = body
      .. line(
        path("M", px - half, py + k * s, "q", half, s * 0.16, 2 * half, 0),
        "#b8382a",
        s * 0.05,
        { opacity = 0.7 }
      )
  end
  for _, q in ipairs { -1.2, 1.2 } do
    body = body
      .. shape(
        path("M", px - s * 0.55, py + q * s - s * 0.1, "h", s * 1.1, "v", s * 0.2, "h", -s * 1.1, "Z"),
        "#1a0a12"
      )
  end
  sheet(body, { rough = 0.8, edge = 1.2, edgeShare = 0.6, shadow = { 0, 0, 1, 0 } })
  glow(px, py, s * 5, "#ff9a40", 0.6)
end
