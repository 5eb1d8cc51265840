-- Rosebeth in her wedding dress. The feathers are not part of it.
require "standing"
figure()

local skin, dress, raven, rose, hair, gold = "#f0d8d0", "#f6e4d8", "#1e2038", "#c8405a", "#201c34", "#e0b060"
local quill = sheets {
  edge = 1.5, edgeShare = 0.5, edgeColour = "#9fd8ff", rim = { "#6a8aff", 0.4, 1.2 }, shadow = { 4, 8, 7, 0.5 },
  rough = 1.4, shadowColour = "#12040f",
}

-- A feather that grows from a point; the shaft shows, the vane is torn once or twice.
local function feather(x, y, turn, length, width, tone)
  at(x, y, 1, turn, 1, function()
    quill(shape(path("M0 0C", -width, -length * 0.2, -width * 1.1, -length * 0.7, -2, -length,
      "C", width * 0.9, -length * 0.8, width, -length * 0.52, width * 0.72, -length * 0.44, "L", width * 0.36,
      -length * 0.4, "L", width * 0.8, -length * 0.36, "C", width * 0.8, -length * 0.2, width * 0.4,
      -length * 0.06, 0, 0, "Z"),
      fade({ { 0, mix(raven, "#4a8ab0", 0.4 + tone) }, { 0.5, mix(raven, "#3a2a6a", tone) }, { 1, "#0a0814" } }, 0, 0,
        1, 0.3)))
    add(line(path("M0 0Q", -width * 0.12, -length * 0.5, -2, -length * 0.96), "#8ab0d8", 2.6, { opacity = 0.6 }))
  end)
end

part("collar", function()
  for i = -6, 6 do
    local a = i * 15.5
    feather(
      10 + i * 13,
      236 + math.abs(i) * 4,
      a,
      400 - math.abs(i) * 12 - (i % 2 == 0 and 0 or 46),
      38,
      0.12 + 0.1 * (i % 3)
    )
  end
  for i = -5, 5 do feather(10 + i * 15, 250 + math.abs(i) * 4, i * 17 + 4, 268 - math.abs(i) * 8, 30, 0.3) end
end)

part("body", function()
  neck(skin, 0.82)
  sleeve({ 138, 282 }, { 236, 430 }, { 86, 500 }, mix(dress, "#8a5a70", 0.25), { widths = { 84, 70, 50 } })
  piece(shape("M-60 190C-106 204 -146 220 -160 262C-150 360 -110 430 -96 500"
    .. whole("C-140 600 -210 690 -230 760H262C236 690 160 600 124 500",
      "C-150 640 -258 900 -306 1068Q-150 1102 16 1096Q190 1102 338 1064C292 900 180 640 124 500")
    .. "C140 430 172 360 172 262C154 220 116 204 68 190Z",
    fade({ { 0, "#ffffff" }, { 0.45, dress }, { 1, mix(dress, "#5a3a60", 0.55) } }, 0, 0, 1, 0.25)),
    { shadow = { 6, 9, 9, 0.45 } })
  folds(
    whole({
      { { -60, 530 }, { -170, 760 }, { -110, 760 } },
      { { 10, 540 }, { -40, 760 }, { 20, 760 } },
      { { 80, 530 }, { 130, 760 }, { 200, 760 } },
    }, {
      { { -50, 530 }, { -230, 1082 }, { -150, 1090 } },
      { { 0, 540 }, { -70, 1096 }, { 20, 1094 } },
      { { 40, 560 }, { 90, 1094 }, { 150, 1090 } },
      { { 80, 530 }, { 210, 1086 }, { 290, 1076 } },
    }),
    0.2,
    "#5a3a60"
  )
  -- Lace up to the chin; one row of buttons, all closed.
  piece(
    shape(
      "M-50 132C-56 170 -70 196 -104 214C-60 300 80 300 116 212C84 196 64 170 58 130Q4 160 -50 132Z",
      mix(dress, "#ffffff", 0.4)
    ),
    { shadow = { 2, 5, 4, 0.4 } }
  )
  add(many(13, function(i)
    local a = math.pi * (i - 0.5) / 13
    return disc(6 - 98 * math.cos(a), 216 + 58 * math.sin(a), 8.5, "none",
      { stroke = mix(dress, "#8a5a70", 0.45), stroke_width = 3 })
  end)
    .. many(9, function(i) return disc(8, 180 + i * 34, 5.5, "#b88a90") .. disc(7, 178 + i * 34, 2.2, "#ffffff") end))
  piece(
    shape("M-98 486Q12 514 126 484L128 520Q12 552 -102 522Z", rose)
      .. shape(
        "M92 500C120 470 160 480 156 506C180 520 150 548 122 532C96 546 76 524 92 500Z",
        mix(rose, "#ffffff", 0.1)
      ),
    { shadow = { 2, 6, 5, 0.5 } }
  )
  add(line("M104 508q14 -16 30 0q4 16 -14 16", "#7a1434", 3.5))
  -- Where the sleeves end they no longer do.
  for i = 0, 4 do feather(96 + i * 13, 500 - i * 12, 196 - i * 20, 104, 17, 0.3) end
  fist(82, 504, -70, skin, 0.78)
  sleeve({ -142, 286 }, { -234, 440 }, { -92, 470 }, dress, { widths = { 86, 72, 50 } })
  for i = 0, 5 do feather(-100 - i * 15, 486 - i * 9, 172 + i * 17, 128 - i * 6, 19, 0.24 + i * 0.03) end
  fist(-74, 468, 70, skin, 0.8, -1)
  piece(pin(-156, 266, 8))
end)

