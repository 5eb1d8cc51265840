-- The same without the face.
require "characters/sheath"
figure()

local green, belly, dark, gold = "#6f9a44", "#d8e0a0", "#24402a", "#f2cc38"
sheathBearer("#7fa850")

part("head", function()
  local skull = "M-104 -40C-110 -120 -50 -172 16 -166C80 -160 118 -110 116 -50C150 -30 190 0 196 34C200 70 160 96 110 100C70 120 20 136 -24 126C-80 112 -100 40 -104 -40Z"
  -- A crest that once held up a good head of hair.
  for i = 0, 6 do
    local a = math.rad(-158 + i * 20)
    at(4 + 112 * math.cos(a), -40 + 118 * math.sin(a), 1, math.deg(a) + 90, 1, function()
      piece(
        shape("M-17 14L-6 -54L17 12Z", fade({ { 0, "#e8703a" }, { 1, "#7a2a28" } })),
        { shadow = { 2, 5, 4, 0.45 } }
      )
    end)
  end
  piece(shape(skull, fade({ { 0, "#c8e070" }, { 0.4, green }, { 1, dark } }, 0, 0, 0.7, 1)))
  local d = dice(14)
  add(together(many(15, function(row) return many(15, function(i)
    local x, y = -130 + i * 22 + row % 2 * 11, -190 + row * 19
    return shape(
      path("M", x - 11, y, "Q", x, y + 23, x + 11, y),
      mix(green, d:next() > 0.5 and "#e8f098" or dark, d:between(0.05, 0.36)),
      { stroke = mix(green, dark, 0.7), stroke_width = 1.6 }
    )
  end) end)
    .. shape("M-110 70C-40 110 60 84 200 40V160H-110Z", belly, { opacity = 0.82 })
    .. shape("M60 -170C110 -90 80 -20 110 20L210 60V-170Z", dark, { opacity = 0.3 }), { clip_path = clip(skull) }))
  add(line("M-62 62C0 88 90 78 188 38", "#1a2a1c", 7)
    .. line("M-62 62q-14 -4 -18 -16", "#1a2a1c", 5)
    .. disc(168, 6, 6, "#1a2a1c", { ry = 9 })
    .. disc(142, 0, 6, "#1a2a1c", { ry = 9 }))
  for _, t in ipairs { { 20, 80 }, { 70, 77 }, { 120, 66 }, { 158, 52 } } do
    piece(shape(path("M", t[1] - 7, t[2] - 1, "l6 18l8 -20Z"), "#fff6e0"), { shadow = { 1, 2, 2, 0.3 } })
  end
  -- Lids that have seen the mountains come up.
  for _, e in ipairs { { -24, -32, 44, 29 }, { 84, -40, 31, 24 } } do
    piece(
      shape(
        path(
          "M", e[1] - e[3] - 10, e[2] + 4, "Q", e[1], e[2] - e[4] * 2, e[1] + e[3] + 10, e[2] + 2, "Q", e[1],
          e[2] + e[4] * 1.7, e[1] - e[3] - 10, e[2] + 4, "Z"
        ),
        mix(green, dark, 0.4)
      ),
      { shadow = { 2, 4, 4, 0.4 } }
    )
    add(shape(
      path(
        "M", e[1] - e[3], e[2], "Q", e[1], e[2] - e[4] * 0.7, e[1] + e[3], e[2] - 2, "Q", e[1], e[2] + e[4] * 1.2,
        e[1] - e[3], e[2], "Z"
      ),
      gold
    )
      .. shape(path("M", e[1] + 4, e[2] - e[4] * 0.36, "q8 12 0", e[4] * 0.9, "q-8 -12 0", -e[4] * 0.9, "Z"), "#140a0a")
      .. disc(e[1] - 10, e[2] + 2, 4, "#fffbe0"))
  end
  add(line("M-62 -76Q-20 -98 26 -72M56 -80Q90 -94 116 -74", dark, 9, { opacity = 0.8 }))
end)
