-- Where the mushroom forest begins: caps as large as roofs, and pale stones that lead under them.
require "woods"
drawing()

local p = palettes.mushroomForest
local pale = "#eafff4"

group("light", { depth = 40, scale = 0.5 }, function()
  add(everywhere(halo(
    { { 0, "#e9fff0" }, { 0.16, "#a6f0dc" }, { 0.42, "#46a9ad" }, { 0.8, "#1d4c6e" }, { 1, "#142d52" } },
    660,
    330,
    860,
    true
  )))
  soft(disc(655, 250, 74, "#fbfff0"), 2)
  glow(655, 250, 330, "#e8ffe8", 0.8)
end)

group("far", { depth = 20, scale = 1 }, function()
  sheet(farWood { y = 430, count = 9, height = { 170, 330 }, width = { 80, 170 }, colour = p.far, seed = 3,
    clear = { 655, 130 } },
    { rough = 6, edge = 1.8, edgeColour = pale, edgeShare = 0.6, shadow = { 0, -3, 9, 0.25 },
      shadowColour = "#0f3a5a" })
  haze("#c8fff0", 0.1)
  sheet(farWood { y = 450, count = 8, height = { 160, 360 }, width = { 100, 200 }, colour = "#4da5ad", seed = 6,
    clear = { 655, 130 } },
    { rough = 6, edge = 1.8, edgeColour = pale, edgeShare = 0.55, shadow = { 0, -3, 9, 0.25 },
      shadowColour = "#0f3a5a" })
end)

group("middle", { depth = 12, scale = 1.2 }, function()
  sheet(farWood { y = 474, count = 7, height = { 130, 330 }, width = { 120, 220 }, colour = p.middle, seed = 9,
    clear = { 655, 130 } },
    { rough = 6, edge = 1.8, edgeColour = pale, edgeShare = 0.5, shadow = { 0, -3, 9, 0.25 },
      shadowColour = "#0f3a5a" })
  sheet(
    shape(ridge { y = 486, height = 12, wave = 200, seed = 21 }, "#235a74"),
    { rough = 4, edge = 2, edgeColour = "#bff5e4", edgeShare = 0.6, shadow = { 0, -5, 9, 0.35 } }
  )
end)

group("giants", 6, function()
  mushroom {
    x = 318, y = 520, height = 250, width = 290, cap = p.accents[1], stem = "#cfe6d8", gills = "#f2b8a0", lean = 16,
    near = 9, glow = "#ff9a7a", seed = 4,
  }
  mushroom {
    x = 985, y = 512, height = 312, width = 330, cap = p.accents[2], stem = "#d6e8d4", gills = "#ffd79a", lean = -22,
    near = 10, glow = "#ffc070", seed = 8,
  }
  mushroom {
    x = 845, y = 505, height = 120, width = 130, cap = "#8a5ac0", stem = "#c8dce0", gills = "#d8b8f0", lean = 6,
    glow = "#c89aff", seed = 12,
  }
  mushroom {
    x = 470, y = 512, height = 96, width = 104, cap = "#3fae9a", stem = "#c8e6dc", gills = "#c8ffe6", lean = -5,
    near = 5, glow = "#8affd8", seed = 15,
  }
  mushroom {
    x = -60, y = 520, height = 200, width = 220, cap = "#3f7fae", stem = "#c8dce6", gills = "#c8e0ff", lean = 10,
    near = 8, glow = "#8ac8ff", seed = 17,
  }
  mushroom {
    x = 1390, y = 516, height = 220, width = 240, cap = p.accents[1], stem = "#c8dce6", gills = "#f2b8a0", lean = -8,
    near = 8, glow = "#ff9a7a", seed = 18,
  }
end)

local function bowl(x)
  return -46 * math.exp(-((x - 60) / 240) ^ 2) - 40 * math.exp(-((x - 1230) / 220) ^ 2) + 70 * math.exp(-((x - 640) / 170) ^ 2)
