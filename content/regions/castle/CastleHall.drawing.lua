-- The castle's hall: a long red carpet, a throne that is warmer than it should be.
require "halls"
drawing()

local p = palettes.castle
local moon, gold = "#cfe0ff", p.lamps[2]
local eye = camera { focus = 720, horizon = 392, height = 1.7 }
local lit = light(p.ambient, { { 640, 230, 230, p.lamps[1], 0.95 }, { 640, 640, 260, "#a9c4ff", 0.5 },
  { 255, 330, 130, gold, 1.1 }, { 1025, 330, 130, gold, 1.1 },
  { 420, 372, 70, gold, 0.8 }, { 860, 372, 70, gold, 0.8 } })
local depth, wall, height = 17, 5.6, 9.2
local metre = 720 / depth

group("end", { depth = 14, scale = 1.3 }, function()
  local x0, top = table.unpack(eye(-wall, height, depth))
  local x1, floor = table.unpack(eye(wall, 0, depth))
  add(everywhere("#0a1030"))
  add(shape(path("M", x0, top - 30, "H", x1, "V", floor, "H", x0, "Z"), "#171d3c"))
  sheet(masonry(function(a, b)
    return eye(-wall + a, height - b, depth)
  end, { width = 2 * wall, height = height, course = 0.62, length = 1.2, colour = "#8e96b8", lit = lit, seed = 5 }),
    { rough = 2, edge = 0.9, edgeColour = moon, edgeShare = 0.3, shadow = { 0, 2, 2, 0.5 } })
  for i, w in ipairs { { 554, 28, 170 }, { 640, 36, 222 }, { 726, 28, 170 } } do
    glassWindow { x = w[1], y = floor - metre * 2.7, half = w[2], height = w[3], seed = i }
  end
  add(disc(655, floor - metre * 2.7 - 138, 25, "#ffffff"))
  glow(640, floor - metre * 2.7 - 120, 330, "#9dc0ff", 0.75)
end)

group("floor", { depth = 5, scale = 1.25 }, function()
  sheet(
    chequer(eye, { wall = 8, far = depth, near = 1, colours = { "#4a4468", "#c3c6dc" }, lit = lit, seed = 2 }),
    { rough = 2, edge = 0, shadow = { 0, 0, 2, 0 } }
  )
  for _, beam in ipairs { { -1.55, -0.75 }, { -0.5, 0.5 }, { 0.75, 1.55 } } do
    local a, b = beam[1], beam[2]
    shine(
      shape(straight { eye(a, 0, 13.2), eye(b, 0, 13.2), eye(b * 1.5, 0, 4.6), eye(a * 1.5, 0, 4.6) }, "#dbe8ff"),
      4,
      0.36
    )
  end
  sheet(shape(straight { eye(-1.05, 0.01, 15.2), eye(1.05, 0.01, 15.2), eye(1.05, 0.01, 1.1), eye(-1.05, 0.01, 1.1) },
    fade({ { 0, "#8e1f34" }, { 0.35, "#c22a3e" }, { 1, "#4a0f26" } }, 0, 480, 0, 720, true))
    .. many(2, function(i)
      local a = ({ -0.95, 0.85 })[i]
      return shape(
        straight { eye(a, 0.01, 15.2), eye(a + 0.1, 0.01, 15.2), eye(a + 0.1, 0.01, 1.1), eye(a, 0.01, 1.1) },
        p.accents[2],
        { opacity = 0.85 }
      )
    end), { rough = 1.5, edge = 1.2, edgeColour = "#ffb0a0", edgeShare = 0.6, shadow = { 0, 2, 3, 0.5 } })
end)

group("throne", 13, function()
  for i = 0, 3 do
    local z, w, h = 15.6 - i * 0.45, 2.9 + i * 0.45, 0.72 - i * 0.18
    sheet(shape(straight { eye(-w, h, z), eye(w, h, z), eye(w, 0, z), eye(-w, 0, z) },
      lit("#b9c0dc", 640, 470 + i * 6, 1.1 - i * 0.1))
      .. shape(straight { eye(-1.05, h, z), eye(1.05, h, z), eye(1.05, 0, z), eye(-1.05, 0, z) },
        mix(p.accents[1], "#6a1530", i / 4)), { rough = 1, edgeColour = "#eaf1ff", edgeShare = 0.8,
        shadow = { 0, 3, 3, 0.5 } })
  end
  local x, y = table.unpack(eye(0, 0.72, 15.5))
  local u = metre * 1.25
  sheet(shape(straight { { x - u * 0.95, y }, { x - u * 0.95, y - u * 2.6 }, { x - u * 0.75, y - u * 3.1 },
    { x - u * 0.42, y - u * 2.9 }, { x, y - u * 3.7 }, { x + u * 0.42, y - u * 2.9 }, { x + u * 0.75, y - u * 3.1 },
    { x + u * 0.95, y - u * 2.6 }, { x + u * 0.95, y } }, "#15162e"),
    { rough = 1.5, edge = 1.6, edgeColour = "#bcd2ff", edgeShare = 0.9, shadow = { 0, 5, 6, 0.5 } })
  sheet(shape(straight { { x - u * 0.6, y - u * 0.9 }, { x - u * 0.6, y - u * 2.5 }, { x, y - u * 2.95 },
    { x + u * 0.6, y - u * 2.5 }, { x + u * 0.6, y - u * 0.9 } }, "#a8223a")
    .. shape(path("M", x - u * 0.75, y - u, "h", u * 1.5, "v", u * 0.3, "h", -u * 1.5, "Z"), "#c83448")
    .. shape(path("M", x - u * 1.12, y - u * 1.4, "h", u * 0.28, "v", u * 1.4, "h", -u * 0.28,
      "ZM", x + u * 0.84, y - u * 1.4, "h", u * 0.28, "v", u * 1.4, "h", -u * 0.28, "Z"), "#262848"),
      { rough = 1, edge = 1.1, shadow = { 0, 2, 3, 0.5 } })
end)

