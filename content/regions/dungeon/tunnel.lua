-- The tunnel behind the fork. Both ways lead through the same kind of stone: by torchlight, or by what little there is.
require "regions/dungeon/vault"

-- Somebody's helmet, with the slit he looked through, and the red plume that was the pride of it.
local function helmet(eye, lit, x, rim)
  group("helmet", 1.7, function()
    local hx, hy = table.unpack(eye(x, 0, 3.9))
    soft(disc(hx, hy + 6, 62, "#03040c", { ry = 11 }), 6, 0.7)
    at(hx, hy, 1, -13, 1, function()
      sheet(shape("M6 -78Q34 -118 82 -84Q58 -84 54 -66Q76 -64 78 -46Q44 -58 10 -66Z", "#c8283e"), {
        edge = 1.4, edgeColour = "#ffc0b0", edgeShare = 0.7, shadow = { 2, 5, 5, 0.5 },
      })
      local steel = fade({ { 0, lit("#e6ecff", hx, hy, 2.4) }, { 0.55, lit("#9aa6c8", hx, hy, 1.6) },
        { 1, "#262c4a" } }, 0, 0, 1, 0.3)
      sheet(shape("M-42 4L-45 -34Q-40 -78 2 -80Q44 -78 46 -34L42 6Q0 16 -42 4Z", steel), {
        edge = 1.6, edgeColour = rim, edgeShare = 0.9, shadow = { 3, 5, 5, 0.6 },
      })
      add(shape("M-41 -44Q0 -36 42 -44L41 -33Q0 -25 -40 -33Z", "#080a18"))
      add(line("M-4 -80V-40M-3 -30V10", "#c98a3a", 6, { stroke_linecap = "butt" }))
      add(many(6, function(i) return disc(12 + (i % 3) * 9, -14 + (i // 3) * 10 - (i % 3), 2.2, "#141830") end))
    end)
  end)
end

-- A rib carries the ceiling: courses of stone up to where the arch springs, then stones that lean on each other.
local function rib(eye, lit, half, height, z, shade, rim)
  local function spot(x, y) return table.unpack(eye(x, y, z)) end
  local lx, foot = spot(-half - 0.05, 0)
  local rx, top = spot(half + 0.05, height + 0.05)
  local inner, spring, crown = spot(half - 0.34, 0), eye(0, 1.8, z)[2], eye(0, 2.98, z)[2]
  local bend, shoulder = (spring + crown) / 2 - 20, 640 + (inner - 640) * 0.6
  local outline = path("M", lx, foot, "V", top, "H", rx, "V", foot, "H", inner, "V", spring,
    "C", inner, bend, shoulder, crown, "640", crown,
    "C", 1280 - shoulder, crown, 1280 - inner, bend, 1280 - inner, spring, "V", foot, "Z")
  sheet(shape(outline, mix("#1c1a30", "#0c1024", shade)), {
    rough = 4, edge = 2, edgeColour = rim, edgeShare = 0.6, shadow = { 0, 7, 10, 0.7 }, angle = 90,
  })
  local function shaded(colour, x, y, k) return mix(lit(colour, x, y, k), "#0c1024", shade) end
  local stones = { rough = 3, edge = 1.4, edgeColour = rim, edgeShare = 0.5, shadow = { 0, 3, 3, 0.5 } }
  inside(outline, function()
    sheet(masonry(function(a, b) return eye(-half - 0.1 + a, height - b, z) end, {
      width = 2 * half + 0.2, height = height, course = 0.34, length = 0.8, colour = "#a89a9c", lit = shaded,
      seed = math.floor(z * 10), gap = 0.016, tremble = 0.012, vary = 0.16,
    }), stones)
    -- Along the arch, seen from the spring of the right side; the left one mirrors its places, not its colours.
    local d, reach = dice(math.floor(z * 7)), 190 / z
    local function onArch(t, out)
      local u = 1 - t
      local x = u ^ 3 * inner + 3 * u * u * t * inner + 3 * u * t * t * shoulder + t ^ 3 * 640
      local y = u ^ 3 * spring + 3 * u * u * t * bend + 3 * u * t * t * crown + t ^ 3 * crown
      local dx, dy = x - 640, y - (spring + 30)
      local far = math.sqrt(dx * dx + dy * dy)
      return x + dx / far * out, y + dy / far * out
    end
    local count = 8
    sheet(many(2 * count, function(i)
      local side, k = i % 2 == 0 and 1 or -1, (i + 1) // 2
      local from, to = (k - 1) / count + 0.006, k / count - 0.006
      local q = {}
      for n, c in ipairs { { from, -2 }, { to, -2 }, { to, reach }, { from, reach } } do
        local x, y = onArch(c[1], c[2])
        q[n] = { 640 + (x - 640) * side, y }
      end
      local x, y = centre(q)
      local colour = shaded("#c3b4ae", x, y, 1.1 + d:between(-0.14, 0.14))
      return shape(straight(q), colour, { stroke = colour, stroke_width = 2, stroke_linejoin = "round" })
    end), stones)
  end)
end

-- Stones that the ceiling could spare, and a red cap that came too late.
local function rubble(eye, lit)
  local d = dice(21)
  group("rubble", 1.7, function()
    for i = 1, 26 do
      local side = i % 2 * 2 - 1
      local z = 5.6 - i * 0.09
      local x, y = table.unpack(eye(side * (2.5 - math.abs(d:near(0, 0.5))), 0, z))
      local r = d:between(16, 44) * 4 / z
      sheet(shape(straight { { x - r, y + 4 }, { x - r * 0.8, y - r * d:between(0.4, 0.8) },
        { x - r * 0.1, y - r * d:between(0.8, 1.1) }, { x + r * 0.8, y - r * d:between(0.3, 0.7) }, { x + r, y + 5 } },
        lit("#a8a2b0", x, y, d:between(1, 1.5))),
        { rough = 3, edge = 1.6, edgeColour = "#ffd9a0", edgeShare = 0.6, shadow = { 0, 6, 6, 0.6 } })
    end
    local x, y = table.unpack(eye(-1.35, 0, 3.6))
    sheet(
      shape(path("M", x - 34, y, "q8 -56 62 -62q34 6 30 30q-10 -13 -25 -8q9 18 7 44q-38 9 -74 -4Z"), "#c8283e"),
      { edge = 1.4, edgeColour = "#ffc0b0", edgeShare = 0.7, shadow = { 2, 4, 5, 0.5 } }
    )
  end)
end

-- Where it has begun to fall in, rubble lies about.
function tunnel(isDark, isFalling)
  drawing()
  local lamp, rim = isDark and "#6f8fe8" or "#ffb347", isDark and "#9fc0ff" or "#ffd9a0"
  local eye = camera { focus = 700, horizon = 330 }
  local half, height, depth = 2.7, 3.3, 7.4
  local torches = { { 296, 262 }, { 984, 262 } }
  local lit = isDark and light("#161d44", { { 640, 390, 170, lamp, 0.75 }, { 640, 850, 240, lamp, 0.7 } })
    or light("#2a2440", {
      { 296, 262, 170, lamp, 1.0 }, { 984, 262, 170, lamp, 1.0 }, { 640, 400, 120, lamp, 0.7 },
      { 640, 860, 200, "#7fa4f0", 0.6 },
    })
  local opening, x, spring, radius = roundArch(eye, 0, depth, 1.2, 2.5)

  group("beyond", 20, function()
    sheet(shape("M480 180H800V540H480Z", halo(isDark and { { 0, "#7f9fe8" }, { 0.3, "#34509c" }, { 1, "#0c1230" } }
      or { { 0, "#ffe0a0" }, { 0.3, "#e08a3a" }, { 1, "#4a2434" } }, 640, 390, 120, true)),
      { edge = 0, rough = 0, shadow = { 0, 0, 2, 0 } })
  end)
  for i = 3, 1, -1 do
    group("ring" .. i, 8 + i * 2, function()
      local z = depth + i * 2.2
      local colour = (isDark and { "#18204a", "#202c62", "#2c4080" } or { "#4a3448", "#74463e", "#a8683e" })[i]
      sheet(
        shape("M480 180H800V540H480Z" .. roundArch(eye, 0, z, 1.15, 2.4), colour, { fill_rule = "evenodd" }),
        { rough = 3, edge = 1.6, edgeColour = rim, edgeShare = 0.6, shadow = { 0, 5, 8, 0.7 } }
      )
      local far, near = eye(0, 0, z)[2], eye(0, 0, z - 2.3)[2]
      sheet(
        shape(path("M480", far, "H800V", near, "H480Z"), mix(colour, "#0c1024", 0.35)),
        { edge = 1, edgeShare = 0.3, shadow = { 0, 0, 2, 0.3 } }
      )
    end)
  end
  group("room", 3, function()
    vault {
      eye = eye,
      lit = lit,
      half = half,
      height = height,
      depth = depth,
      opening = opening,
      seed = isDark and 71 or isFalling and 83 or 60,
      rim = rim,
    }
  end)
  group("archstones", 2.95, function() archStones(x, spring, radius, lit, 3, 3) end)

  for i, z in ipairs { 5.6, 3.9 } do
    group("rib" .. i, 2.9 - i * 0.2, function() rib(eye, lit, half, height, z, i * 0.22, rim) end)
  end
  if isDark then
    -- Glow-worms keep their own hours.
    group("worms", { depth = 2.4, light = true }, function()
      dust(46, { 250, 90, 1040, 470 }, "#b8e0ff", 8, 1, 3)
      glow(640, 390, 210, lamp, 0.3)
    end)
  else
    group("brackets", 2.35, function() for _, torch in ipairs(torches) do torchHolder(torch[1], torch[2]) end end)
    for i, torch in ipairs(torches) do
      group("flame" .. i, { depth = 2.3, joint = { torch[1], torch[2] + 6 } }, function()
        torchFire(torch[1], torch[2] + 6)
      end)
    end
    group("torchlight", { depth = 2.2, light = true, scale = 0.5 }, function()
      for _, torch in ipairs(torches) do glow(torch[1], torch[2] - 20, 240, "#ff9d3c", 0.4) end
    end)
  end
  if isFalling then rubble(eye, lit) else helmet(eye, lit, isDark and -1.1 or 1.2, rim) end
  group("fog", { depth = 1.2, scale = 0.5 }, function() groundMist(isDark and 3 or 7) end)
  group("frame", { depth = -1.2, scale = 1 }, jailFrame)
end
