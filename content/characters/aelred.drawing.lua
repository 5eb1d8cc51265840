-- Aelred, the seventh. Do sit. Not there, that is his predecessor.
require "standing"
figure()

local skin, wine, ermine, gold, night, hair = "#e4dcd4", "#6a1a38", "#f6f0e6", "#e0b050", "#2a2040", "#c8b890"
local tress = sheets {
  edge = 1.5, edgeShare = 0.5, rim = { "#d8d0ff", 0.4, 1.2 }, shadow = { 3, 6, 6, 0.42 }, rough = 1.6,
  shadowColour = "#140a1c",
}

part("chair", function()
  -- The chair is older than the house; so is the draught.
  piece(
    shape("M-250 760V-60C-250 -190 -130 -240 10 -250C150 -240 270 -190 270 -60V760Z", cloth(night, 0.3, 0.5))
      .. shape("M-212 760V-50C-208 -150 -110 -196 10 -204C130 -196 230 -150 232 -50V760Z", cloth("#5a2a5a", 0.24, 0.5)),
    { shadow = { 6, 10, 9, 0.5 } }
  )
  add(many(20, function(i)
    local c, r = (i - 1) % 4, (i - 1) // 4
    return disc(-150 + c * 108, -110 + r * 110, 9, gold, { opacity = 0.7 })
  end))
  for _, s in ipairs { -1, 1 } do
    piece(
      shape(path("M", s * 250 + 10, -110, "l", s * 20, -90, "l", s * -50, 40, "Z"), gold)
        .. disc(s * 256 + 10, -122, 20, gold),
      { shadow = { 2, 5, 4, 0.45 } }
    )
  end
end)

