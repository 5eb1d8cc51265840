-- The adventurer is going to find himself. He asks for a map.
require "people"
figure()

local skin, mint, royal, gold, leather, hair = "#f0bc94", "#70c8a0", "#2a4ab0", "#f0c040", "#8a5634", "#e8c060"
local tress = sheets {
  edge = 1.5, edgeShare = 0.6, rim = { "#ffffff", 0.4, 1.2 }, shadow = { 3, 6, 6, 0.4 }, rough = 1.4,
  shadowColour = "#1a0a14",
}

part("gear", function()
  -- Everything new, everything with its label on.
  piece(
    shape("M40 60C60 20 260 20 280 70L300 480C300 520 40 520 30 480Z", cloth("#e07a3a", 0.28, 0.45)),
    { shadow = { 6, 10, 9, 0.45 } }
  )
  piece(
    shape("M30 20H290Q316 46 290 72H30Q4 46 30 20Z", cloth("#6ab0e0", 0.3, 0.45))
      .. disc(30, 46, 20, "#a8d8f4", { ry = 26 })
      .. disc(30, 46, 9, "#3a78a8", { ry = 12 }),
    { shadow = { 3, 7, 6, 0.45 } }
  )
  at(256, 60, 1, 18, 1, function()
    piece(
      shape("M-9 60V-230H9V60Z", "#c8ccd8")
        .. shape("M-54 -230C-60 -290 60 -290 54 -230L34 -204H-34Z", "#9aa6bc")
        .. shape("M-44 40H44V58H-44Z", gold),
      { shadow = { 3, 7, 5, 0.45 } }
    )
  end)
  at(270, 250, 1, 8, 1, function()
    add(line("M0 -30V0", "#f4e8cf", 3))
    piece(
      shape("M-22 0H22V52H-22Z", "#fff8e8") .. line("M-12 16h24M-12 28h16", "#c8283e", 4.5),
      { shadow = { 1, 3, 2, 0.4 } }
    )
  end)
end)

part("body", function()
  neck(skin, 1.1)
  sleeve(
    { 160, 286 },
    { 268, 420 },
    { 110, 470 },
    mix(royal, "#0a1030", 0.25),
    { widths = { 102, 88, 64 }, cuff = gold }
  )
  piece(
    shape(
      "M-72 176C-140 192 -186 216 -200 272C-194 400 -150 500 -160 760H182C172 500 216 400 214 272C200 216 150 192 80 176Z",
      cloth(royal, 0.28, 0.48)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  piece(
    shape("M-80 184C-90 320 -84 440 -96 560L10 600L116 556C104 440 110 320 98 184L10 300Z", cloth(mint, 0.36, 0.4)),
    { shadow = { 3, 7, 6, 0.45 } }
  )
  add(shape("M10 344l13 27l30 4l-22 20l6 30l-27 -15l-27 15l6 -30l-22 -20l30 -4Z", gold))
  piece(
    shape("M-140 490Q10 522 160 486L164 532Q10 572 -144 538Z", leather)
      .. shape("M-20 502h60v48h-60Z", gold)
      .. disc(10, 526, 13, "#c8283e"),
    { shadow = { 2, 7, 5, 0.5 } }
  )
  piece(
    shape(
      "M-90 158C-140 180 -150 226 -110 246Q10 300 130 242C166 222 158 176 106 154Q10 220 -90 158Z",
      cloth("#d8384a", 0.3, 0.4)
    ),
    { shadow = { 3, 8, 6, 0.5 } }
  )
  -- The map is of the shop in which he bought it.
  sleeve({ -156, 292 }, { -280, 420 }, { -130, 450 }, royal, { widths = { 106, 92, 66 }, cuff = gold })
  at(-6, 430, 1, 5, 1, function()
    piece(shape("M-120 -70L-40 -84L40 -66L124 -80V70L40 84L-40 66L-120 80Z", "#f4e4b8"), { shadow = { 4, 9, 7, 0.5 } })
    add(shape("M-40 -84L40 -66V84L-40 66Z", "#b89860", { opacity = 0.25 })
      .. line("M-96 40C-60 10 -50 -30 -10 -20C30 -10 30 30 70 10", "#c8283e", 6, { stroke_dasharray = "11 9" })
      .. line("M82 -14l24 24M106 -14l-24 24", "#c8283e", 8)
      .. shape("M-100 -40l20 -20l20 20v24h-40Z", "#6a8a5a"))
  end)
  fist(-122, 442, 60, skin, 0.98, -1)
  fist(116, 466, -62, mix(skin, "#5a1c34", 0.12), 0.92)
  piece(pin(-188, 268, 9))
end)

part("head", function()
  piece(disc(-98, 18, 18, mix(skin, "#a03a3a", 0.1), { ry = 28 }))
  face(
    { 8, 12, 1.05, 0, -2, -2, 1.2, 0.6, 1.2 },
    {
      skin = skin,
      outline = "M-96 -52C-104 -8 -100 44 -90 86C-76 120 -40 146 6 150C44 150 72 124 82 92C94 60 98 30 98 0C98 -32 94 -60 86 -76C58 -134 -78 -134 -96 -52Z",
      iris = "#3a9ad8",
      brows = "#b88a3a",
      brow = 15,
      eyes = { 56, 22 },
      lip = false,
      lashes = 0.3,
      blush = "#f0705a",
    }
  )
  add(shape("M10 132Q16 140 24 132Q22 148 16 148Q10 146 10 132Z", "#b87a5a", { opacity = 0.6 })
    .. shape("M-66 52l24 -8l8 22l-24 8Z", "#fff4e0")
    .. line("M-60 62l22 -8", "#d8a890", 3))
  -- A fringe that needs both hands.
  for _, s in ipairs { { { -90, -90 }, { -40, -130 }, { -112, 10 }, 0.1, 0.1 },
    { { 70, -130 }, { 100, -90 }, { 106, 6 }, -0.08, -0.1 } } do
    tress(strand(
      s[1],
      s[2],
      s[3],
      mix(hair, s[5] > 0 and "#ffffff" or "#8a5a20", math.abs(s[5])),
      { bend = s[4], belly = -0.06 }
    ))
  end
  for i = 0, 5 do
    tress(
      strand(
        { -92 + i * 24, -106 - i * 6 },
        { -48 + i * 26, -126 - i * 3 },
        { 8 + i * 28, -222 + i * 17 },
        mix(hair, i % 2 == 0 and "#ffffff" or "#a8702a", 0.24),
        { bend = -0.32, belly = -0.12 }
      ),
      { shadow = { 2, 6, 5, 0.4 } }
    )
  end
  tress(lock(
    {
      { -104, -46 }, { -104, -110 }, { -50, -140 }, { 20, -146 }, { 86, -130 }, { 106, -84 }, { 98, -50 }, { 60, -104 },
      { -10, -110 }, { -70, -92 },
    },
    hair
  ))
  piece(
    shape("M-106 -66Q4 -104 104 -70L102 -48Q4 -82 -106 -42Z", "#d8384a")
      .. disc(4, -80, 15, gold)
      .. disc(4, -80, 7, "#6ab0e0"),
    { shadow = { 1, 4, 3, 0.45 } }
  )
end)
