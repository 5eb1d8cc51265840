-- The lion was magnificent. You were late.
require "people"
figure()

local tan, mane, dark, velvet, gold, cream = "#e8b060", "#b8582a", "#5a2420", "#5a2a8a", "#f0c860", "#fff2dc"
local hide = sheets {
  edge = 1.8, edgeShare = 0.65, shadow = { 4, 7, 7, 0.42 }, rough = 1.8, shadowColour = "#1a0a14",
  rim = { "#ffd8a0", 0.4, 1.3 },
}
local function fur(d)
  return fade({ { 0, "#ffe0a8" }, { 0.5, tan }, { 1, mix("#8a4a2a", "#1a0a14", d or 0) } }, 0, 0, 1, 0.5)
end

local function costume()
  -- A cloak from a play about a king. The crown had to go back.
  piece(
    shape("M-110 170C-240 220 -330 460 -370 760H400C360 460 270 220 120 170Z", cloth(velvet, 0.24, 0.5)),
    { shadow = { 6, 10, 9, 0.45 } }
  )
  folds({ { { -180, 280 }, { -300, 760 }, { -220, 760 } }, { { 200, 280 }, { 250, 760 }, { 330, 760 } } }, 0.4)
  piece(
    shape(
      "M-90 176C-150 210 -180 250 -180 320C-170 460 -150 600 -160 760H180C168 600 190 460 196 320C196 250 160 210 100 176Z",
      fur()
    ),
    { shadow = { 4, 8, 7, 0.45 } }
  )
  add(shape("M-60 260Q8 300 80 256Q90 420 60 560Q8 600 -40 560Q-76 420 -60 260Z", cream, { opacity = 0.6 })
    .. line("M8 300V540M-50 330Q8 370 70 326M-46 420Q8 456 64 416", "#a8703a", 5, { opacity = 0.5 }))
  piece(
    trim({ { -170, 250 }, { -90, 330 }, { 8, 352 }, { 110, 326 }, { 190, 244 } }, gold, 15),
    { shadow = { 2, 5, 4, 0.5 } }
  )
  piece(
    disc(8, 358, 32, gold) .. disc(8, 358, 20, "#c8283e") .. disc(0, 350, 7, "#ffb0a8"),
    { shadow = { 2, 5, 4, 0.5 } }
  )
end

local function paw(x, y, turn, open)
  at(x, y, 1.2, turn, 1, function()
    hide(shape("M-40 -30C-50 10 -44 44 0 50C44 44 50 10 40 -30C20 -46 -20 -46 -40 -30Z", fur()))
    for i = 0, 3 do
      hide(disc(-30 + i * 20, 42 + (i % 3 == 0 and -6 or 0), 14, fur()), { shadow = { 1, 3, 2, 0.35 } })
      if open then
        hide(
          shape(path("M", -36 + i * 20, 50, "L", -30 + i * 20, 78, "L", -24 + i * 20, 50, "Z"), cream),
          { shadow = { 1, 2, 2, 0.4 } }
        )
      end
    end
  end)
end

