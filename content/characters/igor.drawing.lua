-- Igor travels in time. At thirty he is early for everything, at seventy he has told you so.
require "standing"
figure()

local skin, copper, navy, blond, cyan, brass = "#f2c8a2", "#c8683a", "#2a3a5c", "#f0b83a", "#7ae8ff", "#e8b860"
local wild = sheets {
  edge = 1.5, edgeShare = 0.6, edgeColour = "#fff0c0", rim = { "#7ae8ff", 0.45, 1.2 }, shadow = { 3, 6, 6, 0.42 },
  rough = 1.4, shadowColour = "#1a0a14",
}

-- A clock; no two of his agree.
local function clock(x, y, r, hour, minute, rim)
  local function hand(a, l, w)
    return line(path("M", x, y, "L", x + math.sin(a) * l, y - math.cos(a) * l), "#2a1a2c", w)
  end
  piece(disc(x, y, r, rim or brass)
    .. disc(x, y, r * 0.8, "#fbf2dc")
    .. many(12, function(i)
      local a = i * math.pi / 6
      return disc(x + math.sin(a) * r * 0.64, y - math.cos(a) * r * 0.64, i % 3 == 0 and r * 0.07 or r * 0.04,
        "#2a1a2c")
    end)
    .. hand(hour * math.pi / 6, r * 0.4, r * 0.11)
    .. hand(minute * math.pi / 30, r * 0.58, r * 0.07)
    .. disc(x, y, r * 0.08, "#c8283e"), { shadow = { 2, 4, 4, 0.5 } })
end

-- The way home, as far as it still works: a ring that he carries on his back.
part("ring", function()
  piece(
    disc(10, 60, 330, "none", { stroke = copper, stroke_width = 40 })
      .. disc(10, 60, 304, "none", { stroke = "#6a2a24", stroke_width = 9 }),
    { shadow = { 6, 10, 9, 0.45 } }
  )
  add(disc(10, 60, 342, "none", { stroke = "#ffc890", stroke_width = 4, opacity = 0.6 }))
  for i = 0, 11 do
    local a = math.rad(i * 30 - 165)
    piece(
      disc(10 + 330 * math.cos(a), 60 + 330 * math.sin(a), i % 3 == 0 and 26 or 15, i % 3 == 0 and brass or "#8a94b0")
        .. disc(
          10 + 330 * math.cos(a), 60 + 330 * math.sin(a), i % 3 == 0 and 13 or 7, i % 3 == 0 and "#2a6a80" or "#4a5470"
        ),
      { shadow = { 2, 4, 3, 0.5 } }
    )
  end
  add(line("M-232 -168L-214 -140L-226 -132L-196 -98M268 -150L248 -128L262 -118L234 -88", cyan, 6)
    .. line("M-232 -168L-214 -140L-226 -132L-196 -98M268 -150L248 -128L262 -118L234 -88", "#ffffff", 2.4))
  glow(-214, -134, 70, cyan, 0.6)
  glow(250, -120, 70, cyan, 0.6)
end)

