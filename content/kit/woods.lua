-- Woods and gardens: mushrooms as large as houses, trees, far woods as one sheet, ferns, water.
--
--   mushroom { x = 318, y = 520, height = 250, width = 290, cap = "#c8425a", lean = 16 }
-- sheet(farWood { y = 430, count = 9, height = { 170, 330 }, width = { 80, 170 }, colour = "#7fd0c8" }, { rough = 6 })
--   tree { x = 900, y = 560, height = 380, crown = "#4f7a3c", trunk = "#5a3a2c" }
--
-- `x, y` is always the foot. These put down their own sheets where it says so; the others give shapes for yours.
require "stage"

-- Puts down a mushroom seen from below: stem, gills, cap. Options besides those above: stem, gills (colours), edge
-- (colour of its rim), spots (count), glow (colour of the light beneath the cap), near (size of its shadows), dome,
-- under (how much of the gills is seen), seed.
function mushroom(o)
  local d, lean, near = dice(o.seed or 1), o.lean or 0, o.near or 6
  local stem, gills, cap, edge = o.stem or "#cfe0dc", o.gills or "#f2d0a8", o.cap, o.edge or "#d8fff2"
  local w, h, dome = o.width, o.height, o.dome or o.width * 0.46
  local x, y, top, half = o.x, o.y, o.y - o.height, o.width * 0.13
  local bx, under = x + lean, o.width * (o.under or 0.16)

  local body = shape(curve({ { x - half * 1.5, y + 12 }, { x - half * 0.95, y - h * 0.2 },
    { bx - half * 0.62, y - h * 0.6 }, { bx - half * 0.72, top },
    { bx + half * 0.72, top }, { bx + half * 0.62, y - h * 0.6 }, { x + half * 0.95, y - h * 0.2 },
    { x + half * 1.5, y + 12 } }, false, 0.56),
    fade({ { 0, mix(stem, "#ffffff", 0.25) }, { 0.5, stem }, { 1, mix(stem, "#0a1638", 0.55) } }, 0, 0, 1, 0))
  body = body .. many(5, function()
    local q = d:between(-0.5, 0.5)
    return line(
      path("M", bx + half * q, top + 10, "Q", bx + half * q * 0.8, y - h * 0.5, x + half * q * 1.9, y),
      mix(stem, "#0a1638", 0.4),
      half * 0.06,
      { opacity = 0.5 }
    )
  end)
  sheet(body, {
    rough = 5,
    edge = 1.8,
    edgeColour = edge,
    edgeShare = 0.75,
    shadow = { near * 0.8, near * 0.4, near, 0.45 },
  })

  local fan = shape(path("M", bx - w / 2, top, "A", w / 2, under, 0, 0, 0, bx + w / 2, top,
    "A", w / 2, under * 0.35, 0, 0, 0, bx - w / 2, top, "Z"),
    halo({ { 0, mix(gills, "#ffffff", 0.5) }, { 0.6, gills }, { 1, mix(gills, "#0a1638", 0.45) } }, 0.5, 0.2, 0.6))
  fan = fan .. many(25, function(i)
    local a = math.pi * (i - 0.5) / 25
    return line(path("M", bx + math.cos(a) * half * 0.8, top + 2,
      "Q", bx + math.cos(a) * w * 0.3, top + math.sin(a) * under * 0.5, bx + math.cos(a) * w * 0.49,
      top + math.sin(a) * under * 0.97),
      mix(gills, "#0a1638", 0.5), math.max(1, w * 0.007), { opacity = 0.65 })
  end)
  sheet(fan, { rough = 2, edge = 1, edgeColour = edge, edgeShare = 0.38, shadow = { 0, near * 0.9, near * 0.8, 0.5 } })

  local outline = path("M", bx - w * 0.52, top + 4, "C", bx - w * 0.5, top - dome * 0.75, bx - w * 0.25,
    top - dome * 1.02, bx + w * 0.02, top - dome,
    "S", bx + w * 0.51, top - dome * 0.7, bx + w * 0.52, top + 4, "Q", bx, top - under * 0.55, bx - w * 0.52, top + 4,
    "Z")
  sheet(shape(outline, fade({ { 0, mix(cap, "#ffffff", 0.3) }, { 0.4, cap }, { 1, mix(cap, "#141038", 0.55) } }, 0.25,
    0, 0.7, 1)),
    { rough = 5, edge = 2.4, edgeColour = edge, edgeShare = 0.75, shadow = { near * 0.5, near, near, 0.45 } })
  inside(outline, function()
    sheet(many(o.spots or 11, function()
      local u = d:between(-0.44, 0.44)
      local v, r = d:between(0.12, 0.85) * math.sqrt(math.max(0.05, 1 - (u * 2) ^ 2)), w * d:between(0.02, 0.055)
      return disc(
        bx + u * w,
        top - dome * v,
        r * (1 - math.abs(u) * 0.9),
        mix(o.spot or "#fff4dc", cap, 0.18 + 0.25 * math.abs(u + 0.2)),
        { ry = r * 0.8 }
      )
    end), { edge = 1.2, edgeShare = 0.8, shadow = { 2, 3, 3, 0.45 } })
  end)
  if o.glow then glow(bx, top + under * 0.5, w * 0.6, o.glow, 0.6) end
