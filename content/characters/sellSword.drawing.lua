-- The sellsword: he has been in this cell since the mountains were flat. They took the blade and forgot the sheath, so
-- his arms have something to hang on.
require "characters/sheath"
figure()

local skin, hair = "#c9b78e", "#25382e"
local mane = sheets {
  edge = 1.5, edgeShare = 0.5, rim = { "#9fe0b0", 0.35, 1.2 }, shadow = { 4, 7, 7, 0.42 }, rough = 1.6,
  shadowColour = "#0a1a14",
}

local jaw = "M-92 -56C-98 -12 -96 34 -88 74C-80 112 -46 150 -14 158C16 162 44 156 58 136C76 110 88 70 91 10C94 -26 92 -56 84 -74C56 -140 -72 -140 -92 -56Z"

local function locks(list)
  for _, s in ipairs(list) do
    mane(
      strand(s[1], s[2], s[3], mix(hair, "#9ac08a", s[5] or 0), { bend = s[4], belly = s[6] or 0.1 }),
      { shadow = { 2, 6, 5, 0.45 } }
    )
  end
end

part("hair", function()
  locks { { { -80, -140 }, { -70, -60 }, { -240, 470 }, 0.12, 0.02, 0.14 },
    { { -60, -140 }, { -40, -40 }, { -160, 540 }, 0.1, 0.12, 0.16 },
    { { 90, -120 }, { 60, -40 }, { 190, 500 }, -0.1, 0, 0.14 },
    { { 70, -120 }, { 40, -30 }, { 130, 560 }, -0.05, 0.08, 0.14 } }
end)

sheathBearer(skin)

-- The head without its hair; the mane falls over everything that can come through the skin.
heads({ normalFace = { 2, -4, 0.5, 0.1, 4, 4, 0.2, 0, 1 }, madFace = { -10, 14, 1.15, -0.3, 0, 0, 1.3, 0.8, 1.35 } },
  function(mood, name)
  piece(disc(-90, 20, 16, mix(skin, "#5a3038", 0.15), { ry = 30 }))
  face(mood, {
    skin = skin,
    outline = jaw,
    iris = name == "madFace" and "#c0d040" or "#7a8a50",
    brows = "#1c2c24",
    brow = 19,
    eyes = { 50, 19 },
    nose = 1.25,
    lip = false,
    lashes = 0.3,
    blush = false,
    age = 0.45,
  })
  add(together(
    shape("M-100 40Q-60 84 -34 78Q10 62 54 78Q76 80 100 30V180H-100Z", "#2a3a30", { opacity = 0.2 }),
    { clip_path = clip(jaw) }
  ))
  for _, t in ipairs { { 2, -12, 210, 0 }, { 26, 40, 206, 0.06 }, { 14, 12, 246, 0.14 } } do
    piece(
      strand({ t[1] - 15, 128 }, { t[1] + 15, 128 }, { t[2], t[3] }, mix(hair, "#9ac08a", t[4]), { belly = -0.05 }),
      { shadow = { 2, 4, 4, 0.35 }, edgeShare = 0.3 }
    )
  end
  add(line("M-74 52l22 10M-78 66l24 6M-40 120l6 14M30 124l4 12", mix(skin, "#2a2028", 0.5), 2.2, { opacity = 0.6 }))
end, "normalFace")

-- What he looks like under what he looks like.
part("lizardSkin", { hidden = true }, function()
  local d = dice(4)
  add(together(shape(jaw, fade({ { 0, "#a8c860" }, { 0.5, "#6f9440" }, { 1, "#2f4a2a" } }, 0, 0, 1, 0.3))
    .. many(20, function(row) return many(13, function(i)
    local x, y = -104 + i * 16 + row % 2 * 8, -150 + row * 15
    return shape(
      path("M", x - 8, y, "Q", x, y + 17, x + 8, y),
      mix("#86ac48", d:next() > 0.5 and "#e0f090" or "#24402a", d:between(0.05, 0.4)),
      { stroke = "#24402a", stroke_width = 1.2 }
    )
  end) end)
    .. shape("M-70 -14Q-40 -34 -4 0Q-36 18 -70 -14Z", "#1c2a1c")
    .. shape("M30 0Q56 -30 84 -12Q60 16 30 0Z", "#1c2a1c")
    .. disc(-36, -6, 15, "#f0c83a")
    .. disc(55, -5, 12, "#f0c83a")
    .. shape("M-36 -22Q-30 -6 -36 10Q-42 -6 -36 -22ZM55 -18Q60 -5 55 8Q50 -5 55 -18Z", "#140a0a")
    .. disc(8, 46, 4, "#16241a")
    .. disc(26, 46, 4, "#16241a")
    .. line("M-60 92Q14 118 74 84", "#16241a", 5), { clip_path = clip(jaw) }))
end)

