-- The second fork: one way is forbidden and interesting, the other is swept and has a mat.
require "regions/dungeon/vault"
drawing()

local warm, cold = "#ffb347", "#7fa4f0"
local eye = camera { focus = 760, horizon = 330 }
local depth, half, height = 6.4, 3.6, 3.5
local lit = light("#20264c", {
  { 880, 380, 170, warm, 1.1 }, { 640, 250, 120, warm, 0.7 }, { 400, 380, 150, "#b0506a", 0.45 },
  { 640, 860, 210, cold, 0.9 },
})
local leftWay, leftX, leftSpring, leftRadius = roundArch(eye, -1.75, depth, 0.98, 2.45)
local rightWay, rightX, rightSpring, rightRadius = roundArch(eye, 1.75, depth, 0.98, 2.45)

sideTunnel(
  eye,
  -1,
  depth,
  { "#3a2a4c", "#33203e", "#281830" },
  { { 0, "#7a3a4a" }, { 0.4, "#3a1c34" }, { 1, "#140c20" } },
  "#d890a0"
)
sideTunnel(
  eye,
  1,
  depth,
  { "#5f4650", "#946048", "#c88a50" },
  { { 0, "#fff0c0" }, { 0.3, "#f0b45a" }, { 0.75, "#9a5a34" }, { 1, "#3a2232" } },
  "#ffe0a8"
)
group("room", 3, function()
  vault { eye = eye, lit = lit, half = half, height = height, depth = depth, opening = leftWay .. rightWay, seed = 52 }
end)
group("archstones", 2.95, function()
  archStones(leftX, leftSpring, leftRadius, lit, 4, 15)
  archStones(rightX, rightSpring, rightRadius, lit, 4, 18)
end)

-- Planks across the way, one of them given up; the sign that forbids, and what somebody added below.
group("barrier", 2.6, function()
  for _, p in ipairs { { 300, 418, 556, 372 }, { 306, 492, 470, 520 } } do
    sheet(shape(straight { { p[1], p[2] - 17 }, { p[3], p[4] - 15 }, { p[3] + 5, p[4] + 14 },
      { p[1] - 4, p[2] + 16 } }, lit("#b08a68", p[1] + 90, p[2], 1.7))
      .. disc(p[1] + 14, p[2], 4, "#1a1220")
      .. disc(p[3] - 14, p[4], 4, "#1a1220"),
      { rough = 3, edge = 1.6, edgeColour = "#ffd9a0", edgeShare = 0.7, shadow = { 3, 7, 6, 0.6 } })
  end
  sheet(
    disc(428, 352, 50, "#f4e8cf") .. disc(428, 352, 43, "#c8283e") .. shape("M398 342H458V362H398Z", "#f4e8cf"),
    { rough = 1.5, edge = 1.8, edgeShare = 0.8, shadow = { 3, 7, 7, 0.6 } }
  )
  sheet(
    shape("M384 412L474 406L478 446L388 452Z", "#e8dcc0")
      .. line("M394 423q8 -8 14 0t14 -1t14 -1t14 0M396 437q8 -8 14 0t14 -1t12 -1", "#4a2a3a", 2.6),
    { rough = 1.5, edge = 1.2, shadow = { 2, 4, 4, 0.5 } }
  )
end)

group("lantern", { depth = 2.5, joint = { 640, 40 } }, function()
  add(line("M640 40V196", "#1a1826", 4))
  sheet(
    shape("M612 204Q640 178 668 204L674 268H606Z", "#3a2a34") .. shape("M617 212H663L667 260H613Z", "#ffd27a"),
    { rough = 1, edge = 1.6, edgeColour = "#ffe6b0", edgeShare = 0.9, shadow = { 0, 6, 8, 0.6 } }
  )
  add(flame(640, 258, 38))
end)
group("lanternlight", { depth = 2.4, light = true, scale = 0.5 }, function()
  glow(640, 236, 250, "#ff9d3c", 0.42)
  glow(rightX, 400, 220, "#ffab4c", 0.35)
end)

group("mat", 2.2, function()
  local function spot(x, z) return eye(x, 0, z) end
  sheet(shape(straight { spot(1.0, 5.9), spot(2.35, 5.9), spot(2.35, 4.9), spot(1.0, 4.9) }, "#a83044")
    .. shape(straight { spot(1.1, 5.8), spot(2.25, 5.8), spot(2.25, 5.0), spot(1.1, 5.0) }, "#d8586a"),
    { rough = 2.5, edge = 1.5, edgeColour = "#ffc0b0", edgeShare = 0.8, shadow = { 0, 4, 5, 0.6 } })
  add(line(straight { spot(1.17, 5.72), spot(2.18, 5.72), spot(2.18, 5.08), spot(1.17, 5.08) }, "#ffe6c8", 2.5,
    { opacity = 0.8 }))
end)
-- The broom of whoever lives here.
group("broom", 2.1, function()
  sheet(
    line("M1040 300L1010 520", "#a87a54", 9),
    { edge = 1.5, edgeColour = "#ffe0b0", edgeShare = 0.8, shadow = { 5, 4, 5, 0.6 } }
  )
  sheet(
    shape("M996 510L1026 514L1036 584L974 576Z", "#d9a441")
      .. many(6, function(i) return line(path("M", 998 + i * 4, 520, "L", 974 + i * 9, 576), "#7a5424", 2.4) end),
    { rough = 3, edge = 1.5, edgeColour = "#ffe6b0", edgeShare = 0.8, shadow = { 4, 5, 5, 0.6 } }
  )
  -- From a ring in the wall once round the stick, and a padlock.
  local iron = "#3a3a52"
  local links = many(9, function(i)
    local t = (i - 1) / 8
    local x, y = 1030 + t * 62, 386 - t * 26 + math.sin(t * math.pi) * 30
    local lies = i % 2 == 0
    return disc(x, y, lies and 7 or 4.5, "none", { ry = lies and 4 or 6.5, stroke = iron, stroke_width = 3 })
  end)
  sheet(disc(1098, 354, 11, "none", { stroke = iron, stroke_width = 5 })
    .. links
    .. disc(1029, 386, 11, "none", { ry = 5.5, stroke = iron, stroke_width = 4 })
    .. line("M1013 396V390Q1019 382 1025 390V396", iron, 3.5)
    .. shape("M1008 395H1030V412H1008Z", "#c8903a"),
    { rough = 0.8, edge = 1.3, edgeColour = "#ffe0b0", edgeShare = 0.85, shadow = { 4, 5, 4, 0.6 } })
end)

group("fog", { depth = 1.2, scale = 0.5 }, function() groundMist(9) end)
group("frame", { depth = -1.2, scale = 1 }, jailFrame)