end
group("ground", { depth = 4, scale = 1.25 }, function()
  sheet(
    shape(ridge { y = 566, height = 20, wave = 230, seed = 31, shape = bowl }, p.near),
    { rough = 4, edge = 2.2, edgeColour = "#8fe6da", edgeShare = 0.6, shadow = { 0, -7, 12, 0.45 } }
  )
  sheet(ferns { y = 560, count = 38, height = 50, colour = "#1d5a6c", seed = 5,
    clear = function(x) return x > 470 and x < 830 end },
    { rough = 2, edge = 1.2, edgeColour = "#a6f5e0", edgeShare = 0.6, shadow = { 4, 5, 5, 0.4 } })
end)

group("small", 3, function()
  for i, m in ipairs { { 178, 640, 92, 100, "#e8b04a" }, { 232, 652, 54, 64, "#e8b04a" },
    { 1090, 646, 76, 92, "#5ac0b0" }, { 1142, 660, 110, 112, p.accents[1] }, { 1040, 660, 44, 54, "#5ac0b0" } } do
    mushroom {
      x = m[1], y = m[2], height = m[3], width = m[4], cap = m[5], stem = "#bcd8d8", gills = "#ffe6b0",
      glow = i < 3 and "#ffd890" or "#a8ffe8", spots = 5, seed = 20 + i,
    }
  end
end)

-- The way on: round sheets that grow towards us.
group("stones", 2.8, function()
  for _, s in ipairs { { 655, 492 }, { 668, 503 }, { 652, 517 }, { 628, 534 }, { 612, 556 }, { 626, 582 },
    { 664, 612 }, { 708, 650 }, { 742, 700 } } do
    local w = 14 + ((s[2] - 480) / 220) ^ 1.15 * 105
    sheet(
      disc(s[1], s[2], w, fade { { 0, "#e4fff0" }, { 1, "#5fb0ac" } }, { ry = w * 0.3 }),
      { rough = 5, edge = 1.8, edgeShare = 0.8, shadow = { 0, 3 + w * 0.05, 4, 0.5 } }
    )
  end
end)

group("bank", { depth = 1, scale = 1.1 }, function()
  local function sides(x)
    return -120 * math.exp(-((x + 20) / 190) ^ 2) - 120 * math.exp(-((x - 1300) / 190) ^ 2) + 46 * math.exp(-((x - 700) / 260) ^ 2)
  end
  sheet(shape(ridge { y = 700, height = 14, wave = 180, seed = 41, shape = sides }, "#0c2742")
    .. ferns {
      y = 676,
      count = 26,
      height = 96,
      colour = "#0c2742",
      seed = 9,
      clear = function(x) return x > 300 and x < 1000 end,
    },
    { rough = 4, edge = 2, edgeColour = "#5fc8c8", edgeShare = 0.55, shadow = { 0, -8, 14, 0.5 } })
end)

-- Two old stems lean in; their caps close the top.
group("frame", { depth = -1.2, scale = 1 }, function()
  for i, side in ipairs { { 6, 640, 600, 18 }, { 1282, 660, 620, -26 } } do
    mushroom { x = side[1], y = 800, height = side[2], width = side[3], dome = side[3] * 0.36, cap = "#12355e",
      stem = "#0c2a4c", gills = "#1f6a86", spot = "#3f8aa4", lean = side[4], spots = 7,
      edge = "#7fe6dc", near = 20, under = 0.12, seed = 50 + i }
  end
  local d = dice(11)
  sheet(shape("M-340 -90H1640V14C1100 26 900 12 700 14C480 16 300 30 -340 16Z", p.frame) .. many(40, function()
    local x, l = d:next() < 0.5 and d:between(-300, 430) or d:between(850, 1580), d:between(30, 130)
    return shape(
      path("M", x - 2, 0, "L", x - 1, l, "L", x + 1, l, "L", x + 2, 0, "Z", "M", x, l, "l-6 9 6 9 6 -9Z"),
      p.frame
    )
  end), { rough = 5, edgeColour = "#7fe6dc", edgeShare = 0.5, shadow = { 0, 10, 18, 0.6 } })
  vignette("#04102a", 0.6, 0.55)
end)

group("spores", { depth = 1.5, light = true }, function()
  local d = dice(7)
  for i = 1, 46 do
    local x, y, r = d:between(150, 1130), d:between(90, 650), d:between(1.2, 3.6)
    add(disc(x, y, r, "#f4ffe0", { opacity = 0.9 }))
    if i % 3 == 0 then glow(x, y, r * 8, "#d8ffb0", 0.55) end
  end
end)
