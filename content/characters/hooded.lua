-- The man in the hood, and the man whom he becomes: one sheet of paper, cut twice.
--
-- hooded { paper = , ink = , shade = , skin = , red = , eyes = , mood = , age = , beard = function, hair = , far = ,
-- shine = }
require "people"

local steel = "#a9b4cc"

function hooded(who)
  local paper, ink, shade, skin, red = who.paper, who.ink, who.shade, who.skin, who.red

  -- Torn at its end, as everything that he owns.
  local function scarf(points, width, colour)
    piece(trim(points, colour, width, { stroke_linejoin = "round" }), { shadow = { 3, 7, 7, 0.4 } })
  end

  part("scarf", function()
    for _, s in ipairs { { { -40, 170 }, { -90, 196 }, { -390, 96 }, -0.22, 0.3 },
      { { -50, 196 }, { -80, 236 }, { -420, 226 }, 0.2, 0.12 },
      { { -60, 200 }, { -96, 250 }, { -340, 330 }, 0.16, 0.22 } } do
      piece(strand(s[1], s[2], s[3], mix(red, "#3a0824", s[5]), { bend = s[4], belly = 0.12 }))
    end
  end)

  local function hilt()
    return shape("M-10 60V-130H10V60Z", "#161a30")
      .. many(9, function(i)
        return shape(
          path("M-10", -134 + i * 17, "L0", -142 + i * 17, "L10", -134 + i * 17, "L0", -126 + i * 17, "Z"),
          "#d9d2c4"
        )
      end)
      .. disc(0, 50, 31, ink, { ry = 9 })
        .. disc(0, 47, 27, "#8a94b8", { ry = 6 })
        .. shape("M-12 -130h24v-12h-24Z", steel)
  end

  part("body", function()
    at(150, 96, 1.05, 32, 1, function() piece(hilt()) end)
    -- The inside of the hood, behind his neck.
    piece(shape("M-106 40H112L104 176Q10 230 -100 176Z", mix(ink, "#05060f", 0.4)))
    neck(skin, 0.95)
    -- The far side of the cloak, then the man in it, then the near side that falls over his arm.
    piece(
      shape(
        "M40 190C120 190 190 214 214 270C240 420 256 580 300 760H90L30 300Z",
        fade({ { 0, mix(paper, shade, 0.35) }, { 1, who.far or mix(paper, ink, 0.62) } }, 0, 0, 1, 0.5)
      ),
      { shadow = { 6, 9, 9, 0.45 } }
    )
    folds({ { { 150, 300 }, { 180, 760 }, { 236, 760 } }, { { 100, 420 }, { 110, 760 }, { 150, 760 } } }, 0.3, ink)
    piece(shape("M-80 190L-120 760H124L96 186Q10 250 -80 190Z", cloth(ink, 0.14)), { shadow = { 3, 6, 6, 0.4 } })
    piece(
      shape("M-60 186L26 330L60 290L-20 190Z", mix(paper, "#ffffff", 0.3))
        .. shape("M84 180L-10 350L22 372L108 214Z", mix(paper, shade, 0.3)),
      { shadow = { 2, 5, 5, 0.5 } }
    )
    folds(
      {
        { { -10, 372 }, { -40, 500 }, { 0, 500 } },
        { { 60, 380 }, { 50, 500 }, { 86, 500 } },
        { { -40, 560 }, { -60, 760 }, { -10, 760 } },
        { { 60, 560 }, { 70, 760 }, { 104, 760 } },
      },
      0.5,
      "#0a0c20"
    )
    piece(
      shape("M-108 488Q10 520 116 484L122 534Q10 572 -114 538Z", "#8a6a50")
        .. line("M-104 512Q10 546 116 508", "#4a3038", 3),
      { shadow = { 2, 7, 5, 0.5 } }
    )
    piece(
      shape("M-8 506L30 498L42 528L10 540Z", "#a5805e") .. shape("M12 534L-8 640L10 630L26 646L40 530Z", "#7a5a48"),
      { shadow = { 2, 5, 4, 0.5 } }
    )
    piece(
      shape(
        "M-30 190C-130 184 -206 214 -232 280C-262 420 -286 590 -336 760H-96C-84 600 -96 470 -70 330C-64 270 -40 220 -6 196Z",
        fade(
          { { 0, mix(paper, "#ffffff", who.shine or 0.8) }, { 0.5, paper }, { 1, mix(paper, shade, 0.5) } },
          0, 0, 1, 0.25
        )
      ),
      { shadow = { 6, 9, 9, 0.5 } }
    )
    folds(
      {
        { { -196, 330 }, { -250, 760 }, { -190, 760 } },
        { { -120, 380 }, { -160, 760 }, { -118, 760 } },
        { { -226, 420 }, { -310, 760 }, { -276, 760 } },
      },
      0.2,
      shade
    )
    -- Cuts that the blade has left in the cloak, mended with red thread.
    add(shape("M-224 470L-150 430L-222 480Z", ink)
      .. many(4, function(i) return line(path("M", -218 + i * 14, 452 - i * 7, "l6 22"), red, 3.5) end))
    add(shape("M-150 640L-196 700L-144 648Z", ink, { opacity = 0.8 }))
    scarf({ { -112, 176 }, { -60, 222 }, { 20, 236 }, { 100, 214 }, { 128, 168 } }, 62, mix(red, "#3a0824", 0.25))
    scarf({ { -116, 150 }, { -60, 196 }, { 20, 208 }, { 96, 188 }, { 122, 146 } }, 54, red)
    add(trim({ { -108, 164 }, { -50, 206 }, { 20, 214 }, { 96, 194 } }, "#ff8a80", 3, { opacity = 0.5 })
      .. trim({ { -90, 196 }, { -30, 226 }, { 50, 230 }, { 110, 200 } }, "#5a0a24", 5, { opacity = 0.5 }))
    piece(pin(-186, 250, 9))
  end)

  part("head", function()
    piece(shape(
      "M-112 -40C-120 -120 -40 -170 30 -170C90 -166 130 -100 122 -10C120 80 90 150 20 170C-60 170 -110 80 -120 -40Z",
      mix(ink, "#05060f", 0.4)
    ))
    face(who.mood, {
      skin = skin, outline = "long", iris = who.eyes, brows = who.hair, brow = 13, lip = not who.beard and "#9a5a58",
      lashes = 0.4, blush = false, age = who.age or 0, mouth = not who.beard,
    })
    -- The hood's own shadow lies over the upper half of the face; the eyes shine out of it.
    add(together(
      shape("M-130 -160H130V22Q60 -6 12 14Q-50 40 -130 30Z", "#141834", { opacity = 0.58 }),
      { clip_path = clip(outlines.long) }
    ))
    glow(-35, -3, 26, who.eyes, 0.5)
    glow(54, -3, 20, who.eyes, 0.45)
    if who.beard then who.beard() end
    add(line("M38 60L66 104", "#f2d8c8", 4, { opacity = 0.7 }))
    for _, s in ipairs { { { -70, -120 }, { -20, -130 }, { -58, 8 }, 0.14 },
      { { -30, -130 }, { 20, -128 }, { -4, -26 }, 0.16 }, { { 40, -128 }, { 80, -110 }, { 76, 10 }, -0.12 } } do
      piece(strand(s[1], s[2], s[3], who.hair, { bend = s[4] }), { shadow = { 2, 5, 5, 0.4 } })
    end
    -- The hood is folded like a paper hat: a peak, two planes, one crisp crease.
    piece(shape("M-84 -70C-104 10 -96 90 -66 150C-100 160 -128 176 -146 152C-166 60 -168 -50 -134 -120C-110 -170 -60 -190 -20 -212C0 -224 20 -232 44 -242C56 -204 128 -180 142 -90C152 -10 136 100 112 160C96 164 84 158 76 148C96 80 104 0 86 -72C60 -128 -50 -132 -84 -70Z",
      fade({ { 0, mix(paper, "#ffffff", who.shine or 0.8) }, { 0.45, paper }, { 1, mix(paper, shade, 0.62) } }, 0, 0,
        1, 0.35)), { shadow = { 4, 9, 8, 0.5 } })
    add(shape(
      "M44 -242C34 -190 34 -160 42 -118C76 -106 90 -70 92 -40C108 20 100 90 78 146L112 160C136 100 152 -10 142 -90C128 -180 56 -204 44 -242Z",
      shade,
      { opacity = 0.34 }
    ))
    add(line("M44 -238C34 -190 34 -160 42 -120", "#ffffff", 2.5, { opacity = 0.7 })
      .. trim(
        { { -70, 146 }, { -98, 70 }, { -90, -60 }, { -40, -110 }, { 30, -116 }, { 82, -70 }, { 98, 20 }, { 80, 140 } },
        red,
        5
      ))
    folds(
      { { { -130, -90 }, { -104, -60 }, { -108, 60 } }, { { -50, -190 }, { -44, -124 }, { -18, -128 } } },
      0.16,
      shade
    )
  end)
end
