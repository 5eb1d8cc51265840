-- What the rooms below the jail are built of: a box of stone, and round arches with tunnels behind them.
require "halls"

-- A round arch that stands on the ground, `x` metres off the middle at depth z; also gives its middle, spring and
-- radius.
function roundArch(eye, x, z, width, rise)
  local l, r, foot, top = eye(x - width, 0, z), eye(x + width, 0, z), eye(x, 0, z), eye(x, rise, z)
  local spring = eye(x, rise - width, z)[2]
  return path("M", l[1], foot[2] + 2, "V", spring, "C", l[1], (spring + top[2]) / 2 - 12, (l[1] + foot[1]) / 2 - 8,
    top[2], foot[1], top[2],
    "C", (r[1] + foot[1]) / 2 + 8, top[2], r[1], (spring + top[2]) / 2 - 12, r[1], spring, "V", foot[2] + 2, "Z"),
    foot[1], spring, (r[1] - l[1]) / 2
end

-- The walls, the ground and the ceiling. Options: eye, lit, half (of its width), height, depth, opening (path in the
-- back wall), seed, rim (colour of the lit edges).
function vault(o)
  local eye, half, height, depth, lit, rim = o.eye, o.half, o.height, o.depth, o.lit, o.rim or "#ffd9a0"
  local function plane(x0, y0) return function(a, b) return eye(x0 + a, y0, depth - b) end end
  local x0, top = table.unpack(eye(-half, height, depth))
  local x1, bottom = table.unpack(eye(half, 0, depth))
  outside(o.opening, function()
    add(shape(path("M", x0 - 5, top - 5, "H", x1 + 5, "V", bottom + 2, "H", x0 - 5, "Z"), "#11152c"))
    sheet(masonry(function(a, b)
      return eye(-half + a, height - b, depth)
    end, { width = 2 * half, height = height, course = 0.37, length = 0.7, colour = "#9aa3bd", lit = lit,
    seed = o.seed, gap = 0.018, tremble = 0.015, vary = 0.16 }),
      { rough = 4, edge = 1.3, edgeColour = rim, edgeShare = 0.38, shadow = { 0, 4, 3, 0.6 }, angle = 70 })
  end)
  add(shape(straight { eye(-half, 0, depth), eye(half, 0, depth), eye(half, 0, 0.6), eye(-half, 0, 0.6) }, "#080b18"))
  sheet(masonry(plane(-half, 0), { width = 2 * half, height = depth - 1, course = 0.62, length = 1, colour = "#8c93ab",
    lit = lit, seed = o.seed + 5, gap = 0.02, vary = 0.13 }),
    { rough = 4, edge = 1.2, edgeColour = "#cfe2ff", edgeShare = 0.3, shadow = { 0, 3, 2, 0.5 }, angle = 90 })
  add(shape(
    straight { eye(-half, height, depth), eye(half, height, depth), eye(half, height, 1), eye(-half, height, 1) },
    "#070913"
  ))
  sheet(masonry(plane(-half, height), { width = 2 * half, height = depth - 1.4, course = 0.55, length = 7,
    colour = "#5a4650", lit = lit, seed = 3, gap = 0.03, tremble = 0.01, vary = 0.2 }),
    { rough = 4, edge = 1, edgeShare = 0.12, shadow = { 0, 4, 4, 0.6 } })
  for side = -1, 1, 2 do
    add(shape(
      straight {
        eye(side * half, height, depth), eye(side * half, height, 0.6), eye(side * half, 0, 0.6),
        eye(side * half, 0, depth),
      },
      "#0a0d1c"
    ))
    sheet(masonry(function(a, b)
      return eye(side * half, height - b, depth - a)
    end, { width = depth - 0.8, height = height, course = 0.37, length = 0.7, colour = "#8f8f9f", lit = lit,
    seed = o.seed + 21 + side, gap = 0.018, tremble = 0.015 }),
      { rough = 4, edge = 1.2, edgeColour = rim, edgeShare = 0.3, shadow = { side * 3, 3, 3, 0.6 } })
    soft(line(straight({ eye(side * half, 0, depth), eye(side * half, 0, 1.6) }, true), "#03040f", 46), 15, 0.55)
    soft(line(straight({ eye(side * half, 0, depth), eye(side * half, height, depth) }, true), "#03040f", 40), 14, 0.5)
  end
  soft(line(straight({ eye(-half, height, depth), eye(half, height, depth) }, true), "#03040f", 46), 15, 0.55)
end

