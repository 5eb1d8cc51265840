-- The farmer speaks to his hat. It has never interrupted him.
require "standing"
figure()

local skin, denim, straw, wool, grey = "#d09a78", "#4a6a94", "#e8c050", "#8a4a3a", "#a89888"
local reed = sheets { edge = 1.4, edgeShare = 0.6, shadow = { 3, 7, 6, 0.45 }, rough = 1.6, shadowColour = "#1a0a14" }
local hairs = { edgeShare = 0.5, shadow = { 2, 5, 5, 0.4 } }

part("body", function()
  local outline = "M-58 178C-110 196 -160 222 -172 274C-160 420 -150 560 "
    .. whole("-160 760H186C176 560", "-156 640C-156 680 -136 700 -110 704H130C160 700 176 680 178 640C178 560")
    .. " 184 420 182 274C168 222 118 196 64 178Z"
  -- Three prongs, one bent: it was a long winter.
  at(212, 250, 1, whole(5, -3), 1, function()
    piece(shape(
      whole("M-10 520L-8 -220H8L10 520Z", "M-10 862L-8 -220H8L10 862Z"),
      fade({ { 0, "#c89868" }, { 0.5, "#8a5a38" }, { 1, "#4a2a20" } }, 0, 0, 1, 0)
    )
      .. line("M-56 -330V-250Q-56 -210 0 -210Q56 -210 56 -250L62 -300L48 -340M0 -350V-210", "#9aa4b8", 13))
    add(line("M-60 -330V-256M-4 -350V-220", "#e8eef8", 3, { opacity = 0.7 }))
  end)
  neck(skin, 0.82)
  sleeve({ 146, 290 }, { 252, 420 }, { 214, 470 }, wool, { widths = { 92, 78, 58 }, cuff = mix(wool, "#ffd0a0", 0.3) })
  fist(214, 472, 6, mix(skin, "#7a3048", 0.14), 0.98)
  piece(
    shape(outline, cloth(wool, 0.22, 0.5)),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  add(together(many(9, function(i)
    return line(path("M-190", 200 + i * 62, "Q5", 226 + i * 62, 210, 196 + i * 62), "#f0d0a0", 5, { opacity = 0.32 })
  end)
    .. many(8, function(i) return line(path("M", -170 + i * 42, 170, "V760"), "#2a0a14", 7, { opacity = 0.28 }) end),
    { clip_path = clip(outline) }))
  piece(shape("M-96 330Q8 356 112 326L124 760H-112Z", cloth(denim, 0.28, 0.45)), { shadow = { 3, 7, 6, 0.45 } })
  piece(
    shape("M-104 200L-76 188L-58 352L-86 356ZM104 188L132 202L104 352L76 350Z", mix(denim, "#0a1030", 0.16)),
    { shadow = { 2, 4, 4, 0.5 } }
  )
  piece(disc(-72, 346, 11, "#c8a060") .. disc(90, 340, 11, "#a8804a"))
  -- A girl's ribbon, sewn on where others have a patch.
  piece(
    shape("M60 400C90 370 120 380 110 406C130 420 104 444 84 424C66 440 40 420 60 400Z", "#f4a8c0")
      .. disc(86, 408, 8, "#d8688a"),
    { shadow = { 1, 4, 3, 0.5 } }
  )
  sleeve(
    { -150, 296 },
    { -258, 430 },
    { -150, 494 },
    wool,
    { widths = { 96, 80, 60 }, cuff = mix(wool, "#ffd0a0", 0.3) }
  )
end)

part("head", function()
  -- What the hat has left of his hair.
  for i, s in ipairs { { -84, -40, -150, 10 }, { -88, -70, -146, -54 }, { 80, -40, 142, 16 }, { 82, -72, 140, -50 } } do
    piece(
      strand(
        { s[1], s[2] - 26 },
        { s[1], s[2] + 26 },
        { s[3], s[4] },
        mix(grey, i % 2 == 0 and "#ffffff" or "#5a4a50", 0.16),
        { bend = s[1] < 0 and -0.2 or 0.2, belly = -0.1 }
      ),
      hairs
    )
  end
  for _, s in ipairs { { -50, -96, -40, -172 }, { -8, -110, 10, -190 }, { 34, -104, 66, -176 } } do
    piece(
      strand({ s[1] - 13, s[2] }, { s[1] + 17, s[2] - 4 }, { s[3], s[4] }, grey, { bend = -0.3, belly = -0.05 }),
      hairs
    )
  end
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 92 - 2, 16, 22, mix(skin, "#a03a3a", s < 0 and 0.14 or 0.3), { ry = 36 }))
  end
  face(
    { 13, -7, 0.6, 0.3, -3, 9, -0.55, 0, 0.85 },
    {
      skin = skin, outline = "gaunt", iris = "#5a7a9a", brows = grey, brow = 14, eyes = { 50, 19 }, nose = 1.3,
      lip = false, lashes = 0.2, blush = "#c8584a", age = 1,
    }
  )
  add(together(
    shape("M-100 40Q-60 80 -30 70Q10 56 46 70Q76 76 100 30V180H-100Z", "#5a5058", { opacity = 0.24 }),
    { clip_path = clip(outlines.gaunt) }
  ))
  add(line("M-60 -92Q20 -116 76 -84", mix(skin, "#8a3a3a", 0.4), 5, { opacity = 0.5 }))
