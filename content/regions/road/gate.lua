-- Before the gate of the town, where the road to the windmill begins: by day and by night.
require "town"
require "woods"

function gate(age)
  drawing()
  local p = palettes.windmill
  local eye = camera { focus = 760, horizon = 392, height = 1.7 }
  local lit = light(age.ambient, age.lamps)
  local day = age.windows == 0
  local function ground(from, to, k)
    return fade({ { 0, lit(from, 500, 440, k) }, { 1, lit(to, 500, 700, k) } }, 0, 420, 0, 720, true)
  end
  local function grass(body, o)
    o.rough, o.edge, o.edgeColour, o.edgeShare, o.shadow, o.shadowColour = o.rough or 4, 2, age.edge, 0.65, {
      0, -5, 9, 0.3,
    }, age.shade
    sheet(body, o)
  end

  group("sky", { depth = 40, scale = 0.6 }, function()
    local x, y = table.unpack(age.orb)
    add(everywhere(fade(age.sky)))
    for i, ring in ipairs(age.rings) do
      sheet(
        disc(x, y, 330 - i * 80, ring, { opacity = 0.25 + i * 0.12 }),
        { rough = 4, edge = 1.2, edgeShare = 0.4, shadow = { 0, 3, 10, 0.12 }, shadowColour = age.shade }
      )
    end
    sheet(disc(x, y, age.orb[3], age.orb[4]), { rough = 2, edge = 0, shadow = { 0, 0, 12, 0 } })
    glow(x, y, 320, age.orb[4], 0.8)
    if not day then dust(90, { -300, -60, 1580, 330 }, "#ffffff", 5, 0.6, 1.9) end
  end)

  for i, c in ipairs { { 150, 120, 300 }, { 640, 84, 340 }, { 1120, 130, 300 } } do
    group("cloud" .. i, { depth = 30, scale = 0.8 }, function()
      add(line(path("M", c[1] + 20, -90, "V", c[2]), "#ffffff", 1.2, { opacity = 0.45 }))
      sheet(
        cloud(c[1], c[2], c[3], mix(age.cloud, "#f6dcb8", day and 0.14 * i or 0), i + 3),
        { rough = 4, edge = 2, edgeShare = 0.85, shadow = { 8, 12, 9, 0.22 }, shadowColour = age.shade }
      )
    end)
  end

  -- Comes with the rain: a lid of torn grey paper.
  group("rainClouds", { depth = 26, scale = 0.7, hidden = true }, function()
    for row, tone in ipairs { "#8fa0ac", "#74889a", "#5c7088" } do
      sheet(many(9, function(i)
        return cloud(-330 + i * 230 - row * 70, 190 - row * 46, 330, mix(tone, "#ffffff", i * 0.37 % 0.16), i * row)
      end)
        .. shape(path("M-420 -160H1700V", 186 - row * 46, "H-420Z"), tone),
        { rough = 5, edge = 2, edgeShare = 0.5, shadow = { 0, 14, 14, 0.35 }, shadowColour = "#2a3c50" })
    end
  end)

  group("hills", { depth = 20, scale = 0.8 }, function()
    for i, h in ipairs { { 346, 26, 300 }, { 374, 18, 240 } } do
      grass(
        shape(
          ridge { y = h[1], height = h[2], wave = h[3], seed = i + 5 },
          lit(i == 1 and p.far or mix(p.far, p.middle, 0.45), 500, 360, 1.15)
        ),
        { rough = 4 }
      )
    end
    haze(age.haze, 0.16)
  end)

  local function hill(x) return -86 * math.exp(-((x - 330) / 190) ^ 2) + 16 * math.exp(-((x - 900) / 300) ^ 2) end
  group("millHill", { depth = 14, scale = 1 }, function()
    grass(shape(ridge { y = 412, height = 8, wave = 200, seed = 15, shape = hill }, ground("#a8bf62", "#7a9a48")), {})
    -- Rows of a field, and the road that climbs to the mill.
    add(many(9, function(i)
      return line(
        path("M", 40 + i * 30, 338 + math.abs(i - 7) * 5, "Q", 10 + i * 22, 390, -60 + i * 10, 440),
        lit("#7f9a44", 200, 380),
        2.4,
        { opacity = 0.55 }
      )
    end))
    sheet(
      shape(
        "M352 330Q398 350 380 378Q360 404 430 432L470 432Q398 404 412 376Q424 346 362 329Z",
        lit("#e8d2a0", 400, 380, 1.1)
      ),
      { rough = 2, edge = 1.2, edgeShare = 0.7, shadow = { 0, 2, 2, 0.25 } }
    )
    for i, t in ipairs { { 120, 356, 44 }, { 150, 352, 56 }, { 480, 366, 50 }, { 512, 378, 40 }, { 548, 388, 52 } } do
      sheet(
        shape(
          path(
            "M", t[1], t[2], "Q", t[1] - t[3] * 0.26, t[2] - t[3] * 0.5, t[1], t[2] - t[3] * 1.5, "Q",
            t[1] + t[3] * 0.26, t[2] - t[3] * 0.5, t[1], t[2], "Z"
          ),
          lit(i % 2 == 0 and "#5f8a48" or "#4a7a44", t[1], t[2], 1.1)
        ),
        { rough = 2, edge = 1.3, edgeColour = age.edge, edgeShare = 0.6, shadow = { 4, 4, 4, 0.3 } }
      )
    end
  end)
  local hubX, hubY
  group("mill", { depth = 13.6, scale = 1.3 }, function()
    hubX, hubY = windmill({ x = 318, y = 336, height = 150, shines = not day, seed = 4 }, lit)
  end)
  group("sails", { depth = 13.4, scale = 1.3, joint = { hubX, hubY } }, function() sails(hubX, hubY, 96, lit) end)

  group("meadow", { depth = 8, scale = 1.1 }, function()
    local function slope(x) return 30 * math.exp(-((x - 560) / 260) ^ 2) - 24 * math.exp(-((x + 60) / 260) ^ 2) end
    grass(shape(ridge { y = 446, height = 9, wave = 220, seed = 23, shape = slope }, ground("#8fb04a", "#5f8a40")), {})
    sheet(
      ferns {
        y = 452,
        count = 44,
        height = 24,
        colour = lit("#5f8a40", 400, 450),
        light = "#e8e08a",
        seed = 6,
        clear = function(x) return x > 420 and x < 640 end,
      },
      { rough = 1, edge = 1, edgeColour = age.edge, edgeShare = 0.5, shadow = { 2, 3, 3, 0.3 } }
    )
  end)

  -- The wall: two towers and the arch between them. The gate itself hangs behind it and slides.
  local stone = {
    colour = "#d9cdb8", lit = lit, course = 22, length = 38, gap = 1.1, tremble = 1.4, vary = 0.1,
    tints = { "#b89a88", "#a8a8b8", "#fff2dc" },
  }
  local function wall(x, y, width, height, seed, more)
    local o = { width = width, height = height, seed = seed }
    for key, value in pairs(stone) do o[key] = value end
    for key, value in pairs(more or {}) do o[key] = value end
    add(shape(
      path("M", x, y - height, "h", width, "v", height, "h", -width, "Z"),
      lit("#7a6a70", x + width / 2, y - height / 2, 0.8)
    ))
    sheet(
      masonry(function(a, b) return { x + a, y - height + b } end, o),
      { rough = 3, edge = 1.1, edgeShare = 0.5, shadow = { 2, 3, 2, 0.35 } }
    )
  end
  local arch = "M842 640V470C842 396 878 362 938 362S1034 396 1034 470V640Z"

  group("townBehind", { depth = 7.4, scale = 1.1 }, function()
    inside(arch, function()
      add(shape(arch, fade { { 0, lit("#8f7a88", 938, 420) }, { 1, lit("#d8b890", 938, 600) } }))
      house(
        {
          x = 880, y = 590, width = 96, height = 104, wall = "#e9c48e", roof = "#b9543f", seed = 3,
          windows = age.windows, door = false,
        },
        lit
      )
      house(
        {
          x = 1000, y = 584, width = 90, height = 116, wall = "#cfd4c0", roof = "#8a4a50", seed = 7,
          windows = age.windows, door = false,
        },
        lit
      )
      sheet(shape("M850 640L914 588H962L1030 640Z", lit("#e5d3b8", 938, 610, 1.05)), { rough = 2, edge = 1 })
    end)
  end)
  group("gate", { depth = 7.2, scale = 1.2 }, function()
    local bars = many(8, function(i)
      return shape(path("M", 846 + i * 21, 380, "h9v246l-4.5 12l-4.5 -12Z"), lit("#7a5848", 938, 500))
    end)
      .. many(5, function(i) return shape(path("M848", 392 + i * 42, "h182v9h-182Z"), lit("#8f6850", 938, 500)) end)
    sheet(bars, { rough = 1.5, edge = 1.5, edgeColour = age.edge, edgeShare = 0.7, shadow = { 6, 5, 5, 0.45 } })
  end)
  group("wall", { depth = 7, scale = 1.2 }, function()
    soft(shape("M700 640H1660V690H660Z", age.shade), 14, 0.4)
    outside(arch, function()
      wall(1150, 616, 520, 190, 31)
      wall(806, 640, 270, 320, 33)
      -- Merlons over the arch, and the town's moon on its shield.
      sheet(
        many(6, function(i)
          return shape(
            path("M", 772 + i * 46, 328, "h30v-30h-30Z"),
            lit(i % 2 == 0 and "#d9cdb8" or "#cbbca8", 790 + i * 46, 310, 1.05)
          )
        end),
        { rough = 2, edge = 1.3, edgeShare = 0.7, shadow = { 3, 4, 4, 0.4 } }
      )
    end)
    local wedge = many(15, function(i)
      local a0, a1 = math.pi + math.pi * (i - 0.94) / 15, math.pi + math.pi * (i - 0.06) / 15
      local function at(a, r) return { 938 + math.cos(a) * r, 468 + math.sin(a) * r * 1.08 } end
      return shape(
        straight { at(a0, 98), at(a1, 98), at(a1, 126), at(a0, 126) },
        lit(i % 2 == 0 and "#f0e2c8" or "#d8c4a8", 938 + math.cos(a0) * 100, 420, 1.1)
      )
    end)
    sheet(wedge, { rough = 2, edge = 1.4, edgeShare = 0.8, shadow = { 3, 5, 4, 0.45 } })
    sheet(
      shape("M912 306Q938 298 964 306V332Q960 354 938 364Q916 354 912 332Z", lit("#c8344a", 938, 330, 1.15)),
      { rough = 1, edge = 1.6, edgeShare = 0.9, shadow = { 4, 6, 4, 0.45 } }
    )
    add(disc(938, 330, 15, "#f4dca8") .. disc(945, 327, 13, "#b92e42"))
    for i, x in ipairs { 734, 1070 } do
      wall(x, 648, 108, 390, 40 + i)
      local roofX = x + 54
      sheet(
        shape(path("M", x - 14, 262, "h136v16h-136Z"), lit("#efe0c3", roofX, 270, 1.05)),
        { rough = 2, edge = 1.4, edgeShare = 0.8, shadow = { 4, 6, 5, 0.45 } }
      )
      sheet(
        tiles(
          { x - 20, 264 }, { x + 128, 264 }, { roofX + 3, 142 }, { roofX - 3, 142 },
          { colour = "#c25a40", count = 9, rows = 8 }, lit, dice(50 + i)
        ),
        { rough = 2, edge = 1.4, edgeShare = 0.7, shadow = { 6, 7, 6, 0.45 } }
      )
      local glass, frame = window(roofX, 352, { width = 26, height = 42, shines = not day }, lit, dice(i))
      add(glass)
      sheet(frame, { rough = 1, edge = 1, shadow = { 2, 3, 2, 0.4 } })
    end
    sheet(
      foliage(
        { { 1178, 440 }, { 1230, 520 }, { 1300, 470 }, { 1400, 560 } },
        170,
        { lit("#4f7a3c", 1200, 500), lit("#5f8a48", 1200, 500), lit("#b8c868", 1200, 500) },
        16,
        5,
        20
      ),
      { rough = 0, edge = 1.1, edgeShare = 0.6, shadow = { 3, 5, 4, 0.4 } }
    )
  end)

  group("road", { depth = 5.6, scale = 1.2 }, function()
    local function mound(x) return 64 * math.exp(-((x - 760) / 330) ^ 2) end
    grass(shape(ridge { y = 580, height = 8, wave = 210, seed = 28, shape = mound }, ground("#7fa048", "#4a7440")), {})
    -- Out of the gate and away to the left.
    sheet(
      shape(
        "M850 634Q720 660 560 650Q360 636 180 592Q20 560 -360 566V640Q60 640 260 700Q400 742 560 780H1140Q1090 690 1030 634Z",
        fade({ { 0, lit("#e4cd9c", 300, 620, 1.08) }, { 1, lit("#f2ddb0", 900, 660, 1.05) } }, 0, 0, 1, 0)
      ),
      { rough = 4, edge = 2, edgeShare = 0.7, shadow = { 0, 4, 4, 0.3 }, shadowColour = age.shade }
    )
    add(line("M930 646Q740 690 520 676Q300 660 120 606Q0 578 -360 592", lit("#b8946a", 500, 660), 7, { opacity = 0.4 })
      .. line(
        "M960 676Q760 722 560 706Q330 690 190 636Q60 600 -360 612",
        lit("#b8946a", 500, 680),
        7,
        { opacity = 0.4 }
      ))
    local d = dice(14)
    sheet(
      many(34, function()
        local t = d:next()
        local x, y = 1000 - t * 1240, 664 + math.sin(t * 3) * 30 - t * 60
        return disc(
          x,
          y + d:between(-14, 20),
          d:between(3, 8),
          lit(d:pick { "#c8b090", "#b0a08c", "#e8d8b8" }, x, y),
          { ry = d:between(2, 4) }
        )
      end),
      { rough = 0.6, edge = 0.9, edgeShare = 0.7, shadow = { 1, 2, 2, 0.35 } }
    )
  end)

  group("puddles", { depth = 5.5, hidden = true }, function()
    for _, q in ipairs { { 610, 676, 84 }, { 330, 644, 60 }, { 820, 694, 66 }, { 120, 602, 44 } } do
      sheet(
        disc(q[1], q[2], q[3], fade { { 0, "#dfe8ea" }, { 0.5, "#8fa8b4" }, { 1, "#6f8898" } }, { ry = q[3] * 0.16 }),
        { rough = 5, edge = 1.6, edgeShare = 0.8, shadow = { 0, 0, 3, 0.3 } }
      )
    end
  end)

  -- Where Vasco lay.
  group("redPuddle", { depth = 5.4, hidden = true }, function()
    sheet(
      disc(452, 668, 92, fade { { 0, "#d86a68" }, { 0.5, "#b8303c" }, { 1, "#8a1c30" } }, { ry = 15 })
        .. disc(560, 684, 20, "#b8303c", { ry = 4 })
        .. disc(330, 662, 13, "#b8303c", { ry = 3 }),
      { rough = 5, edge = 1.6, edgeShare = 0.8, shadow = { 0, 0, 3, 0.3 } }
    )
  end)

  local function guard(name, salutes)
    group(name, { depth = 5.2, hidden = salutes, joint = { 790, 640 } }, function()
      walker({ x = 792, y = 642, size = 132, coat = "#3f5f98", hair = "#3a2620", hat = "#8a98b0", salutes = salutes }, lit)
      sheet(
        line("M822 648V478", lit("#8a5a3c", 820, 560, 1.1), 5)
          .. shape("M822 446L832 480H812Z", lit("#dfe6f0", 822, 460, 1.2)),
        { rough = 0.6, edge = 1.2, edgeShare = 0.9, shadow = { 5, 5, 4, 0.4 } }
      )
    end)
  end
  guard("guardLeft", false)
  guard("guardSalutes", true)

  group("cart", { depth = 4.6, joint = { 520, 668 } }, function()
    soft(disc(540, 670, 130, age.shade, { ry = 13 }), 7, 0.5)
    local d = dice(77)
    sheet(
      many(150, function()
        local x = d:near(520, 46)
        local a = d:between(-0.6, 0.6)
        return line(
          path(
            "M",
            x,
            590 - math.max(0, 52 - math.abs(x - 520) * 0.62) * d:next(),
            "l",
            math.cos(a) * 30,
            math.sin(a) * 12
          ),
          lit(d:pick { "#e8c468", "#c89a40", "#f6e0a0" }, x, 570, d:between(0.95, 1.2)),
          3
        )
      end),
      { rough = 0.6, edge = 0.8, shadow = { 2, 4, 3, 0.4 } }
    )
    sheet(
      shape("M420 582H622L604 634H440Z", lit("#b07a50", 520, 610, 1.1))
        .. many(3, function(i)
          return line(path("M", 424 + i * 4, 582 + i * 13, "H", 620 - i * 4), lit("#7a4c34", 520, 610), 2)
        end),
      { rough = 1.6, edge = 1.5, edgeShare = 0.8, shadow = { 5, 6, 6, 0.45 } }
    )
    sheet(
      shape("M606 602L740 650L738 658L600 616Z", lit("#a8704a", 670, 630, 1.1)),
      { rough = 1, edge = 1.3, shadow = { 4, 8, 5, 0.4 } }
    )
    for _, x in ipairs { 472, 572 } do
      sheet(disc(x, 634, 35, "none", { stroke = lit("#7a4c34", x, 634, 1.15), stroke_width = 8 })
        .. many(4, function(i)
          local a = i * math.pi / 4
          return line(path("M", x + math.cos(a) * 31, 634 + math.sin(a) * 31,
            "L", x - math.cos(a) * 31, 634 - math.sin(a) * 31), lit("#a8704a", x, 634, 1.1), 4.5)
        end)
        .. disc(x, 634, 8, lit("#5a3428", x, 634)),
        { rough = 0.8, edge = 1.4, edgeShare = 0.85, shadow = { 5, 4, 4, 0.45 } })
    end
  end)

  group("sign", { depth = 3.4, joint = { 236, 676 } }, function()
    sheet(
      shape("M230 690L233 528H245L248 690Z", lit("#9a6a48", 240, 600, 1.1)),
      { rough = 2, edge = 1.4, edgeShare = 0.8, shadow = { 6, 4, 5, 0.4 } }
    )
    sheet(
      shape("M300 540H184L154 560L184 580H298Z", lit("#e0b884", 230, 560, 1.12)),
      { rough = 2, edge = 1.6, edgeShare = 0.85, shadow = { 4, 6, 4, 0.45 } }
    )
    add(line("M236 574V558M222 546L250 570M250 546L222 570", "#8a3a3c", 3.4))
  end)

  group("bank", { depth = 1, scale = 1.1 }, function()
    local function sides(x)
      return -84 * math.exp(-((x + 60) / 180) ^ 2) - 104 * math.exp(-((x - 1330) / 220) ^ 2) + 44 * math.exp(-((x - 640) / 330) ^ 2)
    end
    sheet(shape(ridge { y = 712, height = 10, wave = 180, seed = 41, shape = sides }, age.near)
      .. ferns { y = 694, count = 26, height = 92, colour = age.near, light = age.edge, seed = 19,
        clear = function(x) return x > 190 and x < 1060 end },
      { rough = 4, edge = 2, edgeColour = age.edge, edgeShare = 0.55, shadow = { 0, -8, 14, 0.45 },
        shadowColour = age.shade })
    -- Poppies: nobody sowed them.
    sheet(
      many(8, function(i)
        local x, y = ({ 40, 84, 132, 1130, 1176, 1222, 1250, 20 })[i], ({ 606, 640, 662, 646, 616, 596, 642, 652 })[i]
        return line(path("M", x, y, "q4 30 -2 70"), age.near, 3)
          .. disc(x - 5, y - 2, 11, day and "#d8433b" or "#7a2a48", { ry = 9 })
          .. disc(x + 6, y, 10, day and "#e8604a" or "#8a3450", { ry = 9 })
          .. disc(x, y + 1, 3, "#2a1a2c")
      end),
      { rough = 1, edge = 1.2, edgeShare = 0.7, shadow = { 2, 4, 3, 0.4 } }
    )
  end)

  -- An old elm leans in from the left; the beam of a toll bar from the right.
  group("frame", { depth = -1.2, scale = 1 }, function()
    sheet(
      shape("M-420 -160H30Q-10 120 14 300Q34 520 -20 880H-420Z", p.frame),
      { rough = 12, edge = 2.2, edgeColour = age.edge, edgeShare = 0.5, shadow = { 12, 10, 20, 0.6 } }
    )
    sheet(
      foliage(
        { { -120, -10 }, { 60, 30 }, { 190, 12 }, { 330, -22 }, { 470, -44 } },
        330,
        { p.frame, "#1a3028", "#24443a", "#3f6a4c" },
        38,
        3,
        34
      ),
      { rough = 0, edge = 1.6, edgeColour = age.edge, edgeShare = 0.5, shadow = { 4, 12, 14, 0.5 } }
    )
    sheet(
      foliage({ { 1180, -60 }, { 1290, 0 }, { 1420, 70 } }, 150, { p.frame, "#1a3028", "#24443a" }, 38, 8, 30),
      { rough = 0, edge = 1.6, edgeColour = age.edge, edgeShare = 0.5, shadow = { 4, 12, 14, 0.5 } }
    )
    vignette("#0a1a20", day and 0.42 or 0.6, 0.6)
  end)
end