-- `jaw` opens the mouth, 0 to 1.
local function head(brow, jaw, asleep)
  -- The mane in three rows; it is brushed for two hours, against the wind.
  for row, r in ipairs { { 252, 34, 0 }, { 206, 40, 7 }, { 166, 44, 3 } } do
    hide(many(22, function(i)
      local a = math.rad(i * 360 / 22 + r[3] * 2)
      local x, y, x2, y2 = 8 + math.cos(a - 0.2) * 90, 6 + math.sin(a - 0.2) * 90, 8 + math.cos(a + 0.2) * 90,
        6 + math.sin(
        a + 0.2
      ) * 90
      local far = r[1] * (i % 2 == 0 and 1 or 0.9)
      return strand(
        { x, y },
        { x2, y2 },
        { 8 + math.cos(a + 0.1) * far, 6 + math.sin(a + 0.1) * far * (math.sin(a) < 0 and 0.84 or 1) },
        mix(mane, ({ dark, "#d8783a", "#f0a050" })[row], 0.4 + 0.1 * (i % 3)),
        { bend = 0.08, belly = -0.16, light = 0.14, dark = 0.24 }
      )
    end), { shadow = { 3, 7, 6, 0.4 } })
  end
  for _, s in ipairs { -1, 1 } do
    hide(
      disc(s * 104 + 8, -96, 37, fur(s > 0 and 0.3 or 0)) .. disc(s * 104 + 8, -90, 22, "#8a4a34"),
      { shadow = { 2, 5, 4, 0.4 } }
    )
  end
  local j = jaw * 70
  if jaw > 0 then
    hide(shape(
      path("M-66 70C-70", 100 + j, "-40", 140 + j, "10", 144 + j, "C62", 140 + j, "88", 100 + j, "84 70Z"),
      fur(0.2)
    ))
    add(shape(
      path("M-50 70C-52", 90 + j, "-30", 118 + j, "10", 120 + j, "C50", 118 + j, "70", 90 + j, "68 70Z"),
      "#5a0a1c"
    )
      .. shape(path("M-26", 100 + j, "Q10", 66 + j, "46", 100 + j, "Q10", 126 + j, "-26", 100 + j, "Z"), "#e0607a")
      .. shape(path("M-44", 104 + j * 0.6, "l8", -34, "l10 36ZM50", 106 + j * 0.6, "l8", -36, "l8 32Z"), cream))
  end
  hide(shape(
    "M-104 -20C-108 -100 -60 -126 8 -126C78 -126 128 -100 120 -20C122 30 100 84 70 100C40 112 -20 112 -52 100C-84 84 -106 30 -104 -20Z",
    fur()
  ))
  add(shape(
    "M56 -122C100 -60 96 50 56 106L70 100C100 84 122 30 120 -20C128 -90 100 -118 56 -122Z",
    "#5a1a2a",
    { opacity = 0.22 }
  )
    .. shape("M-14 -110Q8 -40 0 20H32Q20 -40 46 -108Q16 -120 -14 -110Z", "#ffe8bc", { opacity = 0.5 }))
  for _, e in ipairs { { -50, -22, 27, 1 }, { 74, -24, 22, -1 } } do
    if asleep then add(line(path("M", e[1] - e[3], e[2], "Q", e[1], e[2] + 14, e[1] + e[3], e[2]), dark, 7))
    else add(shape(path("M", e[1] - e[3] - 4, e[2], "Q", e[1], e[2] - e[3] * 1.3, e[1] + e[3] + 4, e[2],
      "Q", e[1], e[2] + e[3] * 0.9, e[1] - e[3] - 4, e[2], "Z"), "#fffbe8", { stroke = dark, stroke_width = 4.5 })
      .. disc(e[1] + 2, e[2] - 2, e[3] * 0.55, "#d8902a")
      .. disc(e[1] + 2, e[2] - 2, e[3] * 0.28, "#140a0a")
      .. disc(e[1] - 4, e[2] - 8, 4, "#ffffff"))
    end
    add(shape(
      path(
        "M", e[1] - 34 * e[4], e[2] - 38 - brow * 0.4, "Q", e[1], e[2] - 62, e[1] + 34 * e[4], e[2] - 40 + brow, "L",
        e[1] + 32 * e[4], e[2] - 26 + brow, "Q", e[1], e[2] - 44, e[1] - 34 * e[4], e[2] - 38 - brow * 0.4, "Z"
      ),
      dark
    ))
  end
  hide(
    shape("M12 22C-30 20 -70 44 -74 78C-70 112 -24 112 12 84C50 112 96 110 98 76C94 44 56 20 12 22Z", cream),
    { shadow = { 2, 5, 4, 0.35 } }
  )
  piece(
    shape("M-20 14Q12 -4 46 14Q40 40 12 50Q-14 40 -20 14Z", "#7a2a34") .. disc(2, 16, 8, "#e8a0a0", { ry = 4 }),
    { shadow = { 1, 4, 3, 0.45 } }
  )
  add(line("M12 50V82", dark, 5)
    .. many(6, function(i) return disc(i < 4 and -58 + i * 13 or 10 + i * 11, 66 + (i * 5) % 12, 3.4, "#a8703a") end)
    .. line("M-60 76L-150 62M-58 88L-148 98M84 74L172 60M82 86L170 94", "#ffffff", 2.6, { opacity = 0.7 }))
end

part("stand1", function()
  sleeve({ 176, 300 }, { 290, 440 }, { 170, 510 }, mix(tan, "#5a2a24", 0.3), { widths = { 110, 98, 80 } })
  costume()
  sleeve({ -166, 300 }, { -294, 440 }, { -90, 420 }, tan, { widths = { 114, 100, 84 } })
  paw(-64, 404, -70)
  paw(150, 520, 50)
  head(-4, 0)
end)
-- stand2: the great gesture, second act.
part("stand2", { instead = "stand1" }, function()
  arm({ 178, 290 }, { 310, 270 }, { 340, 130 }, mix(tan, "#5a2a24", 0.3), { widths = { 110, 96, 82 } })
  paw(346, 96, 186, true)
  costume()
  arm({ -168, 294 }, { -300, 280 }, { -330, 140 }, tan, { widths = { 114, 100, 86 } })
  paw(-336, 106, 174, true)
  head(13, 0.5)
end)
part("biteStand", { instead = "stand1" }, function()
  costume()
  at(10, 70, 1.28, 0, 1, function() head(19, 1) end)
  paw(-260, 420, 24, true)
  paw(280, 420, -24, true)
end)

part("ls", { hidden = true, light = true }, function()
  glow(20, 100, 380, "#8fd0ff", 0.8)
  for _, b in ipairs { { "M60 -420L-30 -150L40 -170L-60 120L30 90L-40 380L130 40L50 60L150 -210L70 -190L140 -420Z",
    "#6ab8ff" }, { "M80 -420L0 -140L60 -160L-30 110L50 80L-10 300L100 54L30 70L120 -200L50 -180L116 -420Z",
    "#ffffff" } } do
    add(shape(b[1], b[2], { opacity = 0.9 }))
  end
end)
part("smoke", { hidden = true }, function()
  local d = dice(4)
  soft(
    many(14, function()
      return disc(
        d:between(-200, 220), d:between(-200, 300), d:between(40, 100), mix("#4a4a5c", "#c8c8d8", d:next()),
        { opacity = 0.6 }
      )
    end),
    18,
    0.75
  )
end)
