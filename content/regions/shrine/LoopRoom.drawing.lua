-- One room of the corridor that has no end, in flat pieces: the game stands them up, walks them past and takes them
-- apart. A hundred pixels are one unit of the stage. A room is 685 deep, 520 wide and 340 high.
require "regions/shrine/paperRoom"
require "woods"
drawing { loose = true, width = 2600, height = 2840, scale = 1.6, grain = 0.25 }

local depth = 3.2355
local deep, wide, high, lintel, panel = 685, 520, 340, 262, 113
local night = "#1a0a12"
local soft1 = { rough = 1.2, edge = 0.9, edgeColour = "#ffb070", edgeShare = 0.45, shadow = { 0, 1, 2, 0.5 } }
local function like(more) return setmetatable(more or {}, { __index = soft1 }) end

-- ---------------------------------------------------------------- floor and ceiling, each in two halves

local function boards(x0, y0, across, colour, seed)
  local d, all, count = dice(seed), "", math.floor(across / 64)
  for i = 0, count - 1 do
    local y, x, w = y0, x0 + i * across / count, across / count - 1.6
    while y < y0 + deep / 2 - 1 do
      local long = math.min(d:between(110, 250), y0 + deep / 2 - y)
      if y0 + deep / 2 - y - long < 50 then long = y0 + deep / 2 - y end
      all = all
        .. shape(path("M", x, y, "h", w, "v", long - 1.4, "h", -w, "Z"),
          mix(colour, d:pick { "#2a1018", "#a85a34" }, d:between(0, 0.3)))
      y = y + long
    end
  end
  return all
end

-- The rooms in which the corridor turns are as wide as they are deep.
local function half(name, x, y, across, isNear, seed)
  local area = path("M", x, y, "h", across, "v", deep / 2, "h", -across, "Z")
  group(name, { depth = depth, joint = { x + across / 2, y + deep / 4 } }, function()
    add(shape(area, night))
    sheet(boards(x, y, across, "#6a3624", seed), like { edgeShare = 0.3 })
    -- Light from the lamp in the middle, and what the paper at both sides lets fall.
    inside(area, function()
      glow(x + across / 2, y + (isNear and 0 or deep / 2), 330, "#ffa050", 0.6)
      for side = 0, 1 do
        shine(
          shape(
            path(
              "M", x + side * across, y + 12, "h", side == 0 and 130 or -130, "v", deep / 2 - 24,
              "h", side == 0 and -130 or 130, "Z"
            ),
            fade({ { 0, "#ff9a50", 0.4 }, { 1, "#ff9a50", 0 } }, side, 0, 1 - side, 0)
          ),
          5
        )
      end
    end)
  end)
end
local function ceiling(name, x, y, across, seed)
  group(name, { depth = depth, scale = 1.2, joint = { x + across / 2, y + deep / 4 } }, function()
    add(shape(path("M", x, y, "h", across, "v", deep / 2, "h", -across, "Z"), night))
    sheet(boards(x, y, across, "#3a1c1c", seed), like { edgeShare = 0.25 })
    sheet(many(2, function(k)
      return shape(path("M", x, y + k * 114 - 16, "h", across, "v22h", -across, "Z"), "#7a3626")
    end),
      like { shadow = { 0, 7, 7, 0.6 } })
  end)
end
half("floor1", 40, 40, wide, true, 7)
half("floor2", 600, 40, wide, false, 8)
ceiling("top1", 1160, 40, wide, 17)
ceiling("top2", 1720, 40, wide, 18)
half("cornerFloor1", 800, 2080, deep, true, 9)
half("cornerFloor2", 1520, 2080, deep, false, 10)
ceiling("cornerTop1", 800, 2460, deep, 19)
ceiling("cornerTop2", 1520, 2460, deep, 20)

-- -------------------------------------------------- a side wall: paper with light behind it, and what stands before it

