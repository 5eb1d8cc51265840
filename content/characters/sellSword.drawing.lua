-- The sellsword: he has been in this cell since the mountains were flat. They took the blade and forgot the sheath, so
-- his arms have something to hang on.
require "people"
figure()

local skin, hair, moss, leather, iron = "#c9b78e", "#25382e", "#8fae3a", "#5a4634", "#8a94a8"
local mane = sheets { edge = 1.5, edgeShare = 0.5, rim = { "#9fe0b0", 0.35, 1.2 }, shadow = { 4, 7, 7, 0.42 }, rough = 1.6, shadowColour = "#0a1a14" }

local jaw = "M-92 -56C-98 -12 -96 34 -88 74C-80 112 -46 150 -14 158C16 162 44 156 58 136C76 110 88 70 91 10C94 -26 92 -56 84 -74C56 -140 -72 -140 -92 -56Z"

local function locks(list)
  for _, s in ipairs(list) do mane(strand(s[1], s[2], s[3], mix(hair, "#9ac08a", s[5] or 0), { bend = s[4], belly = s[6] or 0.1 }), { shadow = { 2, 6, 5, 0.45 } }) end
end

part("hair", function()
  locks { { { -80, -140 }, { -70, -60 }, { -240, 470 }, 0.12, 0.02, 0.14 }, { { -60, -140 }, { -40, -40 }, { -160, 540 }, 0.1, 0.12, 0.16 },
    { { 90, -120 }, { 60, -40 }, { 190, 500 }, -0.1, 0, 0.14 }, { { 70, -120 }, { 40, -30 }, { 130, 560 }, -0.05, 0.08, 0.14 } }
end)

part("body", function()
  -- Upper arms rise behind the bar, forearms fall in front of it.
  sleeve({ 150, 290 }, { 270, 282 }, { 316, 176 }, mix(moss, "#10241c", 0.5), { widths = { 104, 84, 66 } })
  sleeve({ -150, 290 }, { -262, 280 }, { -312, 186 }, mix(moss, "#10241c", 0.2), { widths = { 104, 84, 66 } })
  -- The sheath: too long for any sword that people remember.
  at(4, 196, 1, -3, 1, function()
    piece(shape("M-410 -26L380 -30L418 -2L380 26L-410 30Z", fade({ { 0, mix(leather, "#ffe0b0", 0.3) }, { 0.5, leather }, { 1, mix(leather, "#120a10", 0.5) } }, 0, 0, 0, 1)), { shadow = { 5, 12, 9, 0.55 } })
    add(line("M-400 -10L376 -14", "#e8c89a", 2, { stroke_dasharray = "12 9", opacity = 0.7 }))
    for _, x in ipairs { -398, -236, 212, 356 } do piece(shape(path("M", x, -34, "h26v66h-26Z"), fade({ { 0, "#dfe6f2" }, { 0.5, iron }, { 1, "#3a4258" } }))) end
  end)
  for i = 0, 6 do piece(disc(-222 + (i % 2) * 4, 226 + i * 25, 10, "none", { ry = 16, stroke = i % 2 == 0 and iron or "#5a6478", stroke_width = 6 }), { shadow = { 2, 4, 3, 0.5 } }) end
  neck(skin, 1.25)
  piece(shape("M-70 180C-120 196 -170 220 -190 280C-180 400 -150 500 -160 760H190C176 520 190 400 196 280C170 220 130 196 76 180Z", cloth("#6a6250", 0.2, 0.55)), { shadow = { 6, 9, 9, 0.45 } })
  folds { { { -60, 420 }, { -90, 760 }, { -40, 760 } }, { { 60, 440 }, { 70, 760 }, { 120, 760 } }, { { 0, 480 }, { -10, 760 }, { 20, 760 } } }
  piece(shape("M-66 178L4 430L74 176Q10 222 -66 178Z", mix(skin, "#5a3a3a", 0.22)) .. line("M-20 250Q6 262 30 246M-8 300Q8 308 22 298", mix(skin, "#3a2028", 0.5), 3, { opacity = 0.6 }))
  -- A scarf like the skin of something that has been shed.
  local fall = "M-110 170C-150 210 -150 250 -120 290C-60 330 70 330 130 286C160 250 150 206 112 166C70 210 -60 214 -110 170Z"
  piece(shape(fall, cloth(moss, 0.3, 0.5)), { shadow = { 4, 9, 7, 0.5 } })
  add(together(many(5, function(row) return many(15, function(i)
    local x, y = -170 + i * 23 + row % 2 * 11, 178 + row * 24 + ((i - 7.5) / 7.5) ^ 2 * -26
    return shape(path("M", x - 11, y, "Q", x, y + 26, x + 11, y), mix(moss, (i + row) % 3 == 0 and "#e8f0a0" or "#1a3a20", 0.22), { stroke = mix(moss, "#10241c", 0.55), stroke_width = 1.6 })
  end) end), { clip_path = clip(fall) }))
  piece(shape("M-60 296C-110 380 -120 520 -90 640L-64 618L-44 650L-24 616L0 640C-30 520 -20 390 20 300Z", cloth(moss, 0.2, 0.45)), { shadow = { 4, 8, 7, 0.5 } })
  folds({ { { -40, 330 }, { -70, 600 }, { -44, 600 } } }, 0.3, "#10241c")
  hand(-318, 168, 12, skin, 1.25, 1, 0.35)
  hand(318, 154, -10, mix(skin, "#3a2028", 0.15), 1.2, -1, 0.2)
end)

