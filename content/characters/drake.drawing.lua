-- Drake: wrote the guide to places that he didn't leave. Being dead has not slowed him down.
require "standing"
figure()

local skin, khaki, mint, leather, bone, brass = "#bcd8cc", "#c9b27a", "#58b898", "#7a5238", "#f0e8d4", "#e0b050"
local ginger = "#d87a3a"
local hairs = { edgeShare = 0.6, shadow = { 2, 6, 5, 0.4 } }

local function roll(x, y, turn, length, colour)
  at(x, y, 1, turn, 1, function()
    piece(shape(
      path("M-20 0V", -length, "Q0", -length - 14, 20, -length, "V0Z"),
      fade({ { 0, mix(colour, "#ffffff", 0.3) }, { 0.5, colour }, { 1, mix(colour, "#4a3040", 0.5) } }, 0, 0, 1, 0)
    )
      .. disc(0, -length, 20, mix(colour, "#4a3040", 0.3), { ry = 9 })
      .. disc(0, -length, 10, mix(colour, "#4a3040", 0.6), { ry = 4 }))
  end)
end

part("pack", function()
  -- Everything that a man needs for a journey of four days or four ages.
  roll(150, 60, 16, 230, "#e8dcb8")
  roll(196, 90, 28, 200, "#d8c8a0")
  at(232, 80, 1, 8, 1, function()
    piece(shape("M-8 40L-4 -190H6L10 40Z", "#8a5a34"))
    piece(shape("M2 -188L110 -166L86 -130L116 -96L4 -110Z", mint)
      .. shape("M40 -160q16 -8 22 8q-2 18 -20 16q-14 -8 -2 -24ZM34 -126l36 6", "#f4f8ec"))
  end)
  piece(
    shape(
      "M-60 100C-70 60 250 40 276 100L318 560C320 620 -40 640 -60 580Z",
      cloth(mix(mint, "#2a5a58", 0.35), 0.2, 0.5)
    ),
    { shadow = { 6, 10, 9, 0.45 } }
  )
  piece(
    shape("M70 90C150 66 250 70 280 108L292 250Q190 290 80 262Z", cloth(mint, 0.25, 0.45))
      .. shape("M150 250h34v50h-34Z", leather),
    { shadow = { 3, 8, 6, 0.5 } }
  )
  piece(disc(-60, 146, 62, "#8a4a50")
    .. disc(-60, 146, 48, "#b06a60")
    .. disc(-60, 146, 34, "#8a4a50")
    .. disc(-60, 146, 18, "#b06a60"))
  piece(shape("M254 330h70q16 0 16 20v120q0 18 -18 18h-68Z", "#9aa6b8") .. shape("M260 344h66v12h-66Z", "#5a6478"))
end)

