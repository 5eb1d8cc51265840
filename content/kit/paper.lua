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
require "scissors"

-- ---------------------------------------------------------------- the drawing

local current, groups, frame

-- Pieces that don't make a picture together (buttons, the parts of a puppet) are `loose`: the frame is only room to lay
-- them out, and they measure as in 1280 x 720.
-- Begins the drawing; give its frame if it isn't 1280 x 720.
function drawing(options)
  frame = { width = 1280, height = 720, beyond = { 0.25, 0.1 }, grain = 0.3, scale = 1.5 }
  for key, value in pairs(options or {}) do frame[key] = value end
  groups = {}
  result = {
    width = frame.width, height = frame.height, beyond = frame.beyond, groups = groups,
    screen = frame.loose and 720 or nil,
  }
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

-- What lies in a group is a pile of layers: plain shapes, sheets with their light and shadow, blurs and glows. `put`
-- lays one on top; plain shapes grow together.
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
  local transform = ('<g transform="translate(%.2f %.2f) rotate(%.2f) scale(%.4f %.4f)">'):format(x, y, turn or 0,
    scale * (flip or 1), scale)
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
function shine(body, r, share)
  put { kind = "soft", svg = body, blur = r or 0, share = share or 1, shines = not current.options.light }
end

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
  for i, s in ipairs(list) do
    parts[i] = ('<stop offset="%s" stop-color="%s" stop-opacity="%s"/>'):format(s[1], s[2], s[3] or 1)
  end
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

local plain = {
  rough = 3, edge = 1.5, edgeColour = "#ffffff", edgeShare = 0.5, shadow = { 5, 7, 7, 0.45 }, shadowColour = "#05060f",
  angle = 45,
}

-- One sheet of paper, or many beside each other with gaps between them. Options: rough (how the scissors tremble),
-- edge, edgeColour, edgeShare, shadow = { right, down, soft, dark }, shadowColour, angle (of the light), rim = {
-- colour, share, width }: a second edge on the shade side.
function sheet(body, options)
  for key in pairs(options or {}) do
    if plain[key] == nil and key ~= "rim" then error("a sheet has no option " .. key, 2) end
  end
  local o = setmetatable(options or {}, { __index = plain })
  local x, y = o.edge * math.cos(math.rad(o.angle)) * 1.2, o.edge * math.sin(math.rad(o.angle)) * 1.2
  local layer = {
    kind = "sheet", svg = cut(body, o.rough * 0.4), edge = { x, y, o.edgeShare }, edgeColour = o.edgeColour,
    shadow = o.shadow, shadowColour = o.shadowColour,
  }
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

-- Shapes cut in two by a blade that went from a to b: the halves slide apart, and the edge of the cut is white.
-- Options: gap, slide, edge, and those of a sheet.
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
      { b[1] + dx * 9 + nx * 4000, b[2] + dy * 9 + ny * 4000 },
      { a[1] - dx * 9 + nx * 4000, a[2] - dy * 9 + ny * 4000 } })
    local function moved(x, y, what)
      return ('<g transform="translate(%.2f %.2f)"><g clip-path="%s">%s</g></g>'):format(x, y, half, what)
    end
    local x, y = nx * gap + ux * slide * side, ny * gap + uy * slide * side
    sheet(moved(x - nx * edge, y - ny * edge, bare) .. moved(x, y, body), o)
  end
end

-- A light that shines over what lies behind it in its group; whole groups of light have `light = true`.
function glow(x, y, r, colour, share, ry)
  share = share or 0.8
  shine(disc(
    x,
    y,
    r,
    halo { { 0, colour, share }, { 0.35, colour, share * 0.38 }, { 0.7, colour, share * 0.09 }, { 1, colour, 0 } },
    { ry = ry }
  ))
end

-- Motes in a box { left, top, right, bottom }.
function dust(count, box, colour, seed, least, most)
  local d = dice(seed or 1)
  add(many(count, function()
    return disc(
      d:between(box[1], box[3]),
      d:between(box[2], box[4]),
      d:between(least or 0.6, most or 2.4),
      colour,
      { opacity = ("%.2f"):format(d:between(0.2, 0.8)) }
    )
  end))
end

-- All of the stage, also what lies beyond the frame, in one colour.
function everywhere(fill, share)
  local x, y = frame.width * frame.beyond[1], frame.height * frame.beyond[2]
  return ('<rect x="%.1f" y="%.1f" width="%.1f" height="%.1f" fill="%s" opacity="%s"/>'):format(-x, -y,
    frame.width + 2 * x, frame.height + 2 * y, fill, share or 1)
end

-- Air between two depths: a sheet of tracing paper.
function haze(colour, share) add(everywhere(colour, share)) end

-- Dark corners.
function vignette(colour, share, inner)
  colour = colour or "#03040a"
  add(everywhere(halo(
    { { inner or 0.5, colour, 0 }, { 1, colour, share or 0.7 } },
    frame.width / 2,
    frame.height * 0.48,
    frame.width * 0.75,
    true
  )))
end
