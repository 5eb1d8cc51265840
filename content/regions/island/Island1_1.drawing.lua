-- The beach below the jail: sun, a sea of paper, a boat that needs its fisherman, and nobody who asks for papers.
require "woods"
require "town"
drawing()

local p = palettes.island
local lit = light("#a6b0cc", { { 700, 170, 420, "#ffe9b8", 0.7 }, { 300, 520, 380, "#ffd9a0", 0.35 } })
local sunX, sunY, horizon = 742, 178, 372

group("sky", { depth = 40, scale = 0.6 }, function()
  add(everywhere(fade { { 0.05, p.sky[1] }, { 0.34, "#7fc8cc" }, { 0.56, p.sky[2] }, { 1, p.sky[2] } }))
  for i, ring in ipairs { { 300, "#a9dcd0", 0.35 }, { 214, "#cfe6c8", 0.45 }, { 138, "#f0eac0", 0.6 } } do
    sheet(
      disc(sunX, sunY, ring[1], ring[2], { opacity = ring[3] }),
      { rough = 4, edge = 1.4, edgeShare = 0.5, shadow = { 0, 3, 10, 0.12 }, shadowColour = "#2a6a78" }
    )
  end
  sheet(disc(sunX, sunY, 66, "#ffffff"), { rough = 2, edge = 0, shadow = { 0, 0, 14, 0 } })
  glow(sunX, sunY, 300, "#fff0c0", 0.9)
end)

for i, c in ipairs { { 250, 128, 330 }, { 1010, 96, 290 }, { 1330, 190, 250 }, { -140, 210, 280 } } do
  group("cloud" .. i, { depth = 30, scale = 0.8 }, function()
    add(line(path("M", c[1] - 30, -90, "V", c[2]), "#ffffff", 1.2, { opacity = 0.5 }))
    sheet(
      cloud(c[1], c[2], c[3], mix("#fffdf4", "#f6dcb8", 0.15 * i), i + 6),
      { rough = 4, edge = 2, edgeShare = 0.9, shadow = { 8, 12, 9, 0.2 }, shadowColour = "#1d5c6c" }
    )
  end)
end

-- The other side: the town that everybody wants to get to.
group("coast", { depth = 24, scale = 0.9 }, function()
  sheet(
    shape(
      ridge {
        y = 350,
        height = 20,
        wave = 210,
        seed = 4,
        bottom = 420,
        shape = function(x) return x < 860 and 60 or -16 * math.exp(-((x - 1120) / 160) ^ 2) end,
      },
      "#9fcfc4"
    ),
    { rough = 4, edge = 1.4, edgeShare = 0.7, shadow = { 0, -3, 6, 0.2 }, shadowColour = "#2a6a70" }
  )
  local d, x = dice(14), 990
  local town = many(11, function()
    local w, h = d:between(11, 22), d:between(9, 26)
    x = x + w * d:between(0.8, 1.25)
    return shape(path("M", x, 366, "v", -h, "h", w, "v", h, "Z"), mix("#eee0bc", "#e0a888", d:next() * 0.6))
      .. shape(
        path("M", x - 2, 366 - h, "l", w / 2 + 2, -w * 0.5, "l", w / 2 + 2, w * 0.5, "Z"),
        mix("#cf8068", "#8a6a78", d:next() * 0.6)
      )
  end)
  sheet(
    town
      .. shape("M1086 366V306L1096 282L1106 306V366Z", "#d9c8a4")
      .. line("M1096 282V270M1091 275H1101", "#c89a50", 2),
    { rough = 1, edge = 1, edgeShare = 0.8, shadow = { 2, 2, 3, 0.25 }, shadowColour = "#2a5560" }
  )
  haze("#fdf0cc", 0.1)
end)

