-- Scissors held by hand: cut(body, strength) gives the same shapes with edges that tremble a little.
require "shapes"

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
    sum = sum + strength * ((h(i, j) * (1 - u) + h(i + 1, j) * u) * (1 - v) + (h(i, j + 1) * (1 - u) + h(
      i + 1, j + 1
    ) * u) * v)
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
  local function moved(px, py)
    return ("%.1f %.1f"):format(px + tremble(px, py, 0) * strength, py + tremble(px, py, 31) * strength)
  end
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
    elseif upper == "H" then line(baseX + tokens[i], y)
    i = i + 1
    elseif upper == "V" then line(x, baseY + tokens[i])
    i = i + 1
    elseif upper == "A" then
      local a = { table.unpack(tokens, i, i + 6) }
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

-- Round things become paths too, so that the scissors reach them.
local function roundCut(tag)
  local function read(name) return tonumber(tag:match(" " .. name .. '="([^"]*)"')) or 0 end
  local x, y, rx, ry = read("cx"), read("cy"), read("rx"), read("ry")
  if math.max(rx, ry) < 14 then return tag end
  local points = {}
  for i = 0, 15 do points[i + 1] = { x + rx * math.cos(i * math.pi / 8), y + ry * math.sin(i * math.pi / 8) } end
  return (tag:gsub(
    ' cx="[^"]*" cy="[^"]*" rx="[^"]*" ry="[^"]*"',
    ' d="' .. curve(points, false, 0.52) .. '"'
  ):gsub("<ellipse", "<path"))
end

function cut(body, strength)
  if strength <= 0 then return body end
  body = body:gsub("<ellipse[^>]*>", roundCut)
  return (body:gsub(' d="([^"]*)"', function(path) return ' d="' .. scissors(path, strength) .. '"' end))
end