-- The right wall is the left one, seen in a mirror. Between paper and lattice there is room for one of the company.
local wallX, wallY, foot = 40, 440, 84
local function wallPaper(name, y, glow)
  group(name, { depth = depth, scale = 1.3, joint = { wallX + deep / 2, y + high } }, function()
    add(shape(path("M", wallX, y, "h", deep, "v", high, "h", -deep, "Z"), mix("#8a5a44", night, 1 - glow * 0.6)))
    for bay = 0, 2 do
      local x, w = wallX + 8 + bay * 226, 217
      add(shape(path("M", x, y + high - lintel, "h", w, "v", lintel - foot, "h", -w, "Z"),
        halo({ { 0, ramp({ "#1c0c16", "#a04a20", "#ffc468", "#fff2c4" }, glow * (bay == 1 and 1 or 0.9)) },
          { 1, ramp({ "#10070e", "#6a2816", "#d8702e", "#f8a04a" }, glow) } }, x + w / 2, y + high - 170, 190, true)))
    end
  end)
end
wallPaper("wallPaper", wallY, 0.96)
-- The room in which nobody has lit the lamp.
wallPaper("wallUnlit", wallY + 370, 0.1)

-- ---------------------------------------------------------------- who is on his way to supper

-- Shadows behind the paper of the left wall. Everybody looks ahead, until he doesn't: `head3Back` takes the place of
-- `head3`. They hang on the foot of the wall like the paper itself, in its far bay, where one sees them longest.
for i, kind in ipairs { "monk", "mother", "girl", "father", "cook", "you" } do
  local who, size = company[kind], i == 3 and 2.5 or 1.95
  local x, y = 900 + (i - 1) * 280, 1430
  local on, head = { x - 226, y + 40 }, { x + who.neck[1] * size, y + who.neck[2] * size }
  group("guest" .. i, { depth = depth, scale = 1.3, joint = on }, function()
    at(x, y, size, 0, 1, function() soft(who.body, 0.8, 0.92) end)
  end)
  for side = 1, -1, -2 do
    local name = "head" .. i .. (side < 0 and "Back" or "")
    group(name, { depth = depth, scale = 1.3, joint = on, instead = side < 0 and "head" .. i or nil }, function()
      at(head[1], head[2], size, 0, side, function() soft(who.head, 0.8, 0.92) end)
    end)
  end
end

-- In the paper of the unlit room: a hole as wide as a finger. Later somebody puts his eye to it.
group("fingerHole", { depth = depth, scale = 2, joint = { 800, 1520 + 137 } }, function()
  add(shape("M833 1511Q842 1506 849 1514Q852 1526 842 1531Q831 1529 831 1520Z", "#fff4c8"))
  glow(840, 1520, 60, "#ffc060", 0.8)
end)
group("eyeInTheHole", { depth = depth, scale = 2, joint = { 900, 1520 + 137 }, instead = "fingerHole" }, function()
  add(shape("M933 1511Q942 1506 949 1514Q952 1526 942 1531Q931 1529 931 1520Z", "#2a1020")
    .. shape("M932 1520Q940 1512 949 1519Q941 1527 932 1520Z", "#f4e8d0") .. disc(941, 1519, 3.4, "#160610"))
end)

