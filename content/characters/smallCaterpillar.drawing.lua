-- The small caterpillar: asks big questions, so that somebody looks down.
require "standing"
figure()

local sky, cream, ink, brass, leather = "#5ab4d8", "#fbeecb", "#1c2440", "#e0b050", "#9a5a38"
local ring = sheets {
  edge = 1.6, edgeShare = 0.75, shadow = { 3, 7, 6, 0.42 }, rough = 1.4, shadowColour = "#0a1a34",
  rim = { "#d0f0ff", 0.4, 1.2 },
}

-- The body climbs out of the ground like a question mark. Each ring is a little greener than the one above.
local rings = {
  { -40, 640, 92 }, { -84, 566, 96 }, { -84, 478, 98 }, { -52, 394, 96 }, { -14, 318, 94 }, { 4, 240, 92 },
  { 8, 172, 88 },
}
local function tone(i) return ramp({ "#3f8a7a", "#4aa0a8", sky }, (i - 1) / 6) end

local function foot(x, y, turn)
  at(x, y, 1, turn, 1, function()
    ring(
      shape("M-11 -8Q-15 22 -8 36Q0 44 9 36Q15 20 11 -8Z", fade({ { 0, "#f8c860" }, { 1, "#b86a34" } })),
      { shadow = { 2, 4, 3, 0.45 } }
    )
  end)
end

part("bagBack", { hidden = true }, function()
  ring(shape("M-170 250C-200 240 -216 420 -186 520C-150 540 -110 530 -90 510L-70 270Z", cloth(leather, 0.2, 0.5)))
  at(-150, 232, 1, -14, 1, function()
    ring(shape("M-58 -18H58Q72 0 58 22H-58Q-72 0 -58 -18Z", fade({ { 0, "#e8788a" }, { 1, "#8a2a48" } }))
      .. disc(-60, 2, 17, "#f0a0a8", { ry = 20 })
      .. disc(-60, 2, 8, "#8a2a48", { ry = 10 }))
  end)
end)

local function round(x, y, r, colour)
  ring(disc(
    x,
    y,
    r,
    fade({ { 0, mix(colour, "#ffffff", 0.4) }, { 0.5, colour }, { 1, mix(colour, ink, 0.55) } }, 0, 0, 1, 0.6),
    { ry = r * 0.78 }
  ))
end

part("body", function()
  for i, r in ipairs(rings) do
    if i < 6 then for _, s in ipairs { -1, 1 } do foot(r[1] + s * (r[3] - 8), r[2] + 18, -s * 56) end end
    round(r[1], r[2], r[3], tone(i))
    add(disc(r[1] + 4, r[2] + 16, r[3] * 0.6, cream, { ry = r[3] * 0.42, opacity = 0.75 })
      .. line(path("M", r[1] - r[3] * 0.4, r[2] + 26, "q", r[3] * 0.42, 14, r[3] * 0.84, 0),
        mix(tone(i), ink, 0.3), 2.6, { opacity = 0.5 })
      .. disc(r[1] - r[3] * 0.74, r[2] - 12, 8, mix(tone(i), "#ffffff", 0.5))
      .. disc(r[1] + r[3] * 0.74, r[2] - 14, 7, mix(tone(i), "#ffffff", 0.25)))
  end
  -- A waistcoat button for every answer that he didn't like.
  piece(
    shape("M-62 150L8 172L78 146L74 196L8 176L-58 200Z", "#c8283e") .. disc(8, 173, 13, "#e8455a"),
    { shadow = { 2, 5, 4, 0.5 } }
  )
  -- He keeps the place with one foot and turns the page with three.
  at(10, 372, 1, -6, 1, function()
    piece(shape("M-104 -50Q-50 -72 0 -50Q50 -72 104 -50V58Q50 38 0 58Q-50 38 -104 58Z", "#5a2a48"))
    piece(
      shape("M-96 -56Q-48 -76 0 -54V48Q-48 30 -96 48Z", cream)
        .. shape("M96 -56Q48 -76 0 -54V48Q48 30 96 48Z", mix(cream, "#8a7a8a", 0.24)),
      { shadow = { 1, 3, 3, 0.4 } }
    )
    add(many(5, function(i)
      return line(path("M-82", -48 + i * 15, "q34 -11", 66 - (i % 3) * 9, 0), "#5a4a5c", 4, { opacity = 0.8 })
    end)
      .. line("M46 -30C46 -54 84 -50 76 -28C70 -14 60 -14 60 4", "#c8283e", 8)
      .. disc(60, 20, 5, "#c8283e"))
  end)
  foot(-92, 374, -78)
  foot(108, 356, 76)
  foot(114, 396, 84)
end)

