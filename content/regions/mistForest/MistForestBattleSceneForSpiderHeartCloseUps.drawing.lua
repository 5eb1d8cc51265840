-- The board that says how much time has passed, on two threads. A fight goes on behind it, and that leaves holes.
require "regions/mistForest/silk"
drawing { grain = 0.25 }

local night, paper = "#22383f", "#f6efdc"
local board = sheets { rough = 4, edge = 2, edgeColour = "#fffbe8", edgeShare = 0.8, shadow = { 10, 18, 20, 0.6 },
  shadowColour = "#060d10" }
local fine = sheets { rough = 0.6, edge = 1, edgeColour = "#fffbe8", edgeShare = 0.6, shadow = { 1, 2, 2, 0.5 },
  shadowColour = "#060d10" }

for name, x in pairs { threadLeft = 330, threadRight = 950 } do
  group(name, { hidden = true, joint = { x, -20 } }, function()
    fine(line(path("M", x, -60, "Q", x + 3, 60, x, 176), "#f6fbf2", 4))
    fine(disc(x, 182, 8, "#f6fbf2"))
  end)
end
group("aFewMomentsLater", { hidden = true, joint = { 950, 182 } }, function()
  board(shape("M262 160L640 152L1020 162L1026 360L1016 556L640 566L264 554L256 360Z", paper))
  fine(shape("M284 182L640 175L998 184L1003 360L995 534L640 543L286 532L279 360Z",
    fade { { 0, "#2f4c52" }, { 1, night } }), { rough = 2 })
  add(line("M304 202L640 196L979 204L983 360L976 514L640 522L306 512L300 360Z", paper, 3, { opacity = 0.8 })
    .. line("M314 213L640 207L969 214L973 360L966 503L640 511L316 501L310 360Z", paper, 1.4, { opacity = 0.6 }))
  -- In each corner somebody has been at home for a while.
  for i, c in ipairs { { 306, 204, 1, 1 }, { 977, 206, -1, 1 }, { 308, 510, 1, -1 }, { 974, 512, -1, -1 } } do
    local x, y, sx, sy = table.unpack(c)
    add(many(4, function(k)
      local a = math.rad(8 + k * 18)
      return line(path("M", x, y, "L", x + sx * math.cos(a) * 84, y + sy * math.sin(a) * 84), paper, 1.3,
        { opacity = 0.7 })
    end) .. many(4, function(k)
      local r = k * 19 + i * 2
      return line(path("M", x + sx * r, y + sy * r * 0.16, "Q", x + sx * r * 0.6, y + sy * r * 0.6, x + sx * r * 0.16,
        y + sy * r), paper, 1.2, { opacity = 0.6 })
    end))
  end
  fine(line("M560 452H604M676 452H720", paper, 3) .. shape("M640 438L654 452L640 466L626 452Z", red))
end)
-- Round ones are Gale's, long ones are ours: day comes through, and the paper stands away from us.
for i, h in ipairs { { 452, 278 }, { 846, 416 } } do
  group("hole" .. i, { hidden = true, joint = h }, function()
    local d, x, y = dice(i + 3), h[1], h[2]
    fine(many(9, function(k)
      local a, r = k * 0.698 + d:between(-0.1, 0.1), d:between(36, 54)
      local px, py = x + math.cos(a) * r, y + math.sin(a) * r
      return shape(path("M", x + math.cos(a - 0.3) * 19, y + math.sin(a - 0.3) * 19, "L", px, py,
        "L", x + math.cos(a + 0.3) * 19, y + math.sin(a + 0.3) * 19, "Z"), paper)
    end), { edge = 1.6, shadow = { 3, 5, 4, 0.5 } })
    add(disc(x, y, 22, halo { { 0, "#ffffff" }, { 1, "#dff0d8" } }))
    glow(x, y, 130, "#f4ffe8", 0.8)
  end)
end
for i, s in ipairs { { 600, 214, 742, 500 }, { 330, 452, 590, 330 } } do
  group("slit" .. i, { hidden = true, joint = { (s[1] + s[3]) / 2, (s[2] + s[4]) / 2 } }, function()
    local x0, y0, x1, y1 = table.unpack(s)
    local mx, my, nx, ny = (x0 + x1) / 2, (y0 + y1) / 2, (y1 - y0) * 0.06, (x0 - x1) * 0.06
    fine(
      shape(
        path("M", x0, y0, "Q", mx + nx * 1.6, my + ny * 1.6, x1, y1, "Q", mx - nx * 1.6, my - ny * 1.6, x0, y0, "Z"),
        paper
      ),
      { edge = 1.6, shadow = { 3, 5, 4, 0.5 } }
    )
    add(shape(path("M", x0, y0, "Q", mx + nx, my + ny, x1, y1, "Q", mx - nx, my - ny, x0, y0, "Z"), "#f2fce8"))
    glow(mx, my, 150, "#f4ffe8", 0.6)
    if i == 2 then  -- and something green has found the way out
      fine(shape(path("M", mx - 8, my + 6, "Q", mx - 12, my + 70, mx - 2, my + 104,
        "Q", mx + 10, my + 110, mx + 8, my + 84, "Q", mx + 2, my + 50, mx + 10, my - 2, "Z"), "#6fd868"))
    end
  end)
end
