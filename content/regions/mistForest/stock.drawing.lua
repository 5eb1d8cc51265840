-- What the maze is put together from, anew at each visit: six trees for the background, seven plants, five nearer
-- trees. Each stands on its joint. Travellers have left something in most of them, so that one believes one has been
-- here before.
require "regions/mistForest/wood"
require "interface"
drawing { loose = true, width = 3000, height = 1680, beyond = { 0, 0 } }

local m = mists.grey
local lit = light(m.ambient, { { 1500, 300, 2400, m.lamp, 0.7 } })
local far = sheets { rough = 5, edge = 1.7, edgeColour = m.rim, edgeShare = 0.6, shadow = { 6, 3, 10, 0.28 },
  shadowColour = m.dark }
local thing = sheets { rough = 1.4, edge = 1.6, edgeColour = m.rim, edgeShare = 0.8, shadow = { 3, 5, 4, 0.4 },
  shadowColour = m.dark }
local grey = m.stems[3]
local function faded(colour) return mix(colour, grey, 0.4) end

-- A tree of the background at (x, 700); `left` is what hangs on it or lies at its foot.
local function tree(i, w, left)
  local x, y = i * 430 - 200, 700
  group("tree" .. i, { depth = 12, scale = 1, joint = { x, y } }, function()
    local d = dice(i * 13)
    far(farStem(d, x, y, w, mix(grey, m.stems[2], i % 3 * 0.22)))
    far(foliage({ { x - 120, 30 + i % 3 * 24 }, { x, -10 }, { x + 120, 40 + i % 2 * 30 } }, 46,
      { mix(grey, m.stems[2], 0.4), grey, mix(grey, lichen, 0.3) }, 34, i, 34),
      { rough = 0, edge = 1.2, edgeShare = 0.4 })
    left(x, y, w)
  end)
end
-- a bell, and a name that has grown shut
tree(1, 26, function(x, y)
  thing(shape(path("M", x - 16, y - 214, "h34l-2 22h-31Z"), faded "#d8b878")
    .. disc(x + 2, y - 172, 6, faded "#fff4d8"))
  add(line(path("M", x - 9, y - 203, "h18"), m.dark, 2.4, { opacity = 0.6 }))
end)
-- an umbrella, hung up to dry
tree(2, 21, function(x, y)
  thing(line(path("M", x + 20, y - 372, "H", x + 74), grey, 7))
  thing(shape(path("M", x + 62, y - 356, "L", x + 50, y - 232, "L", x + 63, y - 216, "L", x + 76, y - 232, "Z"),
    faded "#8a4a58")
    .. line(path("M", x + 62, y - 356, "v-14q0 -12 12 -10"), faded "#6a4a3c", 4))
end)
-- a pair of boots, toes to the stem
tree(3, 30, function(x, y)
  for k = 0, 1 do thing(shape(path("M", x - 64 + k * 26, y + 8, "v-40q10 -5 20 0v22q16 2 16 18Z"),
    faded(k == 0 and "#7a5a44" or "#6a4c3c")))
  end
end)
-- a suitcase that has become a nesting box
tree(4, 23, function(x, y)
  thing(line(path("M", x + 4, y - 330, "q12 -20 26 0"), faded "#6a4a3c", 4)
    .. shape(path("M", x - 26, y - 328, "h82v56h-82Z"), faded "#a8754c"))
  thing(disc(x + 16, y - 300, 12, m.dark)
    .. line(path("M", x - 12, y - 328, "v56M", x + 42, y - 328, "v56"), faded "#e0c08c", 4), { edge = 1 })
end)
-- an arrow, and another one below it
tree(5, 19, function(x, y)
  thing(shape(path("M", x - 44, y - 262, "h72l16 13l-16 13h-72Z"), faded "#e0d4b0")
    .. shape(path("M", x + 40, y - 220, "h-66l-16 13l16 13h66Z"), faded "#d4c8a8"))
end)
-- two hearts; the second one was cut later
tree(6, 28, function(x, y)
  local function heart(cx, cy, k)
    return path("M", cx, cy + 16 * k, "C", cx - 26 * k, cy - 4 * k, cx - 10 * k, cy - 20 * k, cx, cy - 6 * k,
      "C", cx + 10 * k, cy - 20 * k, cx + 26 * k,
    cy - 4 * k, cx, cy + 16 * k, "Z") end
  add(line(heart(x - 4, y - 250, 1), m.rim, 3, { opacity = 0.9 })
    .. line(heart(x + 7, y - 212, 0.7), m.rim, 2.4, { opacity = 0.9 }))
end)

-- A plant at (x, 880).
local function plant(i, draw)
  local x, y = i * 380 - 160, 880
  group("plant" .. i, { depth = 9, scale = 1.2, joint = { x, y } }, function()
    soft(disc(x, y + 2, 60, m.dark, { ry = 8 }), 5, 0.35)
    draw(x, y)
  end)
