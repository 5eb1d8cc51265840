-- The two knights at the board. Whatever is left of them goes on playing: all of it, a helmet, a sword.
require "people"

local gold = "#e0b050"

-- `steel` is the colour of the armour, `plume` of what only he wears; `lean` tells them apart from behind.
function castleKnight(steel, plume, shade, lean)
  local metal = sheets {
    edge = 1.8, edgeShare = 0.8, shadow = { 4, 7, 7, 0.45 }, rough = 1.2, shadowColour = "#080a1a",
    rim = { "#9fc4ff", 0.5, 1.3 },
  }
  local function plate(dark)
    return fade(
      { { 0, mix(steel, "#ffffff", 0.6) }, { 0.45, steel }, { 1, mix(shade, "#05060f", dark or 0) } },
      0,
      0,
      1,
      0.35
    )
  end

  local function sword(x, y, turn)
    at(x, y, 1, turn, 1, function()
      metal(shape(
        "M-15 0L-12 -330L0 -366L12 -330L15 0Z",
        fade({ { 0, "#ffffff" }, { 0.5, "#a9b8d4" }, { 0.52, "#7a88a8" }, { 1, "#4a5478" } }, 0, 0, 1, 0)
      ))
      piece(shape("M-66 -8Q0 10 66 -8V14Q0 30 -66 14Z", gold)
        .. shape("M-10 20H10V100H-10Z", plume)
        .. disc(0, 112, 18, gold)
        .. disc(0, 112, 9, plume))
      add(many(5, function(i) return line(path("M-10", 26 + i * 12, "L10", 34 + i * 12), gold, 3.4) end))
    end)
  end

  -- A helmet like the head of a horse; a game has to have rules.
  local function helmet()
    for i = 0, 6 do
      piece(
        strand(
          { -60 + i * 10, -176 + i * 24 },
          { -34 + i * 8, -190 + i * 24 },
          { -190 + i * 7, -150 + i * 56 },
          mix(plume, i % 2 == 0 and "#ffffff" or "#1a0410", 0.2),
          { bend = 0.24, belly = 0.1 }
        ),
        { shadow = { 3, 6, 5, 0.45 } }
      )
    end
    metal(shape("M-46 -150L-30 -226L2 -168ZM34 -160L66 -222L76 -146Z", plate(0.1)))
    metal(shape(
      "M-84 150C-110 60 -116 -60 -70 -140C-40 -186 50 -190 84 -146C110 -110 124 -50 170 10C196 50 190 92 156 108C120 122 90 112 74 96C80 120 84 138 84 156Q0 186 -84 150Z",
      plate()
    ))
    add(shape(
      "M84 -146C110 -110 124 -50 170 10C196 50 190 92 156 108C130 60 96 -20 60 -60Z",
      "#ffffff",
      { opacity = 0.16 }
    )
      .. shape(
        "M-84 150C-110 60 -116 -60 -70 -140C-80 -40 -60 80 -30 164Q-60 160 -84 150Z",
        "#05060f",
        { opacity = 0.24 }
      ))
    add(shape("M10 -72L92 -52L84 -34L14 -46Z", "#0a0a18")
      .. disc(50, -52, 6, plume)
      .. disc(150, 62, 7, "#0a0a18")
      .. disc(136, 84, 6, "#0a0a18")
      .. many(5, function(i) return line(path("M", 34 + i * 15, 26 + i * 5, "l-5 46"), "#0a0a18", 6) end))
    metal(
      trim({ { -60, -120 }, { 0, -158 }, { 70, -132 }, { 112, -50 }, { 166, 24 } }, gold, 9),
      { shadow = { 1, 3, 2, 0.4 } }
    )
    metal(disc(-14, -10, 19, gold) .. disc(-14, -10, 8, shade), { shadow = { 2, 4, 3, 0.45 } })
  end

  part("full", function()
    sleeve({ 196, 290 }, { 296, 440 }, { 170, 520 }, shade, { widths = { 104, 88, 70 } })
    metal(shape(
      "M-86 176C-160 196 -210 226 -220 290C-210 420 -170 500 -176 580L-220 760H240L200 580C196 500 232 420 236 290C226 226 170 196 94 176Z",
      plate()
    ))
    add(shape("M8 200V590M8 200Q-10 400 8 590", "none", { stroke = "#0a0a18", stroke_width = 4, opacity = 0.4 })
      .. shape(
        "M120 196C180 300 170 500 150 590L200 760H240L200 580C196 500 232 420 236 290C226 226 170 196 120 196Z",
        "#05060f",
        { opacity = 0.22 }
      ))
    -- The board on his chest: he knows every field.
    at(8, 384, 1, lean * 3, 1, function()
      add(many(16, function(i)
        local c, r = (i - 1) % 4, (i - 1) // 4
        return shape(
          path("M", -64 + c * 32, -64 + r * 32, "h32v32h-32Z"),
          (c + r) % 2 == 0 and plume or mix(steel, "#ffffff", 0.4),
          { opacity = 0.85 }
        )
      end)
        .. shape("M-64 -64H64V64H-64Z", "none", { stroke = gold, stroke_width = 6 }))
    end)
    metal(shape("M-104 168C-130 200 -100 240 8 250C116 240 150 200 116 164Q8 210 -104 168Z", plate(0.1))
      .. trim({ { -112, 206 }, { -40, 236 }, { 60, 238 }, { 128, 204 } }, gold, 5))
    for i = 0, 2 do
      metal(
        shape(
          path(
            "M", -190 - i * 8, 530 + i * 60, "Q8", 566 + i * 62, 214 + i * 8, 526 + i * 60, "V", 570 + i * 60, "Q8",
            616 + i * 62, -196 - i * 8, 576 + i * 60, "Z"
          ),
          plate(0.1 * i)
        ),
        { shadow = { 2, 6, 5, 0.45 } }
      )
    end
    sleeve({ -186, 300 }, { -300, 440 }, { -232, 500 }, shade, { widths = { 106, 90, 70 } })
    sword(-236, 470, -6)
    fist(-236, 520, -6, mix(steel, shade, 0.3), 1.1, -1)
    -- He is about to move a piece. He has been since spring.
    at(120, 506, 1, 0, 1, function()
      piece(
        shape("M-24 0H24L18 -16H10C8 -40 14 -50 10 -62A15 15 0 1 0 -10 -62C-14 -50 -8 -40 -10 -16H-18Z", plume),
        { shadow = { 2, 5, 4, 0.5 } }
      )
    end)
    fist(142, 520, -58, mix(steel, shade, 0.45), 1.02)
    for _, s in ipairs { -1, 1 } do
      for i = 2, 0, -1 do
        metal(
          shape(
            path(
              "M", s * 196 + 8 - 72 - i * 4, 284 + i * 30, "Q", s * 196 + 8, 190 + i * 30, s * 196 + 8 + 72 + i * 4,
              280 + i * 30, "L", s * 196 + 8 + 66, 312 + i * 30, "Q", s * 196 + 8, 240 + i * 30, s * 196 + 8 - 66,
              316 + i * 30, "Z"
            ),
            plate(s > 0 and 0.3 or 0)
          ),
          { shadow = { 3, 6, 5, 0.45 } }
        )
      end
    end
    helmet()
  end)
  part("onlyHelmet", { instead = "full" }, function() at(0, 150, 1, lean * -16, 1, helmet) end)
  part("onlySword", { instead = "full" }, function() sword(0, 330, lean * 14) end)
end
