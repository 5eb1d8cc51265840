-- The merchant of the plaza. You didn't hear it from him. Everyone else did.
require "standing"
figure()

local skin, teal, check, apple, cream, straw = "#e8ac84", "#2f8a84", "#e8d060", "#d8383e", "#f6ecd8", "#c89850"

part("body", function()
  neck(skin, 1.3)
  piece(
    shape(
      "M-78 174C-150 190 -210 220 -228 284C-232 420 -230 580 -244 760H268C254 580 256 420 246 284C228 220 164 190 86 174Z",
      cloth(cream, 0.4, 0.45)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  local vest = "M-80 176C-150 200 -190 240 -196 300C-190 440 -200 600 -210 760H-20L8 320L36 760H232C222 600 214 440 214 300C208 240 164 200 88 176L8 320Z"
  piece(shape(vest, cloth(teal, 0.26, 0.5)), { shadow = { 4, 8, 7, 0.45 } })
  add(together(
    many(14, function(i)
      return line(path("M", -260 + i * 42, 160, "V780"), check, 5, { opacity = 0.5 })
        .. line(path("M-260", 170 + i * 46, "H280"), check, 4, { opacity = 0.4 })
    end),
    { clip_path = clip(vest) }
  ))
  piece(
    shape("M-72 172C-100 200 -70 260 -20 250L8 232L40 250C90 258 112 200 82 170Q8 220 -72 172Z", apple)
      .. shape("M-4 240L-40 340L-10 326L4 352L20 250Z", mix(apple, "#5a0a1c", 0.25)),
    { shadow = { 2, 6, 5, 0.45 } }
  )
  add(many(6, function(i) return disc(-60 + i * 22, 200 + 18 * math.sin(i / 7 * math.pi), 4, cream) end))
  -- A basket of apples, the best ones on top and on the outside.
  at(-30, 520, 1, -3, 1, function()
    piece(many(9, function(i)
      local x, y = ({ -96, -44, 8, 62, 110, -70, -16, 38, 88 })[i], i > 5 and -66 or -34
      return disc(
        x,
        y,
        33,
        mix(apple, i % 3 == 0 and "#ffb040" or "#5a0a1c", i % 3 == 0 and 0.4 or 0.1 * (i % 2)),
        { ry = 30 }
      )
        .. disc(x - 11, y - 11, 8, "#ffffff", { opacity = 0.6 })
        .. line(path("M", x, y - 27, "q4 -11 11 -13"), "#5a3424", 4)
    end), { shadow = { 2, 5, 4, 0.45 } })
    piece(shape("M-150 -24Q8 6 166 -24L140 130H-124Z", cloth(straw, 0.3, 0.5)), { shadow = { 4, 9, 7, 0.5 } })
    add(many(5, function(r)
      return many(13, function(i)
        return shape(
          path("M", -146 + i * 22 + r % 2 * 11, 0 + r * 24, "q9 -9 18 0q-9 9 -18 0Z"),
          mix(straw, "#5a3018", 0.4),
          { opacity = 0.8 }
        )
      end)
    end))
  end)
  sleeve({ -182, 296 }, { -310, 440 }, { -196, 540 }, cream, { widths = { 116, 100, 76 } })
  fist(-176, 548, 60, skin, 1.1, -1)
  -- Behind the hand, so that the whole plaza listens.
  arm({ 204, 296 }, { 300, 400 }, { 204, 232 }, mix(cream, "#5a4a60", 0.2), { widths = { 112, 92, 72 } })
  hand(186, 196, 156, mix(skin, "#5a1c34", 0.08), 1.2, -1, 0.1)
  piece(pin(-202, 278, 9))
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 106, 16, 21, mix(skin, "#a03a3a", s < 0 and 0.1 or 0.3), { ry = 30 }))
  end
  face(
    { 6, 14, 0.9, 0, 11, 0, 0.9, 0.5, 0.75 },
    {
      skin = skin, outline = "round", iris = "#3a7a6a", brows = "#5a3424", brow = 15, eyes = { 52, 21 }, nose = 1.1,
      lip = false, lashes = 0.3, blush = "#e0483a", age = 0.4,
    }
  )
  for _, s in ipairs { -1, 1 } do
    piece(
      lock(
        {
          { 14, 62 }, { 14 + s * 30, 58 }, { 14 + s * 74, 76 }, { 14 + s * 84, 66 }, { 14 + s * 76, 92 },
          { 14 + s * 40, 88 }, { 14, 80 },
        },
        "#5a3424"
      ),
      { shadow = { 1, 4, 3, 0.4 } }
    )
  end
  for i, c in ipairs { { -100, -50, 30 }, { -108, -6, 22 }, { 110, -52, 27 }, { 114, -10, 20 } } do
    piece(
      disc(c[1], c[2], c[3], fade({ { 0, "#a86a48" }, { 1, "#3a1c18" } }, 0, 0, 1, 1)),
      { shadow = { 2, 4, 3, 0.4 } }
    )
  end
  -- A cap with a price on it.
  piece(
    shape("M-106 -72C-140 -150 -60 -190 10 -188C90 -188 160 -150 116 -72Q8 -104 -106 -72Z", cloth(apple, 0.28, 0.45)),
    { shadow = { 2, 7, 6, 0.45 } }
  )
  piece(
    shape("M-110 -96Q8 -130 122 -96L120 -66Q8 -100 -108 -64Z", cream) .. disc(10, -190, 13, check),
    { shadow = { 1, 4, 3, 0.4 } }
  )
  add(line("M-70 -140Q-30 -172 20 -172", "#ffb0a8", 4, { opacity = 0.5 }))
  piece(
    shape("M60 -150l44 10l-8 40l-44 -10Z", cream) .. line("M66 -134l26 6M64 -120l18 4", apple, 4),
    { shadow = { 1, 4, 3, 0.4 } }
  )
end)

-- Stockings that show a good calf, and buckles that show a good week.
local function breeches()
  leg({ 112, 740 }, { 136, 820 }, { 124, 900 }, "#7a2430", { widths = { 170, 150, 116 } })
  leg({ -88, 740 }, { -112, 826 }, { -104, 910 }, "#8e2c38", { widths = { 170, 152, 118 } })
  piece(shape("M-166 894Q-104 912 -42 894V922Q-104 940 -166 922ZM64 884Q124 902 184 884V912Q124 930 64 912Z", check),
    { shadow = { 2, 4, 3, 0.4 } })
end
stands(function()
  leg({ 122, 890 }, { 130, 980 }, { 118, 1062 }, "#c8c4d0", { widths = { 92, 88, 64 } })
  boot(118, 1104, "#4a2a2a", { turn = 0.85, shaft = 44, wide = 50 })
  leg({ -104, 900 }, { -110, 990 }, { -104, 1072 }, "#e4e0e8", { widths = { 92, 90, 64 } })
  boot(-104, 1122, "#5a3230", { turn = -0.45, shaft = 44, wide = 50 })
  add(line("M118 1062h34v24h-34ZM-138 1078h34v24h-34Z", check, 7, { stroke_linejoin = "miter" }))
  breeches()
end, { shadow = 240 })