part("head", function()
  for _, s in ipairs { { -34, -74, -108, 1 }, { 44, 78, -128, -1 } } do
    add(line(path("M", s[1], -84, "Q", s[1] - 6, s[3] - 46, s[2], s[3] - 40), mix(sky, ink, 0.4), 8))
    ring(
      disc(s[2], s[3] - 40, 16, halo({ { 0, "#ffe8a0" }, { 1, "#d8783a" } }, 0.35, 0.3, 0.8)),
      { shadow = { 2, 4, 3, 0.4 } }
    )
  end
  ring(shape(
    "M-124 10C-130 -70 -70 -122 8 -122C88 -122 140 -70 134 12C130 84 80 128 8 128C-66 128 -120 84 -124 10Z",
    fade({ { 0, mix(sky, "#ffffff", 0.45) }, { 0.5, sky }, { 1, mix(sky, ink, 0.5) } }, 0, 0, 1, 0.5)
  ))
  add(shape("M52 -112C84 -40 84 60 44 120C110 108 132 60 134 12C140 -50 104 -98 52 -112Z", ink, { opacity = 0.2 }))
  -- Eyes behind glass; the lids have read too much.
  for _, e in ipairs { { -40, 0, 46 }, { 62, -2, 39 } } do
    local x, y, r = e[1], e[2], e[3]
    add(disc(x, y, r, "#ffffff")
      .. disc(x + 5, y - 5, r * 0.52, "#2a5a4a")
      .. disc(x + 5, y - 5, r * 0.3, "#0e1220")
      .. disc(x - 3, y - 14, r * 0.14, "#ffffff")
      .. shape(
        path("M", x - r - 1, y - 4, "A", r, r, "0 0 1", x + r + 1, y - 4, "Q", x, y - 20, x - r - 1, y - 4, "Z"),
        mix(sky, ink, 0.16)
      )
      .. line(path("M", x - r, y - 4, "Q", x, y - 20, x + r, y - 4), ink, 4))
    piece(disc(x, y, r + 5, "none", { stroke = brass, stroke_width = 7 }), { shadow = { 2, 4, 3, 0.4 } })
  end
  add(line("M10 -4Q16 -12 20 -6", brass, 7) .. line("M-90 -4L-122 -16M104 -4L132 -12", brass, 5))
  add(line("M-76 -62Q-46 -84 -14 -66M38 -70Q66 -84 92 -62", ink, 8)
    .. mouth(18, 76, 46, { 0, 0, 1, 0, 0, 0, -0.15, 0, 0.9 }, sky)
    .. disc(-76, 58, 17, "#f08a9a", { opacity = 0.45, ry = 11 })
    .. disc(102, 54, 14, "#f08a9a", { opacity = 0.4, ry = 10 }))
  -- A mortarboard, from a university that has forgotten him.
  piece(shape("M-70 -92Q10 -120 86 -94L82 -128H-66Z", "#2a2c50"), { shadow = { 2, 5, 4, 0.5 } })
  piece(
    shape("M-126 -136L6 -184L140 -140L12 -100Z", fade({ { 0, "#5a5e98" }, { 1, "#1c1e3c" } }, 0, 0, 1, 0.4)),
    { shadow = { 2, 8, 6, 0.5 } }
  )
  add(line("M8 -142Q-60 -136 -102 -118V-70", "#e8b04a", 5))
  piece(disc(8, -142, 8, "#e8b04a") .. shape("M-112 -76h20l4 36h-28Z", "#e8b04a"), { shadow = { 1, 3, 2, 0.4 } })
end)

part("bagFront", { hidden = true }, function()
  piece(
    trim({ { -70, 214 }, { -92, 300 }, { -108, 420 } }, leather, 22)
      .. trim({ { 74, 206 }, { 98, 270 }, { 88, 310 } }, mix(leather, ink, 0.3), 20),
    { shadow = { 2, 5, 4, 0.5 } }
  )
  piece(disc(-88, 288, 13, brass) .. disc(-88, 288, 6, leather))
end)

-- What is left of the question mark lies behind him.
stands(function()
  for i, r in ipairs { { 330, 762, 44 }, { 264, 756, 56 }, { 186, 750, 68 }, { 100, 738, 80 }, { 18, 702, 90 } } do
    foot(r[1] - r[3] * 0.3, r[2] + r[3] * 0.6, 10)
    foot(r[1] + r[3] * 0.4, r[2] + r[3] * 0.56, -10)
    round(r[1], r[2], r[3], mix("#2f6f60", "#3f8a7a", i / 5))
  end
end, { ground = 806, shadow = 220 })
