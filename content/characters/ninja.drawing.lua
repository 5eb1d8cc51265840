-- The ninja: hired for the dark, paid by the line. He writes it all down, and it rains.
require "standing"
figure()

local cloth1, straw, skin, wrap, lilac = "#3a3c52", "#b9ae96", "#d9a880", "#2a2c40", "#b48ad0"
local reed = sheets { edge = 1.3, edgeShare = 0.55, shadow = { 3, 7, 6, 0.45 }, rough = 1.4, shadowColour = "#14101c" }

-- One row of straw that hangs from a line, each stalk cut where it liked.
local function thatch(row, count, tone, seed)
  local d = dice(seed)
  reed(many(count, function(i)
    local t = (i - 0.5) / count
    local x, y = row.left + (row.right - row.left) * t, row.top - row.arch * math.sin(math.pi * t)
    local tip = { x + (t - 0.5) * row.flare + d:between(-10, 10), y + row.length * d:between(0.82, 1.08) }
    return strand(
      { x - 13, y },
      { x + 13, y },
      tip,
      mix(straw, d:next() > 0.5 and "#fff4d0" or "#4a4250", tone + d:between(0, 0.16)),
      { bend = (t - 0.5) * 0.12, light = 0.12, dark = 0.32, belly = 0.03 }
    )
  end))
  local rope = {}
  for i = 0, 8 do
    rope[i + 1] = {
      row.left - 8 + (row.right - row.left + 16) * i / 8,
      row.top + 5 - row.arch * math.sin(math.pi * i / 8),
    }
  end
  reed(trim(rope, mix(straw, "#4a4250", 0.3), 17, { stroke_linecap = "round" }), { shadow = { 1, 4, 3, 0.4 } })
  add(trim(rope, mix(straw, "#fff4d0", 0.3), 13, { stroke_dasharray = "4 9", opacity = 0.7 }))
end

