-- Towns: houses like stage flats, windows, roofs, market stalls, flags on strings, small people for scale.
--
--   local street = town { lit = lit, windows = 0.7, eye = eye }     -- the light, the share of lit windows, the camera
--   street.house { x = -7.2, z = 16, width = 4, height = 4.6, wall = "#e9c48e", roof = "#b9543f", seed = 3 }
--   street.walker { x = -2, z = 8.8, coat = "#c8404a", hair = "#3a2620", skirt = true }
--
-- Everything stands in metres on the ground before the camera and puts down its own sheets.
require "stage"

local function corners(...) return straight({ ... }) end
local function box(x, y, w, h) return path("M", x, y, "h", w, "v", h, "h", -w, "Z") end

-- A window at its middle: flat parts (glass) and raised ones (frame, shutters, flowers). Options: width, height,
-- shutters (colour), flowers, glass, shines.
function window(x, y, o, lit, d)
  local w, h = o.width, o.height
  local function tone(colour, k) return lit(colour, x, y, k) end
  local frame, bar = tone("#f3ead6", 1.05), math.max(2, w * 0.09)
  local flat = shape(box(x - w / 2, y - h / 2, w, h), o.shines and "#ffd98a" or tone(o.glass or "#35506b"))
  if not o.shines then
    flat = flat
      .. shape(
        path("M", x - w / 2, y + h * 0.2, "l", w * 0.62, -h * 0.7, "h", w * 0.2, "l", -w * 0.82, h * 0.92, "Z"),
        "#ffffff",
        { opacity = 0.16 }
      )
  end
  local raised = shape(box(x - w / 2, y - h / 2, w, h), "none", { stroke = frame, stroke_width = bar })
    .. shape(
      path("M", x, y - h / 2, "v", h, "M", x - w / 2, y - h * 0.08, "h", w),
      "none",
      { stroke = frame, stroke_width = bar * 0.7 }
    )
  for side = -1, 1, 2 do
    if o.shutters then
      local sx, colour = x + side * w * 0.8, tone(o.shutters, d:between(0.92, 1.08))
      raised = raised .. shape(box(sx - w * 0.25, y - h / 2 - 2, w * 0.5, h + 4), colour)
        .. many(7, function(i)
          return shape(
            path("M", sx - w * 0.17, y - h / 2 + h * 0.12 * i, "h", w * 0.34),
            "none",
            { stroke = mix(colour, "#000000", 0.28), stroke_width = h * 0.035 }
          )
        end)
    end
  end
  raised = raised .. shape(box(x - w * 0.66, y + h / 2, w * 1.32, h * 0.09), tone("#e8dcc4"))
  if o.flowers then
    raised = raised .. many(13, function()
      return disc(x + d:between(-w * 0.55, w * 0.55), y + h / 2 - d:between(0, h * 0.12), w * d:between(0.07, 0.12),
        tone(d:pick { "#4c7a4a", "#5f8f4f", "#3e6b46", "#d8433b", "#f07a5a", "#ffd7c0" }))
    end)
      .. shape(path("M", x - w * 0.58, y + h / 2, "h", w * 1.16, "l", -w * 0.06, h * 0.16, "h", -w * 1.04, "Z"),
        tone("#8a5a3c"))
  end
  return flat, raised
end

