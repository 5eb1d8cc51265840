-- The old ghost keeps the count. He has put you down as undecided.
require "characters/ghost"
figure()

local ash, skin, white, wood, red = "#7a7488", "#cfd4dc", "#f2f2f8", "#a86a40", "#c8283e"
local hairs = { edgeShare = 0.8, shadow = { 2, 7, 6, 0.38 }, rim = { "#8fa8ff", 0.45, 1.2 }, shadowColour = "#1a1a38" }

part("body", function()
  neck(skin, 0.75)
  shroud(ash, white)
  sleeve({ 170, 306 }, { 270, 470 }, { 104, 500 }, mix(ash, "#0a0a20", 0.3), { widths = { 104, 112, 116 } })
  -- An abacus for small sins, one row for large ones.
  at(16, 460, 1, -4, 1, function()
    piece(
      shape(
        "M-150 -96H150V-78H-150ZM-150 78H150V96H-150ZM-150 -96H-132V96H-150ZM132 -96H150V96H132ZM-140 -34H140V-24H-140Z",
        wood
      ),
      { shadow = { 4, 9, 7, 0.5 } }
    )
    add(many(6, function(i) return line(path("M", -138 + i * 40, -80, "V80"), "#5a3424", 4) end))
    local d = dice(21)
    piece(many(6, function(i)
      local x, up = -138 + i * 40, d:whole(0, 4)
      return disc(x, i % 2 == 0 and -62 or -46, 16, i == 6 and red or "#2a2440", { ry = 9 })
        .. many(4, function(k)
          return disc(
            x,
            (k <= up and -12 or 2) + (k - 1) * 19,
            16,
            i == 6 and red or mix("#2a2440", "#8a7aa0", 0.2 * (k % 2)),
            { ry = 8.5 }
          )
        end)
    end), { shadow = { 2, 3, 3, 0.5 } })
  end)
  sleeve({ -164, 308 }, { -278, 460 }, { -140, 500 }, ash, { widths = { 108, 114, 120 } })
  fist(-124, 470, 20, skin, 1, -1)
  at(104, 420, 1, 24, 1, function() piece(shape("M-17 0C-20 -44 -12 -76 -2 -76Q8 -76 8 -44L14 0Z", skin)) end)
  fist(110, 436, -30, mix(skin, "#4a4a70", 0.14), 0.95)
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    piece(shape(
      path(
        "M", s * 84, -30, "C", s * 120, -50, s * 136, -10, s * 124, 40, "C", s * 120, 90, s * 100, 100, s * 92, 60, "Z"
      ),
      mix(skin, "#4a4a70", s < 0 and 0.08 or 0.26)
    ))
  end
  face(
    { 6, -12, 0.34, 0.2, 2, 5, -0.25, 0, 0.9 },
    {
      skin = skin, outline = "old", iris = "#5a6a9a", brows = white, brow = 10, eyes = { 48, 18 }, nose = 1.3,
      lip = false, lashes = 0.2, blush = false, age = 1, mouth = false,
    }
  )
  beard(white, { left = -52, right = 70, top = 92, dip = 16, length = 300, count = 6, seed = 8 }, hairs)
  add(mouth(14, 102, 44, { 0, 0, 1, 0, 0, 0, -0.2, 0.2, 1 }, skin))
  -- Brows that reach the floor of any argument.
  for _, s in ipairs { { -1, { -70, -44 }, { -20, -34 }, { -236, 190 }, 0.34 },
    { 1, { 84, -44 }, { 34, -34 }, { 246, 180 }, -0.34 } } do
    piece(strand(s[2], s[3], s[4], white, { bend = s[5], belly = 0.07, dark = 0.2 }), hairs)
    piece(
      strand({ 14, 66 }, { 14, 88 }, { 14 + s[1] * 150, 250 }, white, { bend = -0.3 * s[1], belly = 0.05, dark = 0.2 }),
      hairs
    )
  end
  add(line("M-60 -112Q-30 -134 4 -136", "#ffffff", 7, { opacity = 0.6 }))
  -- The cloth that the dead wear, with today's number.
  piece(
    shape("M-94 -74Q8 -118 98 -80L100 -60Q8 -98 -96 -54Z", white)
      .. shape("M-34 -96L10 -176L58 -98Q10 -112 -34 -96Z", "#ffffff"),
    { shadow = { 2, 5, 4, 0.45 } }
  )
  add(line("M-2 -112h26M2 -126h18M11 -142v40", red, 5))
end)

part("flames", { light = true }, function() flames({ { -300, 60, 1.1, -8 }, { 306, 20, 0.9, 10 } }, "#9fc4ff") end)
