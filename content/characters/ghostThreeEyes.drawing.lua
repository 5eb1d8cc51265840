-- The three-eyed ghost saw this coming. The third eye is for what comes after.
require "characters/ghost"
figure()

local indigo, skin, gold, hair = "#4a4ab0", "#b8b4e0", "#f0c860", "#e8e6f4"
local tress = sheets {
  edge = 1.4, edgeShare = 0.6, shadow = { 3, 6, 6, 0.42 }, rough = 1.6, shadowColour = "#0a0624",
  rim = { "#8fa8ff", 0.4, 1.2 },
}

part("umbrella", function()
  -- It will rain indoors at a quarter past.
  at(20, -120, 1, 6, 1, function()
    piece(line("M0 0V560", "#5a3424", 11))
    piece(many(8, function(i)
      local function rim(k)
        local t = k / 8
        return { -340 + 680 * t, 40 - 60 * math.sin(math.pi * t) + (k % 1 == 0 and 0 or 0) }
      end
      local a, b = rim(i - 1), rim(i)
      return shape(
        path("M0 -130L", a, "Q", { (a[1] + b[1]) / 2, (a[2] + b[2]) / 2 - 16 }, b, "Z"),
        mix(i % 2 == 0 and "#c8485a" or "#f0dcc0", i > 4 and "#1a0a2a" or "#ffffff", i > 4 and 0.26 or 0.12)
      )
    end), { shadow = { 4, 14, 10, 0.5 } })
    piece(disc(0, -128, 11, gold))
  end)
end)

part("body", function()
  neck(skin, 0.8)
  shroud(indigo, gold, "#08061e")
  local d = dice(12)
  add(many(9, function()
    local x, y = d:between(-180, 200), d:between(440, 700)
    return shape(
      path("M", x - 22, y, "Q", x, y - 18, x + 22, y, "Q", x, y + 18, x - 22, y, "Z"),
      "none",
      { stroke = gold, stroke_width = 3, opacity = 0.5 }
    )
      .. disc(x, y, 6, gold, { opacity = 0.5 })
  end))
  arm({ -164, 304 }, { -258, 430 }, { -122, 450 }, indigo, { widths = { 108, 112, 118 } })
  arm({ 172, 302 }, { 262, 430 }, { 140, 450 }, mix(indigo, "#08061e", 0.3), { widths = { 104, 108, 114 } })
  fist(40, 472, -64, skin, 0.95)
  fist(-26, 486, 66, skin, 0.95, -1)
end)

part("head", function()
  tress(lock(
    {
      { -80, 60 }, { -104, -40 }, { -70, -140 }, { 8, -158 }, { 88, -134 }, { 106, -40 }, { 88, 60 }, { 40, 90 },
      { -40, 90 },
    },
    mix(hair, "#5a5a90", 0.4)
  ))
  face({ 4, 8, 0.6, 0.1, 4, 2, -0.1, 0, 0.8 }, {
    skin = skin, outline = "gaunt", iris = "#6a3ad0", brows = "#5a58a0", brow = 9, eyes = { 52, 19 }, nose = 1.1,
    lip = "#6a4a90", lashes = 0.9, blush = false,
  })
  -- The third stands upright, wide awake.
  piece(
    shape("M8 -128Q44 -92 8 -48Q-28 -92 8 -128Z", "#fffdf0")
      .. disc(8, -88, 17, gold)
      .. disc(8, -88, 8, "#1a0a2a")
      .. disc(3, -95, 4, "#ffffff"),
    { shadow = { 1, 3, 3, 0.4 } }
  )
  add(line("M8 -130Q-32 -92 8 -46M8 -130Q48 -92 8 -46", "#4a3a80", 5)
    .. many(5, function(i)
      local y = -120 + i * 12
      return line(
        path("M", -16 - math.sin(i / 6 * math.pi) * 8, y, "l-12 -3M", 32 + math.sin(i / 6 * math.pi) * 8, y, "l12 -3"),
        "#4a3a80",
        3
      )
    end))
  glow(8, -88, 80, gold, 0.4)
  for _, s in ipairs { { { -46, -140 }, { -70, -90 }, { -130, 150 }, 0.16, 0.1 },
    { { -30, -146 }, { -60, -110 }, { -92, 60 }, 0.2, 0.3 }, { { 60, -136 }, { 84, -90 }, { 134, 160 }, -0.16, -0.1 },
    { { 46, -146 }, { 70, -110 }, { 98, 60 }, -0.2, 0.2 } } do
    tress(
      strand(
        s[1],
        s[2],
        s[3],
        mix(hair, s[5] > 0 and "#ffffff" or "#5a5a90", math.abs(s[5])),
        { bend = s[4], belly = 0.09 }
      ),
      { shadow = { 2, 5, 5, 0.4 } }
    )
  end
  tress(disc(8, -168, 44, fade({ { 0, "#ffffff" }, { 1, "#8a86b8" } }, 0, 0, 1, 1), { ry = 30 }))
  piece(line("M-60 -196L76 -142", gold, 7) .. disc(-62, -197, 10, "#c8485a"), { shadow = { 1, 4, 3, 0.45 } })
end)

part("flames", { light = true }, function() flames({ { -236, 120, 1, -8 }, { 250, 190, 1.2, 10 } }, "#a08aff") end)