group("wallLattice", { depth = depth, scale = 1.5, joint = { wallX + deep / 2, wallY + 740 + high } }, function()
  local y = wallY + 740
  local lit = light("#74504a", { { wallX + deep / 2, y + 120, 260, "#ffc080", 0.7 } })
  -- Plaster, with the air holes of a swallow's wave.
  sheet(shape(path("M", wallX, y, "h", deep, "v", high - lintel - 10, "h", -deep, "Z"),
    lit("#5a3630", wallX + deep / 2, y + 30)),
    like { edgeShare = 0.2 })
  add(many(3, function(i)
    local x = wallX + 121 + (i - 1) * 226
    return line(path("M", x - 44, y + 42, "q22 -26 44 -4q22 22 44 -4"), night, 6, { opacity = 0.7 })
  end))
  local bars = ""
  for bay = 0, 2 do
    local x, w, top = wallX + 8 + bay * 226, 217, y + high - lintel
    for door = 0, 1 do
      local a, b = x + door * w / 2, w / 2
      for k = 1, 3 do bars = bars .. line(path("M", a + k * b / 4, top, "v", lintel - foot), "#3a1820", 2.6) end
      for k = 1, 4 do bars = bars .. line(path("M", a, top + k * (lintel - foot) / 5, "h", b), "#3a1820", 2.6) end
      bars = bars
        .. shape(path("M", a, y + high - foot, "h", b, "v", foot - 8, "h", -b, "Z"), lit("#5a2a22", a, y + high, 0.75))
        .. shape(path("M", a, top, "h", b, "v", lintel - 8, "h", -b, "Z")
          .. path("M", a + 5, top + 5, "v", lintel - 18, "h", b - 10, "v", 18 - lintel, "Z"), "#4a2024",
          { fill_rule = "evenodd" })
    end
  end
  sheet(bars, like { edgeShare = 0.55, shadow = { 2, 3, 3, 0.45 } })
  -- Posts and beams.
  sheet(many(4, function(i) return shape(path("M", wallX - 7 + (i - 1) * 226, y, "h14V", y + high, "h-14Z"),
    lit("#6a2e22", wallX + (i - 1) * 226, y + 160)) end)
    .. shape(path("M", wallX, y + high - lintel - 16, "h", deep, "v16h", -deep, "Z"),
      lit("#7a3626", wallX + deep / 2, y + 60))
    .. shape(path("M", wallX, y + high - 10, "h", deep, "v10h", -deep, "Z"), "#5a2420"),
    like { edge = 1.2, edgeShare = 0.6, shadow = { 3, 5, 5, 0.5 } })
end)

-- ---------------------------------------------------------------- the front, with its four doors

-- A frame for four doors, `across` wide.
local function doorway(name, x, y, across)
  group(name, { depth = depth, scale = 2, joint = { x + across / 2, y + high } }, function()
    local gap = (across - 4 * panel) / 2
    local lit = light("#7c5648", { { x + across / 2, y + 60, 240, "#ffc080", 0.75 } })
    -- Over the lintel: a wave for each who has gone under it.
    sheet(shape(path("M", x, y, "h", across, "v", high - lintel, "h", -across, "Z"),
      lit("#5a342c", x + across / 2, y + 40)),
      like { edgeShare = 0.2 })
    add(many(math.floor(across / 80), function(i)
      local a = x + 44 + (i - 1) * 76
      return line(path("M", a, y + 50, "q10 -28 28 -18q16 12 2 22M", a + 26, y + 54, "q14 -14 26 -4"), night, 5,
        { opacity = 0.75 })
    end))
    local post = math.min(gap, 34)
    if gap > post then
      sheet(shape(path("M", x, y, "h", gap, "v", high, "h", -gap, "ZM", x + across - gap, y, "h", gap, "v", high,
        "h", -gap, "Z"),
        lit("#8a5a46", x + across / 2, y + 130)), like { edgeShare = 0.2 })
    end
    sheet(many(4, function(i)
      local left = ({ x, x + gap - post, x + across - gap, x + across - post })[i]
      return shape(path("M", left, y, "h", post, "v", high, "h", -post, "Z"), lit("#6e2e22", x + across / 2, y + 130))
    end)
      .. shape(path("M", x, y + high - lintel - 18, "h", across, "v18h", -across, "Z"),
        lit("#843a28", x + across / 2, y + 70))
      .. shape(path("M", x, y, "h", across, "v12h", -across, "Z"), "#5a2420"),
      like { edge = 1.4, edgeShare = 0.75, shadow = { 3, 6, 6, 0.55 } })
  end)