part("lizardEyes", { hidden = true }, function()
  for _, e in ipairs { { -36, 1 }, { 54, 0.82 } } do
    local x, w = e[1], e[2] * 29
    add(shape(
      path("M", x - w, 0, "Q", x, -25, x + w, 2, "Q", x, 15, x - w, 0, "Z"),
      "#f2cc38",
      { stroke = "#1c2a1c", stroke_width = 4 }
    )
      .. shape(path("M", x, -14, "Q", x + 7, -3, x, 10, "Q", x - 7, -3, x, -14, "Z"), "#140a0a")
      .. disc(x - 9, -6, 3, "#fffbe0"))
    glow(x, -2, 44, "#e8e040", 0.35)
  end
end)

part("mane", function()
  locks { { { -70, -140 }, { -96, -70 }, { -104, 240 }, 0.1, 0.04 },
    { { 84, -120 }, { 56, -130 }, { 104, 220 }, -0.12, 0.02 },
    { { -40, -150 }, { -100, -100 }, { -84, 90 }, 0.16, 0.14 },
    { { 50, -140 }, { 84, -120 }, { 92, 60 }, -0.1, 0.1 } }
  mane(lock(
    {
      { -100, -40 }, { -112, -110 }, { -60, -176 }, { 20, -186 }, { 86, -150 }, { 104, -60 }, { 94, -40 }, { 70, -96 },
      { 20, -142 }, { -40, -116 }, { -84, -70 },
    },
    mix(hair, "#9ac08a", 0.1)
  ))
  locks {
    { { 4, -166 }, { 26, -130 }, { -112, 30 }, 0.3, 0.16, 0.08 },
    { { 0, -170 }, { 10, -132 }, { -86, -36 }, 0.28, 0.24, 0.05 },
    { { 6, -166 }, { -6, -132 }, { 102, 10 }, -0.3, 0.08, 0.08 },
    { { 14, -160 }, { 4, -130 }, { 60, -60 }, -0.2, 0.2, 0.03 },
  }
  add(trim({ { -80, -120 }, { -20, -160 }, { 50, -150 } }, "#c8e8b0", 3, { opacity = 0.3 }))
end)

-- They forgot the iron on one foot, too.
stands(function()
  leg({ 76, 760 }, { 96, 900 }, { 92, 1050 }, "#2e3434", { widths = { 110, 88, 66 } })
  bareFoot(94, 1098, mix(skin, "#3a2028", 0.15))
  leg({ -56, 760 }, { -76, 900 }, { -74, 1060 }, "#3a4240", { widths = { 110, 90, 68 } })
  bareFoot(-76, 1114, skin, -1)
  piece(disc(-76, 1046, 42, "none", { ry = 13, stroke = "#a9b4cc", stroke_width = 13 }))
  piece(many(5, function(i)
    return disc(-122 - i * 17, 1066 + i * 13 - i * i, 13, "none", { ry = 8, stroke = "#8a94a8", stroke_width = 5 })
  end), { shadow = { 2, 4, 3, 0.5 } })
end, { hem = 860, sharp = 1 })

sits(function() end, { over = function()
  local robe = "M-150 520Q10 560 176 516C236 556 252 606 240 656L196 700L150 660L104 716L54 664L8 720L-38 664L-88 712"
    .. "L-132 660L-184 700L-226 650C-238 600 -206 548 -150 520Z"
  lap("#3a4240", function(x, y, side) bareFoot(x, y - 4, skin, side) end)
  piece(shape(robe, cloth("#6a6250", 0.2, 0.5)), { shadow = { 3, 8, 6, 0.5 } })
end })
