-- The hyena would like to stop laughing. It isn't funny. Ha.
require "standing"
figure()

local fur, spots, dark, yellow, black, cream = "#c8a070", "#6a4430", "#3a2028", "#e8d040", "#2a2438", "#f4e4c8"
local hide = sheets {
  edge = 1.8, edgeShare = 0.6, shadow = { 4, 7, 7, 0.42 }, rough = 2, shadowColour = "#1a0a14",
  rim = { "#c8d8ff", 0.35, 1.3 },
}
local function coat(d)
  return fade({ { 0, "#f0d0a0" }, { 0.5, fur }, { 1, mix("#5a3828", "#140a14", d or 0) } }, 0, 0, 1, 0.5)
end

part("body", function()
  local outline = "M-90 150C-170 170 -214 220 -220 300C-210 440 -150 560 -170 760"
    .. whole("H194", hem(-172, 198, 812, { points = 7 }) .. "L194 760")
    .. "C176 560 226 440 236 300C230 220 186 170 98 150Z"
  neck(fur, 1.2)
  -- The back is higher than the head: it never learned to look up.
  for i = 0, 8 do
    local a = math.rad(-166 + i * 19)
    hide(
      strand(
        { 10 + math.cos(a - 0.14) * 190, 260 + math.sin(a - 0.14) * 150 },
        { 10 + math.cos(a + 0.14) * 190, 260 + math.sin(a + 0.14) * 150 },
        { 10 + math.cos(a) * 286, 250 + math.sin(a) * 236 },
        mix(dark, "#a8744a", i % 2 * 0.3),
        { belly = -0.16 }
      ),
      { shadow = { 2, 5, 5, 0.4 } }
    )
  end
  sleeve({ 166, 290 }, { 276, 430 }, { 190, 530 }, mix(fur, dark, 0.35), { widths = { 100, 80, 62 } })
  piece(
    shape(outline, cloth(black, 0.26, 0.45)),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  -- A jester's coat: the job found him.
  add(together(many(whole(6, 8), function(r) return many(7, function(c)
    local x, y = -260 + c * 76 + r % 2 * 38, 150 + r * 92
    return shape(
      path("M", x, y - 46, "L", x + 38, y, "L", x, y + 46, "L", x - 38, y, "Z"),
      (c + r) % 3 == 0 and yellow or (c + r) % 3 == 1 and "#8a2a4a" or "#3a3450",
      { opacity = 0.92 }
    )
  end) end)
    .. shape(whole("M100 140C170 300 160 560 150 760H260V140Z", "M100 140C170 300 160 560 146 840H260V140Z"), "#08040f",
      { opacity = 0.34 }),
    { clip_path = clip(outline) }))
  piece(many(7, function(i)
    local a, b = math.rad(176 - i * 22 - 2), math.rad(176 - i * 22 + 20)
    return shape(
      straight {
        { 10 + 80 * math.cos(a), 176 + 46 * math.sin(a) },
        { 10 + 190 * math.cos((a + b) / 2), 176 + 128 * math.sin((a + b) / 2) },
        { 10 + 80 * math.cos(b), 176 + 46 * math.sin(b) },
      },
      i % 2 == 0 and yellow or "#8a2a4a"
    )
      .. disc(10 + 196 * math.cos((a + b) / 2), 176 + 134 * math.sin((a + b) / 2), 10, cream)
  end), { shadow = { 2, 6, 5, 0.45 } })
  sleeve({ -160, 296 }, { -290, 430 }, { -170, 480 }, fur, { widths = { 104, 82, 64 } })
  add(disc(-232, 380, 13, spots) .. disc(-250, 420, 10, spots) .. disc(-214, 430, 9, spots))
  -- He holds his own mouth shut; it helps for a minute.
  hand(-172, 470, -70, mix(fur, "#5a3828", 0.3), 1.1, -1, 0.7)
  hand(186, 536, 30, mix(fur, dark, 0.4), 1, 1, 0.7)
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    hide(disc(s * 98 + 8, -118, 54, coat(s > 0 and 0.3 or 0), { ry = 62 })
      .. disc(s * 98 + 8, -112, 34, "#7a4a44", { ry = 42 }))
  end
  for i = -2, 2 do
    hide(
      strand(
        { i * 22 - 14, -120 },
        { i * 22 + 30, -120 },
        { i * 34 + 20, -236 + i * i * 12 },
        mix(dark, "#8a5a3a", 0.2 + 0.1 * (i % 2)),
        { bend = -0.14, belly = -0.14 }
      ),
      { shadow = { 2, 4, 4, 0.4 } }
    )
  end
  hide(shape(
    "M-112 -40C-116 -110 -60 -140 8 -140C80 -140 130 -110 124 -40C126 20 96 56 92 96C90 140 50 160 14 160C-26 160 -66 140 -70 96C-76 56 -110 20 -112 -40Z",
    coat()
  ))
  add(disc(-72, -84, 15, spots)
    .. disc(-40, -110, 11, spots)
    .. disc(64, -108, 13, spots)
    .. disc(96, -74, 11, spots)
    .. disc(-92, -46, 9, spots)
    .. shape(
      "M60 -134C106 -60 100 30 76 70C84 110 70 150 40 158C70 150 90 130 92 96C96 56 126 20 124 -40C130 -104 106 -126 60 -134Z",
      "#3a1020",
      { opacity = 0.25 }
    ))
  -- Tears above, laughter below.
  for _, e in ipairs { { -46, -26, 27 }, { 66, -28, 22 } } do
    add(disc(e[1], e[2], e[3], "#fffbe8")
      .. disc(e[1] + 2, e[2] + 5, e[3] * 0.4, "#140a0a")
      .. shape(
        path(
          "M", e[1] - e[3] - 4, e[2] + 2, "Q", e[1], e[2] + e[3] * 0.5, e[1] + e[3] + 4, e[2] + 2, "L", e[1] + e[3],
          e[2] + e[3], "H", e[1] - e[3], "Z"
        ),
        mix(fur, dark, 0.24)
      )
      .. line(
        path("M", e[1] - e[3] - 4, e[2] + 2, "Q", e[1], e[2] + e[3] * 0.5, e[1] + e[3] + 4, e[2] + 2),
        dark,
        4.5
      ))
    add(shape(
      path("M", e[1] - 8, e[2] + 22, "q-12 26 -3 34q11 4 13 -8q0 -12 -10 -26Z"),
      "#cfeaff",
      { stroke = "#ffffff", stroke_width = 1.5 }
    ))
  end
  add(line("M-80 -56Q-50 -84 -18 -62M38 -64Q68 -84 100 -58", dark, 10))
  hide(
    shape("M-64 40C-50 10 76 10 90 40C104 80 70 100 14 100C-40 100 -78 80 -64 40Z", mix(dark, fur, 0.24)),
    { shadow = { 2, 5, 4, 0.35 } }
  )
  piece(
    shape("M-14 14Q14 0 44 14Q38 40 14 46Q-8 40 -14 14Z", "#14080e") .. disc(6, 18, 7, "#a89ab0", { ry = 4 }),
    { shadow = { 1, 3, 3, 0.4 } }
  )
  add(shape("M-96 58Q14 104 124 54C116 118 70 150 14 150C-44 150 -88 118 -96 58Z", "#3a0a18")
    .. many(9, function(i)
      local x = -96 + i * 21
      local y = 64 + 26 * math.sin(i / 10 * math.pi)
      return shape(path("M", x - 9, y, "l9", i % 3 == 0 and 30 or 20, "l9", i % 3 == 0 and -30 or -20, "Z"), cream)
    end)
    .. many(7, function(i)
      local x = -66 + i * 20
      local y = 138 - 30 * math.abs(i - 4) ^ 1.4 / 5
      return shape(path("M", x - 8, y, "l8 -17l8 17Z"), cream)
    end)
    .. shape("M-30 130Q14 104 60 128Q40 148 14 148Q-14 148 -30 130Z", "#e0607a"))
end)

part("bloodOnStand1", { hidden = true }, function()
  piece(
    shape(
      "M-70 130C-20 110 50 112 90 130C100 170 80 180 78 210C74 260 50 260 48 210C30 190 10 200 4 240C-2 290 -28 280 -30 230C-40 200 -74 180 -70 130Z",
      "#d8202c"
    )
      .. disc(-50, 290, 10, "#c81a28")
      .. disc(70, 300, 8, "#c81a28"),
    { edgeColour = "#ff9a90", shadow = { 1, 4, 3, 0.4 } }
  )
end)

-- The bite: two rows of paper teeth that close on whoever stands before him.
part("bite", { hidden = true }, function()
  at(690, 0, 1, 0, 1, function()
    for _, s in ipairs { -1, 1 } do
      piece(
        many(7, function(i)
          local x = -260 + i * 66
          return shape(
            path(
              "M",
              x - 34,
              260 + s * 210,
              "L",
              x,
              260 + s * (60 + math.abs(i - 4) * 12),
              "L",
              x + 34,
              260 + s * 210,
              "Z"
            ),
            cream
          )
        end)
          .. shape(
            path(
              "M-290", 260 + s * 196, "Q10", 260 + s * 236, "290", 260 + s * 196, "L270", 260 + s * 250, "Q10",
              260 + s * 290, "-270", 260 + s * 250, "Z"
            ),
            "#b81e3c"
          ),
        { shadow = { 4, 9, 8, 0.5 } }
      )
    end
  end)
end)

-- One leg is happy.
stands(function()
  leg({ 84, 760 }, { 106, 900 }, { 98, 1060 }, "#8a2a4a", { widths = { 128, 106, 82 } })
  paw(98, 1094, mix(fur, dark, 0.2))
  leg({ -62, 760 }, { -84, 900 }, { -80, 1070 }, "#c0ac34", { widths = { 128, 108, 82 } })
  paw(-80, 1110, fur, -1)
end, { shadow = 200 })