part("body", function()
  neck(skin, 1)
  piece(
    shape(
      "M-60 170C-130 190 -200 230 -220 300L-180 760" .. whole("H190", hem(-178, 190, 826) .. "L190 760")
        .. "L220 300C200 230 130 190 66 170Z",
      cloth(cloth1, 0.16, 0.55)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  piece(
    shape("M-70 172L30 420L64 380L-20 164Z", "#5a5c78") .. shape("M80 170L-26 400L6 432L104 196Z", "#45465f"),
    { shadow = { 2, 5, 5, 0.5 } }
  )
  piece(
    shape("M-150 520Q10 560 164 516L168 584Q10 630 -154 590Z", lilac)
      .. line("M-150 548Q10 590 166 544", "#6a4a8a", 3, { opacity = 0.7 }),
    { shadow = { 2, 7, 5, 0.5 } }
  )
  piece(
    shape("M30 560L74 548L84 592L40 606Z", mix(lilac, "#ffffff", 0.2))
      .. shape("M48 600L20 720L46 706L64 728L76 594Z", mix(lilac, "#3a1a4a", 0.25)),
    { shadow = { 2, 6, 5, 0.5 } }
  )
  thatch({ left = -330, right = 330, top = 470, arch = 90, length = 250, flare = 130 }, 42, 0.1, 3)
  -- The cape is open where he works: a hand, a brush, a very small book.
  thatch({ left = -290, right = 290, top = 350, arch = 90, length = 220, flare = 110 }, 38, 0.02, 5)
  thatch({ left = -230, right = 236, top = 250, arch = 70, length = 200, flare = 130 }, 32, 0.08, 9)
  thatch({ left = -150, right = 156, top = 190, arch = 16, length = 150, flare = 150 }, 22, 0.16, 12)
  piece(
    trim({ { -150, 190 }, { -60, 232 }, { 10, 240 }, { 80, 230 }, { 156, 186 } }, mix(lilac, "#3a1a4a", 0.2), 16),
    { shadow = { 2, 5, 4, 0.5 } }
  )
  sleeve({ 120, 500 }, { 180, 640 }, { 84, 560 }, cloth1, { widths = { 90, 84, 64 }, cuff = "#5a5c78" })
  at(16, 520, 1, -10, 1, function()
    piece(shape("M-74 -44L70 -50L74 62L-70 68Z", "#6a2430")
      .. shape("M-68 -50L64 -56L68 54L-64 60Z", "#f4e8cf")
      .. line("M0 -52L3 56", "#c9b890", 3)
      .. many(5, function(i) return line(path("M", -56 + i * 10, -34, "v", 40 + (i * 17) % 34), "#3a3048", 3.4) end)
      .. many(3, function(i) return line(path("M", 10 + i * 12, -38, "v", 30 + (i * 23) % 40), "#3a3048", 3.4) end))
  end)
  fist(74, 556, 64, skin, 0.95)
  at(70, 540, 1, -34, 1, function()
    piece(shape("M-5 -120H5L4 40H-4Z", "#8a5a34") .. strand({ -7, 38 }, { 7, 38 }, { 0, 84 }, "#1a1624"))
  end)
end)

part("head", function()
  piece(shape(
    "M-104 -40C-116 40 -110 120 -70 168C-20 200 50 196 84 160C116 110 112 30 100 -40Z",
    mix(wrap, "#05060f", 0.4)
  ))
  face({ -2, 6, 0.74, -0.1, 5, 3, 0, 0, 1 }, {
    skin = skin, outline = "long", iris = "#8a5ac0", brows = "#1a1826", brow = 13, eyes = { 52, 18 }, lip = false,
    lashes = 0.3, blush = false, mouth = false,
  })
  add(line("M-84 -46L-26 40", mix(skin, "#ffe0d0", 0.6), 6) .. line("M-84 -46L-26 40", "#a85a5a", 2))
  piece(
    shape(
      "M-98 34C-60 22 -20 40 12 34C40 28 70 18 98 22C104 80 92 130 60 156C30 176 -30 174 -60 146C-88 120 -100 80 -98 34Z",
      fade({ { 0, mix(wrap, "#a8b0e0", 0.35) }, { 0.5, wrap }, { 1, "#0c0c1a" } }, 0, 0, 1, 0.3)
    ),
    { shadow = { 3, 7, 6, 0.5 } }
  )
  folds(
    {
      { { -96, 60 }, { 10, 84 }, { 92, 50 } },
      { { -92, 100 }, { 0, 118 }, { 90, 92 } },
      { { -70, 136 }, { 10, 146 }, { 70, 122 } },
    },
    0.4
  )
  add(shape("M12 30L34 62L14 66Z", "#a8b0e0", { opacity = 0.2 }))
  piece(
    shape("M-100 -60Q0 -100 98 -66L96 -40Q0 -70 -100 -32Z", mix(wrap, "#a8b0e0", 0.1)),
    { shadow = { 1, 5, 4, 0.5 } }
  )
  -- The hat: a wide cone that keeps the rain off and the news in.
  local d = dice(2)
  piece(
    shape(
      "M-250 -22C-190 -60 -80 -190 4 -236C90 -196 196 -70 258 -30C170 -4 70 -56 4 -56C-70 -56 -160 0 -250 -22Z",
      mix(straw, "#2a2238", 0.5)
    ),
    { shadow = { 4, 16, 10, 0.55 } }
  )
  reed(many(34, function(i)
    local t = (i - 0.5) / 34
    local x = -250 + 508 * t
    local y = -24 - 30 * math.sin(math.pi * t) + d:between(-5, 9)
    return strand(
      { 0 + (t - 0.5) * 30, -236 + math.abs(t - 0.5) * 14 },
      { 8 + (t - 0.5) * 30, -234 + math.abs(t - 0.5) * 14 },
      { x, y },
      mix(straw, t < 0.5 and "#fff4d0" or "#4a4058", d:between(0.05, 0.34)),
      { bend = (t - 0.5) * -0.2, belly = 0.035, light = 0.1, dark = 0.2 }
    )
  end))
  for i, w in ipairs { 0.36, 0.66 } do
    add(trim(
      { { -250 * w + 4, -236 + 208 * w }, { 4, -236 + 178 * w }, { 258 * w, -236 + 204 * w } },
      mix(lilac, "#3a1a4a", 0.1 * i),
      4,
      { opacity = 0.9 }
    ))
  end
  for _, x in ipairs { -214, -120, 196 } do
    add(shape(path("M", x, -8, "q-8 18 0 24q9 -4 0 -24Z"), "#cfeaff", { opacity = 0.9 }))
  end
end)

-- Wrapped calves and soles of straw. Nobody hears him; one reads about it.
local function bands(x, y)
  add(many(5, function(i) return line(path("M", x - 38 + i, y + i * 26, "l74", i % 2 * 16 - 8), lilac, 8) end))
end
stands(function()
  bootedLegs("#2c2e44", "#45475f", { widths = { 118, 100, 70 }, shaft = 30, sole = straw })
  bands(102, 900)
  bands(-82, 912)
end, { hem = 800 })
