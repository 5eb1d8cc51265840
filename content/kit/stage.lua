-- The stage: where things stand, how light falls on them, and the pieces that walls, woods and skies are made of.
require "paper"
require "palettes"

-- An eye that looks into the picture: eye(x, y, z) gives the pixel of a point in metres, x to the right, y up from the
-- ground, z into the depth.
function camera(options)
  local c = { focus = 760, x = 640, horizon = 340, height = 1.6 }
  for key, value in pairs(options or {}) do c[key] = value end
  return function(x, y, z)
    z = math.max(z, 0.05)
    return { c.x + c.focus * x / z, c.horizon - c.focus * (y - c.height) / z }
  end
end

local function parts(hex)
  return tonumber(hex:sub(2, 3), 16) / 255, tonumber(hex:sub(4, 5), 16) / 255, tonumber(hex:sub(6, 7), 16) / 255
end

-- Light that falls on pieces where they lie: the colour around, and lamps { x, y, radius, colour, power }. The answer
-- turns a paper colour into that of a piece there: lit("#9aa3bd", x, y, 1.1)
function light(around, lamps)
  local r0, g0, b0 = parts(around)
  for _, lamp in ipairs(lamps) do lamp.r, lamp.g, lamp.b = parts(lamp[4]) end
  return function(colour, x, y, strength)
    local r, g, b = r0, g0, b0
    for _, lamp in ipairs(lamps) do
      local f = lamp[5] / (1 + ((x - lamp[1]) ^ 2 + (y - lamp[2]) ^ 2) / lamp[3] ^ 2) ^ 1.5
      r, g, b = r + lamp.r * f, g + lamp.g * f, b + lamp.b * f
    end
    local pr, pg, pb = parts(colour)
    local k = (strength or 1) * 255
    local function byte(v) return math.max(0, math.min(255, math.floor(v * k + 0.5))) end
    return ("#%02x%02x%02x"):format(byte(pr * r), byte(pg * g), byte(pb * b))
  end
end

-- Stones, tiles or boards on any plane: plane(a, b) gives the pixel of a point `a` along and `b` down it. Options:
-- width, height, course (height of a row), length (of a piece), colour, lit, seed, gap, tremble, vary, skip(a, b),
-- tints.
function masonry(plane, o)
  local d = dice(o.seed or 1)
  local gap, jitter, vary = o.gap or 0.03, o.tremble or 0.02, o.vary or 0.1
  local tints = o.tints or { "#7a6a5a", "#5a6a8a", "#ffffff" }
  local out, b = {}, 0
  while b < o.height - 1e-6 do
    local row = math.min(o.course * d:between(0.8, 1.2), o.height - b)
    if o.height - b - row < o.course * 0.4 then row = o.height - b end
    local a = -d:between(0, o.length)
    while a < o.width do
      local length = o.length * d:between(0.65, 1.35)
      local a0, a1 = math.max(0, a), math.min(o.width, a + length)
      local middle = { (a0 + a1) / 2, b + row / 2 }
      if a1 - a0 > gap * 3 then
        local function corner(u, v) return plane(u + d:between(-jitter, jitter), v + d:between(-jitter, jitter)) end
        local q = {
          corner(a0 + gap, b + gap), corner(a1 - gap, b + gap), corner(a1 - gap, b + row - gap),
          corner(a0 + gap, b + row - gap),
        }
        if not (o.skip and o.skip(middle[1], middle[2])) then
          local x, y = centre(q)
          local colour = o.lit(mix(o.colour, d:pick(tints), d:between(0, 0.35)), x, y, 1 + d:between(-vary, vary))
          out[#out + 1] = shape(straight(q), colour, { stroke = colour, stroke_width = 2.5, stroke_linejoin = "round" })
        end
      end
      a = a + length
    end
    b = b + row
  end
  return table.concat(out)
end

local function waves(seed)
  local d, values = dice(seed), {}
  for i = 0, 255 do values[i] = d:between(-1, 1) end
  return function(x)
    local i = math.floor(x)
    local t = x - i
    t = t * t * (3 - 2 * t)
    return values[i % 256] * (1 - t) + values[(i + 1) % 256] * t
  end
end

-- The skyline of hills, dunes, banks or fog, closed downwards; also gives its points. Options: from, to (x), y, height,
-- wave (length), seed, shape(x) (added to y), bottom.
function ridge(o)
  local n, points = waves(o.seed or 1), {}
  for x = o.from or -360, o.to or 1640, 14 do
    local y = o.y + (o.shape and o.shape(x) or 0)
    for octave = 0, 2 do y = y + n(x / o.wave * 2 ^ octave + octave * 17) * o.height / 2 ^ octave end
    points[#points + 1] = { x, y }
  end
  local bottom = o.bottom or 900
  return curve(points, true) .. ("L%.1f %.1fL%.1f %.1fZ"):format(o.to or 1640, bottom, o.from or -360, bottom), points
end

-- A cloud on its thread.
function cloud(x, y, width, colour, seed)
  local d, n = dice(seed or 1), 6
  local path = ("M%.1f %.1f"):format(x - width / 2, y)
  for i = 0, n - 1 do
    local swell = math.sin(math.pi * (i + 0.5) / n)
    local r = width / n * (0.62 + 0.5 * swell * d:between(0.8, 1.3))
    local drop = i < n - 1 and 8 * math.sin(math.pi * (i + 1) / n) or 0
    path = path .. ("A%.1f %.1f 0 0 1 %.1f %.1f"):format(r, r * 1.05, x - width / 2 + width * (i + 1) / n, y - drop)
  end
  return shape(path .. ("Q%.1f %.1f %.1f %.1fZ"):format(x, y + width * 0.07, x - width / 2, y), colour or "#ffffff")
end

-- The dark shape that frames a scene and cuts its corners; `path` is the opening.
function framing(opening, colour, options)
  options = options or {}
  options.rough, options.edge = options.rough or 14, options.edge or 2.2
  options.shadow = options.shadow or { 0, 12, 22, 0.8 }
  options.angle = 90
  sheet(shape("M-420 -160H1700V880H-420Z" .. opening, colour, { fill_rule = "evenodd" }), options)
end

-- Leaves along a line of points: one shape many times, few of them bright (the last colour). `size` is that of a leaf,
-- `spread` how far they stray from the line; `leaf` can be another shape, 30 pixels high around (0, 0).
function foliage(points, count, colours, size, seed, spread, leaf)
  local d = dice(seed or 1)
  spread = spread or size * 1.3
  return many(count, function()
    local place = d:between(1, #points - 0.001)
    local i = math.floor(place)
    local a, b = points[i], points[i + 1] or points[i]
    local x, y = d:near(a[1] + (b[1] - a[1]) * (place - i), spread), d:near(
      a[2] + (b[2] - a[2]) * (place - i),
      spread * 0.7
    )
    local colour = d:next() < 0.12 and colours[#colours] or colours[d:whole(1, math.max(1, #colours - 1))]
    return ('<path d="%s" fill="%s" transform="translate(%.1f %.1f) rotate(%.0f) scale(%.2f)"/>')
      :format(
        leaf or "M0 -16C9 -12 13 -2 0 14C-13 -2 -9 -12 0 -16Z",
        colour,
        x,
        y,
        d:between(0, 360),
        size / 30 * d:between(0.6, 1.25)
      )
  end)
end
