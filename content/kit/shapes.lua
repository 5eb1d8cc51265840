-- Colours, chance, paths and shapes: what sheets are cut from. Places are pixels, y down; shapes are texts of SVG that
-- can be put one after the other with `..`:
--
--   shape(path("M", 0, 0, "L", { 20, 40 }, "Z"), "#c8283e")     disc(100, 80, 30, mix("#ffffff", "#2a1a2c", 0.3))
--   local d = dice(4)     many(10, function(i) return disc(i * 20, d:between(0, 9), 5, "#f4e8cf") end)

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

-- Those that are the same everywhere.
ink, cream, red, gold, night, blue, white = "#2a1a2c", "#f4e8cf", "#c8283e", "#e8b04a", "#1a1c38", "#8fd0ff", "#fffaf0"

local function rgb(hex)
  if not hex then error("there is no such colour", 3) end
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

-- ---------------------------------------------------------------- shapes

local function attributes(list)
  local names = {}
  for name in pairs(list or {}) do names[#names + 1] = name end
  table.sort(names)
  for i, name in ipairs(names) do names[i] = (' %s="%s"'):format(name:gsub("_", "-"), list[name]) end
  return table.concat(names)
end

function shape(path, fill, more)
  return ('<path d="%s" fill="%s"%s/>'):format(path, fill or "none", attributes(more))
end
-- A stroke with round ends.
function line(path, colour, width, more)
  local o = { stroke = colour, stroke_width = width, stroke_linecap = "round", stroke_linejoin = "round" }
  for name, value in pairs(more or {}) do o[name] = value end
  return shape(path, "none", o)
end
-- A circle, or an ellipse when `more` has another height: disc(0, 0, 30, "#fff", { ry = 10 })
function disc(x, y, r, fill, more)
  local o = {}
  for name, value in pairs(more or {}) do o[name] = name ~= "ry" and value or nil end
  return ('<ellipse cx="%.1f" cy="%.1f" rx="%.1f" ry="%.1f" fill="%s"%s/>'):format(x, y, r, more and more.ry or r,
    fill, attributes(o))
end
function together(body, more) return "<g" .. attributes(more) .. ">" .. body .. "</g>" end
-- Shapes one after the other: many(10, function(i) return disc(i * 20, 0, 5, "#fff") end)
function many(count, make)
  local parts = {}
  for i = 1, count do parts[i] = make(i) or "" end
  return table.concat(parts)
end