group("aisles", { depth = 6, scale = 1.1 }, function()
  for side = -1, 1, 2 do
    local function plane(a, b) return eye(side * wall, height - b, depth - a) end
    local dim = light("#232a4c", { { 640, 300, 300, "#7f9be0", 0.5 }, { 640 + side * 330, 360, 120, gold, 0.35 } })
    add(shape(straight { plane(0, 0), plane(15.5, 0), plane(15.5, height), plane(0, height) }, "#10142c"))
    sheet(
      masonry(plane, {
        width = 15, height = height, course = 0.7, length = 1.3, colour = "#6f789c", lit = dim, seed = 7 + side,
      }),
      { rough = 2, edge = 0.9, edgeColour = moon, edgeShare = 0.25, shadow = { 0, 2, 2, 0.5 } }
    )
    for _, a in ipairs { 2, 5.4, 8.3, 10.5 } do  -- a slit of moon in each bay
      local slit = { plane(a, 5.4), plane(a, 2.6), plane(a + 0.45, 1.9), plane(a + 0.9, 2.6), plane(a + 0.9, 5.4) }
      add(shape(straight(slit), fade { { 0, "#a8c6ff" }, { 1, "#34509c" } }, { stroke = "#0c1028", stroke_width = 4 })
        .. line(straight({ plane(a + 0.45, 1.9), plane(a + 0.45, 5.4) }, true), "#0c1028", 3))
      local x, y = centre(slit)
      glow(x, y, 90, "#7fa4f0", 0.4)
    end
  end
end)

local function wing(z, colour, dark)
  arcade(eye, { z = z, height = height, spread = 3.9, wall = wall, colour = colour, dark = dark })
end
group("farColumns", 10, function()
  wing(13.2, "#8a95c0", "#30365e")
  candles(eye, -2.35, 13)
  candles(eye, 2.35, 13)
end)
group("columns", 7, function()
  wing(9.6, p.middle, "#232848")
  for side = -1, 1, 2 do
    local x, y = table.unpack(eye(side * 2.9, 6.1, 9.3))
    banner { x = x, y = y, width = 78, height = 196 }
    candles(eye, side * 2.6, 8.6)
  end
  shine(many(5, function(i)
    return shape(
      straight { { 578 + i * 18, 150 }, { 594 + i * 18, 150 }, { 378 + i * 92, 760 }, { 288 + i * 92, 760 } },
      fade({ { 0, moon, 0.34 }, { 0.7, "#9dbdf5", 0.07 }, { 1, "#9dbdf5", 0 } }, 0, 150, 0, 720, true)
    )
  end), 7)
end)
group("nearColumns", 3.3, function() wing(6.3, "#464d78", "#151932") end)

local function chandelierCandle(i)
  local a = math.pi * i / 6
  return 640 - 118 * math.cos(a), 134 + 22 * math.sin(a)
end
group("chandelier", { depth = 3, joint = { 640, 40 } }, function()
  add(line("M640 -90V100", "#0c0f22", 4))
  sheet(
    disc(640, 120, 118, "none", { ry = 22, stroke = "#1a1c38", stroke_width = 9 })
      .. line("M528 116L640 58L752 116", "#1a1c38", 4),
    { rough = 1, edge = 1.4, edgeColour = "#ffd890", edgeShare = 0.9, shadow = { 0, 10, 8, 0.4 } }
  )
  for i = 0, 6 do
    local x, y = chandelierCandle(i)
    add(shape(path("M", x - 3.5, y, "h7v-20h-7Z"), "#f2e2c2"))
  end
end)
for i = 0, 6 do  -- each goes out by itself, from left to right
  local x, y = chandelierCandle(i)
  group("flame" .. i + 1, { depth = 2.95, joint = { x, y - 20 } }, function()
    add(flame(x, y - 20, 22))
    glow(x, y - 30, 44, "#ffae4a", 0.7)
  end)
end

group("frame", { depth = 0.5, scale = 0.9 }, function()
  wing(4.1, p.near, p.frame)
  vignette("#03040f", 0.7, 0.5)
end)
group("motes", { depth = 0.4, light = true, grain = 0 }, function()
  dust(70, { 300, 150, 980, 640 }, "#eaf1ff", 3, 0.6, 2)
end)