-- The stones round an arch, from the ground up: its middle, spring and radius, and how many lie on each side.
function archStones(cx, spring, r, lit, below, seed)
  local d = dice(seed or 12)
  local stones = many(11, function(i)
    local a, share = math.pi + math.pi * (i - 0.5) / 11, math.pi / 11 * 0.44
    local function spot(turn, reach)
      return { cx + math.cos(turn) * (r + reach), spring + math.sin(turn) * (r + reach) }
    end
    local reach = i == 6 and 48 or 36
    local q = { spot(a - share, 1), spot(a + share, 1), spot(a + share, reach), spot(a - share, reach) }
    local x, y = centre(q)
    return shape(straight(q), lit("#c3bcc0", x, y, 1.1 + d:between(-0.1, 0.1)))
  end)
  for side = -1, 1, 2 do
    for k = 0, below - 1 do
      local y, wide = spring + 4 + k * 47, d:whole(30, 44)
      stones = stones
        .. shape(
          straight {
            { cx + side * r, y },
            { cx + side * (r + wide), y + 1 },
            { cx + side * (r + wide), y + 42 },
            { cx + side * r, y + 43 },
          },
          lit("#c3bcc0", cx + side * (r + 20), y, 1.1)
        )
    end
  end
  sheet(stones, { edge = 1.6, edgeColour = "#ffe0b0", edgeShare = 0.6, shadow = { 0, 7, 6, 0.65 }, angle = 80 })
end

-- A tunnel behind the arch of one side: three rings, the first the nearest; `light` is the colour at its end, from the
-- middle.
function sideTunnel(eye, side, depth, colours, light, rim)
  local x0, x1 = side < 0 and 300 or 720, side < 0 and 570 or 990
  local name = side < 0 and "left" or "right"
  group(name .. "End", 16, function()
    sheet(
      shape(path("M", x0, "170H", x1, "V560H", x0, "Z"), halo(light, 640 - side * -240, 384, 140, true)),
      { edge = 0, rough = 0, shadow = { 0, 0, 2, 0 } }
    )
  end)
  for i = 3, 1, -1 do
    group(name .. i, 6.6 + i * 2, function()
      local z = depth + i * 2
      sheet(shape(path("M", x0, "160H", x1, "V560H", x0, "Z")
        .. roundArch(eye, side * (1.75 + 0.3 * i), z, 0.98, 2.36 - 0.05 * i), colours[i], { fill_rule = "evenodd" }),
        { rough = 3, edge = 1.6, edgeColour = rim, edgeShare = 0.55, shadow = { side * 3, 5, 8, 0.7 }, angle = 180 })
      local near, far = eye(0, 0, z - 2.1)[2], eye(0, 0, z)[2]
      sheet(
        shape(path("M", x0, far, "H", x1, "V", near, "H", x0, "Z"), mix(colours[i], "#0c1024", 0.35)),
        { edge = 1, edgeShare = 0.3, shadow = { 0, 0, 2, 0.3 } }
      )
    end)
  end
end

-- A torch on the wall: what holds it, and the fire, which is a group of its own so that it can flicker.
function torchHolder(x, y)
  sheet(shape(path("M", x - 15, y + 4, "H", x + 15, "L", x + 6, y + 74, "H", x - 6, "Z"), "#4a3040")
    .. line(path("M", x - 17, y + 10, "H", x + 17), "#c98a3a", 6)
    .. line(path("M", x, y + 50, "V", y + 86, "h", x < 640 and -14 or 14), "#2a2030", 6),
    { edge = 1.5, edgeColour = "#ffb347", edgeShare = 0.9, shadow = { 0, 8, 6, 0.6 } })
end
function torchFire(x, y)
  glow(x, y - 18, 52, "#ff8a2a", 0.8)
  sheet(
    shape(path("M", x - 17, y + 4, "q-6 -26 8 -44q2 12 8 14q-4 -22 8 -42q2 22 12 34q8 16 -4 38Z"), "#f07a26"),
    { rough = 1, edge = 1, shadow = { 0, 0, 3, 0.2 } }
  )
  add(flame(x + 1, y + 4, 44))
end

-- The mist on the ground, and the dark edge of it all.
function groundMist(seed)
  local d = dice(seed)
  for i = 1, 9 do
    soft(
      disc(-200 + i * 170, 640 + d:between(-26, 20), d:between(150, 240), "#8fa6da", { ry = d:between(26, 46) }),
      24,
      0.3
    )
  end
end
function jailFrame()
  framing(
    "M40 760C20 560 10 300 66 150C130 40 330 20 640 18C960 20 1156 40 1216 150C1270 300 1262 560 1242 760Z",
    "#0a0d1d",
    { edgeColour = "#7f9ad8", edgeShare = 0.55 }
  )
  vignette("#03040a", 0.66, 0.5)
end
