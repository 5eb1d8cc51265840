-- The fork in the tunnels: torches to the left, breath to the right, and between them a fire that nobody keeps.
require "regions/dungeon/vault"
drawing()

local warm, cold = "#ffb347", "#7fa4f0"
local eye = camera { focus = 760, horizon = 330 }
local depth, half, height = 6.4, 3.6, 3.5
local fireX, fireY = table.unpack(eye(-1.02, 0, 4))
local lit = light("#1e2548", {
  { 395, 400, 150, warm, 1.15 }, { fireX, 600, 150, "#ff8a3a", 0.8 }, { 900, 360, 170, cold, 0.5 },
  { 640, 860, 200, cold, 0.9 },
})
local leftWay, leftX, leftSpring, leftRadius = roundArch(eye, -1.75, depth, 0.98, 2.45)
local rightWay, rightX, rightSpring, rightRadius = roundArch(eye, 1.75, depth, 0.98, 2.45)

sideTunnel(
  eye,
  -1,
  depth,
  { "#5a3c48", "#8a5240", "#c07a44" },
  { { 0, "#ffe0a0" }, { 0.25, "#f0a04a" }, { 0.7, "#8a4a2a" }, { 1, "#3a2232" } },
  "#ffce8a"
)
sideTunnel(
  eye,
  1,
  depth,
  { "#1b2450", "#141b40", "#0e1430" },
  { { 0, "#223066" }, { 0.4, "#141c42" }, { 1, "#070a1a" } },
  "#7f9ad8"
)

-- Something down there breathes. One sees the breath, and that it has an owner.
group("eyes", { depth = 7, joint = { 883, 402 } }, function()
  glow(884, 402, 34, "#ffd86a", 0.35)
  add(disc(872, 402, 4.6, "#ffe9a0", { ry = 3 }) .. disc(893, 403, 5.2, "#ffe9a0", { ry = 3.4 }))
end)
group("breath", { depth = 6.5, scale = 0.5, joint = { 880, 440 } }, function()
  for i = 0, 4 do soft(disc(830 + i * 25, 448 - i % 2 * 12, 34, "#a8bcf0", { ry = 17 }), 13, 0.32) end
end)

group("room", 3, function()
  vault { eye = eye, lit = lit, half = half, height = height, depth = depth, opening = leftWay .. rightWay, seed = 40 }
end)
group("archstones", 2.95, function()
  archStones(leftX, leftSpring, leftRadius, lit, 4, 5)
  archStones(rightX, rightSpring, rightRadius, lit, 4, 8)
end)
group("torchlight", { depth = 2.9, light = true, scale = 0.5 }, function() glow(leftX, 400, 230, "#ff9d3c", 0.4) end)

-- A signpost that has made up its mind both ways.
group("signpost", 2.5, function()
  local x, y = table.unpack(eye(0, 0, 6))
  soft(disc(x, y + 2, 52, "#03040c", { ry = 8 }), 6, 0.7)
  sheet(
    shape(path("M", x - 8, y + 4, "L", x - 6, y - 244, "l13 -3L", x + 9, y + 5, "Z"), "#6a4a44"),
    { edge = 1.5, edgeColour = warm, edgeShare = 0.8, shadow = { 5, 4, 5, 0.6 }, angle = 180 }
  )
  sheet(
    shape(
      path(
        "M", x + 48, y - 222, "L", x - 42, y - 228, "L", x - 68, y - 208, "L", x - 44, y - 186, "L", x + 46, y - 184,
        "Z"
      ),
      "#c8384a"
    ),
    { edge = 1.6, edgeColour = "#ffc0b0", edgeShare = 0.8, shadow = { 2, 6, 5, 0.6 } }
  )
  sheet(
    shape(
      path(
        "M", x - 44, y - 168, "L", x + 40, y - 158, "L", x + 64, y - 134, "L", x + 36, y - 118, "L", x - 46, y - 130,
        "Z"
      ),
      lit("#d0a070", x, y - 150, 1.9)
    ),
    { edge = 1.6, edgeColour = "#ffe0b0", edgeShare = 0.7, shadow = { 2, 6, 5, 0.6 } }
  )
  -- A sun for those who like to see, an eye for those who like to be seen.
  local sunX, sunY, eyeX, eyeY = x - 6, y - 206, x + 4, y - 144
  add(disc(sunX, sunY, 8, "#ffe0a0") .. many(8, function(i)
    local a = i * math.pi / 4
    return line(path("M", sunX + math.cos(a) * 11, sunY + math.sin(a) * 11,
      "L", sunX + math.cos(a) * 16, sunY + math.sin(a) * 16), "#ffe0a0", 2.6)
  end))
  add(shape(
    path("M", eyeX - 20, eyeY, "Q", eyeX, eyeY - 17, eyeX + 20, eyeY, "Q", eyeX, eyeY + 15, eyeX - 20, eyeY, "Z"),
    "#f4e8cf"
  )
    .. disc(eyeX, eyeY - 1, 7, "#2a3060")
    .. disc(eyeX, eyeY - 1, 3, "#080a18"))
end)

