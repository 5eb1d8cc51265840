-- A passenger with a photograph of somebody who isn't born yet.
require "people"
figure()

local skin, dove, hair, cream, rose, gold = "#eec8ac", "#8fb0cc", "#4a3050", "#f6ecdc", "#c8485a", "#d8a850"
local tress = sheets {
  edge = 1.5, edgeShare = 0.5, rim = { "#b0c8ff", 0.4, 1.2 }, shadow = { 3, 6, 6, 0.42 }, rough = 1.6,
  shadowColour = "#140a24",
}

part("body", function()
  neck(skin, 0.82)
  sleeve(
    { 136, 280 },
    { 232, 440 },
    { 110, 500 },
    mix(dove, "#1a2040", 0.28),
    { widths = { 90, 76, 52 }, cuff = cream }
  )
  piece(
    shape(
      "M-62 178C-110 194 -150 214 -164 262C-156 360 -120 440 -108 500C-140 600 -190 690 -210 760H240C218 690 168 600 136 500C150 440 180 360 178 262C160 214 118 194 68 178Z",
      cloth(dove, 0.4, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds(
    {
      { { -60, 540 }, { -150, 760 }, { -90, 760 } },
      { { 30, 550 }, { 0, 760 }, { 56, 760 } },
      { { 100, 540 }, { 130, 760 }, { 190, 760 } },
    },
    0.24,
    "#1a2048"
  )
  add(many(6, function(i) return disc(-34, 300 + i * 44, 8, gold) .. disc(44, 296 + i * 44, 8, gold) end)
    .. line("M6 260V760", "#5a7898", 3, { opacity = 0.6 }))
  -- A cape against the cold that is still to come.
  piece(
    shape(
      "M-70 160C-150 190 -210 250 -220 352C-120 420 130 424 240 346C226 250 160 190 78 160L10 250Z",
      cloth(mix(dove, "#3a5a88", 0.25), 0.35, 0.5)
    ),
    { shadow = { 4, 9, 8, 0.5 } }
  )
  add(trim({ { -216, 344 }, { -110, 390 }, { 10, 402 }, { 130, 388 }, { 234, 338 } }, cream, 8))
  folds(
    { { { -110, 220 }, { -150, 380 }, { -116, 392 } }, { { 130, 220 }, { 140, 390 }, { 174, 376 } } },
    0.24,
    "#1a2048"
  )
  piece(
    shape("M-62 158C-84 180 -84 216 -60 240L10 262L74 238C98 214 98 178 74 156Q8 208 -62 158Z", cream)
      .. shape("M-20 236C-60 230 -64 268 -24 270L8 258L40 270C80 266 76 228 36 236L8 248Z", rose)
      .. disc(8, 254, 11, "#8a2038"),
    { shadow = { 2, 6, 5, 0.45 } }
  )
  sleeve(
    { -140, 330 },
    { -226, 460 },
    { -108, 470 },
    mix(dove, "#3a5a88", 0.1),
    { widths = { 88, 76, 52 }, cuff = cream }
  )
  -- The photograph: a path, snow, and a hood that one can see from behind.
  at(6, 452, 1, -7, 1, function()
    piece(shape("M-78 -92H80V100H-78Z", "#fbf4e4"), { shadow = { 3, 8, 6, 0.5 } })
    add(shape("M-64 -78H66V60H-64Z", "#b8a898")
      .. shape("M-64 10Q0 -16 66 14V60H-64Z", "#e8dccc")
      .. disc(36, -46, 15, "#f4ead8")
      .. shape("M-36 60C-34 26 -26 8 -14 2C-20 -16 -14 -32 2 -42C16 -32 20 -16 14 2C28 8 34 26 38 60Z", "#fffaf0")
      .. shape("M2 -42C2 -20 4 30 6 60H38C34 26 28 8 14 2C20 -16 16 -32 2 -42Z", "#a8988c", { opacity = 0.5 })
      .. shape("M-16 0Q0 10 16 0L18 8Q0 18 -18 8Z", "#9a5a58")
      .. shape("M-14 6L-38 16L-16 14Z", "#9a5a58")
      .. line("M-40 80h60", "#8a7a78", 4))
  end)
  fist(-84, 488, 66, cream, 0.84, -1)
  fist(88, 500, -66, mix(cream, "#5a4a70", 0.2), 0.8)
  piece(pin(-176, 300, 8))
end)

heads({ head = { 7, -3, 0.55, 0.2, 4, 5, 0.7, 0, 0.85 },
  lookDown = { 9, -5, 0.08, 0.2, 0, 5, 0.7, 0, 0.85 } }, function(mood)
  tress(lock(
    {
      { -84, 50 }, { -106, -40 }, { -74, -130 }, { 10, -150 }, { 88, -124 }, { 106, -40 }, { 96, 60 }, { 72, 140 },
      { -40, 120 },
    },
    mix(hair, "#08040f", 0.35)
  ))
  for i = 0, 2 do
    tress(disc(
      88 + i * 5,
      84 + i * 26,
      30 - i * 5,
      fade({ { 0, mix(hair, "#b08ac0", 0.4) }, { 1, mix(hair, "#08040f", 0.4) } }, 0, 0, 1, 1),
      { ry = 22 - i * 3 }
    ))
  end
  face(
    mood,
    {
      skin = skin, outline = "young", iris = "#8fd0ff", brows = hair, brow = 9, eyes = { 56, 22 }, nose = 0.96,
      lip = "#b84a5a", lashes = 1, blush = "#e88a88",
    }
  )
  add(disc(-88, 66, 6, "#ffffff") .. disc(-88, 66, 6, "none", { stroke = gold, stroke_width = 2.4 }))
  for _, s in ipairs { { { 20, -130 }, { -30, -130 }, { -100, 30 }, 0.24, 0.06 },
    { { 10, -136 }, { -10, -120 }, { -84, -30 }, 0.3, 0.2 }, { { 20, -136 }, { 60, -120 }, { 98, 30 }, -0.22, 0 } } do
    tress(
      strand(s[1], s[2], s[3], mix(hair, "#c8a0d8", s[5]), { bend = s[4], belly = 0.08 }),
      { shadow = { 2, 5, 5, 0.45 } }
    )
  end
  -- A travelling hat, wide enough to keep a secret dry.
  piece(
    shape("M-104 -92C-112 -170 -60 -208 8 -208C80 -206 122 -168 112 -92Q6 -126 -104 -92Z", cloth(dove, 0.4, 0.5)),
    { shadow = { 2, 6, 5, 0.45 } }
  )
  piece(shape("M-108 -124Q6 -156 116 -122V-88Q6 -122 -106 -88Z", rose), { shadow = { 1, 3, 3, 0.4 } })
  piece(
    shape(
      "M-236 -34C-190 -106 -100 -116 6 -116C120 -116 210 -100 262 -56C200 -70 150 -86 6 -86C-90 -86 -160 -66 -236 -34Z",
      fade({ { 0, mix(dove, "#ffffff", 0.5) }, { 0.5, dove }, { 1, "#3a4a70" } }, 0, 0, 1, 0.3)
    ),
    { shadow = { 3, 14, 9, 0.5 } }
  )
  for i, r in ipairs { 34, 24, 14 } do
    piece(disc(-92, -122, r, mix("#fff4ec", rose, (i - 1) * 0.28), { ry = r * 0.9 }), { shadow = { 1, 3, 3, 0.4 } })
  end
  piece(
    shape("M-62 -130C-30 -160 -6 -150 0 -130C-20 -118 -44 -116 -62 -130Z", "#6a9a6a"),
    { shadow = { 1, 3, 2, 0.4 } }
  )
  -- The veil reaches down to where her eyes begin to say something.
  local veil = "M-150 -70C-100 -88 120 -90 172 -72C166 -20 140 16 104 26Q6 50 -92 26C-126 10 -146 -30 -150 -70Z"
  add(together(
    many(16, function(i)
      return line(path("M", -220 + i * 28, -100, "l170 150M", -220 + i * 28 + 60, -100, "l-170 150"), "#3a2a48", 1.3)
    end),
    { clip_path = clip(veil), opacity = 0.5 }
  )
    .. shape(veil, "#3a2a48", { opacity = 0.1 }))
end, "head")
