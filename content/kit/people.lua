-- People: paper puppets with a lot of face. A figure is 900 pixels from crown to hip and is measured from the point
-- between the eyes; the head of each mood, the bodies and the overlays are groups that lie over each other:
--
--   require "people"
--   figure()
--   part("body", function() sleeve(...) piece(...) fist(...) end)
--   heads({ normal = "calm", cry = "sad" }, function(mood) face(mood, { skin = "#f3c39c" }) end)
--   part("blood", { hidden = true }, function() ... end)   -- an overlay that isn't there at first
--
-- Order of a body: back hair, neck, far arm, body, shirt, collar, straps and belt, near arm with its prop, hand,
-- shoulder piece. `piece` is the sheet that people are made of. Give each person one big shape and one colour that
-- nobody else on the stage wears.
require "faces"

-- ---------------------------------------------------------------- the figure and its groups

local eyesX, eyesY = 744, 251

-- Whoever is being drawn: his `parts` in their order, and how he stands, sits and lies in places (standing.lua).
-- Somebody who `isLent` has no groups of his own, since another drawing takes his parts.
someone = nil
local isLending = false

-- Begins the drawing of a person, as large as it stands on the stage when nobody moves the camera.
function figure(options)
  someone = { parts = {}, poses = {}, isLent = isLending }
  if isLending then return end
  options = options or {}
  options.width, options.height = 1488, 837
  options.scale, options.grain = options.scale or 1.3, options.grain or 0.2
  drawing(options)
end

local function keep(name, options, draw, isHead)
  local isSeen = not options.hidden and not options.instead
  table.insert(someone.parts, { name = name, draw = draw, isSeen = isSeen, isHead = isHead })
  if someone.isLent then return end
  options.joint = { eyesX, eyesY }
  group(name, options, function() at(eyesX, eyesY, 1, 0, 1, draw) end)
end

-- A group of the figure, drawn from the point between the eyes. Heads are called "head", come from `heads`, or say
-- `isHead`.
function part(name, options, draw)
  if type(options) == "function" then draw, options = options, {} end
  local isHead = options.isHead or name == "head"
  options.isHead = nil
  keep(name, options, draw, isHead)
end

