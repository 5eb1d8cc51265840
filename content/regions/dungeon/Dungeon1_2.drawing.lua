-- The guardroom before the cells: two torches, two bowls of soup, nobody, and an arch that leads down.
require "regions/dungeon/vault"
drawing()

local warm = "#ffb347"
local eye = camera { focus = 760, horizon = 330 }
local depth, half, height = 6.6, 3.4, 3.7
local torches = { { 404, 262 }, { 876, 262 } }
local lit = light("#232a4e", {
  { 404, 250, 190, warm, 1.05 }, { 876, 250, 190, warm, 1.05 }, { 640, 800, 230, "#7fa4f0", 1.1 },
  { 640, 380, 120, "#6a4aa0", 0.35 },
})
local d = dice(12)

local opening, archX, spring, radius = roundArch(eye, 0, depth, 1.12, 2.75)

group("tunnel", 14, function()
  add(shape("M440 150H840V560H440Z", "#0a0f26"))
  sheet(
    shape(
      "M440 150H840V560H440Z",
      halo({ { 0, "#ffb85a" }, { 0.3, "#a8582c" }, { 0.75, "#2c2140" }, { 1, "#10142e" } }, 584, 372, 120, true)
    ),
    { edge = 0, rough = 0, shadow = { 0, 0, 2, 0 } }
  )
end)
for i = 3, 1, -1 do
  -- No larger than what the arch lets be seen, also of somebody who walks towards it.
  group("ring" .. i, 6.8 + i * 2, function()
    local z = depth + i * 2.4
    local hole = roundArch(eye, -0.12 * i * i, z, 1.1 - 0.04 * i, 2.6 - 0.08 * i)
    local colour = ({ "#2b3158", "#3f3552", "#7a4a3e" })[i]
    sheet(shape("M456 144H824V560H456Z" .. hole, colour, { fill_rule = "evenodd" }),
      { rough = 3, edge = 1.6, edgeColour = "#ffb870", edgeShare = 0.35 + i * 0.15, shadow = { 3, 5, 8, 0.7 },
        angle = 180 })
    local a, b = eye(-1.5, 0, z), eye(1.5, 0, z)
    sheet(
      shape(straight { a, b, eye(1.5, 0, z - 2.5), eye(-1.5, 0, z - 2.5) }, mix(colour, "#0c1024", 0.45)),
      { edge = 1, edgeShare = 0.3, shadow = { 0, 0, 2, 0.3 } }
    )
  end)
end

group("room", 3, function()
  vault { eye = eye, lit = lit, half = half, height = height, depth = depth, opening = opening, seed = 9 }
end)
group("archstones", 2.95, function() archStones(archX, spring, radius, lit, 4) end)

-- The cells of the others. One of them is in.
for side = -1, 1, 2 do
  group(side < 0 and "cellLeft" or "cellRight", 2.4, function()
    local function wall(z, y) return eye(side * half, y, z) end
    local hole = { wall(5.5, 0), wall(5.5, 2.1), wall(5.1, 2.45), wall(4.4, 2.5), wall(3.9, 2.25), wall(3.7, 0) }
    sheet(shape(straight(hole), "#070a18"), {
      rough = 2, edge = 2, edgeColour = "#ffc677", edgeShare = 0.7, shadow = { -side * 3, 2, 4, 0.5 },
    })
    sheet(many(7, function(i)
      return line(straight({ wall(5.5 - i * 0.24, 0), wall(5.5 - i * 0.24, 2.4) }, true), "#1d1a26", 5 + i * 0.8)
    end)
      .. line(straight({ wall(5.5, 0.9), wall(3.7, 0.9) }, true), "#1d1a26", 8)
        .. line(straight({ wall(5.5, 1.9), wall(3.7, 1.9) }, true), "#1d1a26", 8),
      { rough = 1.5, edge = 1.6, edgeColour = "#ffc677", edgeShare = 0.85, shadow = { -side * 4, 3, 4, 0.5 } })
  end)
end