group("sea", { depth = 18, scale = 0.8 }, function()
  sheet(
    shape(
      path("M-340", horizon, "H1640V640H-340Z"),
      fade { { 0, "#8fd6d2" }, { 0.2, "#4fb0bc" }, { 0.7, "#2f8fa6" }, { 1, "#2a7f98" } }
    ),
    { rough = 1, edge = 1.6, edgeShare = 0.8, shadow = { 0, -2, 4, 0.2 }, shadowColour = "#1d5c6c" }
  )
  add(glints(sunX, 90, horizon + 4, 520, "#fff8dc", 90, 5))
end)

-- Four sheets of waves; the game pulls them to and fro.
for i, w in ipairs { { 404, 58, 6, "#5fc0c4" }, { 432, 84, 9, "#43a6b4" }, { 466, 116, 13, "#3594a8" },
  { 506, 158, 17, "#4fb4b8" } } do
  group("wave" .. i, { depth = 17 - i * 2.4, scale = 0.9 }, function()
    local crest, foam, d = "M-420 700V" .. w[1], "", dice(i)
    for x = -420, 1720, w[2] do
      crest = crest
        .. path("Q", x + w[2] * 0.28, w[1] - w[3] * 1.7, x + w[2] * 0.5, w[1] - w[3] * 0.9, "T", x + w[2], w[1])
      if d:next() < 0.6 then
        foam = foam
          .. line(
            path("M", x + w[2] * 0.12, w[1] + w[3] * 0.9, "q", w[2] * 0.3, -w[3], w[2] * 0.56, 0),
            "#e9fff6",
            1.4 + i * 0.5,
            { opacity = 0.55 }
          )
      end
    end
    sheet(shape(crest .. "V700Z", fade({ { 0, mix(w[4], "#f4fff0", 0.32) }, { 0.14, w[4] },
      { 1, mix(w[4], "#1f5f86", 0.45) } }, 0, w[1] - w[3], 0, w[1] + 190, true)),
      { rough = 2, edge = 2.2, edgeColour = "#f8fff4", edgeShare = 0.9, shadow = { 0, -5, 8, 0.28 },
        shadowColour = "#124a5e" })
    add(foam)
  end)
end

-- The rock of the jail. Its door has been taken out from inside.
group("cliff", { depth = 7, scale = 1.1 }, function()
  local d = dice(21)
  local function face(points, colour, k)
    local x, y = centre(points)
    return shape(straight(points), lit(colour, x, y, k))
  end
  sheet(shape(straight { { -360, 640 }, { -360, 40 }, { -210, 20 }, { -80, 74 }, { 40, 66 }, { 128, 128 },
    { 208, 150 }, { 262, 236 }, { 318, 290 }, { 330, 390 }, { 392, 462 }, { 436, 560 }, { 380, 640 } },
    lit("#8d97a8", 100, 330)),
    { rough = 6, edge = 2.2, edgeShare = 0.7, shadow = { 12, 6, 14, 0.45 }, shadowColour = "#0f3a4c" })
  sheet(face({ { -200, 40 }, { -70, 92 }, { -20, 300 }, { -190, 340 } }, "#a9b0b4", 1)
    .. face({ { -60, 92 }, { 36, 82 }, { 92, 190 }, { 40, 300 }, { -8, 298 } }, "#9aa3ae", 1.1)
    .. face({ { 48, 82 }, { 122, 140 }, { 196, 166 }, { 214, 300 }, { 100, 250 }, { 104, 190 } }, "#b4b8b4", 1.12)
    .. face({ { 204, 168 }, { 254, 246 }, { 306, 298 }, { 314, 392 }, { 262, 420 }, { 224, 310 } }, "#a2a9ae", 1.2)
      .. face({ { -190, 352 }, { -18, 312 }, { 34, 312 }, { 20, 470 }, { -170, 520 } }, "#8d96a6", 0.95)
      .. face({ { 268, 430 }, { 318, 404 }, { 378, 470 }, { 418, 556 }, { 300, 600 } }, "#949ca4", 1.1),
    { rough = 5, edge = 1.6, edgeShare = 0.55, shadow = { 4, 5, 5, 0.35 }, shadowColour = "#1a3048" })
  -- Moss that hangs over the edge.
  sheet(
    foliage(
      { { -330, 40 }, { -200, 24 }, { -80, 76 }, { 40, 68 }, { 126, 128 }, { 206, 152 }, { 258, 232 } },
      260,
      { "#2f6f5a", "#3f8a5e", "#5fae6a", "#b8d878" },
      17,
      3,
      13
    ),
    { rough = 0, edge = 1.1, edgeShare = 0.6, shadow = { 3, 6, 5, 0.4 } }
  )
end)

