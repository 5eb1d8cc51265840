-- The boy who stands and calls. Yours say run.
require "characters/shoeBoys"
figure()

local skin, hair, vest, shirt, cap = "#c88a64", "#1c1620", "#5a6a3a", "#d8c8b0", "#7a5a48"

part("body", function()
  neck(skin, 0.72)
  at(2, -30, 1.02, 0, 1, function()
    arm({ 124, 250 }, { 222, 360 }, { 226, 220 }, mix(shirt, "#4a3448", 0.3), { widths = { 76, 66, 50 } })
    piece(
      shape(
        "M-54 160C-100 172 -140 196 -148 246C-146 400 -130 560 -146 760H164C148 560 164 400 158 246C150 196 110 172 62 160Z",
        cloth(shirt, 0.3, 0.45)
      ),
      { shadow = { 6, 9, 9, 0.45 } }
    )
    piece(
      shape(
        "M-60 166C-104 190 -116 260 -112 340L-120 560L4 580L128 556L124 340C126 260 114 190 66 166L4 300Z",
        cloth(vest, 0.26, 0.5)
      ),
      { shadow = { 3, 7, 6, 0.45 } }
    )
    piece(
      shape("M-90 420l52 -8l6 54l-52 8Z", "#c8743a")
        .. line("M-86 424l44 -6l6 44l-44 8Z", "#f4e0b0", 2.6, { stroke_dasharray = "6 5" }),
      { shadow = { 1, 3, 2, 0.4 } }
    )
    add(disc(-36, 350, 7, "#e8c870") .. disc(38, 348, 7, "#c8283e") .. disc(38, 400, 7, "#e8c870"))
    -- A rag over the shoulder, black from other people's ways.
    piece(
      shape("M-128 190C-90 170 -60 180 -56 210L-70 400L-96 380L-116 410L-134 384Z", "#8a8a9c")
        .. disc(-96, 300, 13, "#2a2030", { opacity = 0.7, ry = 20 })
        .. disc(-84, 240, 8, "#2a2030", { opacity = 0.6 }),
      { shadow = { 2, 6, 5, 0.45 } }
    )
    sleeve({ -122, 254 }, { -222, 390 }, { -120, 470 }, shirt, { widths = { 78, 68, 50 } })
    brush(-90, 470, -14)
    fist(-112, 466, 60, skin, 0.84, -1)
    hand(230, 196, 162, skin, 0.95, -1, 0.3)
  end)
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 100, 16, 21, mix(skin, "#8a2a2a", s < 0 and 0.1 or 0.28), { ry = 28 }))
  end
  face(
    { 4, 11, 0.95, -0.1, 3, 1, 0.9, 0.7, 0.95 },
    {
      skin = skin, outline = "child", iris = "#6a4a2a", brows = hair, brow = 13, eyes = { 56, 24 }, nose = 0.8,
      lip = false, lashes = 0.6, blush = "#d85a4a",
    }
  )
  add(line("M-84 30q20 14 44 4M52 62q12 6 24 -2", "#2a2030", 9, { opacity = 0.45 }))
  for _, s in ipairs { { { -90, -80 }, { -60, -110 }, { -104, 6 }, 0.1 },
    { { -60, -110 }, { -10, -110 }, { -66, -34 }, 0.14 }, { { -10, -110 }, { 40, -110 }, { 0, -40 }, 0.14 },
    { { 50, -110 }, { 96, -80 }, { 96, 0 }, -0.1 } } do
    piece(strand(s[1], s[2], s[3], hair, { bend = s[4], belly = -0.08 }), { shadow = { 2, 4, 4, 0.4 } })
  end
  piece(
    shape("M-112 -64C-140 -150 -60 -190 20 -186C110 -186 160 -140 116 -66Q6 -100 -112 -64Z", cloth(cap, 0.28, 0.5))
      .. line("M10 -184Q-30 -130 -44 -84M10 -184Q60 -130 62 -84", mix(cap, "#1a0a14", 0.5), 3),
    { shadow = { 2, 7, 6, 0.45 } }
  )
  piece(
    shape("M-150 -50C-120 -90 40 -100 96 -74C60 -54 -90 -58 -150 -50Z", mix(cap, "#1a0a14", 0.35))
      .. disc(10, -186, 10, "#c8743a"),
    { shadow = { 2, 8, 6, 0.5 } }
  )
end)

-- Torn trousers, and no shoes of his own. He knows what they cost.
local function trousers()
  local cut = "M-146 676Q8 704 160 672C170 740 172 790 166 846L150 838L132 860L112 842L92 862L72 846L52 860L34 846"
    .. "L14 760L-8 848L-28 862L-48 844L-70 864L-92 846L-114 862L-134 844L-152 852C-158 790 -156 740 -146 676Z"
  piece(shape(cut, cloth("#6a5648", 0.24, 0.5)), { shadow = { 3, 7, 6, 0.5 } })
  folds({ { { 12, 710 }, { -24, 840 }, { -8, 840 } }, { { 124, 710 }, { 108, 844 }, { 148, 838 } } }, 0.24)
  piece(shape("M62 760l56 -6l4 58l-54 6Z", "#5a7aa8")
    .. line("M68 766l44 -4l4 44l-42 4Z", "#d8e0f0", 2.6, { stroke_dasharray = "6 5" }), { shadow = { 1, 3, 2, 0.4 } })
end
stands(function()
  local shade = mix(skin, "#3a1a24", 0.18)
  leg({ 88, 800 }, { 96, 860 }, { 92, 914 }, shade, { widths = { 82, 74, 62 } })
  bareFoot(92, 934, shade)
  leg({ -66, 800 }, { -74, 860 }, { -72, 924 }, skin, { widths = { 82, 74, 62 } })
  bareFoot(-72, 950, skin, -1)
end, { ground = 966, over = trousers, shadow = 190 })
sits(function() end, { over = function()
  lap("#6a5648", function(x, y, side) bareFoot(x, y - 4, skin, side) end)
end })
