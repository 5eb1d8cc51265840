-- Tina cooks. Eat; you'll be missed.
require "standing"
figure()

local pig, blush, lace, green, steel, gold = "#f4b8ae", "#e07a84", "#fbf4e6", "#3f7a5a", "#b8c4d8", "#e8b04a"
local hide = sheets {
  edge = 1.8, edgeShare = 0.75, shadow = { 4, 7, 7, 0.42 }, rough = 1.6, shadowColour = "#2a0a1c",
  rim = { "#ffd8e8", 0.45, 1.3 },
}
local function flesh(dark)
  return fade({ { 0, "#ffe4dc" }, { 0.5, pig }, { 1, mix("#a8606c", "#2a0a1c", dark or 0) } }, 0, 0, 1, 0.5)
end

part("body", function()
  sleeve({ 216, 290 }, { 332, 440 }, { 252, 400 }, mix(green, "#0a1a14", 0.25), { widths = { 136, 128, 96 } })
  piece(
    shape(
      "M-90 170C-180 190 -250 226 -272 300C-300 440 -330 600 -340 760"
        .. whole("H370", "C-350 870 -362 960 -368 1036Q-180 1066 14 1060Q210 1066 400 1032C392 950 382 860 370 760")
        .. "C360 600 326 440 298 300C274 226 196 190 98 170Z",
      cloth(green, 0.28, 0.48)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds({ { { -190, 340 }, { -250, 760 }, { -180, 760 } }, { { 220, 340 }, { 230, 760 }, { 300, 760 } } }, 0.3)
  for i = 0, 11 do
    add(disc(-250 + i * 48, 640 + i % 2 * 50, 9, "#f4a8b0", { opacity = 0.7 })
      .. disc(-250 + i * 48, 640 + i % 2 * 50, 3.5, "#fff0c0"))
  end
  local apron = "M-110 300Q10 340 134 296" .. whole("L190 760H-170Z", "L212 960Q10 992 -192 964Z")
  piece(shape(apron, cloth(lace, 0.5, 0.3)), { shadow = { 3, 8, 7, 0.45 } })
  piece(
    many(11, function(i) return disc(-124 + i * 23, 306 + 26 * math.sin(i / 12 * math.pi), 17, lace) end),
    { shadow = { 1, 4, 3, 0.35 } }
  )
  piece(
    shape("M-100 150C-150 190 -150 240 -110 270L10 250L134 268C170 238 168 188 112 150Q8 220 -100 150Z", lace)
      .. disc(8, 244, 19, "#c8283e")
      .. disc(2, 238, 6, "#ff9aa0"),
    { shadow = { 2, 6, 5, 0.45 } }
  )
  add(many(3, function(i)
    return disc(({ -60, 90, 40 })[i], ({ 420, 470, 560 })[i], ({ 14, 10, 8 })[i], "#b8283a", { opacity = 0.55 })
  end))
  -- Tonight's pie. The chimney has a button on it.
  at(-20, 480, 1, 0, 1, function()
    piece(
      shape("M-160 0H160L130 66H-130Z", steel)
        .. shape(
          "M-166 -6Q0 -110 166 -6Q0 30 -166 -6Z",
          fade({ { 0, "#ffe0a0" }, { 0.5, "#d8944a" }, { 1, "#7a3a20" } }, 0, 0, 1, 0.4)
        ),
      { shadow = { 4, 10, 8, 0.5 } }
    )
    add(line("M-60 -40l30 22M0 -52v26M60 -40l-30 22", "#7a3a20", 6)
      .. many(12, function(i)
        return disc(-150 + i * 23, 2 + 8 * math.sin(i / 13 * math.pi), 12, "#e8b070", { ry = 8 })
      end))
    piece(
      disc(74, -40, 12, "#f4e8cf") .. disc(70, -42, 2.4, "#4a3040") .. disc(78, -38, 2.4, "#4a3040"),
      { shadow = { 1, 3, 2, 0.4 } }
    )
    soft(
      shape(
        "M-30 -80C-70 -140 0 -170 -40 -230C10 -180 -40 -130 0 -80ZM50 -80C10 -130 80 -160 40 -210C90 -160 40 -120 80 -80Z",
        "#ffffff"
      ),
      6,
      0.45
    )
  end)
  sleeve({ -210, 300 }, { -344, 460 }, { -190, 520 }, green, { widths = { 138, 130, 98 }, cuff = lace })
  hide(shape("M-196 480C-150 470 -130 500 -136 530C-150 560 -190 556 -206 540Z", flesh())
    .. line("M-140 514l-22 2", "#8a3a48", 4))
  -- The cleaver is for the crust.
  at(250, 372, 1, 8, 1, function()
    piece(
      shape("M-12 20H12V-50H-12Z", "#6a3a2a")
        .. shape(
          "M-20 -50H84V-190Q30 -206 -20 -190Z",
          fade({ { 0, "#ffffff" }, { 0.5, steel }, { 1, "#5a6884" } }, 0, 0, 1, 0.6)
        )
        .. disc(60, -168, 9, "#5a6884"),
      { shadow = { 4, 8, 6, 0.5 } }
    )
  end)
  hide(shape("M214 350C250 330 290 346 288 380C280 410 236 414 218 396Z", flesh(0.1))
    .. line("M220 372l28 2", "#8a3a48", 4))
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    hide(shape(
      path(
        "M", s * 60, -110, "C", s * 90, -190, s * 170, -190, s * 178, -130, "C", s * 176, -70, s * 140, -30, s * 110,
        -40, "Z"
      ),
      flesh(s < 0 and 0 or 0.3)
    ))
    add(shape(
      path(
        "M", s * 86, -110, "C", s * 104, -150, s * 150, -156, s * 154, -120, "C", s * 150, -84, s * 130, -60, s * 114,
        -64, "Z"
      ),
      blush,
      { opacity = 0.6 }
    ))
  end
  hide(shape(
    "M-138 -10C-150 -110 -76 -154 8 -154C94 -154 164 -110 152 -10C160 80 100 156 8 156C-86 156 -146 80 -138 -10Z",
    flesh()
  ))
  add(shape(
    "M70 -146C120 -60 116 70 62 148C130 128 160 60 152 -10C164 -90 126 -138 70 -146Z",
    "#6a2040",
    { opacity = 0.2 }
  )
    .. disc(-92, 40, 36, "#e8606c", { opacity = 0.4, ry = 22 })
    .. disc(122, 36, 28, "#e8606c", { opacity = 0.4, ry = 20 }))
  for _, e in ipairs { { -56, -24, 22 }, { 78, -26, 18 } } do
    add(disc(e[1], e[2], e[3], "#ffffff", { ry = e[3] * 0.86 })
      .. disc(e[1] + 3, e[2] + 1, e[3] * 0.62, "#3a6a8a")
      .. disc(e[1] + 3, e[2] + 1, e[3] * 0.34, "#14080e")
      .. disc(e[1] - 4, e[2] - 6, e[3] * 0.22, "#ffffff")
      .. shape(path("M", e[1] - e[3] - 5, e[2] - 2, "Q", e[1], e[2] - e[3] * 1.9, e[1] + e[3] + 5, e[2] - 4,
        "Q", e[1], e[2] - e[3] * 0.7, e[1] - e[3] - 5, e[2] - 2, "Z"), "#5a7ab8")
      .. line(path("M", e[1] - 24, e[2] - 42, "q24 -16 48 0"), "#8a4a40", 6))
  end
  hide(
    shape(
      "M-48 36C-50 6 -16 0 14 0C46 0 80 6 78 36C80 66 46 76 14 76C-16 76 -50 66 -48 36Z",
      fade({ { 0, "#ffd0c8" }, { 0.5, "#f09a98" }, { 1, "#a85060" } }, 0, 0, 1, 0.5)
    ),
    { shadow = { 3, 6, 5, 0.4 } }
  )
  add(disc(-10, 38, 10, "#7a2a3c", { ry = 15 }) .. disc(40, 37, 9, "#7a2a3c", { ry = 14 }))
  add(shape("M-36 94Q14 116 68 92Q50 132 14 134Q-22 132 -36 94Z", "#b81e3c")
    .. shape("M-28 98Q14 114 60 96Q50 108 14 112Q-16 110 -28 98Z", "#fff8f0"))
  for i, c in ipairs { { -110, -96, 27 }, { -78, -128, 30 }, { 96, -128, 28 }, { 126, -92, 24 } } do
    hide(
      disc(c[1], c[2], c[3], fade({ { 0, "#f8d880" }, { 1, "#b8782a" } }, 0, 0, 1, 1)),
      { shadow = { 2, 4, 3, 0.4 } }
    )
    add(disc(c[1], c[2], c[3] * 0.5, "none", { stroke = "#fff0b8", stroke_width = 3, opacity = 0.6 }))
  end
  -- A cap like a souffle that hasn't heard the news.
  piece(
    shape(
      "M-94 -120C-150 -150 -130 -212 -70 -206C-50 -246 70 -248 92 -206C150 -212 166 -150 112 -120Q8 -150 -94 -120Z",
      fade({ { 0, "#ffffff" }, { 0.5, lace }, { 1, "#a8a0b8" } }, 0, 0, 1, 0.4)
    ),
    { shadow = { 2, 6, 5, 0.45 } }
  )
  add(line(
    "M-60 -196Q-44 -170 -52 -140M10 -226Q6 -180 8 -146M80 -196Q66 -170 72 -140",
    "#b8b0c4",
    4,
    { opacity = 0.6 }
  ))
  piece(shape("M-100 -128Q8 -160 118 -128L116 -102Q8 -134 -98 -102Z", "#c8283e"), { shadow = { 1, 4, 3, 0.4 } })
end)

-- Small feet, for what they carry.
local function trotter(x, y, dark)
  hide(shape(path("M", x - 40, y - 70, "L", x + 40, y - 70, "L", x + 46, y, "Q", x, y + 12, x - 46, y, "Z"), flesh(dark)))
  piece(shape(path("M", x - 46, y - 12, "Q", x, y, x + 46, y - 12, "L", x + 58, y + 22, "Q", x + 30, y + 32, x + 6, y + 24,
    "L", x, y + 4, "L", x - 6, y + 24, "Q", x - 30, y + 32, x - 58, y + 22, "Z"), "#7a3a44"))
end
stands(function()
  trotter(128, 1072, 0.2)
  trotter(-84, 1082)
end, { ground = 1100, shadow = 330, hem = 1036 })
