-- The boy who sits and polishes. He saves the words for the left shoe.
require "characters/shoeBoys"
figure()

local skin, hair, blue, shirt = "#f0c4a0", "#c87a3a", "#4a6a9a", "#e8dcc8"

part("body", function()
  neck(skin, 0.72)
  at(2, -30, 1.02, 0, 1, function()
    sleeve({ 122, 254 }, { 232, 380 }, { 90, 440 }, mix(blue, "#0a1030", 0.25), { widths = { 80, 70, 52 } })
    piece(
      shape(
        "M-54 160C-100 172 -140 198 -148 250C-150 360 -150 460 -170 560H186C166 460 164 360 158 250C150 198 110 172 62 160Z",
        cloth(blue, 0.26, 0.5)
      ),
      { shadow = { 6, 9, 9, 0.45 } }
    )
    add(together(
      many(7, function(i)
        return line(
          path("M-200", 210 + i * 48, "Q4", 232 + i * 48, "210", 206 + i * 48),
          "#c8d8f0",
          9,
          { opacity = 0.5 }
        )
      end),
      {
        clip_path = clip("M-54 160C-100 172 -140 198 -148 250C-150 360 -150 460 -170 560H186C166 460 164 360 158 250C150 198 110 172 62 160Z"),
      }
    ))
    piece(shape("M-50 160Q4 210 58 158L66 190Q4 250 -60 192Z", shirt), { shadow = { 1, 4, 3, 0.4 } })
  end)
  shineBox(0, 500)
  -- A shoe of somebody who will remember leaving it here.
  at(20, 420, 1, -4, 1, function()
    piece(
      shape(
        "M-110 -50H-40C-30 -20 10 -10 60 0C110 10 126 30 124 58H-116Z",
        fade({ { 0, "#e08a5a" }, { 0.4, "#8a3424" }, { 1, "#3a0c18" } }, 0, 0, 1, 0.6)
      )
        .. shape("M-120 54H128V72H-120Z", "#1c1018")
        .. shape("M-116 -60H-36V-42H-116Z", "#2a1a20"),
      { shadow = { 4, 8, 6, 0.5 } }
    )
    add(line("M-30 -26l20 -14M-6 -14l20 -14M18 -6l18 -12", "#f4e8cf", 6)
      .. shape("M70 14Q104 22 108 42Q86 30 66 26Z", "#ffffff", { opacity = 0.7 }))
  end)
  sleeve({ -122, 230 }, { -242, 370 }, { -120, 400 }, blue, { widths = { 82, 72, 54 } })
  brush(-60, 372, -10)
  fist(-84, 366, 70, skin, 0.86, -1)
  fist(112, 412, -60, mix(skin, "#5a1c34", 0.12), 0.82)
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 100, 16, 21, mix(skin, "#a03a3a", s < 0 and 0.1 or 0.28), { ry = 28 }))
  end
  face(
    { 9, -2, 0.55, 0.2, 5, 8, 0.5, 0, 0.75 },
    {
      skin = skin, outline = "child", iris = "#4a8a9a", brows = hair, brow = 11, eyes = { 56, 24 }, nose = 0.78,
      lip = false, lashes = 0.7, blush = "#f06a5a",
    }
  )
  add(many(9, function(i)
    return disc(-72 + (i * 31) % 58 + (i > 5 and 84 or 0), 32 + (i * 17) % 20, 2.6, "#b8603a", { opacity = 0.7 })
  end)
    .. disc(-70, 64, 13, "#2a2030", { opacity = 0.5, ry = 9 }))
  -- Hair cut with whatever cuts leather.
  piece(
    lock(
      {
        { -100, -10 }, { -118, -70 }, { -84, -140 }, { 0, -166 }, { 84, -146 }, { 116, -80 }, { 104, -8 }, { 84, -70 },
        { 30, -104 }, { -40, -104 }, { -84, -60 },
      },
      hair
    ),
    { shadow = { 2, 6, 5, 0.4 } }
  )
  for i = 0, 5 do
    piece(
      strand(
        { -86 + i * 32 - 4, -110 + math.abs(i - 2.5) * 8 },
        { -86 + i * 32 + 34, -110 + math.abs(i - 2.5) * 8 },
        { -80 + i * 32, -36 - (i * 13) % 22 },
        mix(hair, i % 2 == 0 and "#ffd090" or "#5a2a1c", 0.2),
        { bend = 0.1, belly = -0.12 }
      ),
      { shadow = { 2, 4, 3, 0.35 } }
    )
  end
  for _, s in ipairs { { -20, 30, -50, -218 }, { 10, 60, 30, -226 }, { 50, 90, 110, -200 } } do
    piece(
      strand({ s[1], -146 }, { s[2], -142 }, { s[3], s[4] }, hair, { bend = -0.2, belly = -0.08 }),
      { shadow = { 2, 4, 3, 0.35 } }
    )
  end
end)