end
local function tuft(x, y, count, height, width, seed)
  thing(ferns { y = y - 14, from = x - width, to = x + width, count = count, height = height,
    colour = mix(m.earth[2], "#4f7a58", 0.5), light = lichen, seed = seed })
end
plant(1, function(x, y) tuft(x, y, 5, 84, 40, 3) end)
-- fiddleheads, which ask something
plant(2, function(x, y)
  thing(many(4, function(i)
    local px, h = x - 54 + i * 24, 70 + i * 37 % 46
    return line(path("M", px, y, "Q", px - 8, y - h * 0.6, px + 4, y - h, "q", 14, -16, 24, 0, "q", 2, 16, -10, 14,
      "q", -8, -4, -2, -10), mix("#6f9464", lichen, i * 0.12), 5)
  end))
  tuft(x + 10, y, 2, 40, 30, 5)
end)
-- cups, with saucers; they grow in sets
plant(3, function(x, y)
  thing(many(3, function(i)
    local px, k = x - 84 + i * 44, 0.8 + i % 2 * 0.3
    return shape(path("M", px - 4, y, "V", y - 34 * k, "h8V", y, "Z"), faded "#e8e0cc")
      .. disc(px, y - 34 * k, 25 * k, faded "#cfd8cc", { ry = 6 * k })
      .. shape(path("M", px - 17 * k, y - 62 * k, "h", 34 * k, "q", -2 * k, 26 * k, -17 * k, 26 * k,
        "q", -15 * k, 0, -17 * k, -26 * k, "Z"), faded(i == 2 and red or "#f4ecd8"))
  end))
  tuft(x + 52, y, 2, 44, 16, 9)
end)
-- somebody's glove, still showing the way
plant(4, function(x, y)
  at(x - 26, y - 34, 1, 72, 1, function()
    thing(shape("M-20 44L-22 6Q-34 -4 -38 4Q-42 -6 -32 -12Q-20 -14 -14 -4L-14 -58Q-6 -68 2 -58L4 -14Q12 -22 16 -12Q24 -18 27 -8Q34 -10 35 0Q34 24 24 44Z", faded "#a85a58")
      .. shape("M-24 40H28V54H-24Z", faded "#e0c8a0"))
    add(line("M4 -12V10M16 -10V12M27 -6V12", m.dark, 1.8, { opacity = 0.4 }))
  end)
  tuft(x - 30, y, 3, 46, 34, 12)
end)
plant(5, function(x, y)                                                                     -- a hat, with moss in it
  thing(disc(x, y - 6, 62, faded "#6a5240", { ry = 13 })
    .. shape(path("M", x - 34, y - 8, "Q", x - 38, y - 54, x - 6, y - 50, "Q", x + 4, y - 42, x + 14, y - 52,
      "Q", x + 38, y - 50, x + 34, y - 8, "Q", x, y + 2,
    x - 34, y - 8, "Z"), faded "#8a6c50"))
  thing(foliage({ { x - 34, y - 46 }, { x + 30, y - 48 } }, 34, { "#6f8f60", "#8fa058", lichen }, 13, 4, 7),
    { rough = 0, edge = 1 })
end)
-- leaves as large as doors, one of them with a handle
plant(6, function(x, y)
  thing(many(4, function(i)
    local a, l = (i - 2.5) * 0.5, 96 + i % 2 * 24
    local tx, ty = x + math.sin(a) * l, y - math.cos(a) * l
    return shape(path("M", x, y, "Q", x + math.sin(a - 0.6) * l * 0.75, y - math.cos(a - 0.6) * l * 0.75, tx, ty,
      "Q", x + math.sin(a + 0.6) * l * 0.75, y - math.cos(a + 0.6) * l * 0.75, x, y, "Z"),
      mix("#5f8a68", m.earth[2], i * 0.12))
  end) .. disc(x + 30, y - 66, 5, gold))
end)
-- letters that nobody could deliver
plant(7, function(x, y)
  tuft(x + 24, y, 3, 60, 30, 17)
  for k = 0, 2 do
    thing(shape(path("M", x - 60 + k * 13, y - 6 - k * 9, "l46 -5l3 26l-46 4Z"), faded "#f0e8d0"))
    add(line(path("M", x - 59 + k * 13, y - 5 - k * 9, "l24 13l21 -17"), "#8a7a68", 1.6))
  end
end)

-- Nearer ones, which are shown or not.
for i, w in ipairs { 34, 42, 30, 26, 38 } do
  local x, y = i * 560 - 190, 1640
  group("nearTree" .. i, { depth = 8, scale = 1.1, joint = { x, y } }, function()
    at(0, 1040, 1, 0, 1, function() trunk(m, { x = x, y = 600, w = w, lean = (i - 3) * 9, lichen = i % 3 + 1,
      side = i % 2 == 0 and 1 or -1, seed = i * 5 }, lit)
    end)
  end)
end
