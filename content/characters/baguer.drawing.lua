-- Baguer makes rope. It's a good rope; it's people that slip.
require "standing"
figure()

local skin, hemp, brick, beardColour, iron = "#c8835a", "#d8b878", "#a8483a", "#5a2a1e", "#8a94a8"
local hairs = { edgeShare = 0.5, shadow = { 3, 7, 6, 0.42 }, rim = { "#ffb890", 0.4, 1.2 } }

-- A rope along points: the twist shows on both sides.
local function rope(points, w)
  piece(trim(points, hemp, w, { stroke_linecap = "round" }), { shadow = { 3, 7, 5, 0.5 } })
  add(trim(points, mix(hemp, "#5a3420", 0.55), w * 0.92, { stroke_dasharray = "3.4 " .. w * 0.62, opacity = 0.75 })
    .. trim(points, "#fff0c8", w * 0.2, { opacity = 0.35 }))
end

part("body", function()
  neck(skin, 1.7)
  sleeve({ 226, 290 }, { 340, 450 }, { 180, 520 }, skin, { widths = { 130, 112, 84 } })
  piece(
    shape(
      "M-84 172C-170 190 -240 220 -260 290C-266 420 -240 560 -250 760"
        .. whole("H282", hem(-252, 286, 800) .. "L282 760")
        .. "C268 560 292 420 284 290C264 220 186 190 92 172Z",
      cloth(brick, 0.26, 0.48)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds { { { -180, 330 }, { -150, 520 }, { -196, 520 } }, { { 210, 330 }, { 180, 500 }, { 226, 500 } } }
  -- One coil over the shoulder, one for the belt, one for luck.
  for i = 0, 3 do
    rope(
      {
        { -230 + i * 15, 216 - i * 5 }, { -130 + i * 18, 380 + i * 15 }, { 30 + i * 10, 500 + i * 13 },
        { 200 + i * 5, 500 + i * 15 }, { 264 - i * 8, 420 + i * 12 },
      },
      27
    )
  end
  rope({ { -256, 560 }, { -60, 590 }, { 130, 588 }, { 282, 556 } }, 34)
  rope({ { 20, 580 }, { -30, 640 }, { 30, 680 }, { 70, 630 }, { 20, 590 } }, 26)
  sleeve({ -216, 300 }, { -350, 450 }, { -196, 540 }, skin, { widths = { 134, 114, 86 } })
  add(line("M-290 380q24 -20 40 4q16 22 40 2M-300 410q24 -20 40 4q16 22 40 2", "#2a4a6a", 6, { opacity = 0.7 }))
  rope({ { -150, 560 }, { -120, 470 }, { -60, 430 }, { 30, 450 }, { 80, 520 } }, 27)
  fist(-160, 552, 60, skin, 1.3, -1)
  fist(176, 526, -64, mix(skin, "#3a1420", 0.16), 1.24)
  piece(pin(-240, 288, 10))
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 110, 14, 20, mix(skin, "#8a2a2a", s < 0 and 0.1 or 0.3), { ry = 30 }))
  end
  face({ -3, 5, 0.7, 0, 2, 0, 0.4, 0, 1 }, {
    skin = skin, outline = "broad", iris = "#4a6a3a", brows = beardColour, brow = 21, eyes = { 46, 17 }, nose = 1.2,
    lip = false, lashes = 0.2, blush = "#d8583a", age = 0.5, mouth = false,
  })
  beard(beardColour, { left = -112, right = 108, top = 30, dip = 56, length = 190, count = 7, seed = 4 }, hairs)
  -- The beard in three plaits; practice pieces.
  for i, x in ipairs { -52, 16, 82 } do
    for k = 4, 0, -1 do
      piece(
        shape(
          path(
            "M", x - 20 + k * 2, 150 + k * 28, "q", 20 - k * 2, -18, 40 - k * 4, 0, "q4 26", -20 + k * 2, 36,
            "q-24 -10", -20 + k * 2, -36, "Z"
          ),
          fade({ { 0, mix(beardColour, "#ffb080", 0.34) }, { 1, beardColour } }, 0, 0, 1, 0.5)
        ),
        { shadow = { 1, 4, 3, 0.4 } }
      )
    end
    piece(shape(path("M", x - 13, 290, "h26v17h-26Z"), ({ "#c8283e", hemp, iron })[i]), { shadow = { 1, 3, 2, 0.45 } })
  end
  add(mouth(14, 108, 56, { 0, 0, 1, 0, 0, 0, 0.5, 0.3, 1 }, skin))
  for _, s in ipairs { -1, 1 } do
    piece(
      strand(
        { 14, 66 }, { 14, 98 }, { 14 + s * 100, 116 }, mix(beardColour, "#ffb080", 0.2),
        { bend = -0.26 * s, belly = 0.12 }
      ),
      hairs
    )
  end
  -- A headband of his own make.
  piece(
    shape(
      "M-112 -58C-118 -140 -60 -176 6 -176C76 -176 122 -138 110 -58Q6 -96 -112 -58Z",
      fade({ { 0, mix(beardColour, "#ffb080", 0.3) }, { 1, mix(beardColour, "#10040a", 0.4) } }, 0, 0, 1, 0.3)
    ),
    { shadow = { 2, 5, 5, 0.4 } }
  )
  rope({ { -114, -52 }, { -50, -84 }, { 10, -90 }, { 64, -84 }, { 112, -54 } }, 26)
  rope({ { -108, -60 }, { -150, -20 }, { -144, 50 } }, 17)
  rope({ { -108, -54 }, { -128, 10 }, { -168, 40 } }, 17)
end)

-- What holds his trousers is no surprise.
stands(function()
  local shade = mix(skin, "#3a1420", 0.16)
  leg({ 124, 740 }, { 158, 880 }, { 140, 1010 }, "#332e46", { widths = { 190, 176, 128 } })
  bareFoot(142, 1092, shade, 1, 1.25)
  rope({ { 80, 1010 }, { 140, 1022 }, { 200, 1002 } }, 20)
  leg({ -98, 740 }, { -134, 880 }, { -118, 1020 }, "#3e3854", { widths = { 190, 178, 130 } })
  bareFoot(-120, 1104, skin, -1, 1.25)
  rope({ { -180, 1014 }, { -118, 1034 }, { -58, 1022 } }, 20)
end, { shadow = 260 })
