-- What small monsters spit, throw and shed, and what it leaves on the picture.
require "beasts"
drawing { loose = true, width = 1400, height = 700, scale = 2, grain = 0.1 }

local small = { shadow = { 1, 2, 2, 0.4 }, edge = 1 }
local function each(name, x, y, draw, o)
  o = o or {}
  o.joint = { x, y }
  group(name, o, function() at(x, y, 1, 0, 1, draw) end)
end

-- A lump with a bumpy edge.
local function lump(seed, r, least, most)
  local d, points = dice(seed), {}
  for i = 0, 13 do
    local a, far = i * math.pi / 7, r * (i % 2 == 0 and d:between(1, most) or d:between(least, 1))
    points[i + 1] = { math.cos(a) * far, math.sin(a) * far }
  end
  return curve(points)
end

-- ---------------------------------------------------------------- spit

local function spit(name, x, light, colour, dark)
  each(name, x, 100, function()
    glow(0, 0, 74, colour, 0.4)
    hide(shape(lump(4, 42, 0.9, 1.14), halo({ { 0, light }, { 0.5, colour }, { 1, dark } }, 0.38, 0.32, 0.8)), small)
    add(disc(-14, -16, 8, "#ffffff", { opacity = 0.85 }) .. disc(12, 14, 6, dark, { opacity = 0.4 }))
  end)
  each(name .. "Drop", x + 100, 100, function()
    add(shape("M0 -20Q13 2 9 11Q0 21 -9 11Q-13 2 0 -20Z", colour) .. disc(-3, 6, 3, "#ffffff", { opacity = 0.8 }))
  end)
  -- It runs down the picture.
  each(name .. "Splash", x + 90, 400, function()
    local d = dice(9)
    hide(many(7, function(i)
      local from, long, w = -96 + i * 24 + d:between(-7, 7), d:between(70, 170), d:between(8, 15)
      return shape(path("M", from - w, 0, "L", from - w * 0.5, long, "Q", from, long + w * 1.6, from + w * 0.5, long,
        "L", from + w, 0, "Z"),
        fade({ { 0, colour }, { 1, light } }))
    end)
      .. shape(lump(12, 100, 0.86, 1.16), halo({ { 0, light }, { 0.6, colour }, { 1, dark } }, 0.4, 0.3, 0.9)), small)
    add(disc(-30, -34, 15, "#ffffff", { ry = 9, opacity = 0.6 }))
  end, { })
end
spit("acid", 100, "#f0ffb8", "#b8f07a", "#4f8f3a")
spit("sand", 380, "#fff0c8", "#e2b070", "#8a5a3a")

-- ---------------------------------------------------------------- thorns, spores, rocks

each("thorn", 700, 100, function()
  for i = -1, 1 do
    hide(spike(i * 22, 40 - math.abs(i) * 10, 92 - math.abs(i) * 16, 22, -90 + i * 9, "#ffe6b8",
      { foot = "#7a2a3a", bend = 0.06 }), small)
  end
end)
each("spore", 830, 100, function()
  soft(disc(0, 0, 26, "#f6ffd0") .. disc(14, -8, 15, "#eaffc0") .. disc(-12, 10, 17, "#ffffff"), 5, 0.7)
end)
for i = 1, 3 do
  each("rock" .. i, 900 + i * 90, 100, function()
    local d, points = dice(i * 5), {}
    for k = 0, 6 do
      local a, r = k * 2 * math.pi / 7, d:between(24, 38)
      points[k + 1] = { math.cos(a) * r, math.sin(a) * r * 0.8 }
    end
    hide(shape(straight(points), fade({ { 0, "#ffe0b0" }, { 0.45, "#c88a58" }, { 1, "#5a2c3a" } }, 0, 0, 0.7, 1)),
      small)
    add(line("M-12 -8l9 9l-5 11M8 -14l4 12", "#4a2030", 2.4, { opacity = 0.5 }))
  end)
end
each("grain", 1270, 100, function() add(shape("M-5 -3L3 -6L6 3L-2 6Z", "#f0c888")
  .. shape("M3 -6L6 3L-2 6Z", "#a8703c"))
end)