end)

-- He holds it like somebody who might still come home.
part("hat", function()
  at(-30, 410, 1, -12, 1, function()
    reed(disc(0, 0, 196, mix(straw, "#6a3a20", 0.4), { ry = 92 }))
    reed(many(40, function(i)
      local a, b = i * math.pi / 20, (i + 0.72) * math.pi / 20
      return shape(
        path(
          "M", 60 * math.cos(a), 28 * math.sin(a), "L", 194 * math.cos(a), 91 * math.sin(a), "L", 194 * math.cos(b),
          91 * math.sin(b), "L", 60 * math.cos(b), 28 * math.sin(b), "Z"
        ),
        mix(straw, i % 3 == 0 and "#fff4c0" or "#8a4a20", 0.12 + 0.1 * (i % 4) / 4)
      )
    end))
    reed(shape(
      "M-96 4C-100 -70 -64 -118 0 -120C66 -118 102 -70 98 4Q0 50 -96 4Z",
      fade({ { 0, "#fff0b0" }, { 0.45, straw }, { 1, "#8a5220" } }, 0, 0, 1, 0.35)
    ))
    add(many(5, function(i)
      return line(
        path("M", -92 + i * 2, -6 - i * 20, "Q0", 34 - i * 20, 92 - i * 2, -6 - i * 20),
        "#a86a28",
        2.6,
        { opacity = 0.5 }
      )
    end)
      .. line("M-30 -96L-20 -70M40 -90L30 -60", "#8a5220", 4))
    piece(
      shape("M-98 -12Q0 36 98 -12L98 12Q0 60 -98 12Z", "#f4a8c0")
        .. shape("M70 4L130 60L108 62L104 82L62 18Z", "#e08aa8"),
      { shadow = { 1, 5, 4, 0.45 } }
    )
  end)
  fist(-140, 470, 60, skin, 1, -1)
end)

-- Dungarees with a patch for each harvest that was one.
local function dungarees()
  piece(shape("M-126 636Q8 664 144 632L164 1030Q100 1046 38 1032L18 800L-6 1036Q-76 1050 -146 1028Z",
    cloth(denim, 0.28, 0.45)), { shadow = { 4, 8, 7, 0.5 } })
  folds({ { { 14, 700 }, { -20, 1030 }, { -6, 1030 } }, { { 120, 700 }, { 116, 1034 }, { 150, 1030 } } }, 0.24)
  piece(shape("M-112 850L-44 844L-40 916L-108 920Z", "#d8a050") .. shape("M64 840L126 846L122 912L62 906Z", "#b8543c"),
    { shadow = { 1, 3, 2, 0.4 } })
end
stands(function()
  boot(96, 1104, "#3f5a3c", { turn = 0.7, shaft = 110, wide = 52 })
  boot(-78, 1122, "#4a6a46", { turn = -0.35, shaft = 110, wide = 52 })
end, { over = dungarees })