-- The head without its hair; the mane falls over everything that can come through the skin.
heads({ normalFace = { 2, -4, 0.5, 0.1, 4, 4, 0.2, 0, 1 }, madFace = { -10, 14, 1.15, -0.3, 0, 0, 1.3, 0.8, 1.35 } }, function(mood, name)
  piece(disc(-90, 20, 16, mix(skin, "#5a3038", 0.15), { ry = 30 }))
  face(mood, { skin = skin, outline = jaw, iris = name == "madFace" and "#c0d040" or "#7a8a50", brows = "#1c2c24", brow = 19, eyes = { 50, 19 }, nose = 1.25, lip = false, lashes = 0.3, blush = false, age = 0.45 })
  add(together(shape("M-100 40Q-60 84 -34 78Q10 62 54 78Q76 80 100 30V180H-100Z", "#2a3a30", { opacity = 0.2 }), { clip_path = clip(jaw) }))
  for _, t in ipairs { { 2, -12, 210, 0 }, { 26, 40, 206, 0.06 }, { 14, 12, 246, 0.14 } } do
    piece(strand({ t[1] - 15, 128 }, { t[1] + 15, 128 }, { t[2], t[3] }, mix(hair, "#9ac08a", t[4]), { belly = 0.06 }), { shadow = { 2, 4, 4, 0.35 }, edgeShare = 0.3 })
  end
  add(line("M-74 52l22 10M-78 66l24 6M-40 120l6 14M30 124l4 12", mix(skin, "#2a2028", 0.5), 2.2, { opacity = 0.6 }))
end, "normalFace")

-- What he looks like under what he looks like.
part("lizardSkin", { hidden = true }, function()
  local d = dice(4)
  add(together(shape(jaw, fade({ { 0, "#a8c860" }, { 0.5, "#6f9440" }, { 1, "#2f4a2a" } }, 0, 0, 1, 0.3)) .. many(20, function(row) return many(13, function(i)
    local x, y = -104 + i * 16 + row % 2 * 8, -150 + row * 15
    return shape(path("M", x - 8, y, "Q", x, y + 17, x + 8, y), mix("#86ac48", d:next() > 0.5 and "#e0f090" or "#24402a", d:between(0.05, 0.4)), { stroke = "#24402a", stroke_width = 1.2 })
  end) end) .. shape("M-70 -14Q-40 -34 -4 0Q-36 18 -70 -14Z", "#1c2a1c") .. shape("M30 0Q56 -30 84 -12Q60 16 30 0Z", "#1c2a1c") .. disc(-36, -6, 15, "#f0c83a") .. disc(55, -5, 12, "#f0c83a") .. shape("M-36 -22Q-30 -6 -36 10Q-42 -6 -36 -22ZM55 -18Q60 -5 55 8Q50 -5 55 -18Z", "#140a0a")
    .. disc(8, 46, 4, "#16241a") .. disc(26, 46, 4, "#16241a") .. line("M-60 92Q14 118 74 84", "#16241a", 5), { clip_path = clip(jaw) }))
end)

part("lizardEyes", { hidden = true }, function()
  for _, e in ipairs { { -36, 1 }, { 54, 0.82 } } do
    local x, w = e[1], e[2] * 29
    add(shape(path("M", x - w, 0, "Q", x, -25, x + w, 2, "Q", x, 15, x - w, 0, "Z"), "#f2cc38", { stroke = "#1c2a1c", stroke_width = 4 }) .. shape(path("M", x, -14, "Q", x + 7, -3, x, 10, "Q", x - 7, -3, x, -14, "Z"), "#140a0a") .. disc(x - 9, -6, 3, "#fffbe0"))
    glow(x, -2, 44, "#e8e040", 0.35)
  end
end)

part("mane", function()
  locks { { { -70, -140 }, { -96, -70 }, { -104, 240 }, 0.1, 0.04 }, { { 84, -120 }, { 56, -130 }, { 104, 220 }, -0.12, 0.02 }, { { -40, -150 }, { -100, -100 }, { -84, 90 }, 0.16, 0.14 },
    { { 50, -140 }, { 84, -120 }, { 92, 60 }, -0.1, 0.1 } }
  mane(lock({ { -100, -40 }, { -112, -110 }, { -60, -176 }, { 20, -186 }, { 86, -150 }, { 104, -60 }, { 94, -40 }, { 70, -96 }, { 20, -142 }, { -40, -116 }, { -84, -70 } }, mix(hair, "#9ac08a", 0.1)))
  locks { { { 4, -166 }, { 26, -130 }, { -112, 30 }, 0.3, 0.16, 0.08 }, { { 0, -170 }, { 10, -132 }, { -86, -36 }, 0.28, 0.24, 0.05 }, { { 6, -166 }, { -6, -132 }, { 102, 10 }, -0.3, 0.08, 0.08 }, { { 14, -160 }, { 4, -130 }, { 60, -60 }, -0.2, 0.2, 0.03 } }
  add(trim({ { -80, -120 }, { -20, -160 }, { 50, -150 } }, "#c8e8b0", 3, { opacity = 0.3 }))
end)
