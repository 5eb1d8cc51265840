-- The elder plants a thought and leaves it to you. So.
require "standing"
figure()

local skin, moss, bark, white, amber = "#b8a080", "#6a8a64", "#5a4438", "#e4e8d8", "#ffb84a"
local hairs = { edgeShare = 0.7, shadow = { 2, 7, 6, 0.4 }, rim = { "#c8f0d0", 0.4, 1.2 }, shadowColour = "#0a1a18" }
local function leaf(x, y, turn, size, colour)
  at(x, y, size, turn, 1, function()
    piece(
      shape("M0 0C-22 -18 -20 -52 0 -72C20 -52 22 -18 0 0Z", colour)
        .. line("M0 0V-62", mix(colour, "#102018", 0.4), 2.4),
      { shadow = { 2, 4, 3, 0.4 } }
    )
  end)
end

part("body", function()
  -- A staff that has decided to be a tree again.
  at(216, 300, 1, 3, 1, function()
    piece(
      line(
        "M4 480C-10 300 14 100 0 -120C-6 -190 -50 -220 -70 -270M0 -130C20 -200 60 -220 66 -290M-2 -160C0 -230 -10 -270 4 -330",
        bark,
        19
      ),
      { shadow = { 4, 7, 6, 0.45 } }
    )
    add(line("M0 470C-14 300 10 100 -4 -110", "#a88a70", 4, { opacity = 0.5 }))
    for i, l in ipairs { { -74, -268, -40 }, { -52, -236, 30 }, { 68, -288, 24 }, { 48, -236, -50 }, { 4, -330, 6 },
      { -16, -290, -60 }, { 24, -296, 50 } } do
      leaf(l[1], l[2], l[3], 0.9, mix("#8ac060", i % 2 == 0 and "#ffffff" or "#2a5a40", 0.2))
    end
  end)
  neck(skin, 0.8)
  sleeve({ 160, 300 }, { 266, 430 }, { 222, 470 }, mix(moss, "#0a1a18", 0.3), { widths = { 104, 100, 96 } })
  piece(
    shape(
      "M-70 170C-140 190 -196 226 -210 290C-220 430 -246 600 -270 760H290C262 600 238 430 226 290C206 226 150 190 76 170Z",
      cloth(moss, 0.28, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds(
    {
      { { -140, 340 }, { -190, 760 }, { -120, 760 } },
      { { 30, 440 }, { 10, 760 }, { 70, 760 } },
      { { 170, 340 }, { 190, 760 }, { 240, 760 } },
    },
    0.3,
    "#0a1a18"
  )
  -- A collar of rings, one for each winter that he remembers.
  for i = 4, 0, -1 do
    piece(
      disc(8, 176, 100 + i * 23, mix(bark, i % 2 == 0 and "#f0c890" or "#2a1a14", 0.3), { ry = 40 + i * 17 }),
      { shadow = { 1, 5, 4, 0.4 } }
    )
  end
  fist(220, 478, 0, mix(skin, "#3a2a24", 0.2), 0.95)
  sleeve({ -154, 306 }, { -264, 460 }, { -120, 500 }, moss, { widths = { 106, 108, 110 } })
  -- A lamp with what is left of his wife's light.
  at(-80, 480, 1, -4, 1, function()
    piece(
      line("M0 -90V-60", bark, 6)
        .. shape("M-40 -60H40L52 50H-52Z", amber)
        .. shape("M-46 -68H46V-54H-46ZM-58 46H58V62H-58ZM-4 -60H4V50H-4Z", bark),
      { shadow = { 2, 6, 5, 0.5 } }
    )
    add(line("M-40 -50L-4 -10L-46 34M40 -50L4 -10L46 34M-22 -56L-14 44M22 -56L14 44", "#fff6e0", 2, { opacity = 0.7 }))
    glow(0, 0, 130, amber, 0.7)
  end)
  fist(-82, 398, 10, skin, 0.9, -1)
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 90, 18, 18, mix(skin, "#4a2a24", s < 0 and 0.1 or 0.3), { ry = 38 }))
  end
  face(
    { 10, -9, 0.42, 0.2, 0, 4, 0.2, 0, 0.9 },
    {
      skin = skin, outline = "old", iris = "#6a9a5a", brows = white, brow = 21, eyes = { 46, 17 }, nose = 1.35,
      lip = false, lashes = 0.2, blush = "#b8705a", age = 1, mouth = false,
    }
  )
  beard(white, { left = -88, right = 88, top = 40, dip = 46, length = 400, count = 7, seed = 15 }, hairs)
  for i, l in ipairs { { -30, 250, 160 }, { 40, 310, 200 }, { 10, 200, 140 } } do
    leaf(l[1], l[2], l[3], 0.5, ({ "#d8843a", "#8ac060", "#c8485a" })[i])
  end
  add(mouth(14, 104, 46, { 0, 0, 1, 0, 0, 0, 0.2, 0.2, 1 }, skin))
  for _, s in ipairs { -1, 1 } do
    piece(strand({ 14, 66 }, { 14, 92 }, { 14 + s * 120, 200 }, white, { bend = -0.3 * s, belly = 0.06 }), hairs)
  end
  -- Antlers of root; a bird has signed the lease.
  at(0, -44, 0.78, 0, 1, function()
    piece(
      line(
        "M-50 -120C-90 -170 -150 -170 -180 -230M-96 -162C-110 -200 -100 -220 -116 -250M-140 -182C-170 -180 -190 -186 -214 -176",
        bark,
        17
      )
        .. line(
          "M60 -120C100 -170 150 -166 186 -226M104 -162C116 -200 108 -226 124 -250M148 -180C180 -180 196 -190 220 -178",
          mix(bark, "#1a0a14", 0.3),
          16
        ),
      { shadow = { 3, 7, 5, 0.45 } }
    )
  end)
  piece(
    shape(
      "M-100 -50C-112 -130 -60 -170 6 -170C74 -170 118 -130 104 -50C70 -96 -60 -100 -100 -50Z",
      cloth(mix(moss, "#2a3a20", 0.3), 0.3, 0.5)
    ),
    { shadow = { 2, 6, 5, 0.45 } }
  )
  for i, l in ipairs { { -96, -64, -70 }, { -70, -94, -40 }, { -36, -112, -20 }, { 4, -118, 0 }, { 42, -112, 22 },
    { 76, -94, 44 }, { 100, -64, 70 } } do
    leaf(l[1], l[2] + 20, l[3], 0.72, mix("#8ac060", i % 2 == 0 and "#f0f0a0" or "#2a5a40", 0.24))
  end
  at(34, -18, 0.9, 0, 1, function()
    piece(
      disc(-176, -210, 21, "#3f9ac0", { ry = 18 })
        .. disc(-190, -222, 12, "#5ab4d8")
        .. shape("M-201 -224l-13 4l13 5Z", "#f0b840")
        .. shape("M-160 -214l26 -10l-8 20Z", "#2a78a0")
        .. disc(-193, -224, 2.6, "#0a1420"),
      { shadow = { 1, 4, 3, 0.4 } }
    )
  end)
end)

-- On a plain chair: his robe falls over both knees, and the staff stands beside him.
sits(function()
  piece(line("M220 560L232 884", bark, 21), { shadow = { 4, 7, 6, 0.45 } })
  piece(shape("M-206 500H234L262 690Q20 720 -246 690Z", cloth(mix(moss, "#0a1a18", 0.3))))
end, { over = function() lapOfCloth(mix(moss, "#0a1a18", 0.1), bark) end })