-- To the right of where the arrow into it lies.
group("jailDoor", { depth = 6.9, scale = 1.2 }, function() at(88, 18, 1, 0, 1, function()
  local arch = "M112 474V372C114 318 200 316 204 372V474Z"
  sheet(
    shape("M94 480V366C98 292 216 292 222 366V480Z", lit("#c9c4b8", 160, 400, 1.05)),
    { rough = 3, edge = 1.6, edgeShare = 0.8, shadow = { 5, 5, 6, 0.45 } }
  )
  add(shape(arch, fade { { 0, "#0c1430" }, { 1, "#20305c" } }))
  soft(disc(158, 470, 40, "#ffb347", { ry = 60 }), 16, 0.35)
  local bars = many(5, function(i)
    local x = 114 + i * 15
    return line(
      i == 3 and path(
        "M", x, 326, "q-16 40 -20 66"
      ) or i == 4 and path("M", x, 334, "q20 36 16 70") or path("M", x, 336, "V474"),
      "#2a3048",
      5
    )
  end)
  sheet(
    bars .. line("M114 380H136M186 384H204", "#2a3048", 5),
    { rough = 1, edge = 1.2, edgeShare = 0.8, shadow = { 3, 3, 3, 0.5 } }
  )
end) end)
-- A list of rules, and the nail of a second one.
group("notice", { depth = 6.85, scale = 1.2 }, function() at(150, 280, 0.9, 5, 1, function()
  sheet(
    shape("M-17 -24H17L16 22H-18Z", lit("#f4e8cf", 246, 404, 1.1))
      .. line("M-11 -14H11M-11 -6H8M-11 2H11M-11 10H4", "#7a6a78", 2)
      .. disc(38, -18, 3, "#4a4a5c"),
    { rough = 1, edge = 1, shadow = { 2, 3, 3, 0.45 } }
  )
end) end)

group("sand", { depth = 5, scale = 1.2 }, function()
  local function shore(x)
    return 62 * math.exp(-((x - 640) / 300) ^ 2) - 40 * math.exp(-((x - 1240) / 260) ^ 2) - 62 * math.exp(-((x - 60) / 260) ^ 2)
  end
  -- The wet edge, then the dry sand.
  sheet(
    shape(ridge { y = 520, height = 7, wave = 170, seed = 9, shape = shore }, lit("#b8a888", 640, 560)),
    {
      rough = 3, edge = 3.4, edgeColour = "#ffffff", edgeShare = 0.95, shadow = { 0, -4, 9, 0.35 },
      shadowColour = "#124a5e",
    }
  )
  sheet(
    shape(
      ridge { y = 540, height = 9, wave = 190, seed = 12, shape = shore },
      fade(
        {
          { 0, lit("#fae3b0", 640, 540, 1.12) }, { 0.5, lit("#ecc88e", 640, 620, 1.05) },
          { 1, lit("#c89868", 640, 700) },
        },
        0,
        520,
        0,
        720,
        true
      )
    ),
    { rough = 3, edge = 2, edgeShare = 0.8, shadow = { 0, -3, 6, 0.25 }, shadowColour = "#4a3a4c" }
  )
  local d = dice(31)
  add(many(60, function()
    local x, y = d:between(-300, 1580), d:between(596, 720)
    return line(
      path("M", x, y, "q", d:between(14, 40), d:between(-5, -1), d:between(40, 90), 0),
      "#b8865a",
      1.3,
      { opacity = 0.3 }
    )
  end))
  -- Footprints: out of the jail, then in all directions.
  add(many(15, function(i)
    local t = i / 15
    local x, y = 210 + t * 560, 592 + math.sin(t * 2.6) * 62
    return ('<ellipse cx="%.1f" cy="%.1f" rx="%.1f" ry="%.1f" fill="#a87850" opacity=".5" transform="rotate(%d %.1f %.1f)"/>'):format(x, y + (i % 2) * 10, 8 + t * 3, 3.4 + t, 12, x, y)
  end))
end)

