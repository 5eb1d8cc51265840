-- The cell in which everything begins: a moon, a bed, a gate with somebody else's evening behind it.
require "stage"
require "sword"
drawing()

local moon, gold = "#cfe2ff", "#ffb347"
local eye = camera { focus = 760, horizon = 330 }
local windowX, windowY = 770, 232
local lit = light("#262e52", { { windowX, windowY + 30, 190, "#9fc0ff", 1.05 }, { 610, 640, 170, "#a9c6ff", 0.8 },
  { 150, 300, 170, gold, 1.7 }, { 330, 500, 110, gold, 0.4 } })
local d = dice(4)
local depth, half, height = 6.2, 3.0, 3.5

local function arch(x, y, w, h)
  return ("M%.1f %.1fV%.1fC%.1f %.1f %.1f %.1f %.1f %.1fS%.1f %.1f %.1f %.1fV%.1fZ")
    :format(
      x - w, y + h, y - h * 0.15, x - w, y - h * 0.75, x - w * 0.45, y - h, x, y - h, x + w, y - h * 0.75, x + w,
      y - h * 0.15, y + h
    )
end
local opening = arch(windowX, windowY, 78, 92)

-- Planes of the room, for the stones.
local function back(a, b) return eye(-half + a, height - b, depth) end
local function floor(a, b) return eye(-half + a, 0, depth - b) end
local function ceiling(a, b) return eye(-half + a, height, depth - b) end
local function right(a, b) return eye(half, height - b, depth - a) end
local function left(a, b) return eye(-half, height - b, depth - a) end

group("sky", 30, function()
  add('<rect x="600" y="80" width="340" height="300" fill="#0b1230"/>')
  add(disc(windowX, windowY, 200, halo { { 0, "#4f78d0" }, { 0.45, "#203a86" }, { 1, "#0f1c4c" } }))
  glow(windowX + 16, windowY - 22, 150, moon, 0.9)
  sheet(disc(windowX + 16, windowY - 22, 46, "#f4f7ff"), { rough = 2, edge = 1, shadow = { 0, 0, 14, 0 } })
end)

group("hills", 17, function()
  local x, y = windowX, windowY
  sheet(shape(curve { { x - 150, y + 80 }, { x - 120, y + 70 }, { x - 70, y + 28 }, { x - 30, y + 44 },
    { x + 10, y + 22 }, { x + 70, y + 48 }, { x + 120, y + 30 },
    { x + 170, y + 60 }, { x + 170, y + 130 }, { x - 160, y + 130 } }, "#1b2f68"),
    { edgeColour = moon, edgeShare = 0.8 })
  sheet(
    shape(
      straight {
        { x - 150, y + 100 }, { x - 100, y + 96 }, { x - 60, y + 70 }, { x - 52, y + 40 }, { x - 44, y + 70 },
        { x - 20, y + 76 }, { x + 10, y + 64 }, { x + 40, y + 84 }, { x + 100, y + 80 }, { x + 160, y + 90 },
        { x + 160, y + 140 }, { x - 150, y + 140 },
      },
      "#0e1a40"
    ),
    { rough = 2, edgeColour = moon }
  )
end)