-- Her smile begins in one corner.
heads({ head = { 1, 9, 0.68, -0.1, 3, 1, 0.05, 0, 0.85 }, soft = { 12, -6, 0.46, 0.25, 0, 8, 0.55, 0, 0.85 },
  smile = { 2, 10, 0.5, 0, 2, 0, 1.2, 0.5, 1.15 } }, function(mood, name)
  quill(lock(
    {
      { -80, 60 }, { -104, -40 }, { -74, -150 }, { 10, -176 }, { 88, -140 }, { 106, -40 }, { 84, 60 }, { 40, 90 },
      { -40, 90 },
    },
    hair
  ))
  face(
    mood,
    {
      skin = skin, outline = "gaunt", iris = "#e0a030", brows = hair, brow = 9, eyes = { 58, 21 }, nose = 1.2,
      lip = "#a82a44", lashes = 1.2, blush = "#e08a9a", mouth = name ~= "smile",
    }
  )
  if name == "smile" then at(16, 90, 1, -9, 1, function() add(mouth(0, 0, 54, mood, skin, "#a82a44")) end) end
  add(shape("M-96 20Q-70 40 -56 84L-70 70L-74 92L-84 66L-92 70Z", raven, { opacity = 0.75 })
    .. line("M-84 30L-70 60M-90 40L-82 66", "#6a8ab8", 2, { opacity = 0.7 }))
  for _, s in ipairs { { { 0, -150 }, { 20, -130 }, { -100, 20 }, 0.34, 0.05 },
    { { 10, -150 }, { -10, -130 }, { 96, 10 }, -0.34, 0 }, { { 6, -156 }, { 16, -130 }, { -70, -60 }, 0.3, 0.2 } } do
    quill(
      strand(s[1], s[2], s[3], mix(hair, "#6a7ae0", s[5]), { bend = s[4], belly = 0.06 }),
      { shadow = { 2, 5, 5, 0.45 } }
    )
  end
  quill(lock(
    {
      { -98, -50 }, { -96, -120 }, { -50, -172 }, { 10, -184 }, { 72, -166 }, { 102, -110 }, { 100, -50 }, { 70, -110 },
      { 8, -150 }, { -56, -112 },
    },
    mix(hair, "#6a7ae0", 0.08)
  ))
  piece(
    strand({ 8, -178 }, { 34, -172 }, { -104, -40 }, "#e8ecff", { bend = 0.36, belly = 0.02 }),
    { shadow = { 1, 4, 3, 0.4 } }
  )
  quill(disc(12, -196, 54, fade({ { 0, "#4a4a88" }, { 0.5, hair }, { 1, "#080612" } }, 0, 0, 1, 0.5), { ry = 36 }))
  add(line("M-30 -204Q10 -226 50 -204M-26 -190Q12 -210 52 -188", "#8a9ae8", 3, { opacity = 0.5 }))
  for i, a in ipairs { 62, 82, 104 } do feather(56, -196, a, 130 - i * 12, 15, 0.3) end
  piece(disc(56, -196, 13, gold) .. disc(56, -196, 7, rose), { shadow = { 1, 3, 2, 0.5 } })
end, "head")

-- The hem has begun, too.
local function hemOfFeathers()
  for i = -7, 7 do feather(16 + i * 40, 1050 - math.abs(i) * 2, 180 - i * 4, 92 - i % 2 * 16, 22, 0.24) end
end
stands(hemOfFeathers, { shadow = 300 })
floats(hemOfFeathers, { sharp = 1 })

sits(function() end, { over = function() lapOfCloth(dress, raven) end })