-- The way round the rocks, to the right, on planks that the sea has brought.
group("path", { depth = 4.4, scale = 1.2 }, function()
  local d = dice(17)
  sheet(many(11, function(i)
    local t = (i - 1) / 10
    local x, y, w, h = 856 + t * 400 - t * t * 40, 668 - t * 96, 17 - t * 7, 30 - t * 17
    local tilt = d:between(-5, 5)
    return shape(
      straight {
        { x - w - h * 0.5, y - h },
        { x + w - h * 0.5, y - h + tilt * 0.4 },
        { x + w + h * 0.4, y + h * 0.9 },
        { x - w + h * 0.4 + tilt, y + h },
      },
      lit(d:pick { "#b98a60", "#a87850", "#c89a70" }, x, y, d:between(0.95, 1.15))
    )
  end), { rough = 3, edge = 1.6, edgeShare = 0.8, shadow = { 3, 5, 5, 0.45 }, shadowColour = "#5a3438" })
end)

group("sign", { depth = 4.2, joint = { 1040, 606 } }, function()
  sheet(
    shape("M1032 610L1035 470H1046L1049 610Z", lit("#9a6a48", 1040, 540, 1.1)),
    { rough = 2, edge = 1.4, edgeShare = 0.8, shadow = { 6, 4, 5, 0.4 } }
  )
  sheet(
    shape("M984 488H1074L1098 504L1076 520H986Z", lit("#e0b884", 1040, 500, 1.1))
      .. shape("M1090 532H1010L982 548L1010 564H1088Z", lit("#d0a470", 1040, 548, 1.05)),
    { rough = 2, edge = 1.5, edgeShare = 0.8, shadow = { 4, 5, 4, 0.45 } }
  )
  -- A boat one way, bars the other.
  add(shape("M1014 504h34q-4 11 -17 11t-17 -11Z", "#8a3a3c")
    .. line("M1031 503V492l12 9", "#8a3a3c", 2)
    .. shape("M1022 537h28v22h-28Z", "none", { stroke = "#3a3048", stroke_width = 2.4 })
    .. line("M1029 537v22M1036 537v22M1043 537v22", "#3a3048", 2.4))
end)