group("room", 3, function()
  local x0, top = table.unpack(eye(-half, height, depth))
  local x1, bottom = table.unpack(eye(half, 0, depth))
  local mortar = halo({ { 0, "#26315a" }, { 1, "#0d1124" } }, windowX, windowY, 520, true)
  local stones = masonry(back, {
    width = 2 * half, height = height, course = 0.36, length = 0.66, colour = "#9aa3bd", lit = lit, seed = 5,
    gap = 0.018, tremble = 0.015, vary = 0.16,
  })
  outside(opening, function()
    add(shape(("M%f %fH%fV%fH%fZ"):format(x0 - 5, top - 5, x1 + 5, bottom + 5, x0 - 5), mortar))
    sheet(stones, {
      rough = 4, edge = 1.3, edgeColour = moon, edgeShare = 0.38, shadow = { -2, 4, 3, 0.6 }, angle = 70,
    })
  end)
  -- The thickness of the wall, its inner side in the light.
  add(together(
    line(opening, "#8fb0ee", 20, { opacity = 0.9 }) .. line(arch(windowX + 7, windowY + 5, 78, 92), "#1b2448", 18),
    { clip_path = clip(opening) }
  ))

  add(shape(straight { eye(-half, 0, depth), eye(half, 0, depth), eye(half, 0, 0.6), eye(-half, 0, 0.6) }, "#080b18"))
  sheet(masonry(floor, { width = 2 * half, height = 5, course = 0.62, length = 1, colour = "#8c93ab", lit = lit,
    seed = 8, gap = 0.02, vary = 0.13 }),
    { rough = 4, edge = 1.2, edgeColour = moon, edgeShare = 0.3, shadow = { 0, 3, 2, 0.5 }, angle = 90 })
  add(shape(
    straight { eye(-half, height, depth), eye(half, height, depth), eye(half, height, 1), eye(-half, height, 1) },
    "#070913"
  ))
  sheet(masonry(ceiling, { width = 2 * half, height = 4.6, course = 0.5, length = 6, colour = "#4a4050", lit = lit,
    seed = 3, gap = 0.03, tremble = 0.01, vary = 0.2 }),
    { rough = 4, edge = 1, edgeShare = 0.12, shadow = { 0, 4, 4, 0.6 } })
  for side, plane in pairs { [1] = right, [-1] = left } do
    add(shape(
      straight {
        eye(side * half, height, depth), eye(side * half, height, 0.6), eye(side * half, 0, 0.6),
        eye(side * half, 0, depth),
      },
      "#0a0d1c"
    ))
    sheet(masonry(plane, { width = 5.2, height = height, course = 0.36, length = 0.66, colour = side > 0 and "#878fab"
      or "#9a8f8a", lit = lit, seed = 20 - side * 5, gap = 0.018, tremble = 0.015,
      skip = side < 0 and function(a, b) return a > 1.05 and a < 2.95 and b > 0.95 end or nil }),
      { rough = 4, edge = 1.2, edgeColour = side > 0 and moon or "#ffd9a0", edgeShare = 0.3,
        shadow = { side * 3, 3, 3, 0.6 } })
  end
  -- Corners gather shadow.
  for _, edge in ipairs { { -half, 0, half, 0 }, { -half, 0, -half, height }, { half, 0, half, height },
    { -half, height, half, height } } do
    soft(line(straight({ eye(edge[1], edge[2], depth), eye(edge[3], edge[4], depth) }, true), "#03040f", 46), 15, 0.55)
  end
  for side = -1, 1, 2 do
    soft(line(straight({ eye(side * half, 0, depth), eye(side * half, 0, 1.6) }, true), "#03040f", 46), 15, 0.55)
  end
end)

group("tallies", 2.99, function()
  -- Cuts show the white of the paper.
  local function tally(x, y, count)
    return many(count, function(i)
      local mark = i % 5 == 0 and ("M%f %fl42 -20"):format(x - 38, y + 26) or ("M%f %fl%f 30"):format(
        x, y + d:between(-2, 2), d:between(-2, 2)
      )
      x = x + (i % 5 == 0 and 16 or 9)
      return line(mark, "#eef3ff", 2.6)
    end)
  end
  -- Twenty-six, and the last five: short ones, and a line through all of them.
  local last = many(5, function(i) return line(("M%f %fl1 17"):format(414 + i * 10, 424 - i % 2 * 2), "#eef3ff", 2.6) end)
  sheet(
    tally(424, 330, 15) .. tally(432, 374, 11) .. last .. line("M412 436L478 427", "#eef3ff", 2.6),
    { rough = 2, edge = 0.6, shadow = { 1, 2, 1, 0.7 } }
  )
end)

