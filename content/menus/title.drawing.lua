-- The title: somebody has cut the moon in two, and the castle has not noticed yet.
require "stage"
require "interface"
require "core/wordmark"
drawing()

local p, warm = palettes.bloodMoon, "#ff8a70"
local moonX, moonY = 800, 262

group("sky", { depth = 40, scale = 1 }, function()
  add(everywhere(fade { { 0, "#0e0c26" }, { 0.45, "#3a1238" }, { 0.75, "#8a2036" } }))
  for _, ring in ipairs { { 430, "#231038" }, { 340, "#3a1240" }, { 262, "#5c163e" } } do
    sheet(disc(moonX, moonY, ring[1], ring[2]), {
      rough = 7, edge = 1.8, edgeColour = "#ff8a7a", edgeShare = 0.4, shadow = { 0, 0, 14, 0.35 },
    })
  end
  dust(140, { -320, -70, 1600, 420 }, "#ffe0d0", 12, 0.6, 1.9)
  glow(moonX, moonY, 360, "#ff4a3a", 0.6)
end)

group("moon", 38, function()
  local moon = disc(
    moonX,
    moonY,
    176,
    halo({ { 0, "#ff8a5a" }, { 0.55, "#e0343a" }, { 1, "#9a1430" } }, 0.4, 0.36, 0.75)
  )
  for _, c in ipairs { { -60, -50, 34 }, { 40, -90, 20 }, { 70, 20, 44 }, { -30, 60, 26 }, { -96, 30, 16 },
    { 16, 110, 22 }, { 104, -54, 14 } } do
    local x, y, r = moonX + c[1], moonY + c[2], c[3]
    moon = moon
      .. disc(x, y, r, "#7a0f2a", { opacity = 0.3 })
      .. disc(x + r * 0.12, y + r * 0.14, r * 0.86, "#e8484a", { opacity = 0.35 })
  end
  sliced(moon, { 560, 420 }, { 1090, 92 }, { shadow = { 5, 11, 9, 0.6 }, shadowColour = "#0a0212", rough = 2 })
end)

group("cut", { depth = 37, light = true }, function()
  soft(shape("M490 464Q794 250 1160 48Q806 274 490 464Z", "#ffffff"), 1.2, 0.95)
end)

group("sea", { depth = 20, scale = 1 }, function()
  local d = dice(5)
  sheet(shape(ridge { y = 470, height = 16, wave = 190, seed = 5,
    shape = function(x) return -30 * math.exp(-((x - 200) / 200) ^ 2) end }, "#4a1436"),
    { rough = 4, edge = 1.8, edgeColour = "#ff9a7a", edgeShare = 0.6, shadow = { 0, -5, 9, 0.35 } })
  add(shape(
    "M-340 520H1620V820H-340Z",
    fade({ { 0, "#7a1c36" }, { 0.5, "#2a0f2e" }, { 1, "#0e0820" } }, 0, 520, 0, 740, true)
  ))
  add(many(90, function()
    local y = 526 + d:next() ^ 1.6 * 150
    local w, x = d:between(14, 90) * (0.5 + (y - 520) / 150), d:near(moonX, 60 + (y - 520) * 1.1)
    return shape(
      path("M", x - w / 2, y, "q", w / 2, -3, w, 0, "q", -w / 2, 4, -w, 0, "Z"),
      "#ff8a6a",
      { opacity = ("%.2f"):format(d:between(0.25, 0.8)) }
    )
  end))
end)

group("castle", 12, function()
  local windows = {
    { 905, 372 }, { 905, 410 }, { 971, 290 }, { 971, 330 }, { 1023, 330 }, { 820, 430 }, { 842, 430 }, { 1080, 430 },
    { 1060, 460 }, { 930, 450 }, { 990, 440 },
  }
  sheet(shape("M560 800C600 660 660 590 720 540C760 506 780 490 790 470L800 440V392H812V380H826V392H838V380H852V392H864V420H890V330L880 322V300H892V310H904V300H918V310H930V300H944V322L934 330V396H964V258L950 248L976 176L1002 248L988 258V350H1012V300L1002 292L1028 226L1054 292L1044 300V396H1062V384H1076V396H1090V384H1104V430L1150 480C1190 520 1240 540 1330 560L1640 590V830H560Z", "#1e0c2a")
    .. many(#windows, function(i)
      return shape(path("M", windows[i][1], windows[i][2], "v-12a5 6 0 0 1 10 0v12Z"), "#ffc45a")
    end),
    { rough = 2.5, edge = 2.2, edgeColour = warm, edgeShare = 0.9, shadow = { -6, 4, 12, 0.5 }, angle = 35 })
  for _, w in ipairs { { 910, 366 }, { 976, 284 }, { 1028, 324 }, { 825, 424 } } do
    glow(w[1], w[2], 30, "#ffa63a", 0.7)
  end
end)

