-- What the blade leaves in the air, and the scraps that fly from what it meets. Slashes point up from their joint; one
-- of 208 pixels is as long as one unit of the world.
require "interface"
drawing { grain = 0.1, scale = 3 }

local blue, pale = "#5fb0ff", "#e8f6ff"

-- A lens of white paper: two arcs that meet in sharp tips, the widest part a little before the middle.
local function lens(width, length, colour, share)
  return shape(path("M", 0, 0, "C", { width * 0.45, -length * 0.2 }, { width * 0.62, -length * 0.52 }, { 0, -length, },
    "C", { -width * 0.38, -length * 0.6 }, { -width * 0.5, -length * 0.24 }, { 0, 0 }, "Z"), colour,
    { opacity = share or 1 })
end

local function standing(x, draw) at(x, 500, 1, 0, 1, draw) end

group("glow", { light = true, joint = { 120, 500 } }, function()
  standing(120, function()
    soft(lens(74, 208, "#1f5fe0", 0.8), 9)
    soft(lens(40, 208, blue), 4)
  end)
end)
group("blade", { joint = { 240, 500 } }, function()
  standing(240, function()
    add(lens(21, 208, blue, 0.8))
    add(lens(15, 206, "#ffffff"))
    add(shape(
      path("M", 2, -14, "C", { 4, -60 }, { 5, -120 }, { 1, -188 }, "C", { 2.5, -120 }, { 2, -60 }, { 2, -14 }, "Z"),
      "#a8d8ff"
    ))
  end)
end)
-- While the finger draws: a thread of light that grows towards the finger.
group("aim", { joint = { 330, 500 } }, function()
  standing(330, function()
    soft(lens(16, 208, blue, 0.5), 3)
    add(lens(4.5, 208, fade({ { 0, "#ffffff", 0.95 }, { 1, "#bfe2ff", 0.35 } })))
  end)
end)
group("lightning", { light = true, joint = { 430, 500 } }, function()
  standing(430, function()
    local d, points = dice(12), {}
    for i = 0, 11 do points[#points + 1] = { i % 11 == 0 and 0 or d:between(-17, 17), -i * 19 } end
    soft(line(straight(points, true), "#2f6ad0", 16), 7)
    add(line(straight(points, true), "#8fd0ff", 5) .. line(straight(points, true), "#ffffff", 2))
    for i = 3, 10, 3 do
      local x, y = points[i][1], points[i][2]
      add(line(
        straight(
          { { x, y }, { x + d:between(-34, 34), y - d:between(4, 22) }, { x + d:between(-44, 44), y - 34 } },
          true
        ),
        "#8fd0ff",
        1.8
      ))
    end
  end)
end)

-- A press on the world: a ring of torn paper.
group("click", { joint = { 560, 420 } }, function()
  at(560, 420, 1, 0, 1, function()
    add(line("M-17 3A17 17 0 1 1 -3 17", "#fffaf0", 3.5, { opacity = 0.9 })
      .. line("M8 15A17 17 0 0 1 4 16.5", "#fffaf0", 3.5, { opacity = 0.7 }))
  end)
end)
-- No strength left: an empty bolt of dark paper.
group("tired", { joint = { 660, 420 } }, function()
  at(660, 420, 0.62, 0, 1, function()
    leaf(disc(0, 0, 46, night) .. disc(0, 0, 42, "none", { stroke = gold, stroke_width = 2.5 }))
    add(line("M6 -30L-17 6H-2L-8 30L18 -6H3Z", "#8fd0ff", 3, { stroke_dasharray = "7 6" }))
    add(line("M-29 29L29 -29", red, 6))
  end)
end)

-- Scraps, each its own way round.
local d = dice(5)
local function scrap(name, x, colour, dark, size, long)
  group(name, { joint = { x, 620 } }, function()
    at(x, 620, 1, 0, 1, function()
      local w, h = size, size * (long or 1)
      local points = {
        { -w * d:between(0.7, 1), -h * d:between(0.5, 0.9) },
        { w * d:between(0.2, 0.9), -h },
        { w, h * d:between(0.2, 0.9) },
        { -w * d:between(0.3, 0.8), h },
      }
      add(shape(straight(points), colour) .. shape(straight { points[2], points[3], points[4] }, dark))
    end)
  end)
end
scrap("chip", 40, "#fffaf0", "#d8cfc0", 7)
scrap("chip2", 80, "#fffaf0", "#c9bfae", 5, 1.4)
scrap("splinter", 130, "#d8a468", "#8a5a34", 3.4, 4)
scrap("splinter2", 170, "#b8844a", "#6a4028", 4, 2.6)
scrap("drop", 220, "#d83a50", "#8a1428", 6, 1.3)
scrap("drop2", 260, "#c8283e", "#7a1024", 4, 2)

local function star(name, x, inner, outer, r)
  group(name, { light = true, joint = { x, 620 } }, function()
    at(x, 620, 1, 0, 1, function()
      glow(0, 0, r * 1.6, outer, 0.9)
      add(shape(
        path(
          "M", 0, -r, "Q", { r * 0.08, -r * 0.08 }, { r * 0.7, 0 }, "Q", { r * 0.08, r * 0.08 }, { 0, r }, "Q",
          { -r * 0.08, r * 0.08 }, { -r * 0.7, 0 }, "Q", { -r * 0.08, -r * 0.08 }, { 0, -r }, "Z"
        ),
        inner
      ))
    end)
  end)
end
star("spark", 330, "#fff6d8", "#ffb347", 16)
star("flash", 420, "#ffffff", "#5fb0ff", 40)
-- A streak of sparks from steel: long, thin, hot.
group("ember", { light = true, joint = { 500, 620 } }, function()
  at(500, 620, 1, 0, 1, function()
    soft(lens(7, 34, "#ff8a2a"), 2)
    add(lens(3, 34, "#fff0c0"))
  end)
end)
