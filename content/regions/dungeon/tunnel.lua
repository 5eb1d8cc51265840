-- The tunnel behind the fork. Both ways lead through the same kind of stone: by torchlight, or by what little there is.
require "regions/dungeon/vault"

-- Somebody's helmet, and the red plume that was the pride of it.
local function helmet(eye, lit, x, rim)
  group("helmet", 1.7, function()
    local hx, hy = table.unpack(eye(x, 0, 3.9))
    soft(disc(hx, hy + 4, 60, "#03040c", { ry = 11 }), 6, 0.7)
    sheet(
      shape(path("M", hx + 6, hy - 50, "q34 -38 72 -12q-22 4 -26 18q18 0 24 14q-34 -8 -62 6Z"), "#c8283e"),
      { edge = 1.4, edgeColour = "#ffc0b0", edgeShare = 0.7, shadow = { 2, 5, 5, 0.5 } }
    )
    sheet(
      shape(
        path("M", hx - 44, hy + 2, "q-6 -58 46 -58q46 0 44 56l-22 4l-4 -26h-34l-2 28Z"),
        fade({ { 0, lit("#e6ecff", hx, hy, 2.2) }, { 1, "#262c4a" } }, 0, 0, 1, 0.5)
      ),
      { edge = 1.6, edgeColour = rim, edgeShare = 0.9, shadow = { 3, 5, 5, 0.6 } }
    )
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
      sheet(shape(straight { { x - r, y + 4 }, { x - r * 0.8, y - r * d:between(0.4, 0.8) }, { x - r * 0.1, y - r * d:between(0.8, 1.1) }, { x + r * 0.8, y - r * d:between(0.3, 0.7) }, { x + r, y + 5 } }, lit("#a8a2b0", x, y, d:between(1, 1.5))),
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
    sheet(shape("M480 180H800V540H480Z", halo(isDark and { { 0, "#7f9fe8" }, { 0.3, "#34509c" }, { 1, "#0c1230" } } or { { 0, "#ffe0a0" }, { 0.3, "#e08a3a" }, { 1, "#4a2434" } }, 640, 390, 120, true)),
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

  -- Ribs of stone carry the ceiling; each nearer one is darker.
  for i, z in ipairs { 5.6, 3.9 } do
    group("rib" .. i, 2.9 - i * 0.2, function()
      local function spot(x, y) return table.unpack(eye(x, y, z)) end
      local lx, foot = spot(-half - 0.05, 0)
      local rx, top = spot(half + 0.05, height + 0.05)
      local inner, spring, crown = spot(half - 0.34, 0), eye(0, 1.8, z)[2], eye(0, 2.98, z)[2]
      local rib = path("M", lx, foot, "V", top, "H", rx, "V", foot, "H", inner, "V", spring, "C", inner, (spring + crown) / 2 - 20, 640 + (inner - 640) * 0.6, crown, "640", crown,
        "C", 640 - (inner - 640) * 0.6, crown, 1280 - inner, (spring + crown) / 2 - 20, 1280 - inner, spring, "V", foot, "Z")
      sheet(
        shape(rib, mix(isDark and "#2c3a74" or "#6a4c50", "#0c1024", i * 0.3)),
        { rough = 5, edge = 2, edgeColour = rim, edgeShare = 0.75, shadow = { 0, 7, 10, 0.7 }, angle = 90 }
      )
    end)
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
