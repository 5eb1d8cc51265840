-- The big caterpillar has something to say, and it's green.
require "people"
figure()

local green, belly, thorn, red, slime = "#5a8a3a", "#e8d878", "#f4e0b0", "#c8383e", "#b8f05a"
local hide = sheets {
  edge = 2, edgeShare = 0.65, shadow = { 5, 9, 8, 0.45 }, rough = 2.2, shadowColour = "#0a140a",
  rim = { "#d8ff9a", 0.4, 1.3 },
}

local function ring(x, y, r, tone)
  for _, s in ipairs { -1, 1 } do
    for k = -1, 1 do
      hide(
        shape(
          path(
            "M",
            x + s * r * 0.86,
            y + k * r * 0.34 - 17,
            "L",
            x + s * (r + 74 - math.abs(k) * 20),
            y + k * r * 0.5 - 20,
            "L",
            x + s * r * 0.86,
            y + k * r * 0.34 + 17,
            "Z"
          ),
          fade({ { 0, thorn }, { 1, mix(thorn, "#5a3020", 0.4) } })
        ),
        { shadow = { 2, 5, 4, 0.45 } }
      )
    end
  end
  hide(disc(
    x,
    y,
    r,
    fade({ { 0, mix(tone, "#f8ffc0", 0.5) }, { 0.5, tone }, { 1, "#142414" } }, 0, 0, 1, 0.6),
    { ry = r * 0.66 }
  ))
  add(disc(x, y + r * 0.2, r * 0.58, belly, { ry = r * 0.34, opacity = 0.75 })
    .. disc(x - r * 0.7, y - r * 0.1, 15, red)
    .. disc(x - r * 0.7, y - r * 0.1, 7, "#ffd890")
    .. disc(x + r * 0.7, y - r * 0.1, 14, red)
    .. disc(x + r * 0.7, y - r * 0.1, 6, "#ffd890"))
end

part("body", function()
  for i, r in ipairs { { 40, 690, 250 }, { 20, 560, 240 }, { -4, 430, 222 }, { 0, 304, 200 }, { 8, 190, 170 } } do
    ring(r[1], r[2], r[3], ramp({ "#2f5a44", green, "#7aa84a" }, (i - 1) / 4))
  end
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    piece(
      shape(
        path(
          "M", s * 60, -120, "C", s * 90, -200, s * 160, -210, s * 190, -250, "C", s * 190, -180, s * 150, -120,
          s * 110, -90, "Z"
        ),
        fade({ { 0, thorn }, { 1, "#8a5030" } })
      ),
      { shadow = { 3, 7, 6, 0.45 } }
    )
  end
  hide(shape(
    "M-160 10C-176 -100 -90 -166 8 -166C110 -166 190 -100 174 10C170 110 100 170 8 170C-86 170 -156 110 -160 10Z",
    fade({ { 0, "#e0f080" }, { 0.4, "#7aa84a" }, { 1, "#1c3420" } }, 0, 0, 1, 0.6)
  ))
  -- Too many eyes, and none of them blinks.
  for _, e in ipairs { { -62, -36, 38 }, { 74, -38, 33 }, { 6, -92, 24 }, { -116, -78, 17 }, { 128, -78, 15 } } do
    hide(disc(e[1], e[2], e[3] + 8, mix(green, "#142414", 0.4)), { shadow = { 1, 3, 3, 0.4 } })
    add(disc(e[1], e[2], e[3], halo { { 0, "#fff4a0" }, { 0.6, "#f0a030" }, { 1, "#a8401a" } })
      .. shape(
        path(
          "M", e[1], e[2] - e[3] * 0.8, "q", e[3] * 0.3, e[3] * 0.8, 0, e[3] * 1.6, "q", -e[3] * 0.3, -e[3] * 0.8, 0,
          -e[3] * 1.6, "Z"
        ),
        "#140a0a"
      )
      .. disc(e[1] - e[3] * 0.3, e[2] - e[3] * 0.35, e[3] * 0.16, "#ffffff"))
  end
  hide(shape("M-110 50Q8 10 124 46C130 120 80 160 8 160C-64 160 -114 120 -110 50Z", red))
  add(shape("M-90 62Q8 30 104 58C106 114 66 146 8 146C-50 146 -92 114 -90 62Z", "#2a0412"))
  piece(
    many(9, function(i)
      local x = -90 + i * 19.6
      local y = 62 - 20 * math.sin(i / 10 * math.pi)
      return shape(
        path("M", x - 10, y - 4, "l10", i % 2 == 0 and 46 or 32, "l10", i % 2 == 0 and -46 or -32, "Z"),
        "#fff6dc"
      )
    end),
    { shadow = { 1, 3, 3, 0.5 } }
  )
  add(many(3, function(i)
    local x = ({ -50, 20, 70 })[i]
    return shape(path("M", x, 140, "q-4 40 4", 54 + i * 8, "q10 6 11 -8q2 -30 -4 -48Z"), slime, { opacity = 0.85 })
  end))
end)

part("spit", { hidden = true }, function()
  hide(
    shape(
      "M20 90C90 60 170 90 260 70C380 40 470 90 500 130C460 170 380 150 300 170C210 190 110 170 20 130Z",
      fade({ { 0, slime }, { 0.6, "#8ad03a" }, { 1, "#eaffb0" } }, 0, 0, 1, 0)
    )
      .. disc(540, 100, 22, slime)
      .. disc(560, 160, 13, "#8ad03a")
      .. disc(420, 210, 15, slime)
      .. disc(330, 30, 13, slime),
    { shadowColour = "#1a3a0a" }
  )
  add(shape("M60 96C140 76 240 106 340 84Q200 130 60 116Z", "#ffffff", { opacity = 0.5 }))
end)