end
doorway("front", 800, 440, wide)
doorway("cornerFront", 40, 2080, deep)
for i = 1, 4 do
  local x, y = 800 + (i - 1) * 150 + panel / 2, 1100
  group("door" .. i, { depth = depth, scale = 2, joint = { x, y } }, function()
    paperDoor { x = x, y = y, width = panel - 1, height = lintel, glow = i % 3 == 1 and 0.84 or 0.95, columns = 3,
      rows = 5, base = 0.3 }
    -- The two in the middle have a hollow for your fingers. They have never needed it.
    if i == 2 or i == 3 then
      sheet(disc(x + (i == 2 and 42 or -42), y - 118, 4.6, night, { ry = 9 }), like { shadow = { 1, 1, 1, 0.4 } })
    end
  end)
end

-- -------------------------------------------------------- the lamp: its stick, its body, and the foot that falls first

group("stick", { depth = depth, scale = 2, joint = { 1480, 760 } }, function()
  sheet(line("M1480 760V822M1468 764H1492", "#5a2a20", 4), like {})
end)
group("lamp", { depth = depth, scale = 2, joint = { 1480, 830 } }, function()
  local body = "M1458 836Q1434 862 1438 890Q1442 914 1458 924H1502Q1518 914 1522 890Q1526 862 1502 836Z"
  sheet(shape(body, halo { { 0, "#fffad8" }, { 0.5, "#ffb850" }, { 1, "#e0602e" } }), like { edgeShare = 0.8 })
  add(many(5, function(i)
    local y = 838 + i * 14
    return line(
      path("M", 1442 + math.abs(i - 3) * 4, y, "q", 38 - math.abs(i - 3) * 4, 7, 76 - math.abs(i - 3) * 8, 0),
      "#c84a24", 1.8,
      { opacity = 0.7 }
    )
  end))
  sheet(shape("M1456 828H1504V838H1456Z", night), like {})
end)
group("lampBottom", { depth = depth, scale = 2, joint = { 1480, 926 } }, function()
  sheet(shape("M1456 922H1504L1500 934H1460Z", night)
    .. line("M1480 934V952", "#d3283a", 4)
    .. disc(1480, 956, 5, "#d3283a")
    .. shape("M1476 960H1484L1488 984H1472Z", "#d3283a"), like {})
end)
group("lampLight", { depth = depth, scale = 0.6, light = true, grain = 0, joint = { 1700, 900 } }, function()
  glow(1700, 900, 190, "#ff9a40", 0.75)
end)

-- ---------------------------------------------------------------- what lies on the boards

group("drops", { depth = depth, scale = 1.5, joint = { 300, 1600 + deep / 4 } }, function()
  local d = dice(8)
  add(many(5, function(i)
    local x, y, r = 300 + d:between(-46, 46), 1600 + i * 62 - 20, d:between(4, 9)
    return disc(x, y, r, "#a8142a", { ry = r * 1.3 })
      .. disc(x + d:between(-16, 16), y + d:between(8, 18), r * 0.36, "#a8142a")
      .. disc(x - r * 0.3, y - r * 0.4, r * 0.24, "#ff8a7a")
  end))
end)
group("prints", { depth = depth, scale = 1.5, joint = { 620, 1600 + deep / 4 } }, function()
  add(many(4, function(i)
    local x, y = 620 + (i % 2 == 0 and 30 or -30), 1940 - i * 76
    local side = i % 2 == 0 and 1 or -1
    return shape(path("M", x - 9, y + 18, "Q", x - 13, y + 30, x, y + 31, "Q", x + 12, y + 30, x + 9, y + 16,
      "Q", x + 6, y + 2, x + 12, y - 12,
      "Q", x + 10, y - 24, x - 2, y - 23, "Q", x - 14, y - 20, x - 12, y - 8, "Q", x - 8, y + 6, x - 9, y + 18, "Z"),
      "#3a1418", { opacity = 0.62 })
      .. many(5, function(k)
        return disc(x - 1 + side * (k - 3) * 4.8, y - 29 - 2.4 * math.sin(k * 0.7), k == 1 and 4.4 or 3.4 - k * 0.2,
          "#3a1418", { opacity = 0.62 })
      end) .. disc(x - 3, y - 8, 2.4, "#ffd8a0", { ry = 6, opacity = 0.4 })
  end))
end)

