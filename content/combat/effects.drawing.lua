-- What fights show: the sign before a blow, the ring of a parry, lightning, shadow, and the numbers of killer vision.
require "interface"
drawing { loose = true, width = 1600, height = 900, scale = 2, grain = 0.1 }

local danger, parry, gold = "#ff4a3c", "#8fd0ff", "#ffd890"

local function star(r, waist)
  return path(
    "M", 0, -r, "Q", { waist, -waist }, { r, 0 }, "Q", { waist, waist }, { 0, r }, "Q", { -waist, waist }, { -r, 0 },
    "Q",
    { -waist, -waist }, { 0, -r }, "Z"
  )
end

-- Danger, and nothing else, looks like this. Its pale edge is for eyes that see no red on green or before a red moon.
group("marker", { joint = { 100, 100 } }, function()
  at(100, 100, 1, 0, 1, function()
    leaf(shape(star(95, 13), "#fffaf0"), { shadow = { 0, 0, 3, 0.5 } })
    add(shape(star(88, 9), danger))
    add(disc(0, 0, 30, danger) .. disc(0, 0, 23, "#fffaf0"))
    add(shape(star(20, 3), danger))
  end)
end)

-- A parry: one thin ring.
group("ring", { light = true, joint = { 300, 100 } }, function()
  at(300, 100, 1, 0, 1, function()
    soft(disc(0, 0, 80, "none", { stroke = "#2f6ad0", stroke_width = 12 }), 6)
    add(disc(0, 0, 80, "none", { stroke = parry, stroke_width = 6 }))
    add(disc(0, 0, 80, "none", { stroke = "#ffffff", stroke_width = 2 }))
  end)
end)

-- Air that is pushed away: a torn ring of pale paper.
group("wave", { joint = { 500, 100 } }, function()
  at(500, 100, 1, 0, 1, function()
    local d, outside, inside = dice(21), {}, {}
    for i = 0, 39 do
      local a, r = math.rad(i * 9), d:between(78, 90)
      outside[i + 1] = { math.cos(a) * r, math.sin(a) * r }
      inside[40 - i] = { math.cos(a) * (r - d:between(5, 13)), math.sin(a) * (r - d:between(5, 13)) }
    end
    add(shape(straight(outside) .. straight(inside), "#fffaf0", { opacity = 0.75, fill_rule = "evenodd" }))
  end)
end)

-- Sparks of a block, all to one side; the picture is one of them.
group("goldSpark", { light = true, joint = { 640, 100 } }, function()
  at(640, 100, 1, 0, 1, function()
    soft(shape("M-6 30L0 -46L6 30Z", "#ff9a3a", { opacity = 0.8 }), 4)
    add(shape("M-3 28L0 -42L3 28Z", gold))
  end)
end)

-- Lightning falls on its joint from above the picture.
local function jagged(seed, x, y, length, wide, steps)
  local d, points = dice(seed), {}
  for i = 0, steps do
    points[i + 1] = { x + (i % steps == 0 and 0 or d:between(-wide, wide)), y - length * i / steps }
  end
  return points
end
for i = 1, 2 do
  group("bolt" .. i, { light = true, scale = 1, joint = { 620 + i * 200, 840 } }, function()
    at(620 + i * 200, 840, 1, 0, 1, function()
      local way = jagged(i * 7, 0, 0, 760, 34, 15)
      soft(line(straight(way, true), "#2f6ad0", 30, { opacity = 0.8 }), 12)
      add(line(straight(way, true), parry, 11) .. line(straight(way, true), "#ffffff", 5))
      for k = 4, 12, 4 do
        local x, y = way[k][1], way[k][2]
        local side = k % 8 == 0 and 1 or -1
        local arm = { { x, y }, { x + 40 * side, y + 30 }, { x + 52 * side, y + 74 }, { x + 88 * side, y + 96 } }
        add(line(straight(arm, true), parry, 4))
      end
    end)
  end)
end