-- He looks out between his bars.
local neighbour = eye(half, 1.3, 4.7)
group("neighbour", { depth = 2.39, joint = neighbour }, function()
  local x, y = table.unpack(neighbour)
  add(disc(x - 2, y, 4.4, "#ffe9a0", { ry = 3.4 }) .. disc(x + 11, y + 1, 5, "#ffe9a0", { ry = 3.8 }))
end)

group("brackets", 2.3, function()
  for _, torch in ipairs(torches) do torchHolder(torch[1], torch[2]) end
end)
for i, torch in ipairs(torches) do
  group("flame" .. i, { depth = 2.25, joint = { torch[1], torch[2] + 6 } }, function()
    torchFire(torch[1], torch[2] + 6)
  end)
end
group("torchlight", { depth = 2.2, light = true, scale = 0.5 }, function()
  for _, torch in ipairs(torches) do glow(torch[1], torch[2] - 20, 250, "#ff9d3c", 0.42) end
  dust(70, { 330, 180, 950, 600 }, "#ffe2b8", 5, 0.5, 2)
end)

-- The guards' washing. They left it, too; it has hung under the torch for so long that it must be dry.
group("line", { depth = 2.2, joint = { 190, 346 } }, function()
  sheet(line("M190 346Q350 412 520 370", "#c9b28a", 4.5), { edge = 1, edgeShare = 0.6, shadow = { 3, 7, 4, 0.5 } })
end)

-- A piece of it hangs at x, y by two pegs, `wide` apart.
local function hung(name, x, y, turn, wide, draw)
  group(name, 2.15, function()
    at(x, y, 1.15, turn, 1, function()
      draw(function(colour) return lit(colour, x, y + 30, 1.5) end)
      for side = -1, 1, 2 do
        sheet(
          shape(path("M", side * wide - 3, "-9h6l1 19h-8Z"), "#d9a868"),
          { rough = 0.3, edge = 0.7, shadow = { 1, 2, 2, 0.5 } }
        )
      end
    end)
  end)
end
local cloth = { rough = 1.2, edge = 1.4, edgeColour = "#ffe0b0", edgeShare = 0.7, shadow = { 4, 7, 5, 0.5 } }

hung("sock", 246, 368, 4, 9, function(paint)
  local sock = "M-14 0H14L13 42Q16 52 32 57Q40 68 27 73H-1Q-16 70 -14 54Z"
  sheet(shape(sock, paint("#e8dcc0")), cloth)
  inside(sock, function()
    for i = 0, 3 do add(line(path("M-20", 9 + i * 15, "H40"), paint("#4a78b8"), 6.5)) end
  end)
end)
hung("drawers", 318, 383, 3, 25, function(paint)
  sheet(shape("M-32 0H32L37 70L9 72L2 30H-2L-9 72L-37 70Z", paint("#f2e6cf")), cloth)
  for _, spot in ipairs { { -20, 16 }, { 17, 13 }, { -23, 46 }, { 24, 44 }, { 0, 20 } } do
    local x, y = spot[1], spot[2]
    add(shape(path("M", x, y + 6, "q-10 -8 -5 -12q4 -2 5 3q1 -5 5 -3q5 4 -5 12Z"), "#d8485a"))
  end
end)
hung("vest", 396, 388, -2, 19, function(paint)
  sheet(
    shape("M-27 0L-14 2Q0 18 14 2L27 0L34 22L23 27L25 70Q0 76 -25 70L-23 27L-34 22Z", paint("#b9c2da")),
    cloth
  )
  add(line("M-8 36V54M0 36V54M8 36V54", "#4a5578", 3.5))  -- whose it is
end)
hung("otherSock", 464, 382, -6, 9, function(paint)
  sheet(shape("M-14 0H14L13 42Q16 52 32 57Q40 68 27 73H-1Q-16 70 -14 54Z", paint("#c8566a")), cloth)
  add(disc(27, 64, 6, "#2c2140", { ry = 4.5 }))  -- somebody's toe
end)

