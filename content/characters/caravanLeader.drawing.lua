-- The caravan leader sells last year's water at yesterday's price.
require "people"
figure()

local skin, sand, rust, azure, gold, leather = "#b0744c", "#f0dcb0", "#c85a34", "#2a68b0", "#f0c050", "#6a3a2a"

part("load", function()
  -- Jars, carpets, a cage with nothing in it that he will swear was a phoenix.
  piece(
    shape("M-250 300C-270 120 280 90 296 290L330 760H-290Z", cloth(rust, 0.2, 0.5)),
    { shadow = { 6, 10, 9, 0.45 } }
  )
  for i = 0, 2 do
    at(-214 + i * 14, 150 - i * 50, 1, -6 + i * 4, 1, function()
      piece(
        shape("M-76 -22H76Q92 0 76 22H-76Q-92 0 -76 -22Z", ({ "#c8283e", "#3f8a7a", "#e0a040" })[i + 1])
          .. disc(-76, 0, 19, "#f4e0b0", { ry = 22 })
          .. disc(-76, 0, 9, rust, { ry = 11 }),
        { shadow = { 3, 6, 5, 0.45 } }
      )
    end)
  end
  for i, j in ipairs { { 190, 150, 1 }, { 258, 190, 0.8 } } do
    at(j[1], j[2], j[3], i * 5, 1, function()
      piece(
        shape("M-16 -100H16V-76C60 -60 62 40 30 60H-30C-62 40 -60 -60 -16 -76Z", cloth("#d88a5a", 0.3, 0.5))
          .. shape("M-20 -112H20V-98H-20Z", azure)
          .. line("M-44 -20Q0 -4 44 -20M-46 0Q0 16 46 0", azure, 6),
        { shadow = { 3, 7, 6, 0.45 } }
      )
    end)
  end
end)

part("body", function()
  neck(skin, 1)
  sleeve({ 160, 290 }, { 270, 440 }, { 110, 510 }, mix(sand, "#5a2a34", 0.25), { widths = { 106, 104, 96 } })
  piece(
    shape(
      "M-70 176C-140 194 -196 220 -212 280C-214 430 -240 600 -250 760H276C262 600 236 430 226 280C208 220 150 194 78 176Z",
      cloth(sand, 0.4, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds(
    { { { -140, 340 }, { -180, 760 }, { -120, 760 } }, { { 160, 340 }, { 170, 760 }, { 226, 760 } } },
    0.2,
    "#5a2a34"
  )
  piece(
    shape("M-72 180C-80 330 -90 560 -96 760H-10L8 330L30 760H124C110 560 96 330 84 178L8 300Z", cloth(azure, 0.3, 0.5))
      .. line("M-10 760L8 330L30 760", gold, 5),
    { shadow = { 3, 7, 6, 0.45 } }
  )
  piece(
    shape("M-150 470Q10 516 168 464L172 540Q10 598 -154 548Z", cloth(rust, 0.3, 0.4))
      .. line("M-150 496Q10 540 170 490M-152 522Q10 568 172 516", gold, 4),
    { shadow = { 2, 7, 5, 0.5 } }
  )
  at(70, 470, 1, 26, 1, function()
    piece(
      shape("M-12 -70H12V-6H-12Z", gold)
        .. shape("M-26 -8H26V8H-26Z", gold)
        .. shape("M-15 8H15C20 90 40 130 64 150C30 150 -10 110 -15 8Z", leather),
      { shadow = { 2, 6, 4, 0.5 } }
    )
  end)
  sleeve({ -156, 294 }, { -280, 430 }, { -150, 460 }, sand, { widths = { 110, 106, 98 } })
  -- Water, of a very good year.
  at(-88, 420, 1, 8, 1, function()
    piece(
      shape("M-14 -84H16V-58C60 -50 66 40 30 62H-28C-62 40 -56 -50 -14 -58Z", leather)
        .. shape("M-18 -100H20V-82H-18Z", gold)
        .. line("M-46 -10L48 -14M-40 24L44 20", "#c89060", 3, { stroke_dasharray = "7 6" }),
      { shadow = { 3, 7, 5, 0.5 } }
    )
    piece(
      shape("M20 -40l44 -10l8 30l-44 10Z", "#f6ecd8") .. line("M30 -30l28 -6M32 -20l18 -4", "#c8283e", 3.6),
      { shadow = { 1, 3, 2, 0.4 } }
    )
  end)
  fist(-132, 450, 60, skin, 0.96, -1)
  fist(96, 514, -66, mix(skin, "#3a1420", 0.16), 0.92)
  piece(pin(-180, 274, 9))
end)

part("head", function()
  piece(shape(
    "M-112 -30C-130 60 -120 150 -150 240C-60 290 90 290 168 232C136 150 134 50 118 -30Z",
    cloth(mix(sand, "#8a5a4a", 0.25), 0.3, 0.5)
  ))
  face(
    { 4, 11, 0.66, 0.1, 5, 0, 1, 0.3, 1.1 },
    {
      skin = skin, outline = "long", iris = "#7a4a20", brows = "#1c1418", brow = 16, eyes = { 52, 19 }, nose = 1.35,
      lip = false, lashes = 0.8, blush = "#c85a3a", age = 0.5, mouth = false,
    }
  )
  -- A small beard that has been to university.
  piece(
    shape(
      "M-34 104C-30 90 0 84 14 84C30 84 58 90 62 104C60 150 40 200 22 232C8 200 -30 150 -34 104Z",
      fade({ { 0, "#5a4048" }, { 1, "#140a10" } })
    ),
    { shadow = { 2, 5, 4, 0.4 } }
  )
  add(mouth(15, 104, 44, { 0, 0, 1, 0, 0, 0, 1, 0.5, 1 }, skin))
  for _, s in ipairs { -1, 1 } do
    piece(
      strand({ 14, 68 }, { 14, 90 }, { 14 + s * 96, 58 }, "#2a1a20", { bend = 0.3 * s, belly = 0.1 }),
      { shadow = { 1, 4, 3, 0.4 } }
    )
  end
  add(line("M74 20l8 30", mix(skin, "#ffe0c0", 0.6), 4)
    .. disc(-84, 66, 9, "none", { stroke = gold, stroke_width = 5 }))
  -- A turban in which three people could cross a desert.
  for i, b in ipairs { { -72, 128, 60 }, { -112, 140, 64 }, { -152, 124, 56 }, { -188, 86, 44 } } do
    local flip = i % 2 == 0 and -1 or 1
    piece(
      shape(
        path(
          "M", -b[2] * flip, b[1] + 22, "C", -b[2] * 1.12 * flip, b[1] - b[3] * 0.6, b[2] * 0.6 * flip, b[1] - b[3],
          b[2] * 1.08 * flip, b[1] - 4, "C", b[2] * 0.7 * flip, b[1] + 12, -b[2] * 0.4 * flip, b[1] + 4, -b[2] * flip,
          b[1] + 22, "Z"
        ),
        cloth(i == 2 and mix(azure, "#ffffff", 0.1) or sand, 0.36, 0.42)
      ),
      { shadow = { 2, 7, 6, 0.45 } }
    )
  end
  piece(
    disc(10, -106, 24, gold)
      .. shape("M10 -124L26 -106L10 -88L-6 -106Z", "#c8283e")
      .. shape("M4 -128C0 -180 30 -210 50 -214C40 -180 36 -150 18 -126Z", "#f6ecd8"),
    { shadow = { 2, 5, 4, 0.45 } }
  )
end)
