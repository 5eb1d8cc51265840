-- The fisherman: a yellow coat with a man in it, and a cap that his mother knitted.
require "standing"
figure()

local skin, coat, grey, knit, jersey = "#d08a62", "#e0a53a", "#d9cdb8", "#2f5a78", "#efe6d2"
local hairs = { edgeShare = 0.6, shadow = { 2, 6, 5, 0.42 }, rim = { "#9fc4ff", 0.35, 1.1 } }

part("body", function()
  neck(skin, 1.3)
  sleeve({ 200, 280 }, { 280, 470 }, { 200, 640 }, mix(coat, "#5a2a10", 0.28), { widths = { 120, 104, 84 } })
  piece(shape("M-70 178C-150 196 -222 216 -248 270C-262 400 -250 560 -262 760"
    .. whole("H286", hem(-270, 296, 836, { split = 8 })) .. "C276 560 272 400 262 276C232 214 150 196 76 178Z",
    fade({ { 0, mix(coat, "#fff2c0", 0.3) }, { 0.5, coat }, { 1, mix(coat, "#4a1a20", 0.5) } }, 0, 0, 1, 0.2)),
    { shadow = { 6, 9, 9, 0.45 } })
  folds(
    {
      { { -170, 320 }, { -140, 560 }, { -196, 560 } },
      { { 196, 320 }, { 150, 540 }, { 200, 560 } },
      { { -120, 560 }, { -170, 760 }, { -90, 760 } },
      { { 120, 570 }, { 170, 760 }, { 90, 760 } },
    },
    0.26,
    "#5a2410"
  )
  local open = "M-70 176L-30 560H60L76 176Q0 226 -70 176Z"
  piece(shape(open, jersey), { shadow = { 1, 2, 2, 0.4 } })
  add(together(
    many(10, function(i)
      return line(path("M-120", 160 + i * 40, "Q10", 186 + i * 40, 140, 160 + i * 40), knit, 17)
    end),
    { clip_path = clip(open) }
  ))
  for _, s in ipairs { -1, 1 } do
    piece(shape(path("M", s * 66, 168, "C", s * 124, 190, s * 120, 236, s * 104, 280, "L", s * 80 + 10, whole(760, 850),
      "H", s * 28 + 10, "L", s * 46 + 6, 300, "C", s * 52, 250, s * 58, 210, s * 54, 176, "Z"),
      mix(coat, s < 0 and "#fff2c0" or "#5a2410", 0.16)), { shadow = { 3, 7, 6, 0.5 } })
  end
  add(many(5, function(i)
    return disc(-68 + i * 2, 242 + i * 88, 10, "#5a3a20") .. disc(-70 + i * 2, 240 + i * 88, 8, "#c98f35")
  end))
  piece(trim({ { -200, 236 }, { -80, 330 }, { 60, 420 }, { 210, 470 } }, "#c9a878", 17), { shadow = { 3, 8, 6, 0.5 } })
  add(line(
    "M-196 240Q-70 340 60 420T206 470",
    "#7a5a3a",
    17,
    { stroke_dasharray = "3 9", opacity = 0.6, stroke_linecap = "butt" }
  ))
  at(104, 452, 1, 18, 1, function()
    piece(disc(0, 30, 34, halo({ { 0, "#f07a5a" }, { 1, "#a82a30" } }, 0.35, 0.3, 0.8), { ry = 40 })
      .. shape("M-33 22H33V38H-33Z", "#f6ecd8")
      .. disc(0, -14, 7, "#5a3a20"))
  end)
  sleeve({ -190, 300 }, { -240, 462 }, { -138, 556 }, coat, { widths = { 118, 98, 74 }, cuff = "#b8782a" })
  -- He coughs into it. What doesn't wash out is the first that anybody sees of the disease.
  piece(shape("M-262 392C-248 372 -226 384 -214 376C-196 388 -190 414 -200 432C-190 452 -204 476 -224 470"
    .. "C-242 480 -262 462 -258 442C-272 426 -272 404 -262 392Z", "#241a30")
    .. disc(-186, 470, 9, "#241a30")
    .. disc(-204, 354, 6, "#241a30"), { shadow = { 1, 2, 2, 0.3 } })
  at(-112, 566, 1, 14, 1, function()
    local rod = whole("M-7 200L-3 -760H3L7 200Z", "M-7 590L-3 -760H3L7 590Z")
    piece(shape(rod, fade({ { 0, "#a8743c" }, { 1, "#5a3418" } }, 0, 0, 1, 0))
      .. many(3, function(i) return shape(path("M-8", 120 - i * 190, "h16v8h-16Z"), "#e8b04a") end)
      .. disc(-16, -6, 19, "#4a5a70") .. disc(-16, -6, 8, "#c9d4e0"))
  end)
  fist(-118, 566, 12, skin, 1.2, -1)
  piece(pin(-212, 286, 10))
end)