-- The guards' table: soup for two, a hand of cards, a red scarf. They left in a hurry too.
group("table", 1.6, function()
  soft(shape(straight { eye(1.35, 0, 4.5), eye(3, 0, 4.5), eye(3, 0, 3), eye(1.35, 0, 3) }, "#03040c"), 12, 0.75)
  local function top(x, z) return eye(x, 0.78, z) end
  for _, leg in ipairs { { 1.5, 4.3 }, { 2.75, 3.35 }, { 1.5, 3.35 } } do
    local a, b = top(leg[1], leg[2]), eye(leg[1], 0, leg[2])
    sheet(
      shape(path("M", a[1] - 9, a[2], "h20L", b[1] + 7, b[2], "h-13Z"), "#2c1f2a"),
      { edge = 1.3, edgeColour = warm, edgeShare = 0.6 }
    )
  end
  sheet(many(4, function(i)
    local z = 4.45 - i * 0.29
    local q = { top(1.35, z + 0.28), top(2.95, z + 0.28), top(2.95, z), top(1.35, z) }
    local x, y = centre(q)
    return shape(straight(q), lit("#a87a54", x, y, d:between(1.15, 1.4)))
  end)
    .. shape(straight { top(1.35, 3.29), top(2.95, 3.29), eye(2.95, 0.68, 3.29), eye(1.35, 0.68, 3.29) }, "#3a2630"),
    { edge = 1.5, edgeColour = "#ffd9a0", edgeShare = 0.7, shadow = { -4, 9, 8, 0.6 } })
  for _, spot in ipairs { { 1.75, 4.05 }, { 2.45, 3.8 } } do
    local x, y = table.unpack(top(spot[1], spot[2]))
    sheet(
      shape(path("M", x - 27, y - 17, "q27 11 54 0q-5 23 -27 23q-22 0 -27 -23Z"), lit("#d9a884", x, y, 1.4))
        .. disc(x, y - 17, 27, "#5a2c22", { ry = 6.5 }),
      { rough = 1, edge = 1.3, edgeColour = warm, edgeShare = 0.8, shadow = { -4, 3, 4, 0.5 } }
    )
  end
  sheet(many(4, function(i)
    local a = top(1.62 + i * 0.09, 3.62)
    return shape(path("M", a[1], a[2], "l17 -3l7 11l-18 3Z"), i == 4 and "#d8485a" or "#f4e8cf")
  end), { rough = 0.6, edge = 0.8, shadow = { -1, 2, 2, 0.5 } })
  local a = top(2.02, 3.3)
  sheet(
    shape(
      path("M", a[1], a[2] - 12, "l62 -2l8 18l-6 84l-16 -10l-14 16l-15 -13l-13 9Z"),
      fade { { 0, "#e04a5a" }, { 0.5, "#a81e38" }, { 1, "#4a0a24" } }
    ),
    { edge = 1.4, edgeColour = "#ffc0b0", edgeShare = 0.7, shadow = { -4, 6, 6, 0.5 } }
  )
end)

group("stool", 1.5, function()
  local x, y = table.unpack(eye(-1.55, 0, 3.9))
  soft(disc(x, y + 6, 74, "#03040c", { ry = 13 }), 7, 0.7)
  -- It fell over when somebody left.
  sheet(
    line(
      path(
        "M", x - 26, y - 50, "L", x - 74, y - 62, "M", x - 24, y - 8, "L", x - 80, y - 2, "M", x - 22, y - 30, "L",
        x - 84, y - 34
      ),
      "#5a3f38",
      10
    ),
    { edge = 1.3, edgeColour = warm, edgeShare = 0.7, shadow = { 3, 6, 5, 0.5 } }
  )
  sheet(
    disc(x - 10, y - 30, 17, lit("#a87a54", x, y, 1.5), { ry = 38 }),
    { edge = 1.6, edgeColour = "#ffd9a0", edgeShare = 0.8, shadow = { 4, 6, 5, 0.5 } }
  )
end)

group("fog", { depth = 1.2, scale = 0.5 }, function() groundMist(12) end)
group("frame", { depth = -1.2, scale = 1 }, jailFrame)
