-- The shop owner wears what his customers leave behind. Mostly they leave hats.
require "people"
figure()

local skin, plum, felt, gold, cream, teal = "#e0b098", "#7a3a5a", "#d8604a", "#e8b850", "#f6ecd8", "#4aa0a0"
local felted = sheets {
  edge = 1.6, edgeShare = 0.6, shadow = { 3, 8, 7, 0.45 }, rough = 1.6, shadowColour = "#1a0a1c",
  rim = { "#c8e0ff", 0.4, 1.2 },
}

part("body", function()
  -- Hooks instead of shoulders.
  for _, s in ipairs { -1, 1 } do
    piece(
      line(path("M", s * 100 + 8, 240, "L", s * 262 + 8, 196, "q", s * 36, -12, s * 26, 22), "#5a3a34", 15),
      { shadow = { 3, 6, 5, 0.45 } }
    )
  end
  at(-262, 250, 0.8, -10, 1, function()
    felted(shape("M-60 0C-60 -70 60 -70 60 0Z", "#e8a0b0")
      .. shape("M-100 6Q0 -24 100 6Q0 30 -100 6Z", mix("#e8a0b0", "#3a1028", 0.2))
      .. line("M-60 -4Q0 -22 60 -4", cream, 9))
  end)
  at(276, 252, 0.86, 8, 1, function()
    felted(shape("M-50 0V-96Q0 -110 50 -96V0Z", "#2a2a48")
      .. shape("M-84 4Q0 -20 84 4Q0 26 -84 4Z", "#3a3a60")
      .. line("M-50 -14Q0 -28 50 -14", "#c8283e", 13, { stroke_linecap = "butt" }))
  end)
  neck(skin, 0.85)
  sleeve({ 148, 284 }, { 250, 440 }, { 92, 500 }, mix(plum, "#1a0a1c", 0.2), { widths = { 88, 76, 54 }, cuff = cream })
  piece(
    shape(
      "M-62 176C-116 192 -162 214 -174 262C-168 390 -140 500 -160 760H182C160 500 190 390 186 262C170 214 124 192 68 176Z",
      cloth(plum, 0.28, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  -- Somebody's waistcoat, somebody's tie, somebody's watch.
  piece(
    shape("M-66 190C-96 320 -100 430 -98 540L10 566L116 536C116 430 112 320 84 188L10 350Z", cloth(teal, 0.3, 0.45)),
    { shadow = { 3, 7, 6, 0.45 } }
  )
  add(many(14, function(i) return line(path("M", -110 + i * 17, 200, "V570"), "#1a4a50", 3, { opacity = 0.3 }) end))
  piece(
    shape("M-54 178L10 340L70 176Q10 220 -54 178Z", cream)
      .. shape("M-8 206L10 196L28 206L20 232L36 330L10 366L-16 330L0 232Z", felt)
      .. line("M-8 270L30 256M-12 310L34 292", cream, 5),
    { shadow = { 2, 4, 4, 0.4 } }
  )
  add(many(4, function(i) return disc(12, 392 + i * 38, 7, gold) end)
    .. trim({ { 12, 430 }, { 50, 466 }, { 88, 440 } }, gold, 4))
  piece(
    disc(90, 446, 21, gold) .. disc(90, 446, 15, cream) .. line("M90 446V436M90 446h8", "#2a1a2c", 3),
    { shadow = { 1, 4, 3, 0.45 } }
  )
  sleeve({ -152, 288 }, { -262, 420 }, { -120, 440 }, plum, { widths = { 92, 80, 56 }, cuff = cream })
  -- Try it on. He won't mind.
  at(-52, 428, 1, -16, 1, function()
    felted(shape("M-56 0C-70 -60 -40 -90 0 -74C40 -92 72 -60 58 0Z", "#8a6a48")
      .. shape("M-108 8C-60 -16 60 -16 110 8C70 34 -70 34 -108 8Z", "#a8845a")
      .. shape("M-58 -10Q0 8 58 -10V6Q0 24 -60 6Z", "#3a2430"))
    add(disc(26, -44, 9, "#1a0a14", { opacity = 0.75 })
      .. line("M18 -58l-7 -9M38 -50l10 -5M30 -32l6 9", "#1a0a14", 2.4))
  end)
  fist(-104, 448, 70, skin, 0.9, -1)
  fist(78, 504, -68, mix(skin, "#5a1c34", 0.14), 0.86)
  piece(pin(-164, 264, 8))
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 90, 18, 19, mix(skin, "#a03a3a", s < 0 and 0.1 or 0.3), { ry = 32 }))
  end
  face(
    { 5, 12, 0.62, 0.1, 4, 1, 1.15, 0.3, 1.3 },
    {
      skin = skin, outline = "long", iris = "#8a4a8a", brows = "#4a2430", brow = 10, eyes = { 50, 19 }, nose = 1.3,
      lip = false, lashes = 0.5, blush = "#e0607a", age = 0.5,
    }
  )
  for _, s in ipairs { -1, 1 } do
    piece(
      strand({ 15, 66 }, { 15, 78 }, { 15 + s * 84, 40 }, "#4a2430", { bend = 0.34 * s, belly = 0.06 }),
      { shadow = { 1, 3, 3, 0.4 } }
    )
  end
  piece(shape("M-88 -70C-90 -130 -50 -142 6 -142C64 -142 96 -130 92 -70Q6 -100 -88 -70Z", "#4a2430"))
  add(trim({ { -70, -96 }, { -10, -122 }, { 60, -112 } }, "#c88aa0", 3.4, { opacity = 0.5 }))
end)

-- The hat of the last customer but one, with the one before on top.
part("hat", { hidden = true }, function()
  felted(shape(
    "M-92 -88C-98 -160 -40 -178 6 -174C56 -178 108 -160 102 -88Z",
    fade({ { 0, mix(felt, "#ffffff", 0.4) }, { 0.5, felt }, { 1, "#5a1a24" } }, 0, 0, 1, 0.3)
  ))
  felted(shape("M-98 -112Q6 -142 106 -112V-84Q6 -114 -98 -82Z", "#2a2440"))
  felted(
    shape("M-172 -66C-120 -110 130 -112 188 -68C120 -80 -100 -78 -172 -66Z", mix(felt, "#5a1a24", 0.2)),
    { shadow = { 3, 12, 8, 0.5 } }
  )
  felted(shape("M-44 -170C-46 -218 -20 -226 10 -224C40 -226 62 -214 60 -168Z", teal)
    .. shape("M-78 -160Q8 -186 92 -160Q8 -146 -78 -160Z", mix(teal, "#0a2a30", 0.25)))
  piece(disc(36, -230, 13, gold), { shadow = { 1, 3, 2, 0.4 } })
  at(88, -116, 1, 24, 1, function()
    piece(
      shape("M0 0C-20 -40 -14 -80 14 -110C26 -70 24 -30 0 0Z", gold) .. line("M2 -4Q6 -60 14 -104", "#8a5a20", 3),
      { shadow = { 2, 5, 4, 0.4 } }
    )
  end)
end)