part("body", function()
  neck(skin, 1)
  arm({ 152, 286 }, { 232, 420 }, { 214, 310 }, khaki, { widths = { 92, 80, 62 }, cuff = mix(khaki, "#5a3a2a", 0.3) })
  piece(
    shape(
      "M-66 178C-120 194 -168 212 -186 262C-190 400 -150 520 -170 760"
        .. whole("H196", hem(-186, 216, 896, { split = 10 }) .. "L196 760")
        .. "C178 520 200 400 192 262C176 212 130 194 72 178Z",
      cloth(khaki, 0.3, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds(
    {
      { { -130, 320 }, { -110, 520 }, { -146, 520 } },
      { { 130, 320 }, { 110, 500 }, { 146, 500 } },
      { { -60, 600 }, { -90, 760 }, { -40, 760 } },
      { { 90, 600 }, { 90, 760 }, { 130, 760 } },
    },
    0.24,
    "#4a2a20"
  )
  -- Where other people have a shirt he has a view.
  piece(shape("M-54 178L8 400L66 178Q10 224 -54 178Z", "#1c3a40"), { shadow = { 1, 2, 2, 0.4 } })
  add(together(
    many(4, function(i)
      local y = 218 + i * 38
      return line(path("M", -60 + i * 6, y - 14, "Q", 4, y + 20, 70 - i * 8, y - 16), bone, 11 - i)
    end)
      .. line("M8 190V380", bone, 10, { stroke_dasharray = "16 6", stroke_linecap = "butt" }),
    { clip_path = clip("M-54 178L8 400L66 178Q10 224 -54 178Z") }
  ))
  for _, s in ipairs { -1, 1 } do
    piece(
      shape(
        path(
          "M", s * 58 + 6, 166, "L", s * 108 + 6, 196, "L", s * 84 + 6, 290, "L", s * 62 + 6, 262, "L", 8, 410, "L",
          s * 30 + 6, 280, "Z"
        ),
        mix(khaki, s < 0 and "#ffffff" or "#5a3a2a", 0.25)
      ),
      { shadow = { 2, 5, 5, 0.45 } }
    )
    piece(
      shape(path("M", s * 92 - 42 + 6, 430, "h84v86q-42 16 -84 0Z"), mix(khaki, "#5a3a2a", s < 0 and 0.06 or 0.2))
        .. shape(
          path("M", s * 92 - 46 + 6, 424, "h92l-6 28q-40 16 -80 0Z"),
          mix(khaki, s < 0 and "#ffffff" or "#3a2a2a", 0.14)
        ),
      { shadow = { 2, 5, 4, 0.45 } }
    )
  end
  piece(
    shape("M-136 190L-108 182L-84 760H-128Z", leather)
      .. shape("M116 180L146 190L150 760H106Z", mix(leather, "#1a0a14", 0.3)),
    { shadow = { 3, 6, 5, 0.5 } }
  )
  add(shape("M-134 330h40v34h-40Z", "none", { stroke = brass, stroke_width = 7 })
    .. shape("M108 340h40v34h-40Z", "none", { stroke = mix(brass, "#5a2a20", 0.3), stroke_width = 7 }))
  -- A hand that shows the way, with the flesh left at home.
  at(206, 262, 1.1, 24, 1, function()
    local function joint(list)
      return many(#list - 1, function(i)
        local p, q = list[i], list[i + 1]
        return line(path("M", p, "L", q), "#8a8a7a", 13)
          .. line(path("M", p, "L", q), bone, 9.5)
          .. disc(p[1], p[2], 7.5, bone)
          .. disc(q[1], q[2], 6.5, bone)
      end)
    end
    piece(joint { { 2, 34 }, { -20, -12 } } .. joint { { 6, 34 }, { -2, -16 } } .. joint { { 10, 34 }, { 15, -14 } }
      .. joint { { 14, 36 }, { 32, -6 } }
      .. joint { { -20, -14 }, { -26, -56 }, { -28, -90 }, { -29, -114 } }
        .. joint { { -2, -18 }, { 2, -44 }, { 12, -26 }, { 10, -8 } }
        .. joint { { 16, -16 }, { 22, -40 }, { 30, -22 }, { 26, -6 } }
      .. joint { { 33, -8 }, { 40, -26 }, { 46, -10 } } .. joint { { -2, 34 }, { -30, 12 }, { -40, -14 },
        { -30, -32 } })
  end)
  sleeve(
    { -168, 286 },
    { -248, 440 },
    { -120, 540 },
    khaki,
    { widths = { 96, 82, 62 }, cuff = mix(khaki, "#5a3a2a", 0.3) }
  )
  at(-70, 560, 1, -12, 1, function()
    piece(shape("M-70 -100L62 -104L66 74L-66 80Z", "#8a3a3a")
      .. shape("M-70 -100h16l4 180h-16Z", "#5a2030")
      .. line("M-36 -60L44 -62M-36 -34L30 -36", "#e8c878", 5)
      .. disc(6, 22, 22, "none", { stroke = "#e8c878", stroke_width = 4 })
      .. shape("M6 4L12 22L6 40L0 22Z", "#e8c878"))
  end)
  fist(-118, 556, 80, bone, 0.95, -1)
  piece(pin(-186, 262, 9))
end)

part("head", function()
  piece(disc(-96, 18, 17, mix(skin, "#3a5a60", 0.2), { ry = 28 }))
  face({ 6, 12, 1.2, 0, 2, 0, 0.9, 0.4, 1.1 }, {
    skin = skin, outline = "long", iris = mint, brows = ginger, brow = 20, eyes = { 54, 22 }, nose = 1.25, lip = false,
    lashes = 0.3, blush = "#7ac8c0", mouth = false,
  })
  add(mouth(15, 112, 60, { 0, 0, 1, 0, 0, 0, 1, 0.6, 1 }, skin))
  -- A moustache as wide as his plans.
  for _, s in ipairs { -1, 1 } do
    local function x(v) return 15 + s * v end
    piece(shape(path("M15 62C", x(34), 56, x(66), 80, x(100), 72, "C", x(126), 66, x(140), 46, x(132), 24,
      "C", x(160), 58, x(146), 104, x(96), 110, "C", x(50), 114, x(16), 106, 15, 92, "Z"),
      fade({ { 0, "#f0a050" }, { 0.5, ginger }, { 1, "#7a3020" } }, 0, 0, 0, 1))
      .. line(path("M", x(14), 76, "C", x(44), 84, x(80), 96, x(126), 74, "M", x(10), 86,
        "C", x(40), 96, x(64), 102, x(96), 100), "#7a3020", 2.6, { opacity = 0.5 }), hairs)
    piece(strand({ s * 78, -70 }, { s * 104, -60 }, { s * 108, 62 }, ginger, { bend = -0.14 * s, belly = 0.12 }), hairs)
  end
  piece(line("M-98 -62Q10 -30 96 -62", leather, 13))
  -- Sun helmet, bitten by something that he describes on page nine.
  piece(
    shape(
      "M-104 -74C-112 -180 -50 -226 8 -226C76 -226 120 -176 106 -74Z",
      fade({ { 0, "#ffffff" }, { 0.4, bone }, { 1, "#8a8a90" } }, 0, 0, 1, 0.35)
    )
      .. shape("M-8 -236q16 -12 32 0l-4 16h-24Z", brass),
    { shadow = { 2, 6, 5, 0.45 } }
  )
  add(line("M8 -222Q-50 -170 -54 -80M8 -222Q64 -170 66 -80", "#b8b0a0", 3, { opacity = 0.7 }))
  piece(shape("M-108 -104Q0 -140 110 -104L108 -72Q0 -108 -106 -72Z", mint), { shadow = { 1, 3, 3, 0.4 } })
  piece(
    shape(
      "M-166 -46C-130 -104 -70 -116 4 -116C80 -116 134 -104 172 -50L150 -52L140 -66L126 -48L112 -62L100 -46C60 -78 -60 -82 -166 -46Z",
      fade({ { 0, "#ffffff" }, { 0.5, bone }, { 1, "#8a8478" } }, 0, 0, 1, 0.4)
    ),
    { shadow = { 2, 10, 7, 0.5 } }
  )
  for _, x in ipairs { -38, 42 } do
    piece(
      disc(x, -128, 34, brass, { ry = 30 })
        .. disc(x, -128, 25, "#2a5a60", { ry = 22 })
        .. shape(
          path("M", x - 16, -122, "L", x + 4, -146, "L", x + 14, -142, "L", x - 8, -114, "Z"),
          "#c8fff0",
          { opacity = 0.6 }
        ),
      { shadow = { 2, 4, 4, 0.5 } }
    )
  end
end)

-- Gaiters against whatever is on page nine.
stands(function()
  bootedLegs("#6a5842", leather, { widths = { 120, 100, 76 }, shaft = 74, cuff = bone })
end, { hem = 886 })