end

-- A whole wood far away: bent stems and caps (or crowns) that join to one outline. Options: y, count, height = { least,
-- most }, width = { least, most }, colour, seed, clear = { x, half width } (a gap to look through), crowns = true
-- (trees).
function farWood(o)
  local d, n, out = dice(o.seed or 1), math.floor(o.count * 1.5 + 0.5), {}
  for i = 0, n - 1 do
    local x = -320 + 1920 * (i + d:between(0.05, 0.95)) / n
    local h, w = d:between(o.height[1], o.height[2]), d:between(o.width[1], o.width[2])
    if o.clear and math.abs(x - o.clear[1]) < o.clear[2] then h, w = h * 0.42, w * 0.6 end
    local s, bend, lean, y = w * 0.07, d:between(-0.16, 0.16) * h, d:between(-0.2, 0.2) * h, o.y
    out[#out + 1] = shape(path("M", x - s * 2.6, y + 60, "C", x - s + bend, y - h * 0.3, x - s + bend, y - h * 0.6,
      x + lean - s, y - h, "L", x + lean + s, y - h,
      "C", x + s + bend, y - h * 0.6, x + s + bend, y - h * 0.3, x + s * 2.6, y + 60, "Z"), o.colour)
    x = x + lean
    if o.crowns then
      out[#out + 1] = many(4, function(k)
        return disc(x + (k - 2.5) * w * 0.22, y - h - d:between(-0.08, 0.2) * w, w * d:between(0.26, 0.36), o.colour)
      end)
    else
      local k = d:between(0.4, 0.72)
      out[#out + 1] = shape(path("M", x - w / 2, y - h + w * 0.04,
        "C", x - w * 0.46, y - h - w * k, x + w * 0.46, y - h - w * k, x + w / 2, y - h + w * 0.04,
        "Q", x, y - h + w * 0.17, x - w / 2, y - h + w * 0.04, "Z"), o.colour)
    end
  end
  return table.concat(out) .. shape(ridge { y = o.y, height = 14, wave = 120, seed = o.seed or 1 }, o.colour)
end

