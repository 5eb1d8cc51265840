-- The crocodile cries while it works. It is only a reaction.
require "people"
figure()

local green, belly, coat, ice, dark, brass = "#5a9a6a", "#d0d89a", "#e4ecf0", "#8adcf8", "#1e3a34", "#e0b050"
local hide = sheets {
  edge = 1.8, edgeShare = 0.65, shadow = { 4, 7, 7, 0.42 }, rough = 1.6, shadowColour = "#0a1a1c",
  rim = { "#b8f0ff", 0.4, 1.3 },
}
local function scale(d)
  return fade({ { 0, "#a8d890" }, { 0.5, green }, { 1, mix(dark, "#081014", d or 0) } }, 0, 0, 1, 0.5)
end

part("body", function()
  neck(green, 1.4)
  sleeve({ 186, 290 }, { 296, 440 }, { 240, 380 }, mix(coat, "#4a6a84", 0.3), { widths = { 114, 100, 76 } })
  piece(
    shape(
      "M-80 172C-150 190 -206 216 -222 280C-224 420 -210 600 -226 760H248C232 600 242 420 236 280C218 216 160 190 88 172Z",
      cloth(coat, 0.5, 0.4)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds(
    { { { -150, 340 }, { -170, 760 }, { -120, 760 } }, { { 170, 340 }, { 160, 760 }, { 216, 760 } } },
    0.2,
    "#2a4a6a"
  )
  hide(shape("M-60 176L8 400L76 172Q8 226 -60 176Z", belly))
  add(many(5, function(i)
    return line(path("M", -46 + i * 7, 200 + i * 32, "Q8", 222 + i * 32, 62 - i * 7, 198 + i * 32), "#8a9a5a", 4)
  end))
  for _, s in ipairs { -1, 1 } do
    piece(
      shape(
        path(
          "M", s * 66 + 8, 168, "L", s * 116 + 8, 200, "L", s * 94 + 8, 300, "L", s * 70 + 8, 276, "L8 430L",
          s * 34 + 8, 300, "Z"
        ),
        mix(coat, s < 0 and "#ffffff" or "#6a8aa4", 0.3)
      ),
      { shadow = { 2, 6, 5, 0.45 } }
    )
  end
  add(disc(8, 470, 8, "#6a8aa4") .. disc(8, 540, 8, "#6a8aa4") .. disc(8, 610, 8, "#6a8aa4"))
  -- Thermometers, all of them disappointed.
  piece(shape("M90 420h96v100q-48 14 -96 0Z", mix(coat, "#6a8aa4", 0.16)), { shadow = { 1, 4, 3, 0.4 } })
  for i = 0, 2 do
    at(112 + i * 26, 424, 1, -6 + i * 7, 1, function()
      piece(
        shape("M-6 20V-66Q0 -74 6 -66V20Z", "#ffffff") .. shape(path("M-2.5 20V", -20 + i * 10, "H2.5V20Z"), "#c8283e"),
        { shadow = { 1, 3, 2, 0.4 } }
      )
    end)
  end
  -- A flask with a snowflake that melts too soon.
  at(246, 340, 1, 8, 1, function()
    add(line("M0 -40V-10", "#ffffff", 2))
    piece(
      shape("M-18 -90H18V-30L66 60Q70 82 46 84H-46Q-70 82 -66 60L-18 -30Z", "#f0faff", { opacity = 0.85 })
        .. shape("M-34 0L-62 56Q-64 76 -46 78H46Q64 76 62 56L34 0Q0 14 -34 0Z", ice)
        .. shape("M-24 -100H24V-86H-24Z", brass),
      { shadow = { 3, 7, 6, 0.4 } }
    )
    add(many(3, function(i)
      local a = i * math.pi / 3
      return line(
        path("M", 26 * math.cos(a), 42 + 26 * math.sin(a), "L", -26 * math.cos(a), 42 - 26 * math.sin(a)),
        "#ffffff",
        5
      )
    end)
      .. disc(-30, 20, 5, "#ffffff")
      .. disc(32, 60, 4, "#ffffff"))
    glow(0, 40, 100, ice, 0.5)
  end)
  fist(240, 346, 4, mix(green, dark, 0.2), 1.05)
  sleeve({ -178, 296 }, { -300, 440 }, { -150, 510 }, coat, { widths = { 118, 104, 78 } })
  at(-130, 500, 1, -10, 1, function()
    piece(
      shape("M-60 -70H64V80H-60Z", "#a8744a")
        .. shape("M-52 -56H56V72H-52Z", "#fbf6e8")
        .. shape("M-20 -80H24V-58H-20Z", brass),
      { shadow = { 3, 7, 5, 0.5 } }
    )
    add(line("M-40 40L-14 6L8 30L44 -30", "#c8283e", 5) .. line("M-40 54H44", "#6a5a60", 3))
  end)
  fist(-176, 512, 60, green, 1.05, -1)
  piece(pin(-196, 276, 9))
end)

part("head", function()
  -- The muzzle comes towards you; so does the apology.
  for i = 0, 4 do
    hide(shape(path("M", -52 + i * 30, -118, "l15 -50l15 50Z"), scale(0.2)), { shadow = { 1, 4, 3, 0.4 } })
  end
  hide(shape(
    "M-118 -40C-118 -110 -60 -140 8 -140C80 -140 136 -110 132 -40C150 30 150 100 120 150C80 190 -60 190 -104 150C-134 100 -136 30 -118 -40Z",
    scale()
  ))
  add(shape(
    "M70 -130C116 -50 130 60 90 168C140 140 150 70 132 -40C138 -100 116 -122 70 -130Z",
    "#081c24",
    { opacity = 0.26 }
  )
    .. many(9, function(i)
      return disc(-70 + (i * 43) % 160, -100 + (i * 29) % 60, 8 + i % 3 * 3, mix(green, dark, 0.35), { ry = 6 + i % 3 })
    end))
  for _, e in ipairs { { -62, -84, 37 }, { 78, -86, 32 } } do
    hide(disc(e[1], e[2], e[3] + 11, scale(0.1)))
    add(disc(e[1], e[2] + 2, e[3], "#f8f0a8")
      .. shape(
        path(
          "M", e[1], e[2] - e[3] * 0.7, "q11", e[3] * 0.75, 0, e[3] * 1.5, "q-11", -e[3] * 0.75, 0, -e[3] * 1.5, "Z"
        ),
        "#0a1410"
      )
      .. disc(e[1] - 10, e[2] - 10, 5, "#ffffff")
      .. shape(
        path(
          "M", e[1] - e[3] - 2, e[2] - 4, "A", e[3], e[3], "0 0 1", e[1] + e[3] + 2, e[2] - 4, "Q", e[1], e[2] - 18,
          e[1] - e[3] - 2, e[2] - 4, "Z"
        ),
        mix(green, dark, 0.3)
      ))
    for k = 0, 1 do
      add(shape(
        path("M", e[1] - 14 + k * 24, e[2] + e[3] + 6 + k * 24, "q-14 30 -3 40q13 4 15 -9q0 -14 -12 -31Z"),
        "#bfeaff",
        { stroke = "#ffffff", stroke_width = 2 }
      ))
    end
  end
  piece(
    disc(-62, -84, 50, "none", { stroke = brass, stroke_width = 7 })
      .. disc(78, -86, 45, "none", { stroke = brass, stroke_width = 7 })
      .. line("M-12 -86Q10 -100 32 -88", brass, 7),
    { shadow = { 2, 5, 4, 0.4 } }
  )
  hide(
    shape(
      "M-92 46C-90 0 -40 -14 14 -14C68 -14 120 0 122 46C132 110 100 150 14 152C-74 150 -102 110 -92 46Z",
      fade({ { 0, "#b8e0a0" }, { 0.5, mix(green, belly, 0.3) }, { 1, dark } }, 0, 0, 1, 0.6)
    ),
    { shadow = { 3, 9, 7, 0.45 } }
  )
  add(disc(-22, 14, 12, dark, { ry = 8 })
    .. disc(50, 13, 12, dark, { ry = 8 })
    .. shape("M-98 92Q14 134 126 88L122 108Q14 156 -92 112Z", "#3a0a18"))
  piece(
    many(10, function(i)
      local x = -98 + i * 21
      local y = 96 + 20 * math.sin(i / 11 * math.pi)
      return shape(path("M", x - 9, y, "l9", i % 2 == 0 and 26 or 17, "l9", i % 2 == 0 and -26 or -17, "Z"), "#fff8e8")
    end),
    { shadow = { 1, 2, 2, 0.4 } }
  )
end)
