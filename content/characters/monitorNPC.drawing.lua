-- The guard of the meadow: protects cows from weather, wolves and recipes. HALT. NICE DAY. HALT.
require "people"
figure()

local shell, rust, glass, glow1, brass = "#e8dcc0", "#c87a4a", "#16323a", "#8affc0", "#e0b050"
local tin = sheets {
  edge = 1.8, edgeShare = 0.75, shadow = { 5, 8, 8, 0.45 }, rough = 1.2, shadowColour = "#14101c",
  rim = { "#9fc4ff", 0.45, 1.3 },
}
local function metal(colour, dark)
  return fade(
    { { 0, mix(colour, "#ffffff", 0.45) }, { 0.5, colour }, { 1, mix(colour, "#1a1430", 0.5 + (dark or 0)) } },
    0,
    0,
    1,
    0.4
  )
end

local function daisy(x, y, r)
  return many(7, function(i)
    local a = i * math.pi * 2 / 7
    return disc(x + r * math.cos(a), y + r * math.sin(a), r * 0.62, "#ffffff")
  end)
    .. disc(x, y, r * 0.6, "#f0b840")
end

part("body", function()
  -- A spring for a neck, so that it can say no to the wind.
  for i = 0, 5 do
    tin(
      line(
        path("M-44", 158 + i * 17, "Q10", 176 + i * 17, "62", 150 + i * 17),
        i % 2 == 0 and "#b8c4d8" or "#8a96b0",
        11
      ),
      { shadow = { 2, 4, 3, 0.45 } }
    )
  end
  tin(shape("M-150 250Q8 222 168 250C190 400 190 560 180 760H-164C-174 560 -172 400 -150 250Z", metal(shell)))
  add(shape("M110 246C140 400 140 560 130 760H180C190 560 190 400 168 250Z", "#3a2a50", { opacity = 0.25 }))
  add(many(12, function(i) return disc(i % 2 == 0 and -140 or 160, 280 + i * 38, 6, mix(shell, "#3a2a40", 0.5)) end)
    .. shape("M-150 600Q-100 590 -80 640Q-60 700 -100 760H-164Z", rust, { opacity = 0.6 })
    .. shape("M120 250Q150 290 170 280L168 250Z", rust, { opacity = 0.7 }))
  -- The sheep that it counts are bullets; it knows no other way to fall asleep.
  tin(shape("M-92 300H110V396H-92Z", "#3a3050"), { shadow = { 1, 2, 2, 0.4 } })
  add(many(5, function(i)
    local x = -64 + i * 26
    return disc(x, 346, 11, "#ffffff")
      .. disc(x + 9, 340, 8, "#ffffff")
      .. disc(x - 9, 342, 8, "#ffffff")
      .. disc(x + 15, 344, 5, "#2a1a2c")
  end)
    .. line("M-84 372H102", "#7ac04a", 6))
  for i = 0, 2 do
    tin(disc(-66 + i * 44, 436, 14, ({ "#c8283e", brass, "#5aa06a" })[i + 1]), { shadow = { 1, 3, 2, 0.5 } })
  end
  -- A watering can on the near side.
  sleeve({ -156, 300 }, { -270, 430 }, { -206, 520 }, "#9aa6bc", { widths = { 50, 44, 40 } })
  at(-216, 516, 1, -8, 1, function()
    tin(shape("M-70 -10H50L58 110H-62Z", metal("#5aa0c8")) .. line("M50 -10C110 -30 110 90 56 92", "#3a78a0", 13))
    tin(shape("M-64 60L-150 -30L-134 -44L-56 20Z", metal("#5aa0c8", 0.1))
      .. shape("M-172 -44L-136 -80L-122 -58L-152 -26Z", "#3a78a0"))
    add(many(5, function(i) return disc(-176 - i * 7, -36 + i * 13 - (i % 2) * 20, 4, "#cfeaff") end))
  end)
  piece(
    daisy(170, 250, 13) .. daisy(140, 238, 10) .. line("M168 262q-4 30 6 60", "#5aa03a", 4),
    { shadow = { 1, 3, 3, 0.4 } }
  )
end)