-- One head for each of the names, hair and hat included: `draw` gets the mood. The first name of `first`, or "normal",
-- is the one that is shown until somebody asks for another.
function heads(names, draw, first)
  first = first or "normal"
  local order = {}
  for name in pairs(names) do if name ~= first then order[#order + 1] = name end end
  table.sort(order)
  keep(first, {}, function() draw(names[first], first) end, true)
  for _, name in ipairs(order) do
    keep(name, { instead = first }, function() draw(names[name], name) end, true)
  end
end

-- Somebody of the talks for a drawing of another kind. His own is named in full, or pictures wouldn't notice when it
-- changes:
--   local witch = lent "characters/witch.drawing"
--   at(300, 200, 0.2, 0, 1, function() bust(witch) end)
local known = {}
function lent(who)
  if not known[who] then
    local drawn = someone
    isLending = true
    require(who)
    known[who], someone, isLending = someone, drawn, false
  end
  return known[who]
end

-- Draws somebody as he looks at first in a talk.
function bust(person)
  for _, one in ipairs(person.parts) do if one.isSeen then one.draw() end end
end

-- ---------------------------------------------------------------- hair

-- A lock: two curves from the root a-b that meet in one sharp tip. bend turns it, belly keeps it wide; below 0 it is
-- widest near the root, for locks whose roots can be seen.
function strand(a, b, tip, colour, options)
  local o = options or {}
  local bend, belly = o.bend or 0.25, o.belly or 0
  local function way(p, more)
    local dx, dy = tip[1] - p[1], tip[2] - p[2]
    return { p[1] + dx * 0.55 - dy * (bend + more), p[2] + dy * 0.55 + dx * (bend + more) }
  end
  local turns = (b[1] - a[1]) * (tip[2] - a[2]) - (b[2] - a[2]) * (tip[1] - a[1])
  if turns > 0 then belly = -belly end
  return shape(path("M", a, "Q", way(a, belly), tip, "Q", way(b, -belly), b, "Z"),
    fade({ { 0, mix(colour, "#ffffff", o.light or 0.16) }, { 0.5, colour },
      { 1, mix(colour, "#0a0414", o.dark or 0.4) } }, a[1], a[2], tip[1], tip[2], true))
end

-- A mass of hair: a soft shape through the points, lighter on the side of the light.
function lock(points, colour, options)
  local o = options or {}
  return shape(
    curve(points, false, 0.56),
    fade(
      { { 0, mix(colour, "#ffffff", o.light or 0.3) }, { 0.4, colour }, { 1, mix(colour, "#0a0414", o.dark or 0.45) } },
      0,
      0,
      0.5,
      1
    )
  )
end

-- A beard from cheek to cheek. Options: left, right, top, dip (of the upper edge), length, count (of strands), seed.
function beard(colour, o, kind)
  local d, middle = dice(o.seed or 1), (o.left + o.right) / 2
  local width = o.right - o.left
  local function edge(t) return { o.left + width * t, o.top + o.dip * math.max(0, math.sin(math.pi * t)) ^ 0.7 } end
  local points = {}
  for i = 0, 8 do points[#points + 1] = edge(i / 8) end
  piece(shape(curve(points, true, 0.56)
    .. path("C", o.right + 8, o.top + o.dip + o.length * 0.25, middle + (o.right - middle) * 0.6,
      o.top + o.dip + o.length * 0.62,
    middle, o.top + o.dip + o.length * 0.7, "C", middle - (middle - o.left) * 0.6, o.top + o.dip + o.length * 0.62,
    o.left - 8, o.top + o.dip + o.length * 0.25, o.left, o.top, "Z"),
    mix(colour, "#5a5070", 0.3)), kind)
  for row = 0, 1 do
    local count, order = o.count - row * 2, {}
    for i = 0, count - 1 do order[#order + 1] = i end
    table.sort(order, function(a, b)
      local p, q = math.abs(a - (count - 1) / 2), math.abs(b - (count - 1) / 2)
      return p > q or p == q and a < b
    end)
    for _, i in ipairs(order) do
      local t = (i + 0.5) / count
      local a, b = edge(math.max(0, t - 0.75 / count)), edge(math.min(1, t + 0.75 / count))
      local reach = o.length * (0.42 + 0.5 * math.sin(math.pi * t)) * (1 - 0.28 * row)
      a[2], b[2] = a[2] + row * 14, b[2] + row * 14
      piece(strand(a, b, { middle + width * (t - 0.5) * 0.82 + d:between(-8, 8),
        o.top + o.dip * 0.6 + reach + row * 14 },
        mix(colour, (i + row) % 2 == 1 and "#ffffff" or "#8a86a8", 0.16 + 0.1 * row),
        { bend = (t - 0.5) * -0.16, light = 0.25, dark = 0.25, belly = 0.17 }), kind)
    end
  end
end

-- ---------------------------------------------------------------- arms and hands

-- A straight strip of paper between two joints, tapered, with folds. Options: widths = { 80, 60 }, folds, bow.
function limb(a, b, colour, o, kind)
  o = o or {}
  local w0, w1 = table.unpack(o.widths or { 80, 62 })
  local dx, dy = b[1] - a[1], b[2] - a[2]
  local length = math.sqrt(dx * dx + dy * dy)
  local nx, ny = -dy / length, dx / length
  local function f(t, v)
    local off = v * (w0 + (w1 - w0) * t) / 2 + (o.bow or 0) * math.sin(math.pi * t)
    return { a[1] + dx * t + nx * off, a[2] + dy * t + ny * off }
  end
  local body = shape(curve({ f(-0.07, -0.6), f(0, -1), f(0.5, -1.03), f(1, -1), f(1.05, -0.5), f(1.05, 0.5), f(1, 1),
    f(0.5, 1.03), f(0, 1), f(-0.07, 0.6) }, false, 0.8),
    fade({ { 0, mix(colour, "#ffffff", 0.16) }, { 0.5, colour }, { 1, mix(colour, "#0a0420", 0.35) } }, 0, 0, 1, 0.25))
  for i, fold in ipairs { { 0.86, 1 }, { 0.16, -1 } } do
    local t, d = fold[1], fold[2]
    if i <= (o.folds or 2) then
      body = body
        .. shape(
          path(
            "M", f(t, 0.98), "Q", f(t - 0.05 * d, 0.3), f(t - 0.16 * d, -0.35), "Q", f(t - 0.16 * d, 0.35),
            f(t - 0.09 * d, 0.98), "Z"
          ),
          "#0a0420",
          { opacity = 0.3 }
        )
    end
  end
  piece(
    body .. shape(straight { f(0.05, 0.35), f(0.95, 0.45), f(1, 0.98), f(0, 0.98) }, "#0a0420", { opacity = 0.13 }),
    kind
  )
end

-- One bent ribbon from shoulder over elbow to wrist, dark inside the bend. Options: widths = { 92, 76, 54 }, cuff
-- (colour).
function sleeve(a, b, c, colour, o, kind)
  o = o or {}
  local widths = o.widths or { 92, 76, 56 }
  local q = { 2 * b[1] - (a[1] + c[1]) / 2, 2 * b[2] - (a[2] + c[2]) / 2 }
  local inside = (b[1] - a[1]) * (c[2] - a[2]) - (b[2] - a[2]) * (c[1] - a[1]) < 0 and 1 or -1
  local left, right, middle, inner, steps = {}, {}, {}, {}, 14
  local x0, y0, x1, y1 = 1e9, 1e9, -1e9, -1e9
  for i = 0, steps do
    local t = i / steps
    local x = (1 - t) ^ 2 * a[1] + 2 * t * (1 - t) * q[1] + t * t * c[1]
    local y = (1 - t) ^ 2 * a[2] + 2 * t * (1 - t) * q[2] + t * t * c[2]
    local dx, dy = 2 * (1 - t) * (q[1] - a[1]) + 2 * t * (c[1] - q[1]), 2 * (1 - t) * (q[2] - a[2]) + 2 * t * (
      c[2] - q[2]
    )
    local m = math.max(1e-6, math.sqrt(dx * dx + dy * dy))
    local w = (t < 0.5 and widths[1] + (widths[2] - widths[1]) * t * 2
      or widths[2] + (widths[3] - widths[2]) * (t - 0.5) * 2) / 2
    local nx, ny = -dy / m * w, dx / m * w
    left[i + 1], right[steps - i + 1] = { x + nx, y + ny }, { x - nx, y - ny }
    inner[steps - i + 1], middle[i + 1] = { x + nx * inside, y + ny * inside }, {
      x + nx * inside * 0.25, y + ny * inside * 0.25,
    }
    x0, y0, x1, y1 = math.min(x0, x - w), math.min(y0, y - w), math.max(x1, x + w), math.max(y1, y + w)
  end
  local dx, dy = q[1] - a[1], q[2] - a[2]
  local m = math.sqrt(dx * dx + dy * dy)
  local cap = { a[1] - dx / m * widths[1] * 0.62, a[2] - dy / m * widths[1] * 0.62 }
  local body = shape(curve(left, true) .. "L" .. curve(right, true):sub(2) .. path("Q", cap, left[1], "Z"),
    fade({ { 0, mix(colour, "#ffffff", 0.2) }, { 0.5, colour }, { 1, mix(colour, "#0a0420", 0.4) } }, x0, y0, x1,
      y0 + (y1 - y0) * 0.4, true))
    .. shape(curve(middle, true) .. "L" .. curve(inner, true):sub(2) .. "Z", "#0a0420", { opacity = 0.15 })
  local elbow = steps // 2 + 1
  for _, d in ipairs { -2, 1 } do
    local from, to = inner[steps + 2 - elbow - d], inner[steps + 1 - elbow - d]
    body = body
      .. shape(
        path("M", from, "Q", middle[elbow + d], middle[elbow + d], "Q", middle[elbow + d + 1], to, "Z"),
        "#0a0420",
        { opacity = 0.2 }
      )
  end
  piece(body, kind)
  if o.cuff then
    local p, r = left[steps + 1], right[1]
    dx, dy = c[1] - q[1], c[2] - q[2]
    m = math.sqrt(dx * dx + dy * dy) / 30
    local function g(z, u)
      return { c[1] + (z[1] - c[1]) * 1.16 - dx / m * u, c[2] + (z[2] - c[2]) * 1.16 - dy / m * u }
    end
    piece(shape(
      straight { g(p, -0.2), g(r, -0.2), g(r, 0.9), g(p, 0.9) },
      fade({ { 0, mix(o.cuff, "#ffffff", 0.2) }, { 1, mix(o.cuff, "#0a0420", 0.3) } }, 0, 0, 1, 0)
    ))
  end
end

-- An arm that is bent sharply: upper arm and forearm as two pieces, the forearm in front. Options: widths = { shoulder,
-- elbow, wrist }, cuff (colour).
function arm(a, b, c, colour, o)
  o = o or {}
  local w = o.widths or { 90, 76, 58 }
  limb(a, b, colour, { widths = { w[1], w[2] }, folds = 1 })
  piece(disc(b[1], b[2], w[2] * 0.52, mix(colour, "#0a0420", 0.16)), { shadow = { 1, 3, 4, 0.35 } })
  limb(b, c, colour, { widths = { w[2], w[3] }, folds = 0 })
  if o.cuff then
    local dx, dy = c[1] - b[1], c[2] - b[2]
    local length = math.sqrt(dx * dx + dy * dy)
    limb(
      { c[1] - dx / length * 22, c[2] - dy / length * 22 },
      { c[1] + dx / length * 8, c[2] + dy / length * 8 },
      o.cuff,
      { widths = { w[3] * 1.2, w[3] * 1.16 }, folds = 0 }
    )
  end
end

-- A closed hand round a hilt: a block, four folded fingers, a thumb. flip = -1 for the other hand.
function fist(x, y, turn, skin, scale, flip)
  at(x, y, scale or 1, turn, flip, function()
    local ink = mix(skin, "#4a1428", 0.5)
    piece(shape("M-26 -24Q-30 0 -24 26Q0 34 22 26Q30 0 24 -24Q0 -34 -26 -24Z", mix(skin, "#6a2440", 0.12))
      .. many(4, function(i)
        return shape(
          path("M-10", -40.5 + i * 13.5, "h30q9 6 0 13h-30q-7 -6 0 -13Z"),
          mix(skin, "#fff4e0", 0.28 - 0.08 * i),
          { stroke = ink, stroke_width = 1.6 }
        )
      end)
      .. shape("M-24 -20q-8 -14 6 -18q18 -2 30 8q6 8 -2 11q-16 -2 -22 2Z", mix(skin, "#fff4e0", 0.28),
        { stroke = ink, stroke_width = 1.6 }))
  end)
end

-- An open hand that points down from its wrist at (x, y); `spread` parts the fingers, 0 to 1.
function hand(x, y, turn, skin, scale, flip, spread)
  spread = spread or 0.3
  at(x, y, scale or 1, turn, flip, function()
    local ink = mix(skin, "#4a1428", 0.5)
    local fingers = many(4, function(i)
      local lean, length = (i - 2.5) * spread * 14, ({ 40, 50, 46, 34 })[i]
      return ('<g transform="translate(%.1f 46) rotate(%.1f)">%s</g>'):format(-17 + (i - 1) * 11.5, -lean,
        shape(path("M-6 -6Q-7", length * 0.6, -4, length, "Q0", length + 7, 4, length, "Q7", length * 0.6, 6, -6, "Z"),
        mix(skin, "#fff4e0", 0.26 - 0.05 * i), { stroke = ink, stroke_width = 1.5 }))
    end)
    piece(fingers
      .. shape("M-16 -8Q-26 16 -24 46Q0 58 23 46Q25 16 15 -8Q0 -14 -16 -8Z",
        fade({ { 0, mix(skin, "#6a2440", 0.2) }, { 1, mix(skin, "#fff4e0", 0.16) } }))
      .. shape("M-18 8Q-40 22 -42 46Q-40 58 -32 54Q-24 40 -12 34Z", mix(skin, "#fff4e0", 0.24),
        { stroke = ink, stroke_width = 1.5 }))
  end)
end

-- ---------------------------------------------------------------- clothes

-- The brass pin on which an arm turns.
function pin(x, y, r)
  r = r or 6.5
  return disc(x, y + 1.5, r, "#3a2208")
    .. disc(x, y, r, "#c98f35")
    .. disc(x - r * 0.25, y - r * 0.3, r * 0.45, "#ffe9a8")
end

-- A braid, a seam or a golden edge along points.
function trim(points, colour, width, more)
  more = more or {}
  more.stroke_linecap = more.stroke_linecap or "butt"
  return line(curve(points, true, 0.8), colour, width, more)
end

-- How far down cloth goes where one sees all of somebody. Talks have none: they end at the hip.
hemLine = nil
local function toTheHem(wedge)
  local top, reach = wedge[1], wedge[#wedge][2]
  if not hemLine or reach < 730 or reach > 770 then return wedge end
  local k, longer = (hemLine - top[2]) / (reach - top[2]), {}
  for i, p in ipairs(wedge) do longer[i] = { top[1] + (p[1] - top[1]) * k, top[2] + (p[2] - top[2]) * k } end
  return longer
end

-- Dark wedges in cloth, each a triangle that begins where the cloth is held. Where one sees all of somebody, those that
-- reach the lower edge of a talk go on to his hem.
function folds(triangles, share, colour)
  add(many(#triangles, function(i)
    return shape(straight(toTheHem(triangles[i])), colour or "#0a0620", { opacity = share or 0.28 })
  end))
end

-- Cloth across which the light falls: a fill for coats, robes and skirts.
function cloth(colour, light, dark)
  return fade(
    { { 0, mix(colour, "#fff4e8", light or 0.24) }, { 0.5, colour }, { 1, mix(colour, "#0a0824", dark or 0.48) } },
    0,
    0,
    1,
    0.2
  )
end

function neck(skin, width)
  local w = width or 1
  piece(shape(
    path("M", -42 * w, 88, "L", -50 * w, 190, "Q 4 232", 60 * w, 190, "L", 50 * w, 86, "Z"),
    mix(skin, "#5a1c34", 0.4)
  ))
end

-- Rows of small plates on cords. Options: x, y, width, rows, count, height, colour, cord, slope.
function plates(o)
  local h, colour = o.height or 32, o.colour
  for row = 0, o.rows - 1 do
    local width, y = o.width * (1 + 0.035 * row), o.y + row * (o.height or 32) * 0.9
    local one = width / o.count - 1.5
    piece(many(o.count, function(i)
      local tone = mix(colour, i > o.count * 0.55 and "#1a0414" or "#ffb090", 0.08 + 0.05 * ((i * 7 + row * 3) % 4))
      return shape(
        path(
          "M",
          o.x - width / 2 + width * (i - 1) / o.count,
          y + (o.slope or 0) * ((i - 1) / o.count - 0.5),
          "h",
          one,
          "v",
          h,
          "q",
          -one / 2,
          9,
          -one,
          0,
          "Z"
        ),
        tone
      )
    end)
      .. line(path("M", o.x - width / 2, y + 10, "h", width), o.cord or "#e0a840", 2.6,
        { stroke_dasharray = "5 5", stroke_linecap = "butt" }),
      { shadow = { 1, 6, 4, 0.5 }, edgeShare = 0.5 })
  end
end
