-- Paper, scissors and light: the core of every drawing. A drawing is a number of named groups, each a sheet in the
-- stage that the game can move, cut or hide by itself:
--
--   require "paper"
--   drawing { width = 1280, height = 720 }
--   group("moon", { depth = 40 }, function()
--     sheet(disc(900, 200, 60, "#f4f7ff"), { edge = 1 })
--   end)
--
-- Places are pixels of a 1280 x 720 picture, y down. Shapes are texts of SVG: `shape(path, colour, attributes)`.
-- `sheet` gives what it gets a cut edge, a lit rim and shadows; `add` puts it down flat.

local unpack = table.unpack

-- Tables are walked in the order of their keys, so that the same script always gives the same drawing.
local unordered = pairs
function pairs(t)
  local keys = {}
  for key in unordered(t) do keys[#keys + 1] = key end
  table.sort(keys, function(a, b)
    if type(a) == type(b) then return a < b end
    return type(a) == "number"
  end)
  local i = 0
  return function()
    i = i + 1
    return keys[i], t[keys[i]]
  end
end

-- ---------------------------------------------------------------- colours

local function rgb(hex)
  hex = hex:gsub("#", "")
  if #hex == 3 then hex = hex:gsub(".", "%0%0") end
  return tonumber(hex:sub(1, 2), 16), tonumber(hex:sub(3, 4), 16), tonumber(hex:sub(5, 6), 16)
end

local function hex(r, g, b)
  local function byte(v) return math.max(0, math.min(255, math.floor(v + 0.5))) end
  return ("#%02x%02x%02x"):format(byte(r), byte(g), byte(b))
end

-- From one colour to another.
function mix(a, b, share)
  local r, g, bl = rgb(a)
  local r2, g2, b2 = rgb(b)
  return hex(r + (r2 - r) * share, g + (g2 - g) * share, bl + (b2 - bl) * share)
end

-- Along a list of colours, 0 to 1.
function ramp(colours, share)
  local at = math.max(0, math.min(0.9999, share)) * (#colours - 1)
  local i = math.floor(at)
  return mix(colours[i + 1], colours[i + 2], at - i)
end

-- ---------------------------------------------------------------- chance: the same seed gives the same drawing

local Dice = {}
Dice.__index = Dice

function dice(seed)
  local d = setmetatable({ state = (seed or 1) * 2654435761 % 4294967296 + 12345 }, Dice)
  for _ = 1, 4 do d:next() end
  return d
end
function Dice:next()
  local s = self.state
  s = (s ~ (s << 13)) & 0xffffffff
  s = s ~ (s >> 17)
  s = (s ~ (s << 5)) & 0xffffffff
  self.state = s
  return s / 4294967296
end
function Dice:between(a, b) return a + (b - a) * self:next() end
function Dice:whole(a, b) return a + math.floor((b - a + 1) * self:next()) end
function Dice:pick(list) return list[1 + math.floor(#list * self:next())] end
-- Around a middle value, mostly near it.
function Dice:near(middle, spread)
  local sum = 0
  for _ = 1, 6 do sum = sum + self:next() end
  return middle + (sum - 3) * spread * 1.4
end

-- ---------------------------------------------------------------- paths

local function point(p) return ("%.1f %.1f"):format(p[1], p[2]) end

-- Straight from point to point.
function straight(points, open)
  local parts = {}
  for i, p in ipairs(points) do parts[i] = point(p) end
  return "M" .. table.concat(parts, " L") .. (open and "" or "Z")
end

-- One soft line through all points; `tension` 0.5 is round, 0.8 full.
function curve(points, open, tension)
  local n, k = #points, (tension or 0.5) / 3
  local function at(i)
    if open then return points[math.max(1, math.min(n, i))] end
    return points[(i - 1) % n + 1]
  end
  local out = { "M" .. point(points[1]) }
  for i = 1, open and n - 1 or n do
    local a, b, c, d = at(i - 1), at(i), at(i + 1), at(i + 2)
    out[#out + 1] = ("C%.1f %.1f %.1f %.1f %.1f %.1f"):format(b[1] + (c[1] - a[1]) * k, b[2] + (c[2] - a[2]) * k,
      c[1] - (d[1] - b[1]) * k, c[2] - (d[2] - b[2]) * k, c[1], c[2])
  end
  return table.concat(out) .. (open and "" or "Z")
end

-- A path from letters, numbers and points: path("M", 0, 0, "Q", { 10, -20 }, { 40, 0 }, "Z")
function path(...)
  local parts = { ... }
  for i, part in ipairs(parts) do
    if type(part) == "number" then parts[i] = (" %.1f "):format(part)
    elseif type(part) == "table" then parts[i] = " " .. point(part) .. " " end
  end
  return table.concat(parts)
end

function centre(points)
  local x, y = 0, 0
  for _, p in ipairs(points) do x, y = x + p[1], y + p[2] end
  return x / #points, y / #points
end

-- The scissors' tremble: one smooth field moves every point, so that neighbours stay neighbours.
local grid = {}
do
  local d = dice(99)
  for i = 0, 4095 do grid[i] = d:between(-1, 1) end
end
local function tremble(x, y, which)
  local sum = 0
  for wave, strength in pairs { [43] = 1, [17] = 0.5 } do
    local u, v = x / wave + which, y / wave + which
    local i, j = math.floor(u), math.floor(v)
    u, v = u - i, v - j
    u, v = u * u * (3 - 2 * u), v * v * (3 - 2 * v)
    local function h(a, b) return grid[(a * 73 + b * 1031 + which * 7) % 4096] end
    sum = sum + strength * ((h(i, j) * (1 - u) + h(i + 1, j) * u) * (1 - v) + (h(i, j + 1) * (1 - u) + h(i + 1, j + 1) * u) * v)
  end
  return sum
end

local arguments = { M = 2, L = 2, T = 2, Q = 4, S = 4, C = 6, A = 7, H = 1, V = 1 }

-- The same path, cut by hand: long straight edges are divided, every point is moved by the field.
local function scissors(path, strength)
  local tokens = {}
  for command, numbers in path:gmatch("(%a)([^%a]*)") do
    tokens[#tokens + 1] = command
    for n in numbers:gmatch("-?%d*%.?%d+") do tokens[#tokens + 1] = tonumber(n) end
  end
  local out, x, y, startX, startY, command = {}, 0, 0, 0, 0, "M"
  local function moved(px, py) return ("%.1f %.1f"):format(px + tremble(px, py, 0) * strength, py + tremble(px, py, 31) * strength) end
  local function line(toX, toY)
    local length = math.sqrt((toX - x) ^ 2 + (toY - y) ^ 2)
    local pieces = math.max(1, math.min(60, math.floor(length / 26)))
    for q = 1, pieces do out[#out + 1] = "L" .. moved(x + (toX - x) * q / pieces, y + (toY - y) * q / pieces) end
    x, y = toX, toY
  end
  local i = 1
  while i <= #tokens do
    if type(tokens[i]) == "string" then command, i = tokens[i], i + 1 end
    local upper, relative = command:upper(), command:lower() == command
    local baseX, baseY = relative and x or 0, relative and y or 0
    if upper == "Z" then
      line(startX, startY)
      out[#out + 1] = "Z"
    elseif upper == "H" then line(baseX + tokens[i], y) i = i + 1
    elseif upper == "V" then line(x, baseY + tokens[i]) i = i + 1
    elseif upper == "A" then
      local a = { unpack(tokens, i, i + 6) }
      i = i + 7
      x, y = baseX + a[6], baseY + a[7]
      out[#out + 1] = ("A%.1f %.1f %g %d %d "):format(a[1], a[2], a[3], a[4] // 1, a[5] // 1) .. moved(x, y)
    else
      local count = arguments[upper] or error("paths have no " .. command)
      local p = {}
      for j = 0, count - 1, 2 do p[#p + 1] = { baseX + tokens[i + j], baseY + tokens[i + j + 1] } end
      i = i + count
      if upper == "L" then line(p[1][1], p[1][2])
      else
        local parts = {}
        for j, q in ipairs(p) do parts[j] = moved(q[1], q[2]) end
        out[#out + 1] = upper .. table.concat(parts, " ")
        x, y = p[#p][1], p[#p][2]
        if upper == "M" then startX, startY, command = x, y, relative and "l" or "L" end
      end
    end
  end
  return table.concat(out)
end

-- ---------------------------------------------------------------- shapes

local function attributes(list)
  local names = {}
  for name in pairs(list or {}) do names[#names + 1] = name end
  table.sort(names)
  for i, name in ipairs(names) do names[i] = (' %s="%s"'):format(name:gsub("_", "-"), list[name]) end
  return table.concat(names)
end

function shape(path, fill, more) return ('<path d="%s" fill="%s"%s/>'):format(path, fill or "none", attributes(more)) end
function line(path, colour, width, more)
  more = more or {}
  more.stroke, more.stroke_width = colour, width
  more.stroke_linecap, more.stroke_linejoin = more.stroke_linecap or "round", more.stroke_linejoin or "round"
  return shape(path, "none", more)
end
function disc(x, y, r, fill, more)
  more = more or {}
  local ry = more.ry or r
  more.ry = nil
  return ('<ellipse cx="%.1f" cy="%.1f" rx="%.1f" ry="%.1f" fill="%s"%s/>'):format(x, y, r, ry, fill, attributes(more))
end
function together(body, more) return "<g" .. attributes(more) .. ">" .. body .. "</g>" end
-- Shapes one after the other: many(10, function(i) return disc(i * 20, 0, 5, "#fff") end)
function many(count, make)
  local parts = {}
  for i = 1, count do parts[i] = make(i) or "" end
  return table.concat(parts)
end

-- ---------------------------------------------------------------- the drawing

local current, groups, frame

-- Begins the drawing; give its frame if it isn't 1280 x 720.
function drawing(options)
  frame = { width = 1280, height = 720, beyond = { 0.25, 0.1 }, grain = 0.3, scale = 1.5 }
  for key, value in pairs(options or {}) do frame[key] = value end
  groups = {}
  result = { width = frame.width, height = frame.height, beyond = frame.beyond, groups = groups }
end

-- A sheet of the stage with a name of its own. Options: depth (metres), scale (sharpness, 1.5 by itself), grain,
-- light (it adds to what lies behind), solid, joint = { x, y }, border = { left, top, right, bottom }.
function group(name, options, draw)
  if type(options) == "function" then draw, options = options, {} end
  if type(options) == "number" then options = { depth = options } end
  local outer = current
  current = { name = name, out = {}, defs = {}, known = {}, ids = 0, options = options }
  draw()
  local parts = {}
  for i, layer in ipairs(current.out) do parts[i] = ('<g id="l%d">%s</g>'):format(i, layer.svg) end
  local made = { name = name, svg = table.concat(parts), defs = table.concat(current.defs), layers = current.out }
  for key, value in pairs(options) do made[key] = value end
  made.grain, made.scale = made.grain or frame.grain, made.scale or frame.scale
  groups[#groups + 1] = made
  current = outer
end

-- What lies in a group is a pile of layers: plain shapes, sheets with their light and shadow, blurs and glows. `put` lays
-- one on top; plain shapes grow together.
local function put(layer)
  local last = current.out[#current.out]
  if last and not last.kind and not layer.kind then last.svg = last.svg .. layer.svg
  else current.out[#current.out + 1] = layer end
end

function add(...)
  for _, body in ipairs { ... } do put { svg = body } end
end

local function layersOf(draw)
  local outer = current.out
  current.out = {}
  draw()
  local layers = current.out
  current.out = outer
  return layers
end

-- What `draw` puts down, moved, scaled, turned and mirrored as one; the light still falls from where it did.
function at(x, y, scale, turn, flip, draw)
  scale = scale or 1
  local transform = ('<g transform="translate(%.2f %.2f) rotate(%.2f) scale(%.4f %.4f)">'):format(x, y, turn or 0, scale * (flip or 1), scale)
  for _, layer in ipairs(layersOf(draw)) do
    layer.svg, layer.scale = transform .. layer.svg .. "</g>", (layer.scale or 1) * scale
    put(layer)
  end
end

-- Of what `draw` puts down, only the part inside a path, or only the part outside it.
local function within(kind, path, draw)
  put { kind = "open", svg = "" }
  for _, layer in ipairs(layersOf(draw)) do put(layer) end
  put { kind = kind, svg = shape(path, "#ffffff") }
end
function inside(path, draw) within("inside", path, draw) end
function outside(path, draw) within("outside", path, draw) end

-- Shapes with soft edges: shade in a corner, a beam, a reflection. `share` is how much of them shows.
function soft(body, r, share) put { kind = "soft", svg = body, blur = r, share = share or 1 } end
-- The same, but it lightens what lies behind it in its group.
function shine(body, r, share) put { kind = "soft", svg = body, blur = r or 0, share = share or 1, shines = not current.options.light } end

-- Makes a definition once a group and gives its reference: define("k", function(id) return '<clipPath id="..."' end)
function define(key, make)
  if not current.known[key] then
    current.ids = current.ids + 1
    current.known[key] = "d" .. current.ids
    current.defs[#current.defs + 1] = make(current.known[key])
  end
  return "url(#" .. current.known[key] .. ")"
end

local function stops(list)
  local parts = {}
  for i, s in ipairs(list) do parts[i] = ('<stop offset="%s" stop-color="%s" stop-opacity="%s"/>'):format(s[1], s[2], s[3] or 1) end
  return table.concat(parts)
end

-- Colour that changes along a way: stops { { 0, "#fff" }, { 1, "#000", 0.5 } }; the way is a share of the shape, or
-- pixels when `pixels` is set.
function fade(list, x1, y1, x2, y2, pixels)
  x1, y1, x2, y2 = x1 or 0, y1 or 0, x2 or 0, y2 or 1
  local text = stops(list)
  return define(table.concat({ "l", text, x1, y1, x2, y2 }, " "), function(id)
    return ('<linearGradient id="%s" x1="%s" y1="%s" x2="%s" y2="%s"%s>%s</linearGradient>'):format(id, x1, y1, x2, y2,
      pixels and ' gradientUnits="userSpaceOnUse"' or "", text)
  end)
end
function halo(list, x, y, r, pixels)
  x, y, r = x or 0.5, y or 0.5, r or 0.5
  local text = stops(list)
  return define(table.concat({ "r", text, x, y, r }, " "), function(id)
    return ('<radialGradient id="%s" cx="%s" cy="%s" r="%s"%s>%s</radialGradient>'):format(id, x, y, r,
      pixels and ' gradientUnits="userSpaceOnUse"' or "", text)
  end)
end
function clip(path)
  return define("c" .. path, function(id) return ('<clipPath id="%s"><path d="%s"/></clipPath>'):format(id, path) end)
end
-- ---------------------------------------------------------------- sheets

local plain = { rough = 3, edge = 1.5, edgeColour = "#ffffff", edgeShare = 0.5, shadow = { 5, 7, 7, 0.45 }, shadowColour = "#05060f", angle = 45 }

-- Round things become paths too, so that the scissors reach them.
local function roundCut(tag)
  local function read(name) return tonumber(tag:match(" " .. name .. '="([^"]*)"')) or 0 end
  local x, y, rx, ry = read("cx"), read("cy"), read("rx"), read("ry")
  if math.max(rx, ry) < 14 then return tag end
  local points = {}
  for i = 0, 15 do points[i + 1] = { x + rx * math.cos(i * math.pi / 8), y + ry * math.sin(i * math.pi / 8) } end
  return (tag:gsub(' cx="[^"]*" cy="[^"]*" rx="[^"]*" ry="[^"]*"', ' d="' .. curve(points, false, 0.52) .. '"'):gsub("<ellipse", "<path"))
end

function cut(body, strength)
  if strength <= 0 then return body end
  body = body:gsub("<ellipse[^>]*>", roundCut)
  return (body:gsub(' d="([^"]*)"', function(path) return ' d="' .. scissors(path, strength) .. '"' end))
end

-- One sheet of paper, or many beside each other with gaps between them. Options: rough (how the scissors tremble),
-- edge, edgeColour, edgeShare, shadow = { right, down, soft, dark }, shadowColour, angle (of the light), rim = { colour,
-- share, width }: a second edge on the shade side.
function sheet(body, options)
  for key in pairs(options or {}) do
    if plain[key] == nil and key ~= "rim" then error("a sheet has no option " .. key, 2) end
  end
  local o = setmetatable(options or {}, { __index = plain })
  local x, y = o.edge * math.cos(math.rad(o.angle)) * 1.2, o.edge * math.sin(math.rad(o.angle)) * 1.2
  local layer = { kind = "sheet", svg = cut(body, o.rough * 0.4), edge = { x, y, o.edgeShare }, edgeColour = o.edgeColour, shadow = o.shadow, shadowColour = o.shadowColour }
  if o.rim then layer.rim, layer.rimColour = { -x * o.rim[3], -y * o.rim[3] * 0.3, o.rim[2] }, o.rim[1] end
  put(layer)
end

-- Sheets of one kind: their own way to be cut and lit, where a call asks for nothing else.
--   local cloth = sheets { rough = 1, shadow = { 4, 6, 6, 0.4 } }
--   cloth(shape(...), { edge = 2 })
function sheets(kind)
  return function(body, options)
    local o = {}
    for key, value in pairs(kind) do o[key] = value end
    for key, value in pairs(options or {}) do o[key] = value end
    sheet(body, o)
  end
end

-- Shapes cut in two by a blade that went from a to b: the halves slide apart, and the edge of the cut is white. Options:
-- gap, slide, edge, and those of a sheet.
function sliced(body, a, b, o)
  local dx, dy = b[1] - a[1], b[2] - a[2]
  local length = math.sqrt(dx * dx + dy * dy)
  local ux, uy = dx / length, dy / length
  local gap, slide, edge = o.gap or 7, o.slide or 13, o.edge or 6
  o.gap, o.slide, o.edge = nil, nil, 0
  local bare = body:gsub(' fill="[^n"][^"]*"', ' fill="#fffaf0"'):gsub(' opacity="[^"]*"', "")
  for side = 1, -1, -2 do
    local nx, ny = uy * side, -ux * side
    local half = clip(straight { { a[1] - dx * 9, a[2] - dy * 9 }, { b[1] + dx * 9, b[2] + dy * 9 },
      { b[1] + dx * 9 + nx * 4000, b[2] + dy * 9 + ny * 4000 }, { a[1] - dx * 9 + nx * 4000, a[2] - dy * 9 + ny * 4000 } })
    local function moved(x, y, what) return ('<g transform="translate(%.2f %.2f)"><g clip-path="%s">%s</g></g>'):format(x, y, half, what) end
    local x, y = nx * gap + ux * slide * side, ny * gap + uy * slide * side
    sheet(moved(x - nx * edge, y - ny * edge, bare) .. moved(x, y, body), o)
  end
end

-- A light that shines over what lies behind it in its group; whole groups of light have `light = true`.
function glow(x, y, r, colour, share, ry)
  share = share or 0.8
  shine(disc(x, y, r, halo { { 0, colour, share }, { 0.35, colour, share * 0.38 }, { 0.7, colour, share * 0.09 }, { 1, colour, 0 } }, { ry = ry }))
end

-- Motes in a box { left, top, right, bottom }.
function dust(count, box, colour, seed, least, most)
  local d = dice(seed or 1)
  add(many(count, function()
    return disc(d:between(box[1], box[3]), d:between(box[2], box[4]), d:between(least or 0.6, most or 2.4), colour, { opacity = ("%.2f"):format(d:between(0.2, 0.8)) })
  end))
end

-- All of the stage, also what lies beyond the frame, in one colour.
function everywhere(fill, share)
  local x, y = frame.width * frame.beyond[1], frame.height * frame.beyond[2]
  return ('<rect x="%.1f" y="%.1f" width="%.1f" height="%.1f" fill="%s" opacity="%s"/>'):format(-x, -y, frame.width + 2 * x, frame.height + 2 * y, fill, share or 1)
end

-- Air between two depths: a sheet of tracing paper.
function haze(colour, share) add(everywhere(colour, share)) end

-- Dark corners.
function vignette(colour, share, inner)
  colour = colour or "#03040a"
  add(everywhere(halo({ { inner or 0.5, colour, 0 }, { 1, colour, share or 0.7 } }, frame.width / 2, frame.height * 0.48, frame.width * 0.75, true)))
end
