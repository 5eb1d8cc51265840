-- Robert keeps the inn. The soup is included, and so is he.
require "people"
figure()

local skin, wine, apron, copper, hair = "#e8a888", "#7a2840", "#f0e6d2", "#d0784a", "#5a3a34"
local hairs = { edgeShare = 0.55, shadow = { 2, 6, 5, 0.4 }, rim = { "#ffc8a0", 0.35, 1.1 } }

part("body", function()
  neck(skin, 1.7)
  sleeve({ 236, 290 }, { 350, 470 }, { 190, 520 }, "#d8ccc0", { widths = { 128, 118, 84 } })
  -- Shaped like his own bell.
  piece(
    shape(
      "M-84 170C-170 184 -260 214 -282 290C-296 420 -350 560 -350 760H376C376 560 320 420 304 290C280 214 180 184 90 170Z",
      cloth("#d8ccc0", 0.3, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  piece(
    shape(
      "M-96 176C-170 200 -222 224 -236 290C-250 420 -300 560 -300 760H326C326 560 276 420 260 290C240 224 180 200 100 176L10 330Z",
      cloth(wine, 0.24, 0.5)
    ),
    { shadow = { 4, 8, 7, 0.45 } }
  )
  folds({ { { -190, 330 }, { -230, 600 }, { -180, 600 } }, { { 200, 330 }, { 230, 600 }, { 190, 600 } } })
  piece(shape("M-92 176L10 340L100 176Q10 240 -92 176Z", apron), { shadow = { 1, 2, 2, 0.4 } })
  piece(
    shape("M-38 214C-90 190 -100 250 -40 250L10 236L60 252C118 250 108 190 54 214L10 228Z", copper)
      .. disc(10, 232, 14, mix(copper, "#5a1420", 0.3)),
    { shadow = { 2, 5, 4, 0.5 } }
  )
  piece(
    shape("M-130 330Q10 372 160 326C190 460 246 600 246 760H-222C-222 600 -170 470 -130 330Z", cloth(apron, 0.4, 0.32)),
    { shadow = { 4, 8, 7, 0.45 } }
  )
  folds(
    { { { -90, 420 }, { -160, 760 }, { -110, 760 } }, { { 120, 420 }, { 180, 760 }, { 130, 760 } } },
    0.16,
    "#5a4060"
  )
  piece(
    shape("M-136 330L-110 322L-70 186L-92 182ZM136 320L162 328L112 186L92 184Z", mix(apron, "#8a7060", 0.2)),
    { shadow = { 2, 4, 4, 0.4 } }
  )
  add(disc(-130, 396, 13, "#c86a3a", { opacity = 0.5, ry = 9 })
    .. disc(-108, 412, 6, "#c86a3a", { opacity = 0.5 })
    .. disc(160, 420, 8, "#c86a3a", { opacity = 0.4 }))
  -- The pot that never was empty, and the ladle that knows why.
  at(14, 460, 1, 0, 1, function()
    piece(
      shape(
        "M-150 0C-158 90 -132 190 -96 226H96C132 190 158 90 150 0Z",
        fade({ { 0, "#ffd0a0" }, { 0.3, copper }, { 1, "#5a2028" } }, 0, 0, 1, 0.2)
      )
        .. disc(0, 0, 150, "#f0a070", { ry = 32 })
        .. disc(0, 2, 132, "#5a2a20", { ry = 25 })
        .. disc(0, 6, 124, "#b87838", { ry = 20 }),
      { shadow = { 5, 10, 8, 0.5 } }
    )
    add(disc(-46, 2, 14, "#e8b04a", { ry = 5 })
      .. disc(40, 12, 17, "#d87a3a", { ry = 5 })
      .. disc(6, -4, 9, "#7a9a4a", { ry = 3 })
      .. line("M-130 60Q-120 150 -92 200", "#ffe8c8", 5, { opacity = 0.5 }))
    piece(line("M-156 50C-200 50 -200 100 -148 104M156 50C200 50 200 100 148 104", "#7a3a34", 15))
  end)
  sleeve({ -230, 300 }, { -350, 480 }, { -168, 520 }, "#e8dcd0", { widths = { 130, 118, 86 } })
  fist(-160, 524, 80, skin, 1.25, -1)
  fist(196, 522, -76, mix(skin, "#7a3048", 0.12), 1.2)
  soft(
    shape(
      "M-60 440C-110 370 -30 340 -70 270C-20 330 -90 380 -30 440ZM50 440C10 370 90 350 50 290C110 350 40 380 90 440Z",
      "#ffffff"
    ),
    6,
    0.5
  )
  piece(pin(-252, 286, 10))
end)

-- Side whiskers, the crown of a man who has lost the rest.
-- `low`: how far the tips of his moustache hang down.
local function head(mood, grey, age, low)
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 112 - 2, 16, 24, mix(skin, "#a03a3a", s < 0 and 0.1 or 0.25), { ry = 34 }))
  end
  face(mood, {
    skin = skin,
    outline = "M-112 -50C-120 -4 -124 56 -108 96C-86 136 -34 158 10 158C54 158 90 132 104 96C118 56 116 12 112 -16C110 -46 104 -66 96 -80C64 -150 -84 -150 -112 -50Z",
    iris = "#6a8a5a",
    brows = grey,
    brow = 18,
    eyes = { 46, 18 },
    nose = 1.05,
    lip = false,
    lashes = 0.2,
    blush = "#e0483a",
    age = age,
    mouth = false,
  })
  add(disc(12, 40, 22, mix(skin, "#d84a3a", 0.35), { ry = 19 }) .. disc(6, 32, 7, "#fff0e0", { opacity = 0.5 }))
  add(mouth(14, 126, 56, mood, skin))
  for _, s in ipairs { -1, 1 } do
    local side = s < 0 and {
      { 92, -84 }, { 128, -116 }, { 158, -92 }, { 160, -62 }, { 186, -44 }, { 184, -8 }, { 164, 6 }, { 172, 38 },
      { 150, 66 }, { 132, 62 }, { 124, 96 }, { 98, 92 }, { 96, 30 }, { 106, -20 },
    }
      or {
        { 88, -90 }, { 120, -112 }, { 148, -96 }, { 154, -60 }, { 176, -40 }, { 172, -10 }, { 156, 4 }, { 166, 30 },
        { 146, 60 }, { 126, 58 }, { 120, 88 }, { 100, 90 }, { 98, 30 }, { 102, -20 },
      }
    for i, p in ipairs(side) do side[i] = { p[1] * s, p[2] } end
    piece(lock(side, grey), hairs)
    add(many(4, function(i)
      return line(
        path("M", s * (104 + i * 3), -94 + i * 36, "q", s * 26, -4, s * 40, 12),
        mix(grey, s < 0 and "#ffffff" or "#1a0a14", 0.25),
        3,
        { opacity = 0.6 }
      )
    end))
  end
  piece(
    shape(
      path("M14 60C-8 50 -40 62 -62", 88 + low / 2, "C-78", 106 + low, "-92", 108 + low, "-92", 124 + low,
        "C-66", 134 + low, "-30 122 14 98C56 120 94", 128 + low, "114", 116 + low, "C112", 102 + low, "98",
        100 + low, "84", 84 + low / 2, "C62 60 34 50 14 60Z"),
      fade({ { 0, mix(grey, "#ffffff", 0.3) }, { 0.5, grey }, { 1, mix(grey, "#1a0a14", 0.4) } }, 0, 0, 1, 0.4)
    ),
    hairs
  )
  add(line("M14 62V94M-16 66Q-40 84 -66 112M44 66Q66 84 94 108", mix(grey, "#1a0a14", 0.45), 2.6, { opacity = 0.6 }))
  add(line("M-62 -98Q-36 -120 -4 -122", "#fff4e4", 7, { opacity = 0.5 }))
  piece(strand({ -14, -122 }, { 14, -122 }, { 74, -176 }, grey, { bend = 0.4, belly = 0.1 }), hairs)
end

heads({ normal = { 11, -3, 1.05, 0.1, 3, 0, 0.75, 0, 1.1 }, old = { 13, -10, 0.6, 0.2, 0, 4, -0.2, 0, 0.9 },
  tired = { 16, -14, 0.45, 0.3, 0, 8, -0.9, 0, 0.8 } }, function(mood, name)
  head(mood, name == "old" and "#d8d4dc" or hair, name == "old" and 1 or 0.25, name == "tired" and 40 or 0)
end)