-- Scalloped tiles on the plane between an eave a-b and a ridge d-c, laid from the ridge down.
function tiles(a, b, c, d, o, lit, chance)
  local function between(p, q, t) return { p[1] + (q[1] - p[1]) * t, p[2] + (q[2] - p[2]) * t } end
  local out, n, rows = {}, o.count, o.rows or 8
  for row = 0, rows - 1 do
    local t0, t1 = row / rows, math.min((row + 1.25) / rows, 1.06)
    local l0, r0, l1, r1 = between(d, a, t0), between(c, b, t0), between(d, a, t1), between(c, b, t1)
    for i = 0, n do
      local u0, u1 = math.max(0, (i - row % 2 * 0.5) / n), math.min(1, (i + 1 - row % 2 * 0.5) / n)
      if u1 - u0 > 0.2 / n then
        local s, t = between(l1, r1, u1), between(l1, r1, u0)
        local m = { (s[1] + t[1]) / 2, (s[2] + t[2]) / 2 + math.abs(s[1] - t[1]) * 0.3 }
        local colour = mix(o.colour, chance:pick { "#e08a5a", "#6a3a44", "#c9a27a" }, chance:between(0, 0.3))
        out[#out + 1] = shape(path("M", between(l0, r0, u0), "L", between(l0, r0, u1), "L", s, "Q", m, t, "Z"),
          lit(colour, m[1], m[2], chance:between(0.86, 1.1)),
          { stroke = lit(o.colour, m[1], m[2], 0.55), stroke_width = 0.9 })
      end
    end
  end
  return table.concat(out)
end

local function beams(h, tone, x, y, w, height, roof, floors)
  local top, floor, thick = y - height, height / floors, w * 0.035
  local function beam(d, px, py, k)
    return shape(d, "none", { stroke = tone("#5b3b2c", px, py), stroke_width = thick * k })
  end
  local out = many(floors, function(i)
    return beam(path("M", x - w / 2, y - i * floor, "h", w), x, y - i * floor, 1.3)
  end)
  for _, side in ipairs { -0.48, 0.48 } do
    out = out .. beam(path("M", x + w * side, y - floor, "V", top), x, top, 1)
    for i = 1, floors - 1 do
      out = out
        .. beam(
          path("M", x + w * side * 0.98, y - i * floor, "L", x + w * side * 0.62, y - (i + 1) * floor),
          x,
          top,
          0.8
        )
    end
  end
  if h.eave then return out end
  return out
    .. beam(
      path(
        "M", x, top, "V", top - roof * 0.96, "M", x - w * 0.26, top, "L", x, top - roof * 0.5, "L", x + w * 0.26, top
      ),
      x,
      top,
      0.8
    )
end

local function entrance(h, tone, d, x, y, w, floor, lit)
  local dx, dw, dh = x + w * d:pick { -0.2, 0.2 }, w * 0.2, floor * 0.74
  local function arch()
    return path("M", dx - dw / 2, y, "v", -dh + dw / 2, "a", dw / 2, dw / 2, 0, 0, 1, dw, 0, "v", dh - dw / 2, "Z")
  end
  local flat, raised = shape(arch(), tone("#3a2620", dx, y)), shape(
    arch(),
    tone("#7a4632", dx, y - dh / 2),
    { stroke = tone("#e6d8be", dx, y - dh / 2), stroke_width = dw * 0.13 }
  )
  raised = raised
    .. many(3, function(i)
      return line(path("M", dx + (i - 2) * dw * 0.25, y - 2, "v", -dh * 0.8), tone("#4a2820", dx, y), 1.6)
    end)
    .. disc(dx + dw * 0.28, y - dh * 0.4, dw * 0.06, "#ffd27a")
  -- Beside the door a shop window under its awning.
  local ox, wide, ay = x + (dx < x and 0.2 or -0.2) * w, w * 0.44, y - floor * 0.78
  local glass, frame = window(
    ox,
    y - floor * 0.5,
    { width = w * 0.3, height = floor * 0.42, shines = h.shines(), flowers = true },
    lit,
    d
  )
  return flat .. glass, raised .. frame .. many(8, function(i)
    local a0, a1 = ox - wide / 2 + wide * (i - 1) / 8, ox - wide / 2 + wide * i / 8
    local k0, k1 = ox + (a0 - ox) * 1.16, ox + (a1 - ox) * 1.16
    return shape(path("M", a0, ay, "L", a1, ay, "L", k1, ay + floor * 0.2,
      "Q", (k0 + k1) / 2, ay + floor * 0.27, k0, ay + floor * 0.2, "Z"),
      tone(i % 2 == 1 and "#f6ecd8" or h.shutters or "#b8433b", ox, ay, 1.05))
  end)
end

