-- What closes the rooms of the great tree at the back. Somebody is furnishing them, and has chosen each for what it
-- nearly was already: a hall, a dining room, a nursery.
--
--   hollow(barks.brown, { wall = walls.rings(760, 250), things = ... })
--
-- A wall without `ways.on` has no hole that looks like a way.
require "regions/mistForest/middle/bark"
walls = {}

-- Long strips of bark side by side, each in a shade of its own between two.
local function strips(m, lit, d, width, colour, from, to)
  add(everywhere(m.dark))
  paperOf(m)(many(2040 // width, function(i)
    local x, w = -420 + i * width, width - 6
    return shape(path("M", x, 560, "L", x + d:between(-4, 4), -140, "L", x + w + d:between(-4, 4), -140,
      "L", x + w, 560, "Z"), lit(mix(colour, m.dark, d:between(from, to)), x + w / 2, 260))
  end), { rough = 5, edge = 1.9 })
end

-- Heartwood, sawn through: each ring is a year, and all of them are looking at you.
function walls.rings(x, y)
  return function(m, lit, seed)
    local cut, d = paperOf(m), dice(seed)
    add(everywhere(m.dark))
    for i = 17, 1, -1 do
      local r = i * 46 + d:between(-9, 9)
      local tone = mix(i % 2 == 0 and m.wall or m.bark, i % 3 == 0 and m.way[2] or m.dark, 0.14 + i * 0.012)
      cut(shape(opening(x - i * 5, y + i * 3, r * 1.16, r, seed + i // 3), lit(tone, x + r * 0.8, y + r * 0.4)),
        { rough = 3, edge = 1.9, shadow = { 2, 5, 7, 0.42 } })
    end
    -- It has dried, and split from the heart outwards.
    cut(many(7, function(i)
      local a, long = i * 0.9 + d:between(-0.2, 0.2), d:between(170, 420)
      local px, py, w = math.cos(a), math.sin(a), d:between(5, 11)
      local tip = { x + px * long, y + py * long }
      return shape(path("M", x - py * w, y + px * w, "L", tip, "L", x + py * w, y - px * w, "Z"), m.dark)
    end), { edge = 1.2, shadow = { 0, 0, 3, 0.3 } })
  end
end

-- Shelves, and nobody has put them up.
function walls.shelves(lamp)
  return function(m, lit, seed)
    local cut, d = paperOf(m), dice(seed)
    strips(m, lit, d, 68, m.bark, 0.1, 0.5)
    for row = 1, 4 do
      for i = 1, 7 do
        local x, y, w = -150 + i * 236 + row % 2 * 118 + d:between(-26, 26), 60 + row * 92 + d:between(-14, 14),
          d:between(52, 92)
        local top, under = lit(mix(m.way[1], lamp, 0.35), x, y, 1.05), lit(mix(m.bark, lamp, 0.2), x, y, 0.8)
        cut(shape(path("M", x - w, y, "C", x - w * 0.8, y + w * 0.66, x + w * 0.8, y + w * 0.66, x + w, y, "Z"),
          fade { { 0, under }, { 1, m.dark } }), { shadow = { 6, 16, 12, 0.5 } })
        cut(shape(path("M", x - w * 1.04, y + 3, "Q", x, y + w * 0.2, x + w * 1.04, y + 3, "Q", x, y - w * 0.24,
          x - w * 1.04, y + 3, "Z"), top), { edge = 2.2, edgeShare = 0.9, shadow = { 0, 3, 3, 0.3 } })
      end
    end
  end
end

-- Hollow stems side by side, cut to length by something that gnawed by ear.
function walls.pipes(m, lit, seed)
  local cut, d = paperOf(m), dice(seed)
  add(everywhere(fade({ { 0, mix(m.dark, m.lamp, 0.2) }, { 1, m.dark } })))
  for row = 1, 2 do
    local x = -340 - row * 30
    while x < 1620 do
      local w = d:between(44, 74) * (0.7 + row * 0.24)
      local top = (row == 1 and 20 or 120) + 150 * math.abs(math.sin((x + row * 210) / 250)) + d:between(-12, 12)
      local tone = mix(m.wall, m.dark, row == 1 and 0.45 or 0.08)
      local light, shade = lit(mix(tone, "#ffffff", 0.22), x, 300), lit(mix(tone, m.dark, 0.5), x, 300)
      cut(shape(path("M", x, 560, "V", top, "Q", x + w / 2, top - w * 0.36, x + w, top, "V", 560, "Z"),
        fade({ { 0, shade }, { 0.3, light }, { 0.55, lit(tone, x, 300) }, { 1, shade } }, 0, 0, 1, 0)),
        { rough = 2, shadow = { 8, 4, 9, 0.5 } })
      cut(disc(x + w / 2, top, w * 0.46, m.dark, { ry = w * 0.15 }), { edge = 1.4, shadow = { 0, 0, 2, 0.2 } })
      if row == 2 then  -- its mouth
        local y = 400 + top * 0.12
        add(shape(path("M", x + w * 0.2, y, "Q", x + w / 2, y - w * 0.6, x + w * 0.8, y, "V", y + 10,
          "H", x + w * 0.2, "Z"), m.dark))
      end
      x = x + w + 5
    end
  end
end

-- Steps of bark, and water that comes down them as if a tap had been left on.
function walls.falls(m, lit, seed)
  local cut, d = paperOf(m), dice(seed)
  add(everywhere(m.dark))
  for row = 0, 4 do
    local y = -40 + row * 112
    local edge = ridge { y = y, height = 13, wave = 130, seed = seed + row, bottom = y + 190 }
    cut(shape(edge, fade({ { 0, lit(mix(m.wall, "#ffffff", 0.2), 640, y) }, { 0.4, lit(m.wall, 640, y, 0.8) },
      { 1, mix(m.wall, m.dark, 0.7) } }, 0, y, 0, y + 140, true)), { edge = 2.6, shadow = { 0, -6, 12, 0.4 } })
    for i = 1, 5 do
      local x, w = -300 + i * 320 + row * 97 % 210 + d:between(-40, 40), d:between(22, 88)
      cut(shape(path("M", x - w / 2, y - 2, "Q", x, y + 8, x + w / 2, y - 2, "L", x + w * 0.6, y + 124,
        "Q", x, y + 136, x - w * 0.6, y + 124, "Z"),
        fade({ { 0, "#f4fffa", 0.95 }, { 0.25, m.lamp, 0.7 }, { 1, m.lamp, 0.38 } })),
        { rough = 5, edge = 1.6, edgeShare = 0.9, shadow = { 0, 4, 8, 0.3 } })
      add(many(3, function(k)
        return line(path("M", x + (k - 2) * w * 0.26, y + 12, "l", (k - 2) * 3, 96), "#ffffff", 2, { opacity = 0.6 })
      end))
    end
  end
end

-- A hedge that has grown indoors, because nobody told it.
function walls.hedge(m, lit, seed)
  local cut, d = paperOf(m, { rough = 0, edge = 1.3, shadow = { 3, 5, 5, 0.45 } }), dice(seed)
  add(everywhere(mix(m.dark, "#2c4a2c", 0.6)))
  for row = 0, 13 do
    local y, points, isNear = -70 + row % 7 * 94, {}, row > 6
    for x = -380, 1660, 120 do points[#points + 1] = { x, y + d:between(-26, 26) } end
    local green = {}
    for i, tone in ipairs { "#3c6a3c", "#58843f", "#7ea044", "#d8d868" } do
      green[i] = lit(mix(mix(tone, m.way[1], 0.12), m.dark, isNear and 0 or 0.5), 640, y, 0.9)
    end
    cut(foliage(points, isNear and 170 or 210, green, isNear and 42 or 50, seed + row, 50))
  end
  -- Roses. They have come with the gate.
  for _ = 1, 21 do
    local x, y, r = d:between(-300, 1580), d:between(60, 440), d:between(13, 20)
    for k, tone in ipairs { "#fff6e4", "#f6dccc", "#ecc4b4", "#d89c8c" } do
      local petals = opening(x + k, y + k, r, r, k + x // 1, 1.2 - k * 0.24)
      cut(shape(petals, tone), { edge = 1, shadow = { 1, 2, 2, 0.35 } })
    end
  end
end

-- A shaft: fungi climb round it towards a day that one can't see.
function walls.shaft(x, lamp)
  return function(m, lit, seed)
    local cut, d = paperOf(m), dice(seed)
    add(everywhere(m.dark))
    cut(many(34, function(i)
      local a = (i - 17.5) / 17
      local foot, top, w = x + a * 1150, x + a * 330, 30
      local strip = path("M", foot - w, 560, "L", top - 9, -130, "L", top + 9, -130, "L", foot + w, 560, "Z")
      return shape(strip,
        lit(mix(m.wall, m.dark, d:between(0.15, 0.5)), (foot + top) / 2, 120))
    end), { rough = 6 })
    for i = 1, 13 do
      local t = i / 13
      local px, py, w = x + math.sin(0.9 + i * 0.46) * (620 - t * 390), 440 - t * 430, 92 - t * 50
      cut(shape(path("M", px - w, py, "Q", px, py + w * 0.6, px + w, py, "Q", px, py - w * 0.3, px - w, py, "Z"),
        fade { { 0, lit(mix(m.way[1], lamp, 0.5), px, py, 1.1) }, { 0.6, lit(m.bark, px, py) }, { 1, m.dark } }),
        { edge = 2.4, edgeShare = 0.9, shadow = { 8, 16, 12, 0.5 } })
    end
  end
end

-- A nest: straw, twigs, and one thread of every colour that was ever lost here.
function walls.nest(x, y)
  return function(m, lit, seed)
    local cut, d = paperOf(m), dice(seed)
    add(everywhere(mix(m.dark, m.bark, 0.5)))
    for layer = 1, 5 do
      cut(many(110, function()
        local k, turn, long = d:between(0.1, 1.7), d:between(0, 2 * math.pi), d:between(0.35, 0.8)
        local function q(a, r) return { x + math.cos(a) * 620 * r, y + math.sin(a) * 380 * r } end
        local from, over, to = q(turn, k), q(turn + long / 2, k * 1.12), q(turn + long, k * d:between(0.9, 1.1))
        local tone = mix(d:pick { m.wall, m.way[1], m.bark, "#f4ecd8" }, m.dark, 0.56 - layer * 0.1)
        return line(path("M", from, "Q", over, to), lit(tone, over[1], over[2], 1.05), d:between(7, 15))
      end), { rough = 2, edge = 1.4, shadow = { 3, 5, 5, 0.45 } })
    end
    cut(many(5, function(i)
      local px, py = x - 420 + i * 150 + d:between(-40, 40), y - 150 + i % 3 * 130
      return line(path("M", px, py, "q", 40, 60, 130, 30), ({ red, "#7fb0d0", gold, "#b8d070", "#d8a0b8" })[i], 3.4)
    end), { edge = 0.8, shadow = { 1, 2, 2, 0.4 } })
  end
end

-- Roots that fall like the curtains of a bed, held back with moss.
function walls.curtains(x)
  return function(m, lit, seed)
    local cut, d = paperOf(m), dice(seed)
    strips(m, lit, d, 84, m.bark, 0.45, 0.7)
    for side = -1, 1, 2 do
      for i = 9, 1, -1 do  -- the outermost fold lies behind
        local top, hold, foot = x + side * (8 + i * 70), x + side * (250 + i * 30), x + side * (210 + i * 74)
        local w = 46 + i * 4
        local light = lit(mix(m.wall, "#ffffff", 0.16), hold, 260, 1.1)
        local shade = lit(mix(m.wall, m.dark, 0.45), hold, 260)
        cut(shape(path("M", top - w, -140, "C", top - w, 120, hold - w * 0.6, 200, hold - w * 0.4, 330,
          "C", hold - w * 0.6, 420, foot - w, 480, foot - w, 570, "H", foot + w,
          "C", foot + w, 470, hold + w * 0.6, 420, hold + w * 0.5, 330,
          "C", hold + w * 0.7, 190, top + w, 110, top + w, -140, "Z"),
          fade({ { 0, side < 0 and light or shade }, { 1, side < 0 and shade or light } }, 0, 0, 1, 0)),
          { rough = 4, shadow = { 6, 4, 10, 0.5 } })
      end
      mossy(m, { { x + side * 250, 322 }, { x + side * 400, 338 }, { x + side * 540, 322 } }, 46, 19, lit, seed + side)
    end
  end
end

-- Branches were here once. What they have left are frames, and nobody in them.
function walls.frames(list)
  return function(m, lit, seed)
    local cut, d = paperOf(m), dice(seed)
    strips(m, lit, d, 120, m.wall, 0.1, 0.34)
    for i, f in ipairs(list) do
      local x, y, r = table.unpack(f)
      for k, tone in ipairs { m.way[1], m.bark, m.way[2], mix(m.wall, m.dark, 0.55) } do
        cut(shape(opening(x, y, r * 0.8, r, seed + i, 1.3 - k * 0.17), lit(tone, x, y, 1.1)),
          { edge = 2, shadow = { 3, 6, 7, 0.45 } })
      end
    end
  end
end