group("window", 2.9, function()
  local stones = many(11, function(i)
    local turn, share = math.pi + math.pi * (i - 0.5) / 11, math.pi / 11 * 0.44
    local function spot(angle, r)
      return { windowX + math.cos(angle) * (78 + r), windowY - 8 + math.sin(angle) * (84 + r) }
    end
    local q = { spot(turn - share, 4), spot(turn + share, 4), spot(turn + share, 34), spot(turn - share, 34) }
    local x, y = centre(q)
    return shape(straight(q), lit("#c3c9da", x, y, 1.1 + d:between(-0.1, 0.1)))
  end)
  for side = -1, 1, 2 do
    for k = 0, 1 do
      local q = {
        { windowX + side * 82, windowY + 2 + k * 46 },
        { windowX + side * (112 + d:whole(-4, 6)), windowY + k * 46 },
        { windowX + side * 112, windowY + 40 + k * 46 },
        { windowX + side * 82, windowY + 42 + k * 46 },
      }
      local x, y = centre(q)
      stones = stones .. shape(straight(q), lit("#c3c9da", x, y, 1.1))
    end
  end
  stones = stones
    .. shape(
      straight {
        { windowX - 122, windowY + 92 }, { windowX + 122, windowY + 92 }, { windowX + 130, windowY + 116 },
        { windowX - 130, windowY + 116 },
      },
      lit("#d3d9ea", windowX, windowY, 1.1)
    )
  sheet(stones, { edge = 1.6, edgeShare = 0.6, shadow = { 0, 7, 6, 0.65 }, angle = 80 })
  local bars = many(4, function(i)
    return line(("M%f %fV%f"):format(windowX - 75 + i * 30, windowY - 98, windowY + 96), "#0a0e1f", 9)
  end)
  sheet(
    bars .. line(("M%f %fH%f"):format(windowX - 78, windowY + 6, windowX + 78), "#0a0e1f", 8),
    { rough = 1.5, edge = 1.4, edgeColour = "#cfe0ff", edgeShare = 0.8, shadow = { 3, 4, 3, 0.4 }, angle = 0 }
  )
end)

