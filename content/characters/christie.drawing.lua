-- Christie sells everything. What doesn't fit into the shop she wears.
require "people"
figure()

local skin, pink, ink, gold, cream, mint = "#c88a68", "#d83a8a", "#2e2a58", "#e8b04a", "#f4e8cf", "#6ac0a8"
local tress = sheets {
  edge = 1.6, edgeShare = 0.5, rim = { "#ffb0e0", 0.4, 1.2 }, shadow = { 3, 7, 6, 0.45 }, rough = 1.6,
  shadowColour = "#2a0424",
}

local function tag(x, y, turn, marks)
  at(x, y, 1, turn, 1, function()
    add(line("M0 -26Q-6 -12 0 2", "#f0e6d0", 2.4))
    piece(
      shape("M-17 2L0 -10L17 2V46H-17Z", cream)
        .. disc(0, 2, 3.5, "#6a4a50")
        .. line(
          marks == 2 and "M-9 18h18M-9 30h14M-12 38L12 12" or "M-9 18h18M-9 30h12",
          marks == 2 and "#c8283e" or "#6a4a50",
          3.4
        ),
      { shadow = { 2, 4, 3, 0.45 } }
    )
  end)
end

part("body", function()
  neck(skin, 0.95)
  arm({ 154, 284 }, { 244, 400 }, { 236, 268 }, mix(ink, "#8a80e0", 0.12), { widths = { 96, 84, 60 } })
  piece(
    shape(
      "M-62 178C-116 192 -170 212 -192 262C-186 390 -146 470 -130 520C-150 620 -190 690 -206 760H232C222 690 180 620 158 520C176 470 208 390 206 262C184 212 126 192 68 178Z",
      cloth(ink, 0.2, 0.45)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds({ { { -70, 560 }, { -130, 760 }, { -70, 760 } }, { { 100, 560 }, { 120, 760 }, { 180, 760 } } }, 0.4)
  -- A waistcoat of drawers.
  piece(
    shape(
      "M-74 196C-110 300 -120 430 -120 540L142 532C144 420 132 300 100 194L12 330Z",
      fade({ { 0, "#c8906a" }, { 0.5, "#8a5238" }, { 1, "#3a1c28" } }, 0, 0, 1, 0.2)
    ),
    { shadow = { 4, 8, 7, 0.45 } }
  )
  for row = 0, 2 do
    for _, s in ipairs { -1, 1 } do
      local x, y = s * 66 + 12, 372 + row * 56
      piece(
        shape(path("M", x - 46, y - 22, "h92v44h-92Z"), mix("#a86a48", s < 0 and "#ffe0b0" or "#2a1020", 0.2))
          .. disc(x, y, 8, gold)
          .. disc(x - 2, y - 2, 3, "#fff4c0"),
        { shadow = { 1, 3, 2, 0.5 } }
      )
    end
  end
  piece(
    shape("M-34 378h24v-36q-12 -16 -24 0Z", mint) .. shape("M56 424l30 -6l6 -30l-34 4Z", cream),
    { shadow = { 1, 3, 2, 0.4 } }
  )
  piece(shape("M-66 176L12 336L76 174Q12 226 -66 176Z", cream), { shadow = { 1, 3, 3, 0.4 } })
  for i, c in ipairs { "#e8b04a", "#3f9ac0", "#c8283e", "#e8b04a", "#6ac0a8", "#c8283e", "#e8b04a" } do
    local a = math.pi * (i - 0.5) / 7
    piece(
      disc(10 - 74 * math.cos(a), 186 + 66 * math.sin(a), 15, c)
        .. disc(5 - 74 * math.cos(a), 181 + 66 * math.sin(a), 5, "#ffffff", { opacity = 0.6 }),
      { shadow = { 1, 3, 2, 0.5 } }
    )
  end
  -- Scales that lean a little, and always the same way.
  at(232, 236, 1, 0, 1, function()
    piece(shape("M-5 -120h10v140h-10Z", gold) .. line("M-104 -92Q0 -128 104 -128", gold, 8) .. disc(0, -116, 11, gold))
    add(line("M-104 -92L-134 -16M-104 -92L-74 -16M104 -128L74 -52M104 -128L134 -52", "#f0d890", 2.4))
    piece(shape("M-142 -18Q-104 24 -66 -18Z", gold) .. shape("M66 -54Q104 -12 142 -54Z", mix(gold, "#5a2a20", 0.25)))
    piece(shape("M-124 -20l10 -24l24 -2l12 26Z", "#8a94b8") .. disc(104, -64, 9, gold) .. disc(90, -60, 9, "#f8d880"))
  end)
  fist(234, 238, 0, mix(skin, "#7a3048", 0.1), 0.92)
  sleeve(
    { -156, 286 },
    { -262, 440 },
    { -130, 500 },
    mix(ink, "#8a80e0", 0.2),
    { widths = { 98, 88, 62 }, cuff = pink }
  )
  fist(-116, 504, 74, skin, 0.92, -1)
  piece(pin(-172, 264, 9))
end)

heads({ normal = { 4, 9, 0.95, 0, 2, 0, 1.1, 0.3, 1.15 }, disappointed = { 9, -8, 0.55, 0.1, 5, 4, -0.9, 0, 0.95 } },
  function(mood, name)
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 100, 74, 24, "none", { stroke = gold, stroke_width = 8, ry = 30 }), { shadow = { 2, 4, 3, 0.5 } })
  end
  tress(lock(
    {
      { -88, 30 }, { -110, -50 }, { -80, -130 }, { 10, -150 }, { 90, -120 }, { 108, -40 }, { 92, 30 }, { 40, 20 },
      { -50, 20 },
    },
    mix(pink, "#2a0424", 0.5)
  ))
  face(mood, {
    skin = skin, outline = "round", iris = "#6a3a8a", brows = mix(pink, "#2a0424", 0.5), brow = 10, eyes = { 54, 22 },
    lip = "#c8283e", lashes = 1, blush = "#e0485a",
  })
  add(disc(52, 84, 4, "#3a1420"))
  -- Spectacles for the small print.
  for _, e in ipairs { { -36, 41 }, { 56, 34 } } do
    add(disc(e[1], 0, e[2], "#cfeaff", { opacity = 0.16 })
      .. disc(e[1], 0, e[2], "none", { stroke = gold, stroke_width = 5 })
      .. line(path("M", e[1] - 20, 10, "l22 -30"), "#ffffff", 4, { opacity = 0.35 }))
  end
  add(line("M5 -2Q14 -10 22 -2", gold, 5)
    .. line("M-76 6C-120 60 -120 130 -90 190M90 6C124 60 124 120 96 180", gold, 2.4, { stroke_dasharray = "5 4" }))
  -- The hair: three storeys and an attic.
  for i, b in ipairs { { -58, 122, 84 }, { -106, 108, 78 }, { -152, 84, 66 }, { -188, 52, 42 } } do
    local y, w, h = b[1] - 22, b[2], b[3]
    tress(shape(
      path(
        "M", -w, y + h * 0.35, "C", -w * 1.2, y - h * 0.45, -w * 0.5, y - h * 0.75, 6, y - h * 0.7,
        "C", w * 0.65, y - h * 0.72, w * 1.24, y - h * 0.4, w + 4, y + h * 0.35, "Q", 6, y - h * 0.05, -w, y + h * 0.35,
        "Z"
      ),
      fade({ { 0, mix(pink, "#ffffff", 0.35) }, { 0.45, pink }, { 1, mix(pink, "#2a0424", 0.55) } }, 0, 0, 1, 0.35)
    ))
    add(line(
      path(
        "M", -w * 0.85, y + h * 0.02, "Q", -w * 0.4, y - h * 0.42, w * 0.1, y - h * 0.46, "M", -w * 0.6, y + h * 0.1,
        "Q", -w * 0.1, y - h * 0.26, w * 0.5, y - h * 0.24
      ),
      "#ffd0ec",
      3,
      { opacity = 0.45 }
    ))
    if i == 2 then
      at(122, -132, 1, 32, 1, function()
        piece(shape("M-6 60V-60H6V60Z", "#e8b04a")
          .. shape("M-6 -60L0 -80L6 -60Z", cream)
          .. shape("M-7 48h14v18h-14Z", "#e8707a"))
      end)
      at(-106, -146, 1, -38, 1, function()
        piece(line("M-9 40L8 -40M9 40L-8 -40", "#b8c4d8", 6)
          .. disc(-14, 52, 13, "none", { stroke = "#c8283e", stroke_width = 7 })
          .. disc(14, 52, 13, "none", { stroke = "#c8283e", stroke_width = 7 }))
      end)
    end
  end
  tag(104, -46, -6, 2)
  tag(-118, -112, 10, 1)
end)
