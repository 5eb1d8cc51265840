-- The lantern ghost flickers when it lies, and when it doesn't.
require "characters/ghost"
figure()

local paper, fire, wood, ink = "#ffc870", "#ff7a2a", "#3a1a1c", "#2a0e14"

part("glow", { light = true }, function() glow(10, 10, 420, "#ff9a3a", 0.6) end)

part("body", function()
  shroud("#7a3a34", paper, "#1a0408")
  sleeve({ 172, 296 }, { 270, 450 }, { 90, 520 }, "#5a2428", { widths = { 108, 118, 126 } })
  sleeve({ -168, 300 }, { -270, 450 }, { -66, 524 }, "#7a3a34", { widths = { 110, 120, 128 } })
  -- Its own matches, counted every night.
  at(10, 470, 1, -5, 1, function()
    piece(many(5, function(i)
      return shape(path("M", -44 + i * 15, -74 + i % 2 * 8, "h6v70h-6Z"), "#e8c890")
        .. disc(-41 + i * 15, -76 + i % 2 * 8, 7, i == 3 and "#5a4a4a" or "#c8283e")
    end))
    piece(
      shape("M-60 -34H60V50H-60Z", "#c8283e")
        .. shape("M-50 -24H50V40H-50Z", paper)
        .. shape("M0 -18Q22 8 0 34Q-22 8 0 -18Z", fire),
      { shadow = { 2, 6, 5, 0.5 } }
    )
  end)
  fist(-52, 500, 60, "#e8a060", 0.9, -1)
  fist(70, 500, -60, "#c87a48", 0.88)
end)

part("head", function()
  local shade = "M-96 -150C-140 -90 -150 60 -104 150H120C166 60 156 -90 112 -150Z"
  piece(shape(shade, halo({ { 0, "#fff4c0" }, { 0.45, paper }, { 1, "#d8602a" } }, 0.46, 0.5, 0.62)))
  add(together(
    many(11, function(i)
      local y = -166 + i * 27
      return line(path("M-170", y, "Q10", y + 26, "190", y), "#a8481e", 3.4, { opacity = 0.55 })
    end)
      .. shape("M70 -160Q130 0 70 160H190V-160Z", "#7a1a14", { opacity = 0.2 }),
    { clip_path = clip(shade) }
  ))
  -- One eye, a tear in the paper for a mouth, and a tongue to burn it.
  piece(
    disc(0, -34, 56, "#fffdf0", { ry = 46 })
      .. disc(8, -30, 27, fire)
      .. disc(8, -30, 14, ink)
      .. disc(-2, -40, 7, "#ffffff"),
    { shadow = { 2, 4, 4, 0.4 } }
  )
  add(line("M-62 -66Q-10 -112 62 -72", ink, 13) .. line("M-56 -30Q0 -84 58 -32", ink, 5))
  piece(
    shape(
      "M-104 50L-80 66L-58 50L-34 70L-8 54L18 72L44 54L70 70L94 52L122 64C116 100 90 126 10 128C-70 126 -98 96 -104 50Z",
      ink
    ),
    { shadow = { 0, 2, 2, 0.3 } }
  )
  piece(
    shape("M-108 -170H124L116 -138H-100Z", wood) .. shape("M-112 140H130L122 172H-104Z", wood),
    { shadow = { 2, 6, 5, 0.5 } }
  )
  add(line("M-104 -164H120M-108 147H126", "#a86a50", 3))
  piece(
    shape(
      "M-30 92C-40 160 -60 200 -36 236C-10 262 26 240 24 200C22 160 40 120 42 92Q6 80 -30 92Z",
      fade({ { 0, "#ff9a8a" }, { 0.5, "#e0485a" }, { 1, "#8a1a38" } })
    )
      .. line("M4 100C-6 150 -16 180 -12 220", "#8a1a38", 5, { opacity = 0.7 }),
    { shadow = { 3, 7, 6, 0.45 } }
  )
  piece(line("M-70 -170C-60 -230 80 -230 88 -170", wood, 11), { shadow = { 2, 4, 3, 0.4 } })
  add(shape("M-96 90l-24 30l10 30l24 -16Z", fire, { opacity = 0.7 })
    .. shape("M104 -120l22 24l-30 22Z", ink, { opacity = 0.8 }))
end)

part("flames", { light = true }, function() flames({ { -246, 90, 1.2, -8 }, { 268, 40, 0.9, 10 } }, "#ffb04a") end)