group("firelight", { depth = 1.9, light = true, scale = 0.5 }, function()
  glow(fireX, fireY - 40, 330, "#ff8a2e", 0.62)
  glow(fireX, fireY + 10, 200, "#ffb35a", 0.4, 60)
end)
group("hearth", 1.8, function()
  soft(disc(fireX, fireY + 12, 130, "#03040c", { ry = 22 }), 9, 0.7)
  local d = dice(6)
  sheet(many(9, function(i)
    local a = math.pi * (i - 1) / 8
    local x, y, r = fireX - math.cos(a) * 92, fireY - 2 + math.sin(a) * 17, d:between(15, 22)
    return shape(
      curve {
        { x - r, y + 3 }, { x - r * 0.6, y - r * 0.75 }, { x + r * 0.4, y - r * 0.85 }, { x + r, y },
        { x + r * 0.5, y + r * 0.5 }, { x - r * 0.6, y + r * 0.5 },
      },
      lit("#a9a4b4", x, y, d:between(0.9, 1.25))
    )
  end), { edge = 1.5, edgeColour = "#ffc677", edgeShare = 0.8, shadow = { 0, 5, 5, 0.6 } })
  sheet(
    line(
      path(
        "M", fireX - 62, fireY - 2, "L", fireX + 44, fireY - 26, "M", fireX + 64, fireY - 2, "L", fireX - 42,
        fireY - 28, "M", fireX - 8, fireY + 6, "L", fireX + 10, fireY - 34
      ),
      "#3a2630",
      15
    ),
    { edge = 1.5, edgeColour = "#ff9a4a", edgeShare = 0.9, shadow = { 0, 3, 4, 0.5 } }
  )
  add(many(14, function()
    return disc(
      fireX + d:near(0, 26), fireY - 8 + d:near(0, 6), d:between(2, 5), d:pick { "#ff6a2a", "#ffb04a", "#c8283e" },
      { ry = 2 }
    )
  end))
end)
group("fireCore", { depth = 1.75, joint = { fireX, fireY - 10 } }, function()
  local function tongue(x, h, w, colour)
    return shape(
      path(
        "M", x - w, fireY - 10, "C", x - w * 1.5, fireY - h * 0.45, x - w * 0.1, fireY - h * 0.6, x + w * 0.1,
        fireY - h, "C", x + w * 0.6, fireY - h * 0.6, x + w * 1.6, fireY - h * 0.4, x + w, fireY - 10, "Z"
      ),
      colour
    )
  end
  sheet(
    tongue(fireX - 24, 92, 20, "#d8482a")
      .. tongue(fireX + 26, 106, 20, "#d8482a")
      .. tongue(fireX, 142, 28, "#e8642a"),
    { rough = 1.5, edge = 1.2, shadow = { 0, 0, 4, 0.2 } }
  )
  sheet(
    tongue(fireX - 12, 74, 14, "#ffa03a") .. tongue(fireX + 12, 90, 15, "#ffa03a"),
    { rough = 1, edge = 1, shadow = { 0, 0, 3, 0.2 } }
  )
  add(flame(fireX + 2, fireY - 8, 56))
end)

group("fog", { depth = 1.2, scale = 0.5 }, function() groundMist(4) end)
group("frame", { depth = -1.2, scale = 1 }, jailFrame)