group("cliff", 6, function()
  sheet(shape("M-340 580C-200 550 -100 572 -60 566C60 540 170 556 250 548C300 544 330 552 342 570C330 600 300 620 306 660L270 830H-340Z", "#120920"),
    { rough = 6, edge = 2.2, edgeColour = warm, edgeShare = 0.8, shadow = { 10, 6, 14, 0.5 }, angle = 200 })
end)

group("stranger", { depth = 6, joint = { 206, 556 } }, function()
  at(206, 556, 0.96, 0, 1, function()
    sheet(shape("M-16 0L-13 -70L0 -74L13 -70L18 0L6 0L1 -54L-5 0Z", "#0c0618")
      .. shape(
        "M-30 -172C-34 -120 -44 -60 -58 -18L-40 -26L-30 -12L-14 -28L2 -14L18 -30L52 -20C40 -70 34 -120 30 -172C20 -186 -20 -186 -30 -172Z",
        "#1a0a24"
      )
      .. shape("M28 -168L66 -112L62 -104L24 -136Z", "#1a0a24")
        .. disc(64, -106, 7, "#1a0a24")
        .. shape("M60 -112L178 -150L180 -146L64 -102Z", "#ffe9dc")
        .. line("M56 -118L70 -96", "#c98f35", 4)
      .. disc(0, -196, 17, "#120818", { ry = 20 })
        .. shape("M-14 -206C-40 -222 -66 -206 -92 -218C-76 -196 -50 -190 -16 -192Z", "#120818")
      .. shape("M-16 -186Q0 -176 16 -186L30 -170Q0 -158 -30 -170Z", red)
        .. shape("M-22 -174C-56 -172 -78 -190 -116 -178C-92 -164 -60 -156 -24 -162Z", red),
      { rough = 1, edge = 1.8, edgeColour = "#ff9a80", edgeShare = 1, shadow = { 0, 2, 2, 0.3 }, angle = 180 })
  end)
end)

-- A torn strip of mist.
local function mist(x, y, width, height, colour, share, seed)
  local d, points, n = dice(seed), {}, 9
  for i = 0, n do
    points[#points + 1] = {
      x - width / 2 + width * i / n,
      y - height * math.sin(math.pi * i / n) * d:between(0.5, 1.1),
    }
  end
  for i = 1, n - 1 do
    points[#points + 1] = {
      x + width / 2 - width * i / n,
      y + height * 0.4 * math.sin(math.pi * i / n) * d:between(0.3, 1),
    }
  end
  sheet(
    shape(curve(points), colour, { opacity = share }),
    { rough = 6, edge = 1.6, edgeColour = "#ffd8d0", edgeShare = 0.5, shadow = { 0, 6, 9, 0.3 } }
  )
end
group("mist", { depth = 3, scale = 1 }, function()
  mist(1010, 592, 900, 46, "#6a2a4a", 0.72, 2)
  mist(520, 640, 820, 44, "#4a2048", 0.8, 3)
  mist(1150, 676, 860, 54, "#33183e", 0.9, 4)
  mist(60, 708, 860, 60, "#2a1436", 0.95, 6)
end)

group("corners", { depth = 0, scale = 0.5, grain = 0 }, function() vignette("#07030f", 0.7, 0.55) end)

group("name", { depth = 0, grain = 0.2 }, function()
  sliced(wordmark(326, 272, 1, 4), { 20, 246 }, { 640, 182 },
    { gap = 3.5, slide = 7, edge = 0, shadow = { 5, 11, 9, 0.75 }, shadowColour = "#0a0212", rough = 0 })
end)

-- The entry that is chosen lies on a ribbon.
group("chosen", { depth = 0, border = { 26, 10, 26, 14 } }, function()
  leaf(ribbon(388, 529, 196, 44, red), { shadow = { 3, 7, 7, 0.5 } })
end)
group("feather", { depth = 0, joint = { 382, 582 } }, function() feather(382, 582, 0.62, -24) end)