group("boat", { depth = 4, joint = { 640, 636 } }, function()
  soft(disc(660, 640, 180, "#5a3a48", { ry = 17 }), 8, 0.5)
  local inner = shape("M470 566Q640 606 834 552L806 590Q650 622 498 596Z", lit("#6a4434", 640, 580))
  local hull = shape(
    "M462 562Q640 616 842 548Q832 610 778 634Q650 660 524 638Q478 616 462 562Z",
    fade(
      {
        { 0, lit("#f4e2c0", 500, 600, 1.15) }, { 0.6, lit("#dcb88a", 640, 600, 1.05) },
        { 1, lit("#a87a5a", 800, 600, 0.9) },
      },
      0,
      0,
      1,
      0
    )
  )
  sheet(inner, { rough = 2, edge = 1, shadow = { 2, 3, 4, 0.3 } })
  sheet(
    shape("M560 580L574 612L590 614L578 580ZM690 584L700 614L718 612L706 580Z", lit("#c8986a", 640, 590)),
    { rough = 1, edge = 1.2, shadow = { 2, 4, 3, 0.45 } }
  )
  sheet(hull, { rough = 2, edge = 2, edgeShare = 0.9, shadow = { 6, 6, 8, 0.45 }, shadowColour = "#3a2438" })
  add(line("M468 578Q644 630 836 566", "#c8383e", 12, { stroke_linecap = "butt" })
    .. line("M482 602Q644 646 822 592M504 624Q650 654 796 614", "#a8744e", 1.8, { opacity = 0.7 }))
  sheet(
    line("M506 548L726 654", lit("#b8845a", 620, 600, 1.1), 7)
      .. shape("M722 646L764 664L758 678L714 662Z", lit("#d8a878", 740, 660, 1.1)),
    { rough = 1, edge = 1.4, edgeShare = 0.9, shadow = { 5, 7, 5, 0.45 } }
  )
end)

-- The boat of the fifth night has two.
group("secondOar", { depth = 3.9, hidden = true, joint = { 690, 600 } }, function()
  sheet(
    line("M806 538L588 650", lit("#a87850", 690, 600, 1.1), 7)
      .. shape("M594 642L552 662L558 676L602 658Z", lit("#c89a70", 570, 660, 1.1)),
    { rough = 1, edge = 1.4, edgeShare = 0.9, shadow = { 5, 7, 5, 0.45 } }
  )
end)