-- He plays to the fish; it looks out of its own pocket.
part("flute", function()
  at(176, 520, 1, 9, 1, function()
    piece(shape("M-13 -150Q0 -158 13 -150L15 60H-15Z", fade({ { 0, "#d8e0a0" }, { 0.4, "#9aa860" }, { 1, "#4a5a30" } },
      0, 0, 1, 0))
      .. many(5, function(i) return disc(-2, -110 + i * 26, 5.5, "#26301a") end)
      .. shape("M-15 -132h30v8h-30Z", "#c8283e"))
    piece(shape("M-58 6L60 -4L64 110Q4 132 -56 116Z", mix(coat, "#5a2410", 0.3))
      .. line("M-50 20L54 10", "#f0d080", 2.5, { stroke_dasharray = "8 7" }))
  end)
end)

heads({ head = "calm", warm = { 6, 4, 0.32, 0.1, 0, 0, 1.3, 0.9, 1.3 }, cough = { -8, -4, 0.05, 0, 0, 0, 0, 1.3, 0.65 },
}, function(mood, name)
  piece(disc(-104, 24, 22, mix(skin, "#7a3048", 0.1), { ry = 32 }))
  face(mood, {
    skin = skin, outline = "broad", iris = "#3f6f9a", brows = mix(grey, "#4a3a38", 0.45), brow = 21, eyes = { 48, 18 },
    nose = 1.12, lip = false, lashes = 0.5, blush = "#d84a3a", age = 1, mouth = false,
  })
  beard(grey, { left = -110, right = 106, top = 34, dip = 52, length = 170, count = 7, seed = 3 }, hairs)
  add(mouth(14, 108, 56, name == "head" and { 0, 0, 1, 0, 0, 0, 0.25, 0.3, 1 } or mood, skin))
  for _, s in ipairs { -1, 1 } do
    piece(
      strand(
        { 14, 70 },
        { 14, 98 },
        { 14 + s * 96, 104 },
        mix(s < 0 and grey or mix(grey, "#8a7a6a", 0.25), "#fff8ea", 0.3),
        { bend = -0.22 * s, belly = 0.06 }
      ),
      hairs
    )
  end
  for _, s in ipairs { -1, 1 } do
    piece(strand({ s * 80, -70 }, { s * 112, -70 }, { s * 112, 44 }, grey, { bend = -0.1 * s }), hairs)
  end
  piece(shape("M-112 -62C-124 -170 -60 -214 6 -212C80 -210 122 -160 108 -62Z",
    fade({ { 0, mix(knit, "#bfe6ff", 0.2) }, { 0.5, knit }, { 1, mix(knit, "#060a20", 0.5) } }, 0, 0, 1, 0.3))
    .. many(9, function(i)
      local x = -120 + i * 24
      return line(path("M", x, -84, "Q", x * 1.02, -170, x * 0.35, -208), "#0a1a30", 3, { opacity = 0.35 })
    end), { shadow = { 2, 5, 5, 0.4 } })
  piece(shape("M-122 -98Q0 -132 118 -98L120 -48Q0 -82 -124 -48Z",
    fade({ { 0, "#d8404a" }, { 1, "#7a1a30" } }, 0, 0, 1, 0))
    .. many(14, function(i) return line(path("M", -124 + i * 16, -104, "v50"), "#5a1020", 3, { opacity = 0.5 }) end),
    { shadow = { 2, 6, 5, 0.5 } })
end, "head")

-- Sea boots that were his father's, turned down once.
stands(function()
  bootedLegs("#3c4a58", "#3a4a52", { widths = { 140, 118, 86 }, shaft = 190, wide = 54, cuff = "#d8c8a4" })
end, { hem = 840 })
