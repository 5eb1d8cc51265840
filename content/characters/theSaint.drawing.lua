-- The Saint: warm, unhurried, never lies. From behind he has more to say.
require "standing"
figure()

local skin, robe, gold, white = "#dcb393", "#4a3f86", "#e8b84a", "#eef0f4"
local hairs = { edgeShare = 0.8, shadow = { 2, 7, 6, 0.38 }, rim = { "#8fa8ff", 0.45, 1.2 }, shadowColour = "#2a1a40" }
local function light(colour, dark)
  return fade(
    { { 0, mix(colour, "#c8c0ff", 0.28) }, { 0.5, colour }, { 1, mix(colour, "#08061e", dark or 0.55) } },
    0,
    0,
    1,
    0.2
  )
end

-- In a box { left, top, right, bottom }.
local function stars(seed, box)
  local d = dice(seed)
  add(many(26, function()
    local x, y, r, points = d:between(box[1], box[3]), d:between(box[2], box[4]), d:between(2, 7), {}
    for i = 0, 7 do
      points[i + 1] = {
        x + math.cos(i * math.pi / 4) * r * (i % 2 == 0 and 1 or 0.35),
        y + math.sin(i * math.pi / 4) * r * (i % 2 == 0 and 1 or 0.35),
      }
    end
    return shape(straight(points), gold, { opacity = 0.75 })
  end))
end

local function staff()
  at(-214, 470, 1, -3, 1, function()
    glow(0, -470, 170, "#ffb54a", 0.55)
    piece(shape(
      whole("M-10 300C-4 100 -14 -100 -6 -400H8C4 -100 12 100 10 300Z",
        "M-10 640C-4 300 -14 -100 -6 -400H8C4 -100 12 300 10 640Z"),
      fade({ { 0, "#a87a4a" }, { 1, "#4a2a1a" } }, 0, 0, 1, 0)
    )
      .. line("M0 -396C-60 -420 -64 -520 0 -548C54 -552 66 -500 44 -476", "#7a5230", 15))
    piece(shape("M-24 -500h48l8 66h-64Z", "#ffd37a")
      .. shape("M-30 -500L0 -522L30 -500ZM-34 -434h68v10h-68ZM-3 -500h6v66h-6Z", "#3a2430"))
    glow(0, -464, 90, "#fff0b0", 0.8)
  end)
end