-- What runs over somebody who was struck.
group("string", { light = true, joint = { 300, 300 } }, function()
  at(300, 300, 1, 0, 1, function()
    for i = 0, 2 do
      local way = {}
      local d = dice(30 + i)
      for k = 0, 9 do way[k + 1] = { -90 + k * 20, d:between(-18, 18) + (i - 1) * 26 } end
      soft(line(straight(way, true), "#2f6ad0", 9), 4)
      add(line(straight(way, true), i == 1 and "#ffffff" or parry, 3))
    end
  end)
end)

-- The eye's missile: a scrap of night with a cold edge.
group("shadow", { joint = { 100, 300 } }, function()
  at(100, 300, 1, 0, 1, function()
    soft(disc(0, 0, 52, "#5a3ad0", { opacity = 0.7 }), 12)
    local d, points = dice(9), {}
    for i = 0, 15 do
      local a, r = math.rad(i * 22.5), i % 2 == 0 and d:between(44, 58) or d:between(28, 36)
      points[i + 1] = { math.cos(a) * r, math.sin(a) * r }
    end
    leaf(shape(straight(points), "#140a2a"))
    add(disc(0, 0, 17, "#b8a0ff") .. disc(0, 0, 12, "#ffffff"))
  end)
end)
group("shadowScrap", { joint = { 190, 300 } }, function()
  at(190, 300, 1, 0, 1, function() add(shape("M-12 -5L4 -13L13 4L-3 12Z", "#1a0c34")
    .. shape("M4 -13L13 4L-3 12Z", "#3a2468"))
  end)
end)

-- Blood on the floor, seen from where one stands: a puddle each, and what has leapt out of it.
for i, wide in ipairs { 62, 44, 30 } do
  group("splat" .. i, { joint = { 380 + i * 130, 300 } }, function()
    at(380 + i * 130, 300, 1, 0, 1, function()
      local d, points = dice(14 + i), {}
      for k = 0, 15 do
        local a, r = math.rad(k * 22.5), wide * (k % 2 == 0 and d:between(0.8, 1) or d:between(0.55, 0.72))
        points[k + 1] = { math.cos(a) * r, math.sin(a) * r * 0.26 }
      end
      add(shape(curve(points), "#8a1428") .. disc(-wide * 0.2, -2, wide * 0.34, "#b02a44", { ry = wide * 0.05 }))
      add(many(5, function()
        local size = d:between(2, 4.5)
        return disc(d:between(-60, 60), d:between(-12, 14), size, "#8a1428", { ry = size * 0.45 })
      end))
    end)
  end)
end

-- What blows leave on the picture itself: paper torn open, red underneath. One cut lies from (0, 0) along `turn`.
local function tear(x, y, length, width, turn)
  at(x, y, 1, turn, 1, function()
    local l, w = length / 2, width / 2
    leaf(shape(path("M", -l, 0, "Q", -l * 0.2, -w * 1.5, l, 0, "Q", -l * 0.1, w * 1.7, -l, 0, "Z"), "#fffaf0"))
    add(shape(
      path("M", -l * 0.86, 0, "Q", -l * 0.2, -w * 0.9, l * 0.88, 0, "Q", -l * 0.1, w, -l * 0.86, 0, "Z"),
      "#8a1428"
    ))
  end)
end
group("scratch", { joint = { 1130, 200 } }, function()
  for i = -1, 1 do tear(1130 + i * 62, 200 + i * 12, 300 - math.abs(i) * 50, 26, -66 + i * 5) end
end)
group("scar", { joint = { 1420, 200 } }, function() tear(1420, 200, 330, 54, -38) end)

-- The dark ground of the numbers.
group("plate", { joint = { 720, 500 } }, function()
  leaf(shape("M660 500L676 478H764L780 500L764 522H676Z", night), { edgeShare = 0.5 })
end)
for i = 0, 9 do
  group("digit" .. i, { joint = { 60 + i * 50, 500 } }, function()
    add(words(60 + i * 50, 514, tostring(i), 44, "#eaf6ff", { weight = 700 }))
  end)
end
group("percent", { joint = { 570, 500 } }, function() add(words(570, 510, "%", 32, "#bfe6ff", { weight = 700 })) end)