part("body", function()
  neck(skin, 0.95)
  sleeve(
    { 154, 284 },
    { 260, 430 },
    { 150, 530 },
    mix(navy, "#8ab0ff", 0.08),
    { widths = { 98, 84, 62 }, cuff = copper }
  )
  piece(
    shape(
      "M-64 178C-120 194 -176 212 -196 264C-194 400 -170 500 -190 760"
        .. whole("H216", hem(-204, 232, 876, { split = 14 }) .. "L216 760")
        .. "C192 500 212 400 208 264C186 212 128 194 70 178Z",
      cloth(navy, 0.2, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds({ { { -140, 330 }, { -150, 760 }, { -96, 760 } }, { { 150, 330 }, { 130, 760 }, { 186, 760 } } }, 0.4)
  piece(
    shape("M-70 180C-60 320 -70 560 -86 760" .. whole("H108", "L-40 800L10 764L64 800L108 760")
      .. "C92 560 84 320 76 178Q10 226 -70 180Z", cloth(copper, 0.28, 0.45)),
    { shadow = { 3, 7, 6, 0.45 } }
  )
  piece(
    shape("M-52 176L8 262L62 176Q10 218 -52 176Z", "#f4ead8")
      .. shape("M-34 206L8 232L50 202L54 236L8 244L-32 240Z", cyan),
    { shadow = { 1, 3, 3, 0.4 } }
  )
  for _, s in ipairs { -1, 1 } do
    piece(
      shape(
        path(
          "M", s * 58 + 4, 164, "C", s * 120, 190, s * 132, 240, s * 112, 330, "L", s * 62 + 4, 420, "C", s * 76, 320,
          s * 66, 240, s * 48 + 4, 180, "Z"
        ),
        mix(navy, s < 0 and "#a8c0ff" or "#080a1c", 0.24)
      ),
      { shadow = { 3, 6, 5, 0.5 } }
    )
  end
  clock(-118, 396, 40, 4, 12)
  clock(-96, 486, 28, 9, 50, "#b8c4d8")
  clock(134, 372, 32, 7, 27, copper)
  clock(124, 462, 45, 1, 41)
  clock(8, 420, 25, 11, 5, "#b8c4d8")
  clock(22, 506, 31, 6, 33)
  add(trim({ { -118, 356 }, { -60, 300 }, { 8, 395 } }, brass, 3.4)
    .. trim({ { 8, 395 }, { 70, 310 }, { 134, 340 } }, mix(brass, "#5a2a20", 0.3), 3.4))
  sleeve({ -164, 290 }, { -272, 430 }, { -150, 540 }, navy, { widths = { 100, 86, 62 }, cuff = copper })
  clock(-158, 520, 24, 3, 58, "#c8283e")
  fist(-122, 552, 66, skin, 0.94, -1)
  fist(124, 548, -62, mix(skin, "#7a3048", 0.1), 0.9)
  piece(pin(-180, 268, 9))
end)

-- Hair since the first jump.
local function shock(colour, list)
  for _, s in ipairs(list) do
    wild(
      strand(
        s[1],
        s[2],
        s[3],
        mix(colour, s[5] > 0 and "#ffffff" or "#8a4a10", math.abs(s[5])),
        { bend = s[4], belly = -0.08, light = 0.2, dark = 0.3 }
      ),
      { shadow = { 2, 5, 5, 0.4 } }
    )
  end
end

local function goggles(y, crack)
  piece(
    shape(path("M-104", y - 8, "Q0", y - 40, "104", y - 12, "V", y + 10, "Q0", y - 16, "-104", y + 14, "Z"), "#5a3a34"),
    { shadow = { 1, 4, 3, 0.5 } }
  )
  for _, g in ipairs { { -40, 39, cyan }, { 50, 33, "#ffb04a" } } do
    piece(
      disc(g[1], y - 14, g[2], brass)
        .. disc(g[1], y - 14, g[2] - 9, mix(g[3], "#1a2a4a", 0.5))
        .. shape(
          path("M", g[1] - 18, y - 8, "L", g[1] + 2, y - 38, "L", g[1] + 12, y - 32, "L", g[1] - 8, y, "Z"),
          "#ffffff",
          { opacity = 0.5 }
        ),
      { shadow = { 2, 5, 4, 0.5 } }
    )
  end
  if crack then add(line(path("M24", y - 30, "l18 12l-4 14l20 12M42", y - 18, "l18 -10"), "#ffffff", 2.6)) end
end

local function head(mood, age, colour)
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 98 - 2, 14, 18, mix(skin, "#a03a3a", s < 0 and 0.1 or 0.28), { ry = 30 }))
  end
  face(mood, {
    skin = skin, outline = age == 1 and "old" or "long", iris = "#2f9ac8", brows = colour, brow = 15 + age * 5,
    eyes = { 56, 23 - age * 4 }, nose = 1.15, lip = false, lashes = 0.3, blush = "#e8705a", age = age,
  })
  add(shape(
    "M-80 30l14 -8l-4 14l18 -4M60 40l10 -10l2 14",
    "none",
    { stroke = "#5a4a50", stroke_width = 3, opacity = age < 0.3 and 0.5 or 0 }
  ))
end

part("age30", { isHead = true }, function()
  shock(blond, {
    { { -90, -40 }, { -60, -130 }, { -230, -120 }, 0.2, -0.1 },
    { { -90, -90 }, { -30, -140 }, { -190, -206 }, 0.16, 0.1 },
    { { 40, -140 }, { 96, -80 }, { 196, -196 }, -0.16, -0.16 },
    { { 70, -110 }, { 96, -30 }, { 228, -100 }, -0.2, -0.24 },
  })
  head({ 12, 14, 1.3, 0, 0, 0, 1.2, 0.9, 1.25 }, 0, mix(blond, "#8a4a10", 0.3))
  shock(blond, {
    { { -100, -60 }, { -20, -120 }, { -134, -238 }, 0.1, 0.05 },
    { { -70, -100 }, { 20, -120 }, { -62, -250 }, 0.08, 0.24 },
    { { -30, -116 }, { 50, -116 }, { 20, -252 }, -0.06, 0.1 },
    { { 10, -118 }, { 86, -96 }, { 96, -244 }, -0.1, -0.04 },
    { { 50, -110 }, { 102, -56 }, { 160, -220 }, -0.12, -0.2 },
  })
  goggles(-84)
end)

part("age50", { instead = "age30", isHead = true }, function()
  local grey = "#c8ae80"
  shock(grey, {
    { { -90, -30 }, { -70, -120 }, { -196, -60 }, 0.2, -0.1 },
    { { -90, -90 }, { -40, -130 }, { -170, -160 }, 0.2, 0.1 },
    { { 70, -110 }, { 96, -30 }, { 200, -50 }, -0.2, -0.2 },
    { { 50, -130 }, { 96, -80 }, { 176, -150 }, -0.18, -0.1 },
  })
  head({ 6, -4, 0.72, 0.1, 3, 2, -0.1, 0, 0.9 }, 0.55, grey)
  for i, b in ipairs { { -60, -36, 190 }, { -26, -8, 226 }, { 10, 14, 246 }, { 42, 34, 216 }, { 66, 58, 176 } } do
    wild(
      strand(
        { b[1] - 20, 104 + math.abs(i - 3) * -12 },
        { b[1] + 22, 104 + math.abs(i - 3) * -12 },
        { b[2], b[3] },
        mix(grey, i % 2 == 0 and "#ffffff" or "#5a4a50", 0.2),
        { belly = -0.1 }
      ),
      { shadow = { 2, 5, 4, 0.4 } }
    )
  end
  wild(
    shape(
      "M14 62C-14 60 -40 74 -66 104C-30 104 -6 96 14 82C36 96 60 102 92 98C70 70 42 58 14 62Z",
      mix(grey, "#ffffff", 0.24)
    ),
    { shadow = { 2, 4, 4, 0.4 } }
  )
  shock(grey, {
    { { -100, -60 }, { -30, -120 }, { -140, -196 }, 0.16, 0.05 },
    { { -60, -106 }, { 30, -120 }, { -46, -220 }, 0.14, 0.2 },
    { { 10, -118 }, { 90, -90 }, { 104, -206 }, -0.12, 0 },
  })
  goggles(-84, true)
end)

part("age70", { instead = "age30", isHead = true }, function()
  local white = "#ecebf2"
  head({ 10, -11, 0.46, 0.2, 0, 4, 0.5, 0, 0.9 }, 1, white)
  for _, s in ipairs { -1, 1 } do
    for i, t in ipairs { { 178, -70 }, { 194, -14 }, { 180, 44 }, { 150, 98 } } do
      wild(
        strand(
          { s * 96, -62 + i * 26 },
          { s * 84, -20 + i * 26 },
          { s * t[1] + i % 2 * 8, t[2] + (s > 0 and 9 or 0) },
          mix(white, i % 2 == 0 and "#ffffff" or "#8a86a8", 0.2),
          { bend = -0.18 * s, belly = 0.1 }
        ),
        { shadow = { 2, 4, 4, 0.35 } }
      )
    end
  end
  for i = -3, 3 do
    wild(
      strand(
        { 12 + i * 24 - 24, 96 - i * i * 5 },
        { 12 + i * 24 + 24, 96 - i * i * 5 },
        { 12 + i * 20, 330 - i * i * 14 },
        mix(white, i % 2 == 0 and "#ffffff" or "#8a86a8", 0.22),
        { belly = -0.09 }
      ),
      { shadow = { 2, 5, 4, 0.4 } }
    )
  end
  wild(
    shape("M14 58C-20 56 -52 78 -86 122C-40 120 -8 104 14 84C40 104 74 116 112 112C86 72 48 54 14 58Z", "#ffffff"),
    { shadow = { 2, 5, 4, 0.4 } }
  )
  add(mouth(14, 110, 40, { 0, 0, 1, 0, 0, 0, 0.4, 0.2, 1 }, skin))
  for _, g in ipairs { { -36, 34 }, { 56, 28 } } do
    piece(disc(g[1], 6, g[2], "none", { stroke = brass, stroke_width = 5 }), { shadow = { 1, 3, 3, 0.4 } })
    add(disc(g[1], 6, g[2], cyan, { opacity = 0.14 }))
  end
  add(line("M-4 4Q12 -6 28 4", brass, 5)
    .. line("M-20 -118q8 -30 2 -54M30 -122q14 -22 30 -28M4 -124q-2 -24 8 -46", white, 3.5))
end)

-- What came back alone. It is held up, or the words would hide where it ends.
local function heldUp(draw) at(0, -190, 0.82, 0, 1, draw) end

part("cutHand", { instead = "body" }, function()
  heldUp(function()
    at(10, 330, 2.1, 0, 1, function()
      limb({ -4, 150 }, { 0, 40 }, navy, { widths = { 74, 66 }, folds = 1 })
      limb({ 0, 56 }, { 0, 18 }, copper, { widths = { 72, 66 }, folds = 0 })
      hand(0, 8, 180, skin, 1.3, 1, 0.7)
    end)
    clock(8, 366, 44, 3, 58, "#c8283e")
    piece(shape("M-80 632L-60 660L-36 640L-14 668L8 642L30 664L52 638L80 656L76 620H-76Z", "#f4ead8"))
  end)
end)
part("cutHandBlood", { hidden = true }, function()
  heldUp(function()
    piece(
      shape(
        "M-84 610C-40 590 60 590 84 612C96 640 70 660 66 700Q60 724 52 700C50 670 30 664 22 690C20 740 14 780 4 740C2 690 -14 670 -26 690Q-34 716 -42 690C-46 660 -96 650 -84 610Z",
        fade({ { 0, "#e8303c" }, { 1, "#6a0a1c" } })
      )
        .. disc(-70, 716, 9, "#c8202c")
        .. disc(48, 742, 7, "#c8202c"),
      { edgeColour = "#ff9a90" }
    )
  end)
end)

-- One boot is from next year.
local blue, brown = "#4a6a84", "#8a4a2c"
stands(function()
  leg({ 84, 760 }, { 108, 900 }, { 104, 1040 }, "#262c48", { widths = { 124, 100, 78 } })
  boot(102, 1104, brown, { turn = 0.85, shaft = 120, wide = 46, cuff = brass })
  leg({ -62, 760 }, { -84, 900 }, { -80, 1050 }, "#2c3452", { widths = { 124, 102, 78 } })
  boot(-80, 1122, blue, { turn = -0.35, shaft = 200, wide = 46 })
end, { hem = 866, sharp = 1, heads = { [50] = "age50", [70] = "age70" } })
-- At lunch, with his coat about him.
sits(function()
  piece(shape("M-184 520H212L246 806Q150 834 84 800L10 700L-62 800Q-140 834 -222 806Z", cloth(mix(navy, "#080a1c", 0.2))))
end, { parts = "ring body age50", over = function()
  lap("#3a4468", function(x, y, side)
    boot(x, y, side < 0 and blue or brown, { turn = side * 0.5, shaft = 130, wide = 46 })
  end)
end })