part("body", function()
  neck(skin, 0.7)
  sleeve(
    { 140, 300 },
    { 240, 440 },
    { 190, 560 },
    mix(wine, "#14040f", 0.3),
    { widths = { 90, 80, 60 }, cuff = ermine }
  )
  piece(
    shape(
      "M-56 180C-110 200 -150 226 -164 284C-170 420 -190 600 -210 760"
        .. whole("H234", "C-228 880 -246 980 -256 1066Q10 1104 284 1066C272 980 252 880 234 760")
        .. "C212 600 190 420 180 284C166 226 122 200 66 180Z",
      cloth(wine, 0.26, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds(
    {
      { { -90, 420 }, { -140, 760 }, { -80, 760 } },
      { { 20, 440 }, { -10, 760 }, { 50, 760 } },
      { { 120, 420 }, { 130, 760 }, { 190, 760 } },
    },
    0.4,
    "#14040f"
  )
  -- Ermine: seven tails, one for each of his name.
  piece(
    shape(
      "M-76 158C-150 184 -200 240 -206 330C-130 400 150 404 226 322C216 236 160 182 86 156Q8 224 -76 158Z",
      cloth(ermine, 0.6, 0.3)
    ),
    { shadow = { 4, 9, 8, 0.5 } }
  )
  for i, t in ipairs { { -150, 290, 10 }, { -104, 336, 6 }, { -90, 240, 14 }, { 10, 352, 0 }, { 112, 336, -6 },
    { 168, 286, -10 }, { 110, 236, -14 } } do
    at(t[1], t[2], 1, t[3], 1, function() add(shape("M-6 -18Q0 -24 6 -18L9 10L0 28L-9 10Z", "#2a1a2c")) end)
  end
  for i = 0, 6 do
    local a = math.pi * (i + 0.5) / 7
    piece(
      shape(path("M", 8 - 96 * math.cos(a) - 15, 190 + 70 * math.sin(a), "h30v22h-30Z"), gold)
        .. disc(8 - 96 * math.cos(a), 201 + 70 * math.sin(a), 7, i % 2 == 0 and "#c8283e" or "#3f6ab0"),
      { shadow = { 1, 4, 3, 0.45 } }
    )
  end
  -- A handkerchief; it used to be white at both ends.
  sleeve({ -136, 320 }, { -240, 440 }, { -116, 470 }, wine, { widths = { 92, 82, 62 }, cuff = ermine })
  piece(
    shape(
      "M-130 430C-100 400 -50 410 -30 440C-40 480 -20 520 -50 560L-76 530L-96 570L-120 530C-140 500 -130 460 -130 430Z",
      "#fffaf2"
    )
      .. disc(-70, 470, 11, "#c8283e", { opacity = 0.85, ry = 8 })
      .. disc(-50, 486, 6, "#c8283e", { opacity = 0.85 }),
    { shadow = { 2, 6, 5, 0.45 } }
  )
  fist(-96, 452, 60, skin, 0.86, -1)
  hand(192, 566, -6, mix(skin, "#5a3a50", 0.2), 0.95, 1, 0.3)
  add(disc(180, 606, 6, "none", { stroke = gold, stroke_width = 4 }))
end)

part("head", function()
  tress(lock(
    {
      { -84, 60 }, { -104, -40 }, { -74, -130 }, { 8, -150 }, { 88, -126 }, { 106, -40 }, { 96, 60 }, { 120, 190 },
      { 60, 170 }, { -50, 170 }, { -110, 190 },
    },
    mix(hair, "#3a2a30", 0.4)
  ))
  face(
    { 7, 2, 0.5, 0.15, 3, 3, 0.45, 0, 0.9 },
    {
      skin = skin, outline = "gaunt", iris = "#6a8ac0", brows = "#8a7a5a", brow = 14, eyes = { 50, 18 }, nose = 1.4,
      lip = false, lashes = 0.3, blush = false, age = 0.55,
    }
  )
  -- A beard of two points, trimmed by somebody who is afraid of him.
  for _, s in ipairs { -1, 1 } do
    tress(
      strand(
        { 15, 64 }, { 15, 80 }, { 15 + s * 62, 104 }, mix(hair, "#5a4030", 0.35), { bend = -0.2 * s, belly = 0.1 }
      ),
      { shadow = { 1, 3, 3, 0.35 } }
    )
    tress(
      strand(
        { 15 + s * 2 - 13, 122 }, { 15 + s * 2 + 13, 122 }, { 15 + s * 17, 222 }, mix(hair, "#5a4030", 0.3),
        { bend = -0.1 * s, belly = -0.08 }
      ),
      { shadow = { 1, 3, 3, 0.35 } }
    )
  end
  add(disc(-38, 16, 26, "#6a4a7a", { opacity = 0.3, ry = 9 })
    .. disc(54, 16, 20, "#6a4a7a", { opacity = 0.34, ry = 8 }))
  for _, s in ipairs { { { 0, -146 }, { -10, -120 }, { -128, 200 }, 0.2, 0.1 },
    { { -10, -146 }, { -4, -120 }, { -92, 90 }, 0.24, 0.3 }, { { 14, -146 }, { 20, -120 }, { 138, 200 }, -0.2, -0.1 },
    { { 16, -146 }, { 10, -120 }, { 98, 80 }, -0.24, 0.16 } } do
    tress(
      strand(
        s[1],
        s[2],
        s[3],
        mix(hair, s[5] > 0 and "#ffffff" or "#5a4a50", math.abs(s[5])),
        { bend = s[4], belly = 0.09 }
      ),
      { shadow = { 2, 5, 5, 0.4 } }
    )
  end
  -- The crown was made for a head with more in it.
  at(4, -112, 1, 7, 1, function()
    piece(
      shape(
        "M-106 20L-122 -76L-74 -40L-44 -106L0 -50L44 -108L76 -42L124 -78L106 22Q0 50 -106 20Z",
        fade({ { 0, "#fff0b0" }, { 0.45, gold }, { 1, "#7a4a20" } }, 0, 0, 1, 0.3)
      ),
      { shadow = { 3, 8, 6, 0.5 } }
    )
    piece(
      disc(-122, -80, 10, "#c8283e")
        .. disc(-44, -110, 11, "#3f6ab0")
        .. disc(44, -112, 11, "#c8283e")
        .. disc(124, -82, 10, "#3f6ab0")
        .. shape("M0 -24L16 -4L0 18L-16 -4Z", "#8fe0f0"),
      { shadow = { 1, 3, 2, 0.45 } }
    )
    add(line("M-98 8Q0 36 100 10", "#8a5a20", 4))
  end)
end)

part("blood", { hidden = true }, function()
  piece(
    shape(
      "M-20 100Q14 92 44 102C44 130 30 134 30 160C28 196 14 196 12 160C4 140 -10 140 -12 170C-16 200 -28 190 -26 160C-30 130 -30 116 -20 100Z",
      "#d8202c"
    ),
    { edgeColour = "#ff9a90", shadow = { 1, 3, 2, 0.4 } }
  )
  piece(
    shape(
      "M-70 250C-10 220 60 270 110 240C120 300 80 310 76 370C72 450 44 450 40 370C20 340 -10 350 -16 410C-24 480 -50 470 -50 400C-60 350 -80 310 -70 250Z",
      "#c81a28"
    )
      .. disc(110, 380, 10, "#c81a28"),
    { edgeColour = "#ff9a90", shadow = { 1, 4, 3, 0.4 } }
  )
end)

-- Without the chair he is a head shorter than people say.
local function border()
  piece(shape("M-254 1036Q10 1074 282 1036L292 1084Q10 1124 -264 1084Z", cloth(ermine, 0.5, 0.3)),
    { shadow = { 2, 5, 4, 0.45 } })
  add(many(11, function(i)
    local x = -276 + i * 48
    return shape(path("M", x - 6, 1058 - math.abs(i - 6) * 3, "h12l-6 30Z"), "#2a1a2c")
  end))
end
stands(function() toes "#5a1a30" end, { parts = "body head", hem = 1040, shadow = 270, over = border })