-- The gate in the left wall: the corridor's light, then the bars that can be cut.
local from, to = 1.25, 2.75
local function gateEdge(reach, rise, bow)
  local points = { left(from - reach, height), left(from - reach, rise) }
  for _, t in ipairs { 0.15, 0.3, 0.5, 0.7, 0.85 } do
    points[#points + 1] = left(from - reach + (to - from + 2 * reach) * t, rise - bow * math.sin(math.pi * t) ^ 0.9)
  end
  points[#points + 1], points[#points + 2] = left(to + reach, rise), left(to + reach, height)
  return points
end
local gateX, gateY = centre(gateEdge(0, 1.25, 0.3))

-- Behind it a passage leads away: three arches, each nearer to a fire that one doesn't see.
group("corridor", 2.8, function()
  local edge = gateEdge(0, 1.25, 0.3)
  local farX, farY = gateX + 16, gateY + 18
  local function ring(share)
    local points = {}
    for i, p in ipairs(edge) do points[i] = { farX + (p[1] - farX) * share, farY + (p[2] - farY) * share } end
    return straight(points)
  end
  sheet(shape(straight(edge), halo({ { 0, "#fff0c0" }, { 0.4, "#ffc060" }, { 1, "#d9842f" } }, farX, farY, 90, true)), {
    rough = 2, edge = 0, shadow = { 0, 0, 2, 0 },
  })
  for i, arch in ipairs { { 0.34, 0.52, "#b8682c" }, { 0.5, 0.74, "#8a4826" }, { 0.72, 1, "#5a2c24" } } do
    sheet(shape(ring(arch[2]) .. ring(arch[1]), arch[3], { fill_rule = "evenodd" }), {
      rough = 2, edge = 1.6, edgeColour = "#ffd9a0", edgeShare = 0.8, shadow = { 3, 4, 6, 0.6 }, angle = 180,
    })
  end
end)

group("gateframe", 2.3, function()
  local outer, inner = gateEdge(0.16, 1.2, 0.48), gateEdge(0, 1.25, 0.3)
  sheet(
    shape(straight(outer) .. straight(inner), "#2b2330", { fill_rule = "evenodd" }),
    { rough = 2, edge = 1.6, edgeColour = "#ffc677", edgeShare = 0.9, shadow = { 6, 3, 5, 0.6 }, angle = 180 }
  )
end)

local function bars(colour)
  local upright = many(7, function(i)
    local t = (i - 0.5) / 7
    local a = from + (to - from) * t
    return line(
      straight({ left(a, 1.25 - 0.3 * math.sin(math.pi * t)), left(a, height) }, true),
      colour,
      6 + t * 6,
      { stroke_linecap = "butt" }
    )
  end)
  for _, b in ipairs { 1.75, 2.75 } do
    local across = { left(from, b), left(to, b), left(to, b + 0.11), left(from, b + 0.11) }
    upright = upright .. shape(straight(across), colour)
  end
  return upright
end
local iron = sheets { rough = 2, edge = 1.8, edgeColour = "#ffc677", edgeShare = 0.95, shadow = { 5, 3, 4, 0.5 },
  angle = 180 }
group("door", { depth = 2.25 }, function() iron(bars "#1a1018") end)
-- What whoever comes back finds: the lower half where it stood, and the upper one where it fell. The cut is white.
group("cutDoor", { depth = 2.25, hidden = true }, function()
  inside("M-340 462L400 328V800H-340Z", function() iron(bars "#1a1018") end)
  inside("M-340 459L400 325V331L-340 465Z", function() add(bars "#fffaf0") end)
  local flat = 0.36
  at(430, 640, flat, 0, 1 / flat, function()
    at(0, 0, 1, -70, 1, function()
      at(-112, -262, 1, 0, 1, function()
        inside("M-340 462L400 328V-100H-340Z", function() iron(bars "#1a1018", { angle = 84 }) end)
        inside("M-340 459L400 325V331L-340 465Z", function() add(bars "#fffaf0") end)
      end)
    end)
  end)
end)

group("corridorlight", { depth = 2.2, light = true }, function() glow(gateX, gateY - 40, 300, "#ff9d3c", 0.5) end)

-- The window's picture on the floor, with the shadows of its bars.
local function patch(u, v) return eye(-0.15 + u * 1.5 - v * 0.55, 0.002, 4.9 - v * 1.9) end
group("moonlight", { depth = 2, light = true }, function()
  local cells = ""
  for i = 0, 4 do
    for j = 0, 1 do
      local u0, u1, v0, v1 = i / 5 + 0.03, (i + 1) / 5 - 0.03, j / 2 + 0.03, (j + 1) / 2 - 0.03
      cells = cells .. shape(straight { patch(u0, v0), patch(u1, v0), patch(u1, v1), patch(u0, v1) }, "#a8c4f4")
    end
  end
  shine(cells, 2.4, 0.36)
  shine(many(5, function(i)
    local a = windowX - 78 + (i - 1) * 31 + 6
    return shape(straight { { a, windowY - 50 }, { a + 22, windowY - 50 }, patch(i / 5 - 0.02, 1),
      patch((i - 1) / 5 + 0.02, 1) },
      fade({ { 0, moon, 0.34 }, { 0.6, "#9dbdf5", 0.11 }, { 1, "#9dbdf5", 0.03 } }, 0, windowY - 50, 0, 640, true))
  end), 5)
  dust(90, { 470, 250, 860, 600 }, "#eaf2ff", 3, 0.5, 2)
end)

group("chain", 1.2, function()
  local y, links = -70, ""
  for i = 0, 24 do
    links = links
      .. disc(520, y, 8 * (i % 2 == 0 and 0.35 or 0.9), "none", { ry = 9.2, stroke = "#1a2038", stroke_width = 3.6 })
    y = y + 13.2
  end
  sheet(links .. disc(520, y + 10, 19, "none", { ry = 20, stroke = "#1a2038", stroke_width = 8 }),
    { rough = 1, edge = 1.3, edgeColour = moon, edgeShare = 0.8, shadow = { -14, 10, 6, 0.45 }, angle = 0 })
end)

-- Its point on the floor, its hilt against the wall.
group("katana", { depth = 2.6, joint = { 352, 548 } }, function() at(374, 352, 0.42, 183, 1, katana) end)

group("bed", 1.4, function()
  soft(
    shape(straight { eye(1.3, 0, 5.6), eye(half, 0, 5.6), eye(half, 0, 2.9), eye(1.3, 0, 2.9) }, "#03040c"),
    12,
    0.75
  )
  local planks = many(4, function(i)
    local x = 1.06 + i * 0.39
    local q = { eye(x + 0.01, 0.62, 5.7), eye(x + 0.37, 0.62, 5.7), eye(x + 0.37, 0.62, 3), eye(x + 0.01, 0.62, 3) }
    local cx, cy = centre(q)
    return shape(straight(q), lit("#8a6a50", cx, cy, d:between(0.95, 1.2)))
  end)
  planks = planks
    .. shape(straight { eye(1.45, 0.62, 3), eye(half, 0.62, 3), eye(half, 0.5, 3), eye(1.45, 0.5, 3) }, "#1a1520")
    .. shape(
      straight { eye(1.45, 0.62, 5.7), eye(1.45, 0.62, 3), eye(1.45, 0.5, 3), eye(1.45, 0.5, 5.7) },
      lit("#54402f", 880, 520)
    )
  sheet(planks, { edgeColour = moon, edgeShare = 0.7, shadow = { -6, 10, 9, 0.6 } })
  sheet(many(420, function()
    local z, x = 3.1 + 2.5 * d:next(), math.min(2.95, math.max(1.42, d:near(2.2, 0.36)))
    local p = eye(x, 0.64 + d:between(0, 0.17) * math.max(0, 1 - math.abs(x - 2.2) / 0.8), z)
    local a, l = d:near(0, 0.5) + (d:next() < 0.5 and 3.14 or 0), d:between(22, 52) * 4 / z
    return line(("M%.1f %.1fq%.1f %.1f %.1f %.1f"):format(p[1], p[2], math.cos(a) * l * 0.5, math.sin(a) * l * 0.2 - 7,
      math.cos(a) * l, math.sin(a) * l * 0.4),
      lit(d:pick { "#e0bd78", "#b98d4a", "#f6dfa8", "#8f6a3a" }, p[1], p[2], d:between(1, 1.7)), d:between(1.8, 3.6))
  end), { rough = 1, edge = 0.6, shadow = { -2, 5, 4, 0.6 } })
end)

group("blanket", 1.3, function()
  sheet(shape(straight { eye(1.45, 0.70, 4.9), eye(2.25, 0.78, 4.9), eye(2.35, 0.78, 3.9), eye(1.45, 0.70, 3.9) },
    lit("#d8485a", 900, 480, 1.5)),
    { edge = 1.4, edgeColour = moon, edgeShare = 0.6, shadow = { 5, 5, 6, 0.5 } })
  local hem = { eye(1.44, 0.70, 4.9) }
  for i = 0, 6 do hem[#hem + 1] = eye(1.44, 0.16 + 0.07 * math.sin(i * 2.1), 4.9 - i / 6) end
  hem[#hem + 1] = eye(1.44, 0.70, 3.9)
  sheet(shape(straight(hem), fade { { 0, "#a8344a" }, { 1, "#3a1030" } }) .. many(4, function(i)
    local z = 4.99 - i * 0.24
    return shape(
      straight { eye(1.44, 0.68, z), eye(1.44, 0.2, z - 0.03), eye(1.44, 0.2, z - 0.09) },
      "#1a0618",
      { opacity = 0.4 }
    )
  end), { rough = 2, edge = 1.4, edgeColour = "#ffc0b0", edgeShare = 0.7, shadow = { -5, 6, 6, 0.5 } })
end)

group("bowl", 1.3, function()
  local x, y = table.unpack(eye(-0.62, 0, 4.3))
  soft(disc(x - 14, y + 2, 40, "#03040c", { ry = 9 }), 5, 0.6)
  sheet(shape(("M%f %fq34 14 68 0q-6 30 -34 30q-28 0 -34 -30Z"):format(x - 34, y - 26), lit("#b98a6a", x, y, 1.1))
    .. disc(x, y - 26, 34, "#1a1020", { ry = 8 }),
    { rough = 1.5, edge = 1.4, edgeColour = moon, edgeShare = 0.8, shadow = { -6, 3, 5, 0.5 } })
end)

-- A page of somebody's journal. He has left it where the next one would look.
group("page", { depth = 1.25, joint = { 640, 640 } }, function()
  sheet(
    shape("M600 628L676 620L690 652L606 662L614 646Z", lit("#f4e8cf", 640, 640, 1.1)),
    { rough = 2, edge = 1.4, edgeShare = 0.8, shadow = { -3, 4, 4, 0.5 } }
  )
  add(line("M614 634L668 628M617 641L674 635M620 648L662 644", "#6a5a70", 1.8, { opacity = 0.7 }))
end)

group("frame", { depth = -1.2, scale = 1 }, function()
  framing("M34 760C14 560 6 300 60 150C120 34 330 16 640 14C960 16 1160 34 1220 150C1274 300 1266 560 1246 760Z",
    "#0a0d1d",
    { edgeColour = "#7f9ad8", edgeShare = 0.55 })
  vignette("#03040a", 0.72, 0.5)
end)