local function front(mood, lips, tears)
  neck(skin, 1.1)
  sleeve({ 164, 276 }, { 226, 420 }, { 214, 600 }, mix(robe, "#0a0830", 0.35), { widths = { 110, 120, 130 } })
  piece(
    shape(
      "M-66 168C-130 190 -190 206 -208 262C-216 420 -236 600 -262 760"
        .. whole("H282", "C-276 900 -300 1010 -318 1090C-240 1126 -150 1104 -60 1124C40 1140 150 1106 234 1122"
          .. "C280 1120 310 1104 336 1082C318 980 296 860 282 760")
        .. "C254 600 232 420 216 266C196 206 130 190 72 168Z",
      light(robe)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds(
    {
      { { -130, 320 }, { -110, 760 }, { -180, 760 } },
      { { -60, 480 }, { -40, 760 }, { -90, 760 } },
      { { 150, 320 }, { 140, 760 }, { 210, 760 } },
      { { 80, 470 }, { 70, 760 }, { 120, 760 } },
    },
    0.3,
    "#08061e"
  )
  stars(4, { -190, 300, 220, 750 })
  for _, s in ipairs { 1, -1 } do
    piece(
      shape(
        path(
          "M", s * 60, 150, "C", s * 130, 176, s * 190, 210, s * 214, 268,
          "C", s * 190, 340, s * 150, 470, s * 142 + 8, 760, "H", s * 66 + 8,
          "C", s * 74, 520, s * 70, 330, s * 40, 170, "Z"
        ),
        fade({ { 0, s < 0 and "#f2e6cc" or "#c9b8a8" }, { 1, "#a89aa8" } }, 0, 0, 1, 0.4)
      )
        .. many(4, function(i)
          return line(
            path("M", s * 78 + 6, ({ 690, 664, 714, 640 })[i], "h", s * 62),
            ({ "#c2343e", gold, gold, "#2f6570" })[i],
            ({ 16, 6, 6, 10 })[i],
            { stroke_linecap = "butt" }
          )
        end),
      { shadow = { 4, 8, 7, 0.45 } }
    )
  end
  staff()
  fist(-212, 486, 6, skin, 1, -1)
  piece(shape("M-150 226C-206 226 -238 262 -246 330C-262 400 -290 446 -296 486L-216 452L-158 476C-150 560 -120 600 -74 640C-92 520 -96 380 -118 300Z", fade({ { 0, mix(robe, "#c8c0ff", 0.3) }, { 0.55, robe }, { 1, mix(robe, "#08061e", 0.45) } }, 0, 0, 1, 0.5))
    .. shape("M-216 452L-196 330L-158 476ZM-150 300L-110 560L-130 400Z", "#08061e", { opacity = 0.3 })
    .. trim({ { -292, 482 }, { -216, 456 }, { -160, 478 }, { -138, 560 }, { -80, 630 } }, gold, 9),
    { shadow = { 4, 9, 7, 0.5 } })
  piece(pin(-178, 258, 9))
  piece(disc(-92, 18, 17, mix(skin, "#7a3048", 0.12), { ry = 30 }))
  face(mood, {
    skin = skin, outline = "old", iris = "#5a7a8a", brows = "#f4f4f6", brow = 21, eyes = { 46, 17 }, nose = 1.1,
    lip = false, lashes = 0.45, blush = "#d87a6a", age = 1, mouth = false, tears = tears,
  })
  beard(white, { left = -92, right = 92, top = 36, dip = 50, length = 330, count = 8, seed = 5 }, hairs)
  add(mouth(14, 104, 46, lips, skin))
  for _, s in ipairs { -1, 1 } do
    piece(
      strand({ 14, 66 }, { 14, 92 }, { 14 + s * 104, 180 }, "#ffffff", { bend = -0.3 * s, dark = 0.22, belly = 0.05 }),
      hairs
    )
  end
  piece(shape("M-58 -96C-110 -60 -112 40 -92 120C-150 110 -152 -60 -128 -128C-100 -204 -30 -232 16 -230C80 -226 124 -180 130 -110C138 -40 128 80 96 122C108 40 104 -50 66 -98C30 -136 -24 -132 -58 -96Z", light(robe, 0.5))
    .. trim({ { -88, 112 }, { -106, 20 }, { -58, -98 }, { 4, -126 }, { 66, -100 }, { 100, 10 }, { 92, 112 } },
      gold, 7), { shadow = { 3, 8, 7, 0.5 } })
end

part("normal", function() front({ 4, 2, 0.85, 0.1, 0, 0, 0.8, 0, 1 }, { 0, 0, 1, 0, 0, 0, 0.8, 0.3, 1 }) end)

-- For the one time when he looks into a heart and finds nobody there.
part("surprised", { instead = "normal" }, function()
  front({ 22, 8, 1.5, 0.25, 0, 0, -0.2, 0, 1 }, { 0, 0, 1, 0, 0, 0, 0, 1.7, 0.75 }, true)
end)

-- From behind: the hood thrown back, the robe let down. Each face was a saint.
local function saint(x, y, r, turn, ink, mood)
  at(x, y, r / 40, turn, 1, function()
    add(shape("M-30 -20C-34 10 -22 40 0 48C22 40 34 10 30 -20C16 -46 -16 -46 -30 -20Z", "none",
      { stroke = ink, stroke_width = 5 })
      .. line("M-18 -6q8 " .. mood .. " 14 0M6 -6q8 " .. mood .. " 14 0M0 -2l-4 16h8M-12 28q12 " .. -mood .. " 24 0",
        ink, 4.5)
      .. disc(0, -2, 62, "none", { stroke = ink, stroke_width = 3, stroke_dasharray = "3 9" }))
  end)
end
local function tattoo(ink)
  saint(10, 366, 50, 0, ink, 9)
  saint(-84, 330, 31, -12, ink, -8)
  saint(106, 326, 32, 10, ink, 7)
  saint(-92, 452, 33, 8, ink, 8)
  saint(112, 452, 32, -8, ink, -7)
  saint(10, 520, 36, 2, ink, -9)
  add(line(
    "M10 206V296M-36 232C-90 240 -130 270 -136 320M56 232C110 240 150 270 156 320M-130 500C-100 580 -50 600 10 604C70 600 120 580 150 500",
    ink,
    4.5
  ))
end

local function head()
  piece(disc(-96, 10, 17, mix(skin, "#7a3048", 0.12), { ry = 30 })
    .. disc(100, 10, 15, mix(skin, "#7a3048", 0.4), { ry = 28 }))
  piece(
    lock(
      {
        { -92, 60 }, { -106, -20 }, { -94, -90 }, { -50, -146 }, { 6, -164 }, { 62, -146 }, { 98, -88 }, { 108, -20 },
        { 94, 60 }, { 40, 110 }, { -40, 110 },
      },
      white
    ),
    hairs
  )
  for i = -4, 4 do
    piece(
      strand(
        { i * 13 - 12, -138 + i * i * 2 },
        { i * 13 + 16, -138 + i * i * 2 },
        { i * 22 + 4, 196 - i * i * 6 },
        mix(white, i % 2 == 0 and "#ffffff" or "#8a86a8", 0.2),
        { bend = i * 0.02, belly = -0.07, light = 0.2, dark = 0.24 }
      ),
      hairs
    )
  end
end

local function bare(shoulders)
  piece(
    shape(
      shoulders,
      fade({ { 0, mix(skin, "#fff4e0", 0.3) }, { 0.5, skin }, { 1, mix(skin, "#5a1c34", 0.5) } }, 0, 0, 1, 0.3)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  add(line("M8 200C14 330 2 450 8 620", mix(skin, "#5a1c34", 0.5), 7, { opacity = 0.5 })
    .. line(
      "M-120 290C-90 330 -80 390 -90 430M136 290C106 330 96 390 106 430",
      mix(skin, "#5a1c34", 0.45),
      6,
      { opacity = 0.4 }
    ))
  tattoo("#2a2a5c")
  piece(
    shape("M-236 600C-150 560 -80 640 8 640C100 640 170 560 256 596L290 760H-270Z", light(robe))
      .. trim(
        { { -236, 604 }, { -150, 584 }, { -60, 636 }, { 8, 644 }, { 90, 634 }, { 170, 580 }, { 256, 600 } },
        gold,
        8
      ),
    { shadow = { 3, 8, 7, 0.5 } }
  )
  folds(
    {
      { { -160, 620 }, { -200, 760 }, { -130, 760 } },
      { { 20, 660 }, { 0, 760 }, { 60, 760 } },
      { { 190, 620 }, { 190, 760 }, { 250, 760 } },
    },
    0.35,
    "#08061e"
  )
end

part("back", { instead = "normal" }, function()
  neck(skin, 1.2)
  sleeve({ 186, 280 }, { 262, 430 }, { 216, 620 }, mix(skin, "#5a1c34", 0.2), { widths = { 100, 78, 58 } })
  bare("M-70 170C-130 190 -206 200 -228 262C-220 400 -190 520 -200 660H216C210 520 240 400 246 262C224 200 150 190 84 170Z")
  sleeve({ -170, 284 }, { -256, 440 }, { -206, 620 }, skin, { widths = { 102, 80, 58 } })
  head()
end)

part("tattooBack", { hidden = true, light = true }, function() tattoo("#ff5a4a") end)
part("tattooGlow", { hidden = true, light = true }, function()
  glow(10, 410, 300, "#ff6a4a", 0.55)
  tattoo("#ffd0a0")
end)

-- One soul for all: he holds somebody until there is nobody to hold.
part("squeeze", { instead = "normal" }, function()
  neck(skin, 1.2)
  for _, s in ipairs { -1, 1 } do
    sleeve({ s * 120 + 10, 240 }, { s * 226 + 10, 130 }, { s * 262 + 10, 300 }, "#8a94a8", { widths = { 60, 54, 40 } })
    hand(s * 264 + 10, 306, s * -8, "#c8b8b0", 0.9, s, 0.8)
  end
  for _, s in ipairs { -1, 1 } do
    sleeve(
      { s * 180 + 8, 280 }, { s * 300 + 8, 400 }, { s * 120 + 8, 500 }, mix(skin, "#5a1c34", s > 0 and 0.22 or 0),
      { widths = { 112, 96, 80 } }
    )
  end
  bare("M-70 170C-130 190 -226 196 -250 262C-232 400 -190 520 -200 660H216C210 520 252 400 268 262C244 196 150 190 84 170Z")
  head()
end)

-- The robe reaches the ground, and some sky with it.
local function sky()
  folds({ { { -180, 760 }, { -110, 760 }, { -104, 1112 }, { -232, 1106 } },
    { { -90, 760 }, { -40, 760 }, { -22, 1124 }, { -86, 1118 } },
    { { 70, 760 }, { 120, 760 }, { 156, 1116 }, { 62, 1120 } },
    { { 140, 760 }, { 210, 760 }, { 272, 1116 }, { 176, 1116 } } }, 0.3, "#08061e")
  stars(9, { -230, 770, 250, 1076 })
  add(trim({ { -314, 1076 }, { -200, 1100 }, { -60, 1106 }, { 100, 1106 }, { 230, 1104 }, { 330, 1066 } }, gold, 11))
end
stands(function() toes "#6a4a3a" end, { shadow = 300, over = sky })