part("gun", { hidden = true }, function()
  arm({ 164, 310 }, { 262, 400 }, { 236, 310 }, "#8a96b0", { widths = { 52, 48, 44 } })
  at(250, 280, 1, -8, 1, function()
    tin(shape("M-60 -30H130V10H40L30 70H-10L-14 10H-60Z", metal("#4a4a68"))
      .. shape("M130 -26H260V-16H130ZM130 -6H260V4H130Z", "#8a94b0")
      .. disc(130, -10, 26, "#3a3a58"))
    tin(daisy(-30, -34, 11), { shadow = { 1, 2, 2, 0.4 } })
  end)
end)

part("head", function()
  add(line("M-60 -130L-120 -226M70 -130L150 -214", "#8a96b0", 7)
    .. disc(-122, -228, 12, "#c8283e")
    .. disc(152, -216, 12, "#c8283e"))
  tin(shape("M-160 -120Q8 -156 178 -120Q200 10 178 130Q8 164 -160 130Q-184 10 -160 -120Z", metal(shell)))
  local screen = "M-132 -92Q-10 -118 112 -92Q126 10 112 100Q-10 124 -132 100Q-148 10 -132 -92Z"
  tin(shape(screen, fade({ { 0, "#2a5a5c" }, { 1, glass } }, 0, 0, 1, 1)), { shadow = { 0, 2, 4, 0.5 } })
  add(together(
    many(14, function(i) return line(path("M-160", -110 + i * 17, "H140"), "#0a1a20", 4, { opacity = 0.35 }) end),
    { clip_path = clip(screen) }
  ))
  -- Its face: two tubes and good will.
  add(shape("M-82 -34h44v44h-44ZM28 -34h40v44h-40Z", glow1)
    .. shape("M-70 -24h14v14h-14ZM40 -24h13v14h-13Z", "#ffffff")
    .. line("M-66 52H-46V66H24V52H46", glow1, 10, { stroke_linejoin = "miter", stroke_linecap = "butt" })
    .. line("M-96 -60L-36 -66M24 -66L78 -60", glow1, 9, { stroke_linecap = "butt" }))
  glow(-10, 0, 190, glow1, 0.3)
  add(shape("M-110 -80Q-60 -96 0 -98L-70 90Q-110 92 -122 86Z", "#ffffff", { opacity = 0.1 }))
  for i = 0, 1 do
    tin(
      disc(146, -50 + i * 52, 15, brass) .. line(path("M146", -50 + i * 52, "l", i == 0 and 8 or -9, -9), "#5a3424", 4),
      { shadow = { 1, 3, 2, 0.5 } }
    )
  end
  add(many(4, function(i) return line(path("M134", 58 + i * 11, "h26"), "#5a4a50", 4) end))
  piece(daisy(-150, -124, 14) .. daisy(-118, -138, 10) .. daisy(-172, -98, 9), { shadow = { 1, 4, 3, 0.4 } })
end)

part("bulletHoles", { hidden = true }, function()
  for _, h in ipairs { { -70, -60, 17 }, { 70, 40, 14 }, { -20, 74, 12 }, { -100, 330, 16 }, { 90, 420, 18 },
    { 20, 300, 12 }, { -30, 460, 14 } } do
    add(disc(h[1], h[2], h[3], "#0a0a14")
      .. line(
        path(
          "M", h[1] - h[3] * 2.2, h[2] - h[3], "L", h[1], h[2], "L", h[1] + h[3] * 2, h[2] - h[3] * 1.6, "M", h[1],
          h[2], "L", h[1] + h[3] * 1.2, h[2] + h[3] * 2.4
        ),
        "#e8f4ff",
        3,
        { opacity = 0.8 }
      )
      .. disc(h[1], h[2], h[3] + 2, "none", { stroke = "#c8d0e0", stroke_width = 3.4 }))
  end
end)

part("gunfire", { hidden = true, light = true }, function()
  glow(540, 228, 170, "#ffb04a", 0.9)
  add(shape("M500 232L560 196L552 222L640 208L566 240L620 276L552 254L530 290L528 252Z", "#fff0a0"))
end)
