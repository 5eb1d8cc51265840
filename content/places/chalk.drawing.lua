-- Chalk round whoever likes to talk and whatever is of use: each a turn of somebody's hand, on stone, grass or wood.
require "paper"
drawing { width = 2080, height = 860, scale = 1, grain = 0, loose = true }

-- One stroke from the angle `from` on, so many turns long. The stick skips where the ground is rough, and wears off. It
-- drifts off by so many pixels, lies `flat` on the ground, or is the more `square` the closer it goes round a frame. What
-- was rubbed off lies darker below, or nobody would see it on bright stone.
local function stroke(x, y, r, from, turns, seed, o)
  local d, grains, below = dice(seed), {}, {}
  local count = math.floor(turns * r * 2)
  local wave, square, flat = d:between(0, 6), o.square or 0, o.flat or 1
  local function point(share, aside)
    local a = from + share * turns * 2 * math.pi
    local hand = 1 + math.sin(a * 2 + wave) * 0.028 + math.sin(a * 3 + wave * 2) * 0.016 + square * math.sin(a * 2) ^ 2
    local far = (r + (o.drift or 0) * share) * hand
    return x + math.cos(a) * (far + aside), y + math.sin(a) * (far * flat + aside)
  end
  for i = 0, 60 do below[i + 1] = { point(i / 60, 0) } end
  soft(line(curve(below, true, 0.8), "#1a1430", 6.5, { opacity = 0.42 }), 1.8)
  for strand = -1, 1 do
    for i = 0, count do
      local share = i / count
      local pressed = math.min(1, 14 * share, 9 * (1 - share)) * (strand == 0 and 0.9 or 0.55)
      if d:next() > 0.14 then
        local aside = strand * 1.5 + d:between(-0.5, 0.5)
        local x1, y1 = point(share, aside)
        local x2, y2 = point(share + d:between(0.5, 1.2) / count, aside)
        grains[#grains + 1] = line(path("M", x1, y1, "L", x2, y2), "#fffaf0", d:between(1.5, 2.6),
          { opacity = pressed * d:between(0.5, 1), stroke_linecap = "round" })
      end
    end
  end
  add(table.concat(grains))
end

-- Each in two sizes, as chalk is never thicker than chalk.
local row = 0
local function kind(name, draw)
  local small, wide = 90 + row % 6 * 170, 170 + row % 6 * 340
  local y = row < 6 and 100 or 580
  group(name, { joint = { small, y } }, function() draw(small, y, 75) end)
  group(name .. "Wide", { joint = { wide, y + 260 - row // 6 * 90 } }, function() draw(wide, y + 260 - row // 6 * 90, 150) end)
  row = row + 1
end

kind("once", function(x, y, r) stroke(x, y, r - 2, -2.2, 1.06, 3, { drift = 5 }) end)
kind("twice", function(x, y, r) stroke(x, y, r - 5, 0.6, 1.85, 11, { drift = 6 }) end)
kind("inTwo", function(x, y, r)
  stroke(x, y, r - 1, -1.7, 0.54, 21, {})
  stroke(x, y, r, 1.5, 0.53, 22, { drift = -3 })
end)
kind("passing", function(x, y, r) stroke(x, y, r - 6, 2.4, 1.16, 31, { drift = 12 }) end)

-- Round what hangs on a wall.
kind("frame", function(x, y, r) stroke(x, y, r - 2, -2.5, 1.05, 41, { drift = 4, square = 0.15 }) end)
kind("frameTwice", function(x, y, r) stroke(x, y, r - 4, -0.9, 1.5, 42, { drift = 5, square = 0.16 }) end)

-- On the ground, round somebody's feet.
kind("ground", function(x, y, r) stroke(x, y, r - 2, -2.6, 1.08, 51, { drift = 6, flat = 0.27 }) end)
kind("groundTwice", function(x, y, r) stroke(x, y, r - 5, 0.4, 1.8, 52, { drift = 8, flat = 0.26 }) end)
kind("groundInTwo", function(x, y, r)
  stroke(x, y, r - 1, 2.9, 0.56, 61, { flat = 0.27 })
  stroke(x, y, r, -0.3, 0.55, 62, { drift = -4, flat = 0.28 })
end)
