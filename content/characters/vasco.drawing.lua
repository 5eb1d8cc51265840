-- Vasco: every inch a soldier, and every inch nervous.
require "standing"
figure()

local hair, skin, orange, steel, gold, cream = "#37346a", "#eab890", "#e2722e", "#9aa6c0", "#e8b04a", "#f3e6cc"
local tress = sheets {
  edge = 1.5, edgeShare = 0.45, rim = { "#8fa8ff", 0.35, 1.2 }, shadow = { 3, 6, 6, 0.42 }, rough = 1.6,
  shadowColour = "#1a0a24",
}
local function plate(dark)
  return fade({ { 0, "#f6f2ec" }, { 0.4, steel }, { 1, mix("#3a4468", "#0a0a20", dark or 0) } }, 0, 0, 1, 0.4)
end

part("body", function()
  -- A round shield on his back: whoever runs away is covered.
  piece(
    disc(150, 330, 236, fade({ { 0, "#c8a070" }, { 0.5, "#8a5a3a" }, { 1, "#3a2030" } }, 0, 0, 1, 0.5)),
    { shadow = { 7, 11, 10, 0.5 } }
  )
  add(disc(150, 330, 226, "none", { stroke = steel, stroke_width = 15 })
    .. many(16, function(i)
      local a = i * math.pi / 8
      return disc(150 + 226 * math.cos(a), 330 + 226 * math.sin(a), 5, "#f0e6d8")
    end)
    .. many(6, function(i)
      local a = i * math.pi / 3 + 0.3
      return line(path("M", 150 + 60 * math.cos(a), 330 + 60 * math.sin(a),
        "L", 150 + 214 * math.cos(a), 330 + 214 * math.sin(a)), "#4a2a30", 4, { opacity = 0.5 })
    end))
  neck(skin, 1.15)
  sleeve({ 156, 280 }, { 236, 440 }, { 96, 516 }, "#5a5f86", { widths = { 96, 80, 60 }, cuff = steel })
  piece(
    shape(
      "M-70 178C-130 196 -186 212 -206 262C-200 380 -160 450 -150 520L-196 760"
        .. whole("H214", hem(-206, 226, 806) .. "L214 760")
        .. "L166 520C172 440 204 360 208 262C190 214 130 196 76 178Z",
      cloth("#5a5f86", 0.2, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  piece(
    shape("M-96 200C-116 330 -112 470 -124 760" .. whole("H132", hem(-126, 134, 866, { points = 3 }) .. "L132 760")
      .. "C124 470 128 330 112 200Q10 250 -96 200Z", cloth(orange, 0.3, 0.42)),
    { shadow = { 4, 8, 7, 0.45 } }
  )
  folds(
    {
      { { -80, 540 }, { -112, 760 }, { -66, 760 } },
      { { 20, 560 }, { 0, 760 }, { 44, 760 } },
      { { 90, 540 }, { 90, 760 }, { 126, 760 } },
    },
    0.26,
    "#5a1420"
  )
  -- The arms of his regiment: a sun that has overslept.
  add(many(11, function(i)
    local a = math.pi + (i - 1) * math.pi / 10
    return shape(path("M", 10 + 52 * math.cos(a - 0.1), 412 + 52 * math.sin(a - 0.1),
      "L", 10 + (i % 2 == 1 and 94 or 76) * math.cos(a), 412 + (i % 2 == 1 and 94 or 76) * math.sin(a),
      "L", 10 + 52 * math.cos(a + 0.1), 412 + 52 * math.sin(a + 0.1), "Z"), cream)
  end)
    .. shape("M-34 412A44 44 0 0 1 54 412Z", cream)
    .. line("M-90 424H110", cream, 8)
    .. line("M-14 396q8 7 16 0M18 396q8 7 16 0", "#b84a20", 4))
  piece(
    shape("M-156 496Q10 536 170 492L172 542Q10 586 -160 546Z", "#6a4030")
      .. line("M-12 514h50v44h-50Z", gold, 9, { stroke_linejoin = "miter" }),
    { shadow = { 2, 7, 5, 0.5 } }
  )
  piece(
    shape("M-104 160C-150 184 -190 196 -204 224Q10 330 212 222C190 196 150 182 110 160Q10 226 -104 160Z", plate())
      .. trim({ { -200, 226 }, { -90, 268 }, { 10, 278 }, { 110, 266 }, { 208, 224 } }, gold, 6),
    { shadow = { 4, 9, 7, 0.5 } }
  )
  -- The ring that he hasn't given her yet.
  add(line("M-50 190Q-20 300 14 330Q44 300 66 188", gold, 3.5))
  piece(disc(14, 342, 15, "none", { stroke = gold, stroke_width = 7 })
    .. shape("M6 322L14 312L22 322L14 332Z", "#8fe0f0"))
  at(0, 0, 1, 0, 1, function()
    sleeve({ -172, 286 }, { -262, 430 }, { -130, 470 }, "#5a5f86", { widths = { 98, 84, 62 }, cuff = steel })
    -- Both hands at the letter, so that neither is seen to shake.
    at(-20, 458, 1, -8, 1, function()
      piece(shape("M-92 -66L88 -74L94 50L-86 58Z", cream)
        .. line("M-92 -66L4 6L88 -74", "#b8a080", 3.5)
        .. disc(4, 4, 17, "#c8283e")
        .. line("M-6 4l8 8l12 -16", "#ffb0a0", 3))
    end)
    fist(-110, 470, 70, skin, 0.95, -1)
    fist(74, 486, -64, skin, 0.88)
  end)
  for side = -1, 1, 2 do
    for i = 2, 0, -1 do
      local x, y, w = side * 196 + 4, 250 + i * 30, 66 + i * 5
      piece(
        shape(
          path(
            "M", x - w, y + 26, "Q", x, y - 64, x + w, y + 22, "L", x + w - 4, y + 52, "Q", x, y - 20, x - w + 4,
            y + 56, "Z"
          ),
          plate(side > 0 and 0.4 or 0)
        ),
        { shadow = { 3, 7, 5, 0.5 } }
      )
    end
  end
  piece(pin(-192, 234, 9))
end)

-- From behind, after the caterpillar: it has eaten the shield, then the coat, and hasn't stopped there.
part("back", { instead = "body" }, function()
  local green, coat = "#7ae04a", "#5a5f86"
  neck(skin, 1.15)
  sleeve({ 172, 280 }, { 246, 440 }, { 178, 560 }, coat, { widths = { 98, 82, 60 }, cuff = steel })
  piece(shape("M-76 178C-140 196 -190 212 -206 262C-200 380 -160 450 -156 560L-196 760H214L170 560"
    .. "C176 450 204 360 208 262C190 214 140 196 84 178Z", cloth(coat, 0.2, 0.5)), { shadow = { 6, 9, 9, 0.45 } })
  folds({ { { -110, 600 }, { -140, 760 }, { -90, 760 } }, { { 110, 600 }, { 110, 760 }, { 160, 760 } } }, 0.3,
    "#14142e")
  sleeve({ -172, 286 }, { -262, 440 }, { -196, 580 }, coat, { widths = { 100, 84, 62 }, cuff = steel })

  at(0, -52, 1, 0, 1, function()
    local hole = "M-128 292L-84 246L-46 262L-8 234L34 256L84 238L104 286L140 322L116 366L136 420L92 452"
      .. "L84 510L44 488L14 540L-20 492L-66 512L-78 452L-124 430L-104 376L-142 340Z"
    piece(shape(hole, fade { { 0, mix(skin, "#fff4e0", 0.2) }, { 1, mix(skin, "#a83a3c", 0.35) } },
      { stroke = green, stroke_width = 15, stroke_linejoin = "round" }), { shadow = { 2, 5, 5, 0.5 } })
    add(line("M4 262C10 330 -2 400 4 470M-84 316Q-50 342 -38 392M92 316Q58 342 46 392", mix(skin, "#5a1c34", 0.5), 6,
      { opacity = 0.5 }))
    local d = dice(5)
    piece(many(4, function(i)
      local x, y, r, points = ({ -56, 44, -24, 66 })[i], ({ 322, 304, 420, 398 })[i], ({ 40, 48, 42, 28 })[i], {}
      for k = 1, 11 do
        local a, far = k * math.pi * 2 / 11, d:between(0.6, 1.1) * r
        points[k] = { x + math.cos(a) * far, y + math.sin(a) * far * 0.8 }
      end
      return shape(curve(points, false, 0.8), mix("#d8404c", "#8a1c34", i * 0.15))
    end), { shadow = { 1, 3, 3, 0.4 } })
    piece(many(5, function(i)
      local x, y, run = ({ -124, -66, 14, 84, 116 })[i], ({ 430, 508, 536, 506, 366 })[i], ({ 70, 120, 90, 130, 80 })[i]
      return shape(path("M", x - 11, y - 8, "Q", x - 5, y + run * 0.6, x - 8, y + run, "Q", x, y + run + 16,
        x + 8, y + run, "Q", x + 5, y + run * 0.6, x + 11, y - 8, "Z"), green)
    end), { shadow = { 2, 5, 4, 0.45 }, edgeColour = "#f0ffc0" })
  end)
  for side = -1, 1, 2 do
    for i = 2, 0, -1 do
      local x, y, w = side * 196 + 4, 250 + i * 30, 62 + i * 5
      piece(shape(path("M", x - w, y + 26, "Q", x, y - 64, x + w, y + 22, "L", x + w - 4, y + 52, "Q", x, y - 20,
        x - w + 4, y + 56, "Z"), plate(side > 0 and 0.4 or 0)), { shadow = { 3, 7, 5, 0.5 } })
    end
  end
end)

-- What ghosts throw doesn't wash out.
part("damageGreen", { hidden = true }, function()
  local d = dice(8)
  piece(many(5, function(i)
    local x, y, r, points = ({ -130, 10, 140, -60, 90 })[i], ({
      300, 350, 290, 440, 450,
    })[i], ({ 66, 84, 60, 40, 46 })[i], {}
    for k = 1, 13 do
      local a, far = k * math.pi * 2 / 13, d:between(0.7, 1) * (k % 3 == 0 and 1.5 or 1)
      points[k] = { x + math.cos(a) * r * far, y + math.sin(a) * r * far * 0.9 }
    end
    local run = d:between(1.6, 3) * r
    return shape(curve(points, false, 0.8), mix("#6fe04a", "#1a5a2a", 0.1 * i))
      .. shape(
        path(
          "M", x - 15, y, "Q", x - 8, y + run * 0.6, x - 9, y + run, "Q", x, y + run + 17, x + 9, y + run, "Q", x + 8,
          y + run * 0.6, x + 15, y, "Z"
        ),
        mix("#6fe04a", "#1a5a2a", 0.1 * i)
      )
      .. disc(x - r * 0.3, y - r * 0.3, r * 0.2, "#e8ffb0", { opacity = 0.8 })
  end), { shadow = { 2, 6, 5, 0.45 }, edgeColour = "#f0ffc0" })
end)

heads({ normal = { 4, 0, 1.05, 0.1, 0, 0, 0.3, 0, 0.9 }, sad = "sad",
  nervous = { 15, 4, 1.3, 0.15, 6, 0, -0.35, 0.45, 0.75 }, happy = { 15, 14, 1.1, 0.1, 0, 0, 1.4, 1.25, 1.35 },
  cry = { 17, -10, 0.6, 0.35, 0, 2, 0, 1.9, 0.9 },
  shout = { 3, 12, 1.45, -0.1, 0, 0, 0, 0, 1 },
}, function(mood, name)
  piece(disc(-96, 18, 17, mix(skin, "#7a3048", 0.12), { ry = 28 }))
  tress(lock(
    {
      { -84, 0 }, { -108, -70 }, { -70, -160 }, { 20, -176 }, { 92, -140 }, { 104, -50 }, { 90, 0 }, { 40, -40 },
      { -40, -40 },
    },
    mix(hair, "#000010", 0.35)
  ))
  face(mood, {
    skin = skin,
    outline = "M-98 -52C-106 -8 -102 44 -92 82C-74 116 -34 142 6 146C40 146 70 122 82 90C94 60 98 30 98 0C98 -32 94 -60 86 -76C58 -134 -78 -134 -98 -52Z",
    iris = "#3f8f9a",
    brows = hair,
    brow = 15,
    lip = "#b86a5a",
    lashes = 0.4,
    blush = "#e8604a",
    tears = name == "sad" or name == "cry",
    mouth = name ~= "shout",
  })
  -- The kit's open mouths smile or bare their teeth; he only wants to be heard.
  if name == "shout" then
    add(shape("M2 80Q18 70 35 79Q47 100 39 121Q18 136 -5 121Q-12 100 2 80Z", "#4a1420")
      .. shape("M3 81Q18 72 34 80L35 90Q18 83 1 91Z", "#fff6ea")
      .. shape("M3 124Q18 108 32 124Q18 131 3 124Z", "#b84a58"))
  end
  add(many(9, function(i)
    return disc(-74 + (i * 37) % 60 + (i > 5 and 92 or 0), 40 + (i * 13) % 20, 2.4, "#b8683a", { opacity = 0.7 })
  end))
  if name == "nervous" or name == "shout" then
    for _, p in ipairs { { -78, -84, 1 }, { 78, -40, 0.8 }, { -86, 40, 0.7 } } do
      at(p[1], p[2], p[3], 0, 1, function()
        add(shape(
          "M0 -20q-14 24 -3 32q13 4 15 -9q0 -10 -12 -23Z",
          "#cfeaff",
          { stroke = "#ffffff", stroke_width = 1.5 }
        ))
      end)
    end
  end
  -- Hair that has been told to lie down.
  for _, s in ipairs { { { -92, -110 }, { -104, -40 }, { -94, 40 }, 0.06, 0.02 },
    { { 70, -130 }, { 100, -100 }, { 100, 20 }, -0.08, 0 }, { { -60, -150 }, { -104, -90 }, { -66, -50 }, 0.25, 0.12 },
    { { -20, -160 }, { -76, -120 }, { -24, -58 }, 0.25, 0.18 },
    { { 30, -160 }, { -30, -140 }, { 26, -66 }, 0.25, 0.12 },
    { { 80, -140 }, { 20, -150 }, { 76, -58 }, 0.16, 0.06 } } do tress(strand(s[1], s[2], s[3],
      mix(hair, "#8a98f0", s[5]), { bend = s[4], belly = 0.1 }), { shadow = { 2, 5, 5, 0.45 } })
    end
  tress(lock(
    {
      { -104, -60 }, { -100, -140 }, { -40, -186 }, { 30, -188 }, { 96, -140 }, { 100, -84 }, { 60, -126 }, { 0, -140 },
      { -60, -120 },
    },
    mix(hair, "#8a98f0", 0.1)
  ))
  for _, s in ipairs { { { -20, -180 }, { 10, -176 }, { -60, -236 }, 0.3 },
    { { 0, -182 }, { 34, -176 }, { 20, -246 }, 0.3 }, { { 20, -180 }, { 52, -170 }, { 92, -222 }, 0.2 } } do
    tress(strand(s[1], s[2], s[3], mix(hair, "#8a98f0", 0.16), { bend = s[4] }), { shadow = { 2, 4, 4, 0.4 } })
  end
end)

part("backOfHead", { instead = "normal" }, function()
  piece(disc(-100, 22, 17, mix(skin, "#7a3048", 0.12), { ry = 28 })
    .. disc(104, 22, 15, mix(skin, "#7a3048", 0.3), { ry = 26 }))
  tress(lock(
    {
      { -94, 60 }, { -108, -40 }, { -84, -134 }, { -20, -182 }, { 44, -182 }, { 96, -130 }, { 110, -40 }, { 96, 60 },
      { 54, 112 }, { 4, 126 }, { -46, 112 },
    },
    mix(hair, "#000010", 0.15)
  ))
  for _, i in ipairs { -3, 3, -2, 2, -1, 1, 0 } do
    tress(strand({ i * 22 - 18, -160 + i * i * 5 }, { i * 22 + 26, -160 + i * i * 5 }, { i * 32 + 4, 150 - i * i * 9 },
      mix(hair, "#8a98f0", i % 2 == 0 and 0.12 or 0.03), { bend = i * 0.03, belly = -0.1 }),
      { shadow = { 2, 4, 4, 0.4 } })
  end
  for i = -1, 1 do
    tress(strand({ i * 24 - 8, -170 }, { i * 24 + 24, -170 }, { i * 66 + 10, -232 }, mix(hair, "#8a98f0", 0.16),
      { bend = -0.2 }), { shadow = { 2, 4, 4, 0.4 } })
  end
end)

-- Steel down to the toes, so that nobody sees them curl.
stands(function()
  greave({ 84, 740 }, { 112, 890 }, { 104, 1050 }, plate(0.4))
  boot(104, 1106, "#8a96b2", { turn = 0.85, shaft = 64, wide = 46 })
  greave({ -66, 740 }, { -88, 900 }, { -84, 1064 }, plate())
  boot(-84, 1122, steel, { turn = -0.35, shaft = 64, wide = 46 })
end, { hem = 846 })

-- A soldier can also wait sitting.
sits(function() end, { over = function()
  lap("#4a4f72", steel)
  for side = -1, 1, 2 do
    piece(disc(8 + side * 128, 654, 50, plate(side > 0 and 0.4 or 0), { ry = 44 }) .. disc(8 + side * 128, 654, 15, gold),
      { shadow = { 2, 5, 5, 0.5 } })
  end
  piece(shape("M-112 530Q10 570 140 526C130 580 104 630 92 700L50 680L8 712L-36 682L-80 702C-88 630 -104 580 -112 530Z",
    cloth(orange, 0.3, 0.42)), { shadow = { 3, 8, 6, 0.5 } })
end })