-- Puts down a tree: a bent trunk with boughs, then its crown in clouds of leaves, the lit ones last. Options besides
-- those above: lean, leaves (colour of the brightest), lit (a light), size (of a leaf), bare = true, edge, seed.
function tree(o)
  local d, x, y, h = dice(o.seed or 1), o.x, o.y, o.height
  local lean, s, trunk, edge = o.lean or 0, o.height * 0.055, o.trunk or "#5a3a2c", o.edge or "#fff0c8"
  local function tone(colour, px, py, k) return o.lit and o.lit(colour, px, py, k) or colour end
  local function bough(from, to, width)
    return shape(
      path(
        "M",
        from[1] - width,
        from[2],
        "Q",
        from[1] * 0.6 + to[1] * 0.4 - width,
        from[2] * 0.4 + to[2] * 0.6,
        to,
        "Q",
        from[1] * 0.6 + to[1] * 0.4 + width,
        from[2] * 0.4 + to[2] * 0.6 + width,
        from[1] + width,
        from[2],
        "Z"
      ),
      tone(trunk, to[1], to[2])
    )
  end
  local fork = { x + lean * 0.6, y - h * 0.5 }
  local tips = {}
  for i = 1, 5 do
    tips[i] = { x + lean + (i - 3) * h * 0.15 + d:between(-1, 1) * h * 0.04, y - h * (0.94 - 0.09 * math.abs(i - 3)) }
  end
  sheet(many(5, function(i) return bough({ fork[1], fork[2] + h * 0.06 }, tips[i], s * 0.5) end)
    .. shape(path("M", x - s * 2.4, y + 10, "Q", x - s * 0.9, y - h * 0.1, fork[1] - s * 0.8, fork[2],
      "L", fork[1] + s * 0.8, fork[2], "Q", x + s * 1.1, y - h * 0.1, x + s * 2.6, y + 10, "Z"),
      fade({ { 0, tone(mix(trunk, "#ffffff", 0.2), x, y - h * 0.3) }, { 0.5, tone(trunk, x, y - h * 0.3) },
        { 1, tone(mix(trunk, "#0a0a28", 0.5), x, y - h * 0.3) } }, 0, 0, 1, 0)),
    { rough = 4, edge = 1.6, edgeColour = edge, edgeShare = 0.6 })
  if o.bare then return end
  local size = o.size or h * 0.055
  for layer, bright in ipairs { -0.45, -0.1, 0.25 } do
    sheet(many(46, function()
      local tip = tips[d:whole(1, 5)]
      local px, py = d:near(tip[1], h * 0.085), d:near(tip[2] + h * 0.08 - layer * h * 0.035, h * 0.06)
      local colour = bright < 0 and mix(o.crown, "#0a1438", -bright) or mix(
        o.crown, o.leaves or "#e8f0a0", bright * d:between(0.3, 2.2)
      )
      return ('<path d="M0 -16C9 -12 13 -2 0 14C-13 -2 -9 -12 0 -16Z" fill="%s" transform="translate(%.1f %.1f) rotate(%.0f) scale(%.2f)"/>')
        :format(tone(colour, px, py), px, py, d:between(0, 360), size / 10 * d:between(0.8, 1.5))
    end), { rough = 0, edge = 1.2, edgeColour = edge, edgeShare = 0.5, shadow = { 3, 6, 6, 0.4 } })
  end
end

-- Fans of fern or grass along the ground. Options: y, count, height, colour, light (second colour), seed, clear(x),
-- from, to.
function ferns(o)
  local d = dice(o.seed or 1)
  return many(o.count, function()
    local x = d:between(o.from or -330, o.to or 1610)
    if o.clear and o.clear(x) then return "" end
    return many(5, function(k)
      local a, l = math.rad(-90 + (k - 3) * 26 + d:between(-8, 8)), o.height * d:between(0.7, 1.15)
      local ex, ey, nx, ny = x + math.cos(a) * l, o.y + math.sin(a) * l * 0.9 + 14, -math.sin(a) * l * 0.1, math.cos(
        a
      ) * l * 0.1
      local mx, my = x + math.cos(a) * l * 0.5, o.y + math.sin(a) * l * 0.55
      return shape(
        path("M", x, o.y + 14, "Q", mx + nx, my + ny, ex, ey, "Q", mx - nx, my - ny, x, o.y + 14, "Z"),
        mix(o.colour, o.light or "#6fe0c0", d:between(0, 0.22))
      )
    end)
  end)
end

-- Glints on water, dense under what shines: glints(x, spread, from y, to y, colour, count, seed)
function glints(x, spread, from, to, colour, count, seed)
  local d = dice(seed or 1)
  return many(count, function()
    local share = d:next() ^ 1.6
    local y, w = from + share * (to - from), d:between(14, 90) * (0.4 + share)
    local px = d:near(x, spread * (0.4 + share))
    return shape(
      path("M", px - w / 2, y, "q", w / 2, -3, w, 0, "q", -w / 2, 4, -w, 0, "Z"),
      colour,
      { opacity = ("%.2f"):format(d:between(0.25, 0.8)) }
    )
  end)