-- The picture that hangs in every room at the end: this corridor, and somebody who runs away in it.
group("picture", { depth = depth, scale = 2, joint = { 1800, 1560 } }, function()
  local x, y = 1800, 1680
  sheet(line(path("M", x - 44, 1584, "L", x, 1556, "L", x + 44, 1584), "#d3283a", 2.4), like {})
  sheet(shape(path("M", x - 74, 1584, "h148v206h-148Z"), "#e8c890"),
    like { edge = 1.3, edgeShare = 0.8, shadow = { 4, 7, 6, 0.5 } })
  sheet(line(path("M", x - 84, 1584, "h168M", x - 84, 1790, "h168"), "#4a1c1c", 9, { stroke_linecap = "butt" }),
    like { edgeShare = 0.7 })
  add(shape(path("M", x - 62, 1600, "h124v166h-124Z"), "#5a2420"))
  for i = 0, 5 do
    local k = 0.7 ^ i
    local w, h, cy = 124 * k, 166 * k, y + 14 * (1 - k)
    sheet(shape(path("M", x - w / 2, cy - h / 2, "h", w, "v", h, "h", -w, "Z"), mix("#8a3a28", "#ffe8b0", i / 5)),
      like { edge = 0.8, shadow = { 0, 1, 3, 0.5 } })
  end
  -- He looks over his shoulder, at whoever looks at the picture.
  at(x, 1760, 0.86, 0, 1, function() add(guest("you", -1)) end)
end)

-- ---------------------------------------------------------------- those who stand on your side of it

-- In white, with a slip of paper before the face; seen from behind, and when they have turned round.
local pale = sheets { rough = 0.8, edge = 1.6, edgeColour = "#ffd8a8", edgeShare = 0.9, shadow = { 5, 6, 7, 0.5 } }
for i, who in ipairs { { "Woman", 1 }, { "Man", 1.06 }, { "Child", 0.66 } } do
  for j, side in ipairs { "Back", "Front" } do
    local x, y = 860 + (i - 1) * 260 + (j - 1) * 130, 1800
    group("ghost" .. who[1] .. side, { depth = depth, scale = 1.6, joint = { x, y } }, function()
      at(x, y, 1.7 * who[2], 0, 1, function()
        pale(shape("M-17 0Q-20 -30 -19 -52Q-18 -72 -6 -77H6Q18 -72 19 -52Q20 -30 17 0Q0 4 -17 0Z",
          fade { { 0, "#fff4e0" }, { 0.6, "#e8cfae" }, { 1, "#a8785c" } }))
        add(line("M-11 -64Q-16 -34 -13 -3M11 -64Q16 -34 13 -3M0 -50V0", "#b88a68", 1, { opacity = 0.7 }))
        pale(shape("M-18.6 -46H18.6V-39H-18.6Z", i == 3 and "#d3283a" or "#c8a078"))
        if j == 1 then
          pale(disc(0, -87, 9.4, "#1a0c16", { ry = 11.4 })
            .. shape("M-9 -90Q-12 -58 -8 -40Q0 -34 8 -40Q12 -58 9 -90Z", "#1a0c16"))
          add(line("M-4 -82Q-6 -58 -4 -40M3 -82Q5 -60 4 -40", "#6a3a44", 0.8) .. line("M-7 -62H7", "#d3283a", 2))
        else
          pale(disc(0, -87, 9.4, "#1a0c16", { ry = 11.4 })
            .. shape("M-9 -90Q-13 -66 -10 -52L-5 -56V-84H5V-56L10 -52Q13 -66 9 -90Z", "#1a0c16"))
          pale(shape("M-7 -95H7L8 -66H-8Z", "#fffaf0"))
          add(line("M3.6 -86Q-5 -89 -5 -81.6Q-4.6 -75 1.6 -76Q6 -78 4.4 -83.6", "#160610", 1.7)
            .. line("M0 -84V-80", "#160610", 1.3))
        end
      end)
    end)
  end
end