-- What the sea gives back: iron that was round somebody's feet, a star, shells, a bottle with a letter.
group("flotsam", { depth = 2.6 }, function()
  local chain = many(9, function(i)
    return disc(
      330 + i * 13,
      664 + math.sin(i * 0.9) * 7,
      8.4,
      "none",
      { ry = 5.4, stroke = lit("#5a6480", 380, 660), stroke_width = 3 }
    )
  end)
  sheet(
    disc(318, 662, 20, "none", { ry = 12, stroke = lit("#6a748c", 318, 660), stroke_width = 6.5 })
      .. chain
      .. line("M462 652q22 -14 36 4", lit("#6a748c", 470, 660), 6.5),
    { rough = 1, edge = 1.3, edgeShare = 0.9, shadow = { 3, 4, 3, 0.5 }, shadowColour = "#4a2c34" }
  )
  local star = {}
  for i = 0, 9 do
    local a, r = i * math.pi / 5 + 0.3, i % 2 == 0 and 21 or 8.5
    star[#star + 1] = { 892 + math.cos(a) * r * 1.15, 686 + math.sin(a) * r * 0.7 }
  end
  sheet(
    shape(curve(star, false, 0.35), "#e8604a"),
    { rough = 1, edge = 1.4, edgeShare = 0.9, shadow = { 3, 4, 3, 0.45 }, shadowColour = "#5a2c34" }
  )
  sheet(
    many(7, function(i)
      local x, y = ({ 556, 590, 760, 806, 1084, 250, 1130 })[i], ({ 690, 700, 696, 704, 690, 694, 668 })[i]
      return shape(
        path("M", x - 8, y, "Q", x - 9, y - 12, x, y - 13, "Q", x + 9, y - 12, x + 8, y, "Q", x, y + 4, x - 8, y, "Z"),
        i % 2 == 0 and "#fff4e0" or "#f4c0a8"
      )
    end),
    { rough = 0.6, edge = 1, shadow = { 2, 2, 2, 0.4 } }
  )
end)

group("bottle", { depth = 2.6 }, function()
  at(980, 672, 1, 72, 1, function()
    sheet(
      shape("M-9 22V-8Q-9 -14 -4 -17V-28H4V-17Q9 -14 9 -8V22Z", "#7fc0a8", { opacity = 0.85 })
        .. shape("M-5 16V-6H5V16Z", cream)
        .. shape("M-4 -34H4V-26H-4Z", "#a8744a"),
      { rough = 0.6, edge = 1.6, edgeShare = 0.9, shadow = { 4, 4, 4, 0.4 } }
    )
  end)
end)

-- Gulls, cut from one sheet each.
for i = 1, 2 do
  group("gull" .. i, { depth = 12, joint = { 480 + i * 90, 240 } }, function()
    at(480 + i * 90, 240, 0.7 + i * 0.15, 0, 1, function()
      sheet(
        shape("M0 4Q-16 -18 -52 -16Q-28 -8 -10 8Q0 14 12 8Q28 -10 54 -20Q18 -20 0 4Z", "#fffaf0")
          .. shape("M52 -20Q18 -20 4 0L12 8Q28 -10 54 -20Z", "#d0dce0"),
        { rough = 0.6, edge = 1, shadow = { 4, 10, 5, 0.2 }, shadowColour = "#1d5c6c" }
      )
    end)
  end)
end

group("palm1", { depth = 3.6, joint = { 1250, 606 } }, function()
  palm {
    x = 1250, y = 612, height = 420, lean = -64, size = 190, leaf = "#2f8a62", trunk = "#b07a50", nuts = true,
    seed = 5, count = 12,
  }
end)
group("palm2", { depth = 6.5, joint = { 330, 470 } }, function()
  palm {
    x = 352, y = 476, height = 240, lean = 66, size = 116, leaf = "#3a8f6a", trunk = "#a8744e", seed = 9, count = 12,
  }
end)

group("bank", { depth = 1, scale = 1.1 }, function()
  local function sides(x)
    return -118 * math.exp(-((x + 40) / 200) ^ 2) - 96 * math.exp(-((x - 1330) / 190) ^ 2) + 48 * math.exp(-((x - 640) / 330) ^ 2)
  end
  sheet(shape(ridge { y = 706, height = 12, wave = 180, seed = 41, shape = sides }, "#2a6458")
    .. ferns { y = 688, count = 30, height = 90, colour = "#24584e", light = "#8fd08a", seed = 9,
      clear = function(x) return x > 250 and x < 1030 end },
    { rough = 4, edge = 2, edgeColour = "#ffe8a8", edgeShare = 0.6, shadow = { 0, -8, 14, 0.45 },
      shadowColour = "#2a2438" })
end)

-- Leaves of the nearest palm close the corners.
group("frame", { depth = -1.2, scale = 1 }, function()
  local d = dice(8)
  local function leaf(x, y, turn, length, side)
    local points = { { 0, -5 } }
    for i = 1, 12 do points[#points + 1] = { length * i / 12, -math.sin(i / 12 * math.pi) * length * 0.06 } end
    for i = 17, 1, -1 do
      local hang = length * 0.34 * math.sin(math.pi * (0.1 + 0.82 * i / 18)) ^ 0.8
      points[#points + 1], points[#points + 2] = {
        length * (i / 18 + 0.09), hang * d:between(0.85, 1.1),
      }, { length * (i / 18 - 0.004), hang * 0.1 }
    end
    for _, q in ipairs(points) do q[2] = q[2] * (side or 1) end
    at(x, y, 1, turn, 1, function()
      sheet(shape(straight(points), p.frame), {
        rough = 3, edge = 2, edgeColour = "#a8e0b0", edgeShare = 0.5, shadow = { 0, 12, 18, 0.5 },
      })
    end)
  end
  for _, l in ipairs { { -190, 120, -8, 330 }, { -170, 0, 16, 380 }, { -90, -70, 34, 330 } } do
    leaf(table.unpack(l))
  end
  for _, l in ipairs { { 1440, 40, 172, 300, -1 }, { 1400, -60, 152, 340, -1 } } do leaf(table.unpack(l)) end
  vignette("#0a2a38", 0.42, 0.6)
end)
