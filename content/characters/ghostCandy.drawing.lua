-- The candy ghost was innocent. It has it in writing, but the paper stuck.
require "characters/ghost"
figure()

local pink, cream, mint, syrup = "#f07aa0", "#fff0dc", "#8adac0", "#c8385a"

part("body", function()
  sleeve({ 176, 290 }, { 280, 440 }, { 120, 500 }, mix(mint, "#1a4a50", 0.2), { widths = { 110, 120, 130 } })
  neck(pink, 0.8)
  shroud(mint, cream)
  sleeve({ -170, 294 }, { -284, 440 }, { -120, 470 }, mint, { widths = { 112, 122, 132 } })
  -- Drops that never fall off.
  for _, p in ipairs { { -96, 510, 1.3 }, { -130, 530, 0.9 }, { 112, 540, 1.1 }, { 84, 552, 0.7 } } do
    at(p[1], p[2], p[3], 0, 1, function()
      piece(
        shape("M-16 -20Q0 -34 16 -20Q22 6 12 34Q8 48 -4 44Q-18 30 -16 -20Z", pink)
          .. disc(-5, 20, 4, "#ffffff", { opacity = 0.8 }),
        { shadow = { 1, 3, 3, 0.4 } }
      )
    end)
  end
  at(-6, 420, 1, 6, 1, function()
    piece(shape("M-70 -86H66L72 92L-60 98Z", cream), { shadow = { 3, 7, 6, 0.45 } })
    add(many(6, function(i) return line(path("M-48", -60 + i * 20, "h", 80 - (i % 3) * 18), "#8a6a70", 4.5) end)
      .. disc(36, 66, 17, syrup, { opacity = 0.85 })
      .. line("M-56 40Q0 20 60 50", pink, 22, { opacity = 0.55 }))
  end)
  hand(-84, 440, -60, pink, 0.95, -1, 0.7)
  hand(74, 462, 64, mix(pink, "#7a1a40", 0.2), 0.9, 1, 0.6)
end)

part("head", function()
  -- The wrapper, twisted at both ears.
  for _, s in ipairs { -1, 1 } do
    piece(many(7, function(i)
      local a = (i - 4) * 13
      local x, y = s * (118 + 128 * math.cos(math.rad(a))), 128 * math.sin(math.rad(a)) * 1.1 + 4
      local x2, y2 = s * (118 + 122 * math.cos(math.rad(a + 11))), 122 * math.sin(math.rad(a + 11)) * 1.1 + 4
      return shape(
        straight { { s * 104, 6 }, { x, y }, { x2, y2 } },
        i % 2 == 0 and cream or mix(syrup, s > 0 and "#3a0418" or "#ffffff", 0.2)
      )
    end), { shadow = { 3, 7, 6, 0.4 } })
  end
  local round = "M-126 4C-130 -80 -70 -134 8 -134C88 -134 144 -80 140 4C138 84 84 138 8 138C-66 138 -124 84 -126 4Z"
  piece(
    many(3, function(i)
      local x = ({ -60, 20, 74 })[i]
      return shape(path("M", x - 13, 90, "q-2 70 8", 80 + i * 9, "q12 4 15 -10q3 -60 2 -76Z"), pink)
    end),
    { shadow = { 1, 3, 3, 0.4 } }
  )
  piece(shape(round, fade({ { 0, "#ffffff" }, { 0.4, cream }, { 1, "#d8a0a8" } }, 0, 0, 1, 0.5)))
  add(together(many(6, function(i)
    local a = i * math.pi / 3
    local function p(r, t) return { 8 + r * math.cos(t), 2 + r * math.sin(t) } end
    return shape(
      path(
        "M", { 8, 2 }, "Q", p(80, a + 0.7), p(170, a + 0.5), "L", p(170, a + 1.05), "Q", p(80, a + 1.24), { 8, 2 }, "Z"
      ),
      i % 2 == 0 and pink or syrup,
      { opacity = 0.9 }
    )
  end)
    .. shape("M60 -130C100 -50 100 60 50 138H160V-140Z", "#4a1030", { opacity = 0.22 }), { clip_path = clip(round) }))
  for _, e in ipairs { { -42, 0, 29, 34 }, { 62, -2, 24, 32 } } do
    add(disc(e[1], e[2], e[3], "#2a0a20", { ry = e[4] })
      .. disc(e[1] - 7, e[2] - 11, e[3] * 0.3, "#ffffff")
      .. disc(e[1] + 7, e[2] + 10, e[3] * 0.16, "#ffd0e0"))
  end
  add(line("M-74 -52Q-50 -66 -22 -46M40 -48Q66 -66 92 -54", "#2a0a20", 8)
    .. shape("M-22 62Q14 54 50 60Q44 96 14 98Q-16 96 -22 62Z", "#2a0a20")
    .. shape("M-4 88Q14 76 34 88Q24 98 14 98Q2 98 -4 88Z", syrup))
  add(shape("M-104 -60Q-80 -112 -24 -120Q-70 -96 -84 -50Z", "#ffffff", { opacity = 0.7 }))
end)

part("flames", { light = true }, function() flames({ { -250, 150, 1.1, -8 }, { 262, 180, 0.8, 10 } }, "#ff9ac0") end)