end

-- Puts down a palm: a ringed trunk that leans, and fronds that hang from its top. Options: x, y, height, lean, size (of
-- a frond), count, trunk, leaf, light (colour of the lit fronds), nuts = true, edge, seed.
function palm(o)
  local d, x, y, h = dice(o.seed or 1), o.x, o.y, o.height
  local lean, size, trunk, leaf = o.lean or 0, o.size or o.height * 0.5, o.trunk or "#a8744a", o.leaf or "#2f7f5a"
  local s, edge = h * 0.035, o.edge or "#fff0c8"
  local function spine(t) return x + lean * t ^ 1.7, y - h * t end
  local left, right = {}, {}
  for i = 0, 10 do
    local px, py = spine(i / 10)
    local w = s * (1.5 - 0.75 * i / 10) * (i == 0 and 1.5 or 1)
    left[#left + 1], right[#right + 1] = { px - w, py }, { px + w, py }
  end
  for i = #right, 1, -1 do left[#left + 1] = right[i] end
  sheet(
    shape(
      curve(left, false, 0.5),
      fade({ { 0, mix(trunk, "#fff0d0", 0.3) }, { 0.55, trunk }, { 1, mix(trunk, "#1a1438", 0.5) } }, 0, 0, 1, 0)
    ),
    { rough = 2, edge = 1.4, edgeColour = edge, edgeShare = 0.7 }
  )
  add(many(13, function(i)
    local px, py = spine(i / 14)
    local w = s * (1.4 - 0.7 * i / 14)
    return line(
      path("M", px - w, py - 2, "Q", px, py + s * 0.7, px + w, py - 2),
      mix(trunk, "#1a1438", 0.45),
      1.6,
      { opacity = 0.7 }
    )
  end))
  local tx, ty = spine(1)
  -- A frond: an arched rib whose leaflets are cut into its lower side.
  local function frond(turn, length, colour)
    local side = math.cos(turn) < 0 and -1 or 1
    local ex, ey = tx + math.cos(turn) * length, ty + math.sin(turn) * length * 0.7 + length * 0.34
    local cx, cy = tx + math.cos(turn) * length * 0.55, ty + math.sin(turn) * length * 0.8 - length * 0.2
    local function rib(t)
      return (1 - t) ^ 2 * tx + 2 * t * (1 - t) * cx + t * t * ex, (1 - t) ^ 2 * ty + 2 * t * (1 - t) * cy + t * t * ey
    end
    local points = { { tx, ty } }
    for i = 1, 11 do points[#points + 1] = { rib(i / 11) } end
    for i = 10, 1, -1 do
      local px, py = rib(i / 11)
      local hang = length * 0.24 * math.sin(math.pi * (0.12 + 0.8 * i / 11)) * d:between(0.85, 1.15)
      points[#points + 1] = { px + side * length * 0.05, py + hang }
      points[#points + 1] = { px - side * length * 0.015, py + hang * 0.42 }
    end
    return shape(straight(points), colour)
  end
  local count = o.count or 11
  for row, tone in ipairs { mix(leaf, "#0a1838", 0.42), leaf, mix(leaf, o.light or "#d8e88a", 0.42) } do
    sheet(many(count // 3 + 1, function(i)
      local turn = math.rad(-205 + 230 * (i - 0.5 + (row - 2) * 0.28) / (count // 3 + 1) + d:between(-7, 7))
      return frond(
        turn,
        size * d:between(0.85, 1.1) * (row == 3 and 0.86 or 1),
        mix(tone, "#ffffff", d:between(0, 0.06))
      )
    end), { rough = 1.5, edge = 1.4, edgeColour = edge, edgeShare = 0.65, shadow = { 4, 7, 7, 0.4 } })
  end
  if o.nuts then
    sheet(
      many(3, function(i)
        return disc(tx + (i - 2) * s * 1.3, ty + s * (i == 2 and 1.7 or 1.1), s * 0.85, "#7a4630")
      end),
      { rough = 0.8, edge = 1.2, edgeColour = edge }
    )
  end
end