local function gableRoof(h, d, x, top, w, roof, lit, deep)
  local thick, over = w * 0.085, w * 0.08
  local out = ""
  for side = -1, 1, 2 do
    local ex, ey, ax, ay = x + side * (w / 2 + over), top + over * 2 * roof / w, x, top - roof - thick * 0.2
    local function q(u, v) return { ax + (ex - ax) * u, ay + (ey - ay) * u - v } end
    out = out .. many(7, function(i)
      local u0, u1, at0 = (i - 1) / 7, (i + 0.15) / 7, q((i - 1) / 7, 0)
      local colour = lit(
        mix(h.roof, "#e8a070", d:between(0, 0.25)),
        at0[1],
        at0[2],
        d:between(0.88, 1.1) * (side < 0 and 1.1 or 0.85)
      )
      return shape(
        corners(q(u0, thick), q(u1, thick * 1.1), q(u1, -thick * 0.25), q(u0, -thick * 0.1)),
        colour,
        { stroke = mix(colour, "#000000", 0.3), stroke_width = 0.8 }
      )
    end)
  end
  sheet(out, { rough = 2, edgeShare = 0.6, shadow = { deep * 0.3, deep, deep * 0.6, 0.5 } })
end

local function eaveRoof(h, d, x, top, w, roof, lit, deep)
  local over = w * 0.08
  sheet(tiles({ x - w / 2 - over, top + 4 }, { x + w / 2 + over, top + 4 }, { x + w * 0.4, top - roof },
    { x - w * 0.4, top - roof }, { colour = h.roof, count = math.max(6, w // 13), rows = 7 }, lit, d),
    { rough = 2, edge = 1.4, shadow = { deep * 0.5, deep, deep * 0.6, 0.5 } })
  local glass, frame = window(
    x,
    top - roof * 0.42,
    { width = w * 0.12, height = roof * 0.28, shines = h.shines() },
    lit,
    d
  )
  sheet(shape(corners({ x - w * 0.15, top - roof * 0.2 }, { x - w * 0.15, top - roof * 0.55 },
    { x, top - roof * 0.95 }, { x + w * 0.15, top - roof * 0.55 }, { x + w * 0.15, top - roof * 0.2 }),
    lit(h.wall, x, top - roof / 2, 1.05))
    .. glass
      .. frame
      .. shape(
        corners(
          { x - w * 0.2, top - roof * 0.45 }, { x, top - roof * 1.02 }, { x + w * 0.2, top - roof * 0.45 },
          { x + w * 0.16, top - roof * 0.4 }, { x, top - roof * 0.86 }, { x - w * 0.16, top - roof * 0.4 }
        ),
        lit(h.roof, x, top, 1.15)
      ),
    { rough = 2, edgeShare = 0.6, shadow = { deep * 0.5, deep * 0.6, deep * 0.5, 0.5 } })
end

-- A house front in pixels of the picture: x (middle), y (ground), width, height (of the wall). Options: wall, roof,
-- shutters (colours, false for none), floors, eave = true (else a gable), timber = false, door = false, windows (share
-- that shines).
function house(h, lit)
  local d, x, y, w, height = dice(h.seed or 1), h.x, h.y, h.width, h.height
  local floors, roof, deep = h.floors or 2, h.rise or h.width * 0.62, h.deep or 6
  local top, floor = y - height, height / floors
  if h.shutters == nil then h.shutters = "#3f7f86" end
  function h.shines() return d:next() < (h.windows or 0) end
  local function tone(colour, px, py, k) return lit(colour, px, py, k) end

  local wall = fade(
    { { 0, tone(h.wall, x, top, 1.06) }, { 0.75, tone(h.wall, x, y - height * 0.3) }, { 1, tone(h.wall, x, y, 0.8) } },
    0,
    top - roof,
    0,
    y,
    true
  )
  local flat = shape(
    h.eave and box(x - w / 2, top, w, height) or corners(
      { x - w / 2, y }, { x - w / 2, top }, { x, top - roof }, { x + w / 2, top }, { x + w / 2, y }
    ),
    wall
  )
    .. shape(box(x - w / 2, y - height * 0.09, w, height * 0.09), tone("#8f8579", x, y))
  local raised = h.timber == false and "" or beams(h, tone, x, y, w, height, roof, floors)
  local function put(wx, wy, o)
    o.shines = h.shines()
    local a, b = window(wx, wy, o, lit, d)
    flat, raised = flat .. a, raised .. b
  end
  local across = w < 170 and 2 or 3
  for level = h.door == false and 0 or 1, floors - 1 do
    for i = 1, across do
      put(
        x - w / 2 + w * (i - 0.5) / across,
        y - level * floor - floor * 0.52,
        { width = w / across * 0.36, height = floor * 0.5, shutters = h.shutters, flowers = true }
      )
    end
  end
  if not h.eave then put(x, top - roof * 0.3, { width = w * 0.13, height = roof * 0.26 }) end
  if h.door ~= false then
    local a, b = entrance(h, tone, d, x, y, w, floor, lit)
    flat, raised = flat .. a, raised .. b
  end
  if not h.eave then  -- a chimney behind the roof
    local cx = x + w * 0.27
    sheet(
      shape(box(cx - w * 0.05, top - roof * 0.95, w * 0.1, roof * 0.8), tone("#a5563f", cx, top))
        .. shape(box(cx - w * 0.065, top - roof * 0.98, w * 0.13, roof * 0.09), tone("#d9c9b0", cx, top)),
      { rough = 2, shadow = { 3, 3, 3, 0.4 } }
    )
  end
  sheet(flat, { rough = 2.5, edge = 1.6, edgeShare = 0.65, shadow = { deep, deep * 0.6, deep, 0.4 } })
  sheet(raised, { rough = 1.5, edge = 1.1, edgeShare = 0.6, shadow = { deep * 0.5, deep * 0.6, deep * 0.35, 0.5 } })
  if h.eave then eaveRoof(h, d, x, top, w, roof, lit, deep) else gableRoof(h, d, x, top, w, roof, lit, deep) end
end

-- A small person of paper, for scale: x, y (feet), size (height in pixels), coat, hair, skirt, hat, bag (colour), flip,
-- isTurned (one doesn't see his face).
function walker(o, lit)
  local u, flip = o.size / 112, o.flip and -1 or 1
  local function q(a, b) return { o.x + a * u * flip, o.y - b * u } end
  local function tone(colour, k) return lit(colour, o.x, o.y, k) end
  local wide, hem = o.skirt and 16 or 12, o.skirt and 12 or 34
  soft(shape(corners(q(-12, 0), q(12, 0), q(150 * flip, -62), q(120 * flip, -62)), "#3a3560"), 2, 0.35)
  local function part(colour, k, ...) return shape(corners(...), tone(colour, k)) end
  sheet(part("#4a3a54", 1, q(-7, 0), q(-8, 40), q(-1, 40), q(-1, 0))
    .. part("#3a2c44", 1, q(3, 0), q(1, 40), q(9, 40), q(9, 0))
    .. part("#2a1c28", 1, q(-10, 0), q(-1, 0), q(-1, 6), q(-7, 6))
      .. part("#2a1c28", 1, q(3, 0), q(13, 0), q(9, 6), q(3, 6))
    .. part(o.coat, 0.78, q(10, 80), q(19, 58), q(22, 40), q(17, 39), q(13, 56), q(7, 72))
      .. disc(q(19.5, 37)[1], q(19.5, 37)[2], 3.2 * u, tone("#e8b48e"))
    .. part(
      o.coat, 1.1, q(-wide + 1, hem), q(-9, 56), q(-12, 80), q(-5, 86), q(6, 86), q(12, 80), q(9, 56), q(wide, hem)
    )
    .. shape(corners(q(2, 86), q(12, 80), q(9, 56), q(wide, hem), q(4, hem)), "#1a1030", { opacity = 0.16 })
      .. part("#6a4028", 1, q(-10, 57), q(10, 57), q(10, 53), q(-10, 53))
    .. (o.salutes and "" or part(o.coat, 1.2, q(-12, 80), q(-19, 58), q(-16, 38), q(-11, 39), q(-13, 57), q(-7, 74))
      .. disc(q(-13.5, 36)[1], q(-13.5, 36)[2], 3.2 * u, tone("#e8b48e"))),
    { rough = 0.8, edge = 1.1, edgeShare = 0.8, shadow = { 3, 2, 3, 0.35 } })
  local head = disc(q(1, 96)[1], q(1, 96)[2], 8.6 * u, tone(o.skin or "#f0bf98"), { ry = 9.6 * u })
    .. shape(corners(q(4, 104), q(9.4, 98), q(8, 90), q(3, 87)), "#7a3048", { opacity = 0.22 })
    .. shape(
      curve { q(-9, 90), q(-11, 99), q(-6, 107), q(3, 108), q(10, 102), q(8, 98), q(1, 101), q(-4, 98), q(-5, 88) },
      tone(o.hair)
    )
  if not o.isTurned then
    local function eye(a) return disc(q(a, 95)[1], q(a, 95)[2], 1.05 * u, "#2a1a2c", { ry = 1.4 * u }) end
    local smile = path("M", q(2.2, 90.6), "Q", q(4.4, 89), q(6.4, 91))
    head = head .. eye(1.6) .. eye(6.2) .. line(smile, "#9a4048", 1.1 * u)
  end
  if o.skirt then
    head = head .. shape(curve { q(-8, 100), q(-15, 92), q(-13, 76), q(-8, 74), q(-7, 88) }, tone(o.hair, 0.9))
  end
  if o.hat then
    head = head
      .. part(o.hat, 1, q(-17, 101), q(18, 101), q(9, 105), q(6, 115), q(-6, 115), q(-9, 105))
      .. part("#c8283e", 1, q(-9, 105), q(9, 105), q(8.4, 107.5), q(-8.4, 107.5))
  end
  if o.bag then head = head .. part(o.bag, 1, q(-20, 37), q(-8, 37), q(-10, 22), q(-18, 22)) end
  sheet(head, { rough = 0.6, edge = 1.1, edgeShare = 0.8, shadow = { 1, 3, 2, 0.35 } })
  if not o.salutes then return end
  local hand = q(-9.5, 101)
  sheet(part(o.coat, 1.2, q(-6, 84), q(-12, 75), q(-28, 84), q(-27, 90), q(-14, 101), q(-10, 98), q(-19, 88))
    .. disc(hand[1], hand[2], 3.2 * u, tone("#e8b48e")),
    { rough = 0.6, edge = 1.1, edgeShare = 0.8, shadow = { 2, 3, 2, 0.35 } })
end

-- Small flags on a string from (x0, y0) to (x1, y1): bunting({ 300, 190 }, { 905, 205 }, 46, 19, colours, lit)
function bunting(from, to, sag, count, colours, lit, seed)
  local d = dice(seed or 1)
  local function f(t)
    return { from[1] + (to[1] - from[1]) * t, from[2] + (to[2] - from[2]) * t + sag * 4 * t * (1 - t) }
  end
  return line(path("M", from, "Q", (from[1] + to[1]) / 2, (from[2] + to[2]) / 2 + sag * 2, to), "#6a4a3a", 2)
    .. many(count, function(i)
    local a, b = f((i - 0.88) / count), f((i - 0.12) / count)
    return shape(
      corners(a, b, { (a[1] + b[1]) / 2 + d:between(-3, 3), math.max(a[2], b[2]) + math.abs(b[1] - a[1]) * 1.15 }),
      lit(colours[(i - 1) % #colours + 1], a[1], a[2], 1.15)
    )
  end)
end

-- A market stall under striped cloth: x (middle), y (ground), size (pixels a metre), colours of its cloth, goods.
function stall(o, lit)
  local x, y, u, d = o.x, o.y, o.size, dice(o.seed or 1)
  local function tone(colour, k) return lit(colour, x, y, k) end
  soft(disc(x + 30, y + 6, u * 1.1, "#3a3560", { ry = u * 0.16 }), 5, 0.45)
  sheet(line(path("M", x - u * 0.85, y, "V", y - u * 1.9, "M", x + u * 0.85, y, "V", y - u * 1.9), tone("#7a5236"), 8)
    .. shape(
      path("M", x - u * 0.9, y - u * 0.78, "h", u * 1.8, "l", -8, u * 0.62, "h", -u * 1.8 + 16, "Z"),
      tone("#a8704a")
    )
    .. many(3, function(i)
      return line(path("M", x - u * 0.86, y - u * (0.8 - 0.18 * i), "h", u * 1.72), tone("#6a4028"), 2)
    end), { rough = 2, edge = 1.4, edgeShare = 0.7, shadow = { 7, 5, 6, 0.4 } })
  local goods = o.goods or { "#d8433b", "#f2a03a", "#8fb04a" }
  if o.covered then
    local top, hem = y - u * 0.98, y - u * 0.46
    local cover = path("M", x - u * 0.96, hem, "L", x - u * 0.86, top + u * 0.06,
      "Q", x - u * 0.4, top - u * 0.1, x, top, "T", x + u * 0.86, top + u * 0.06, "L", x + u * 0.96, hem, "Q", x + u * 0.5, hem + u * 0.12, x, hem,
      "T", x - u * 0.96, hem, "Z")
    sheet(shape(cover, tone("#d8c8a8", 1.2)), { rough = 2, edge = 1.5, edgeShare = 0.8, shadow = { 4, 6, 5, 0.45 } })
    inside(cover, function()
      add(many(5, function(i)
        return line(path("M", x - u * 1.2 + i * u * 0.4, top - u * 0.2, "l", u * 0.06, u), tone("#8a5a6a"), u * 0.05)
      end))
    end)
  else
    sheet(many(34, function(i)
      return disc(x - u * 0.8 + (i - 1) / 33 * u * 1.6, y - u * 0.8 - d:between(0, u * 0.12), u * 0.075,
        tone(goods[(i - 1) * #goods // 34 + 1], d:between(1, 1.3)))
    end), { rough = 1, edge = 1.1, edgeShare = 0.7, shadow = { 2, 3, 2, 0.4 } })
  end
  sheet(many(9, function(i)
    local a, b = x - u + u * 2 * (i - 1) / 9, x - u + u * 2 * i / 9
    return shape(path("M", x + (a - x) * 0.8, y - u * 2.25, "L", x + (b - x) * 0.8, y - u * 2.25, "L", b, y - u * 1.72,
      "Q", (a + b) / 2, y - u * 1.56, a, y - u * 1.72, "Z"),
      tone(i % 2 == 1 and (o.cloth or "#c8344a") or "#f8eed8", 1.15))
  end), { rough = 1.5, edge = 1.4, edgeShare = 0.8, shadow = { 8, 14, 8, 0.4 } })
end

-- A row of far roofs as one sheet: y, size (of a house), colour, roof (colour), lights (share), seed.
function farRoofs(o)
  local d, x, out = dice(o.seed or 1), -330, {}
  while x < 1610 do
    local w, h = d:between(0.7, 1.3) * o.size, d:between(0.5, 1.1) * o.size
    local wall = mix(o.colour, d:pick { "#e8b890", "#c98a78", "#d9cfae" }, d:between(0.1, 0.6) * (o.mixed or 1))
    out[#out + 1] = shape(box(x, o.y - h, w, h + 80), wall)
      .. shape(
        corners({ x - 3, o.y - h }, { x + w / 2, o.y - h - w * 0.55 }, { x + w + 3, o.y - h }),
        mix(wall, o.roof or "#b4574a", 0.25 + 0.3 * (o.mixed or 1))
      )
      .. many(2, function(k)
        return shape(
          box(x + w * (0.38 * k - 0.16), o.y - h * 0.72, w * 0.16, h * 0.24),
          d:next() < (o.lights or 0) and "#ffc868" or mix(wall, "#40566c", 0.6)
        )
      end)
    x = x + w * 0.92
  end
  return table.concat(out)
end

-- A lantern that hangs from above: x, y (of its top), and the radius of its light.
function lantern(x, y, reach, share)
  add(line(path("M", x, y - 160, "V", y - 20), "#1a1426", 5))
  sheet(shape(corners({ x - 34, y }, { x, y - 28 }, { x + 34, y }), "#1f182c")
    .. shape(corners({ x - 28, y }, { x + 28, y }, { x + 20, y + 66 }, { x - 20, y + 66 }), "#ffcf70")
    .. line(
      path("M", x - 28, y, "L", x - 20, y + 66, "M", x + 28, y, "L", x + 20, y + 66, "M", x, y, "V", y + 66),
      "#1f182c",
      6,
      { stroke_linecap = "butt" }
    )
      .. shape(box(x - 26, y + 64, 52, 9), "#1f182c"),
    { rough = 1.5, edge = 1.6, edgeColour = "#ffe9b8", edgeShare = 0.8, shadow = { 10, 14, 8, 0.4 } })
  glow(x, y + 32, reach or 120, "#ffbe55", share or 0.6)
end

-- The same pieces, placed in metres: see the top.
function town(o)
  local eye, lit = o.eye, o.lit
  local function place(p)
    local at, near = eye(p.x, 0, p.z), eye(p.x + 1, 0, p.z)
    return at[1], at[2], near[1] - at[1]
  end
  local street = {}
  function street.house(h)
    local x, y, metre = place(h)
    h.x, h.y, h.width, h.height, h.deep, h.windows = x, y, h.width * metre, h.height * metre, math.max(
      3, 34 / h.z
    ), h.windows or o.windows
    house(h, lit)
  end
  function street.walker(w)
    local x, y, metre = place(w)
    w.x, w.y, w.size = x, y, metre * (w.tall or 1.72)
    walker(w, lit)
  end
  function street.stall(s)
    local x, y, metre = place(s)
    s.x, s.y, s.size = x, y, metre
    stall(s, lit)
  end
  -- The shadow that a house lays over the ground: middle, depth, width, length.
  function street.shade(x, z, width, length)
    length = length or 3.2
    soft(
      shape(
        corners(
          eye(x - width / 2, 0, z),
          eye(x + width / 2, 0, z),
          eye(x + width / 2 + length, 0, z - length * 0.62),
          eye(x - width / 2 + length, 0, z - length * 0.62)
        ),
        o.shade or "#3a3560"
      ),
      3,
      0.42
    )
  end
  return street
end

-- A windmill without its sails: x, y (foot), height of the tower, wall, cap (colours). `sails` hang before it at the
-- place that this gives back, in a group of their own, so that they can turn.
function windmill(o, lit)
  local x, y, h = o.x, o.y, o.height
  local w, d = h * 0.23, dice(o.seed or 1)
  local function tone(colour, px, py, k) return lit(colour, px, py, k) end
  local top = y - h
  local function half(t) return w * (1 - 0.36 * t) end
  sheet(shape(corners({ x - w, y }, { x - half(1), top }, { x + half(1), top }, { x + w, y }),
    fade({ { 0, tone(o.wall or "#f4e6c8", x - w, top, 1.15) }, { 0.55, tone(o.wall or "#f4e6c8", x, y - h / 2) },
      { 1, tone(o.wall or "#f4e6c8", x + w, y, 0.62) } }, 0, 0, 1, 0)),
    { rough = 2, edge = 1.6, edgeShare = 0.8, shadow = { h * 0.04, 4, h * 0.03 + 3, 0.4 } })
  add(many(26, function()
    local t = d:next()
    return shape(
      path(
        "M",
        x + half(t) * d:between(-0.8, 0.7),
        y - h * t,
        "h",
        w * d:between(0.12, 0.3),
        "v",
        h * 0.022,
        "h",
        -w * 0.2,
        "Z"
      ),
      tone("#b89a80", x, y - h * t),
      { opacity = 0.55 }
    )
  end))
  local raised = ""
  for _, t in ipairs { 0.36, 0.66 } do
    local glass, frame = window(
      x + (t < 0.5 and w * 0.34 or -w * 0.12),
      y - h * t,
      { width = w * 0.34, height = h * 0.1, shutters = "#b8433b", shines = o.shines },
      lit,
      d
    )
    add(glass)
    raised = raised .. frame
  end
  local dw, dh = w * 0.46, h * 0.2
  raised = raised
    .. shape(
      path("M", x - w * 0.42 - dw / 2, y, "v", -dh, "a", dw / 2, dw / 2, 0, 0, 1, dw, 0, "v", dh, "Z"),
      tone("#7a4632", x, y),
      { stroke = tone("#e6d8be", x, y), stroke_width = w * 0.07 }
    )
  sheet(raised, { rough = 1, edge = 1, edgeShare = 0.7, shadow = { 2, 3, 2, 0.45 } })
  -- The gallery round its waist, then the cap.
  local gy, gw = y - h * 0.5, half(0.5) * 1.5
  sheet(shape(path("M", x - gw, gy, "h", gw * 2, "l", -gw * 0.14, h * 0.035, "h", -gw * 1.72, "Z"),
    tone("#a8704a", x, gy))
    .. many(9, function(i)
      return line(path("M", x - gw + gw * 2 * (i - 1) / 8, gy, "v", -h * 0.07), tone("#8a5a3c", x, gy), w * 0.05)
    end)
    .. line(path("M", x - gw, gy - h * 0.07, "h", gw * 2), tone("#a8704a", x, gy), w * 0.06),
    { rough = 1, edge = 1.1, edgeShare = 0.7, shadow = { 3, 6, 4, 0.45 } })
  local cw, ch = half(1) * 1.28, h * 0.2
  sheet(shape(path("M", x - cw, top + h * 0.02, "Q", x - cw * 0.9, top - ch, x, top - ch * 1.15,
    "Q", x + cw * 0.9, top - ch, x + cw, top + h * 0.02, "Q", x, top + h * 0.06, x - cw, top + h * 0.02, "Z"),
    fade({ { 0, tone(o.cap or "#c8583a", x - cw, top, 1.2) }, { 1, tone(o.cap or "#c8583a", x + cw, top, 0.6) } }, 0,
      0, 1, 0)), { rough = 2, edge = 1.6, edgeShare = 0.8, shadow = { 4, 7, 5, 0.45 } })
  return x - w * 0.1, top - ch * 0.28
end

-- Four sails of lattice and cloth round (x, y); `reach` is their length.
function sails(x, y, reach, lit, cloth)
  for i = 0, 3 do
    at(x, y, 1, 22 + i * 90, 1, function()
      local r, w = reach, reach * 0.2
      sheet(
        shape(
          path("M", 5, -r * 0.2, "H", w, "L", w * 1.06, -r, "H", 5, "Z"),
          lit(cloth or "#f6ecd8", x, y, i % 2 == 0 and 1.15 or 1)
        ),
        { rough = 1, edge = 1.4, edgeShare = 0.85, shadow = { 5, 8, 6, 0.35 } }
      )
      add(many(7, function(k)
        return line(path("M", 4, -r * (0.2 + 0.112 * k), "H", w * 1.03), lit("#a87850", x, y), 1.6)
      end))
      sheet(
        line(path("M0 8V", -r * 1.02), lit("#7a4c34", x, y, 1.1), reach * 0.03)
          .. line(path("M", w, -r * 0.2, "L", w * 1.06, -r), lit("#8a5a3c", x, y), 2),
        { rough = 0.6, edge = 1, edgeShare = 0.8, shadow = { 3, 4, 3, 0.4 } }
      )
    end)
  end
  sheet(disc(x, y, reach * 0.06, lit("#5a3428", x, y)), { rough = 0.5, edge = 1.2, shadow = { 2, 3, 3, 0.45 } })
end
