-- Guganza jumps. Standing still was tried once.
require "standing"
require "regions/castle/keepsakes"
figure()

local skin, scarf, shirt, hair, leather, gold = "#a8683e", "#3fc8d8", "#f0a830", "#2a1a24", "#6a4030", "#f0d070"
local tress = sheets {
  edge = 1.5, edgeShare = 0.5, rim = { "#ffc890", 0.35, 1.2 }, shadow = { 3, 6, 6, 0.42 }, rough = 1.6,
  shadowColour = "#1a0a14",
}

-- `fall`: how far his wings hang down, in degrees.
local function torso(fall)
  -- A pair of wings made of kite paper, on trial.
  for _, s in ipairs { -1, 1 } do
    piece(many(4, function(i)
      local a, b = math.rad(-64 + i * 22 + fall), math.rad(-44 + i * 22 + fall)
      return shape(
        straight {
          { s * 90 + 6, 260 },
          { s * (100 + 270 * math.cos(a)) + 6, 260 + 270 * math.sin(a) },
          { s * (100 + 250 * math.cos(b)) + 6, 260 + 250 * math.sin(b) },
        },
        mix(i % 2 == 0 and "#f4e8cf" or scarf, s > 0 and "#1a1040" or "#ffffff", s > 0 and 0.26 or 0.06)
      )
    end), { shadow = { 4, 8, 7, 0.42 } })
  end
  neck(skin, 0.85)
  piece(
    shape(
      "M-58 176C-100 190 -140 212 -150 258C-146 380 -120 500 -130 760H154C140 500 164 380 162 258C148 212 108 190 64 176Z",
      cloth(shirt, 0.28, 0.45)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds({ { { -90, 330 }, { -60, 500 }, { -92, 500 } }, { { 110, 330 }, { 84, 500 }, { 116, 500 } } }, 0.24, "#6a2a14")
  piece(
    shape("M-142 230L-116 212L132 480L126 510ZM140 214L164 236L-114 512L-120 482Z", leather),
    { shadow = { 2, 5, 4, 0.5 } }
  )
  piece(disc(8, 364, 25, gold) .. shape("M8 348L20 374H-4Z", leather), { shadow = { 2, 4, 3, 0.5 } })
  piece(shape("M-130 486Q10 516 146 482L150 524Q10 560 -134 528Z", leather), { shadow = { 2, 6, 5, 0.5 } })
end
local function neckerchief()
  piece(
    strand({ 60, 200 }, { 96, 170 }, { 300, 110 }, scarf, { bend = 0.2, belly = 0.12 })
      .. strand({ 66, 220 }, { 90, 190 }, { 270, 210 }, mix(scarf, "#0a3a50", 0.3), { bend = -0.16, belly = 0.1 }),
    { shadow = { 3, 6, 5, 0.45 } }
  )
  piece(
    shape(
      "M-88 150C-104 176 -96 214 -70 226Q10 266 92 222C112 206 112 170 94 148Q6 206 -88 150Z",
      cloth(scarf, 0.35, 0.45)
    ),
    { shadow = { 2, 7, 6, 0.5 } }
  )
  folds({ { { -60, 190 }, { 0, 230 }, { -24, 236 } }, { { 70, 186 }, { 30, 232 }, { 50, 226 } } }, 0.2, "#0a3a50")
end

-- pos1: ready to go. pos2: already gone. pos3: landed, somehow. sitting: with his hands on his knees, so that they stay.
part("pos1", function()
  sleeve({ 130, 280 }, { 236, 420 }, { 112, 500 }, skin, { widths = { 74, 62, 46 } })
  torso(0)
  sleeve({ -128, 284 }, { -232, 430 }, { -104, 500 }, skin, { widths = { 76, 64, 48 } })
  neckerchief()
  fist(-92, 502, 70, skin, 0.92, -1)
  fist(104, 504, -66, mix(skin, "#3a1a24", 0.2), 0.88)
end)
part("pos2", { instead = "pos1" }, function()
  arm({ 134, 276 }, { 256, 226 }, { 300, 90 }, mix(skin, "#3a1a24", 0.14), { widths = { 74, 62, 46 } })
  torso(0)
  arm({ -130, 278 }, { -252, 232 }, { -290, 92 }, skin, { widths = { 76, 64, 48 } })
  neckerchief()
  hand(-292, 66, 176, skin, 1, 1, 0.9)
  hand(302, 64, 184, mix(skin, "#3a1a24", 0.14), 0.95, -1, 0.9)
end)
part("pos3", { instead = "pos1" }, function()
  arm({ 134, 286 }, { 246, 400 }, { 150, 300 }, mix(skin, "#3a1a24", 0.14), { widths = { 74, 62, 46 } })
  torso(0)
  sleeve({ -128, 284 }, { -240, 420 }, { -220, 540 }, skin, { widths = { 76, 64, 48 } })
  neckerchief()
  hand(128, 280, 150, mix(skin, "#3a1a24", 0.1), 0.95, -1, 0.5)
  fist(-218, 550, 4, skin, 0.92, -1)
  add(line("M-210 330l-26 -10M-216 360l-30 4M-206 390l-24 14", "#ffffff", 5, { opacity = 0.6 }))
end)
part("sitting", { instead = "pos1" }, function()
  sleeve({ 128, 284 }, { 178, 440 }, { 104, 600 }, mix(skin, "#3a1a24", 0.14), { widths = { 72, 62, 46 } })
  torso(46)
  sleeve({ -124, 286 }, { -176, 446 }, { -92, 610 }, skin, { widths = { 76, 64, 48 } })
  neckerchief()
  fist(-88, 612, 20, skin, 0.92, -1)
  fist(100, 604, -20, mix(skin, "#3a1a24", 0.2), 0.88)
end)

heads({ normal = { 3, 9, 1.05, 0, 2, 0, 0.9, 0.35, 1 }, confused = { -6, 14, 0.95, 0, 6, -3, -0.3, 0, 0.75 },
  fear = "fear", happy = { 7, 9, 0.7, 0, 0, 0, 1.3, 1, 1.2 }, shocked = "shock",
  quiet = { 14, -6, 0.48, 0.25, 6, 11, -0.6, 0, 0.65 } }, function(mood)
  piece(disc(-92, 20, 18, mix(skin, "#5a1a24", 0.12), { ry = 28 }))
  tress(lock(
    {
      { -84, 10 }, { -108, -50 }, { -80, -130 }, { 8, -150 }, { 92, -126 }, { 110, -40 }, { 92, 20 }, { 40, -20 },
      { -40, -20 },
    },
    hair
  ))
  face(mood, {
    skin = skin, outline = "young", iris = "#3a8a6a", brows = hair, brow = 13, eyes = { 56, 23 }, lip = "#8a3a34",
    lashes = 0.5, blush = "#d8583a",
  })
  add(many(3, function(i) return line(path("M", -92 + i * 13, 40 + i * 4, "l6 18"), "#f4e8cf", 5) end)
    .. many(3, function(i) return line(path("M", 50 + i * 11, 46 - i * 2, "l4 16"), "#f4e8cf", 4.4) end))
  -- Curls: they are still in the air from the last jump.
  for i, c in ipairs { { -96, -96, 38 }, { -108, -40, 30 }, { -62, -146, 44 }, { -10, -168, 48 }, { 46, -160, 44 },
    { 92, -112, 38 }, { 106, -56, 28 }, { -20, -112, 34 }, { 34, -112, 32 }, { -64, -98, 32 }, { 74, -92, 28 } } do
    tress(
      disc(
        c[1],
        c[2],
        c[3],
        fade({ { 0, mix(hair, "#c88a70", i % 2 == 0 and 0.4 or 0.26) }, { 1, hair } }, 0, 0, 1, 1),
        { ry = c[3] * 0.92 }
      ),
      { shadow = { 2, 5, 4, 0.4 } }
    )
    add(line(
      path("M", c[1] - c[3] * 0.4, c[2] + c[3] * 0.2, "q", c[3] * 0.1, -c[3] * 0.7, c[3] * 0.7, -c[3] * 0.4),
      mix(hair, "#f0b090", 0.5),
      3.4,
      { opacity = 0.6 }
    ))
  end
  -- Flying goggles without a thing to fly.
  piece(
    shape("M-104 -90Q4 -132 106 -92V-70Q4 -108 -104 -66Z", leather)
      .. disc(-34, -106, 33, gold)
      .. disc(48, -106, 28, gold)
      .. disc(-34, -106, 23, scarf)
      .. disc(48, -106, 19, mix(scarf, "#0a3a50", 0.4))
      .. shape("M-46 -100l16 -18l8 6l-16 18ZM38 -102l14 -14l6 5l-12 14Z", "#ffffff", { opacity = 0.7 }),
    { shadow = { 2, 5, 4, 0.5 } }
  )
end)

part("mouseMask", { hidden = true }, function() mouseMask(piece) end)

part("bloodOnStand1", { hidden = true }, function()
  piece(
    shape(
      "M-100 300C-30 270 40 330 110 290C120 340 80 350 76 400C70 470 44 470 42 400C26 370 -10 380 -16 440C-24 500 -50 490 -50 430C-60 380 -96 370 -100 300Z",
      "#d8202c"
    )
      .. disc(110, 420, 10, "#c81a28")
      .. disc(-90, 460, 8, "#c81a28"),
    { edgeColour = "#ff9a90", shadow = { 1, 4, 3, 0.4 } }
  )
end)
part("scratch", { hidden = true }, function()
  piece(
    many(4, function(i)
      return shape(
        path(
          "M", -130 + i * 46, 230, "Q", -60 + i * 46, 360, 10 + i * 46, 470, "Q", -80 + i * 46, 370, -130 + i * 46, 230,
          "Z"
        ),
        "#fffaf0"
      )
    end),
    { shadow = { 1, 2, 3, 0.6 }, shadowColour = "#7a0a1c" }
  )
end)
part("attackByLion", { hidden = true }, function()
  torso(0)
  neckerchief()
  -- A clean cut, white as all paper is inside.
  piece(shape("M-62 92L66 68L76 150Q6 190 -68 160Z", "#fffaf0")
    .. shape("M-48 104L54 84L60 126Q6 150 -52 132Z", "#d8202c"))
  for i, c in ipairs { { -90, 40, 12 }, { 110, 20, -30 }, { 40, -40, 50 }, { -40, -70, 80 }, { 130, 90, 20 } } do
    at(c[1], c[2], 1, c[3], 1, function()
      piece(shape("M-17 -9L15 -14L19 11L-11 15Z", i % 2 == 0 and "#d8202c" or "#fffaf0"), { shadow = { 2, 5, 4, 0.4 } })
    end)
  end
end)

-- Trousers that end where they might catch on something, and no shadow: he has never stood still for long enough to
-- meet it. That happens on the last day (regions/future/AirshipStation).
local function shorts()
  piece(shape("M-134 640Q10 670 158 636C168 720 180 790 176 862Q110 880 42 866L16 780L-8 866Q-80 880 -152 858"
    .. "C-152 780 -146 700 -134 640Z", cloth("#5a7488", 0.22, 0.45)), { shadow = { 4, 8, 7, 0.5 } })
  folds({ { { 14, 690 }, { -22, 856 }, { 2, 850 } }, { { 120, 690 }, { 112, 862 }, { 152, 858 } } }, 0.26)
  piece(shape("M-138 630Q10 662 162 626L166 666Q10 704 -142 670Z", leather), { shadow = { 2, 6, 5, 0.5 } })
end
stands(function()
  bootedLegs(skin, "#8a5638", { widths = { 92, 78, 56 }, shaft = 56, wide = 42, cuff = scarf })
end, { shadow = false, over = shorts })
