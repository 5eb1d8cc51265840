-- Oni makes weapons and boasts, so that nobody asks. The mask laughs for him.
require "standing"
figure()

local skin, hair, red, lacquer, gold, cream = "#e3b088", "#1c1826", "#c2242e", "#3a1824", "#e0a840", "#e8dcc0"
local cloth1 = "#2a2438"

local function swords()
  for _, s in ipairs { { -64, 300, 520 }, { -58, 240, 556 } } do
    at(120, s[3], 1, s[1], 1, function()
      piece(shape(path("M-9 -20H9V", -s[2] * 0.5, "H-9Z"), "#1a1420")
        .. many(math.floor(s[2] * 0.5 / 15) - 1, function(i)
          return line(path("M-9", -9 - i * 15, "L0", -17 - i * 15, "L9", -9 - i * 15), cream, 3)
        end)
        .. disc(0, -14, 21, gold, { ry = 7 }) .. shape(path("M-10 -6H10L8", s[2] * 0.9, "H-8Z"), lacquer))
    end)
  end
end

local function armour()
  neck(skin, 1.2)
  sleeve({ 192, 280 }, { 262, 440 }, { 160, 560 }, cloth1, { widths = { 108, 88, 64 } })
  piece(
    shape(
      "M-70 180C-140 196 -200 212 -216 260C-200 360 -170 420 -160 480L-206 760H236L186 480C196 420 220 360 224 264C200 212 140 196 72 180Z",
      fade({ { 0, "#4a4468" }, { 0.5, "#2a2540" }, { 1, "#120f22" } }, 0, 0, 1, 0.2)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  piece(
    shape("M-66 178L24 290L50 262L-20 170Z", cream)
      .. shape("M74 176L-30 296L6 300L96 196Z", "#cbbca6")
      .. line("M74 176L-30 296", red, 6),
    { shadow = { 2, 5, 5, 0.5 } }
  )
  plates { x = 10, y = 286, width = 306, rows = 6, count = 17, height = 34, colour = red, cord = gold }
  piece(
    shape("M-152 262Q10 318 176 262L178 300Q10 352 -154 300Z", lacquer)
      .. trim({ { -150, 270 }, { 10, 320 }, { 176, 270 } }, gold, 5),
    { shadow = { 1, 5, 5, 0.5 } }
  )
  plates {
    x = 10, y = 540, width = 350, rows = 7, count = 15, height = 34, colour = mix(red, "#3a0818", 0.2), cord = gold,
  }
  piece(
    shape("M-168 478Q10 512 190 478L192 540Q10 578 -172 540Z", cream)
      .. line("M-168 500Q10 536 190 500", "#8a7a68", 3, { opacity = 0.6 })
      .. shape("M-40 500l44 -10l40 14l-10 34l-50 6Z", "#f6eeda")
      .. shape("M0 530l-34 120l30 -8l16 20l12 -128Z", cream),
    { shadow = { 2, 7, 6, 0.5 } }
  )
end

local function boards()
  for _, s in ipairs { 1, -1 } do
    at(s * 206 + 8, 238, 1, -s * 13, 1, function()
      plates {
        x = 0,
        y = 0,
        width = s < 0 and 136 or 118,
        rows = 5,
        count = 8,
        height = 36,
        colour = s < 0 and red or mix(red, "#2a0818", 0.35),
        cord = gold,
      }
      piece(shape("M-72 -16Q0 -34 72 -16V10Q0 -8 -72 10Z", lacquer)
        .. trim({ { -70, -10 }, { 0, -26 }, { 70, -10 } }, gold, 4))
    end)
  end
  piece(pin(-214, 236, 10))
end

local function hangingArm()
  limb({ -226, 420 }, { -214, 560 }, cloth1, { widths = { 70, 60 }, folds = 0 })
  limb({ -214, 556 }, { -206, 660 }, lacquer, { widths = { 72, 62 }, folds = 0 })
  add(many(4, function(i) return line(path("M-242", 558 + i * 22, "h70"), gold, 3) end))
  fist(-206, 690, 4, skin, 1.08, -1)
end

part("body", function() armour() swords() hangingArm() boards() end)

part("bodyWithKnife", { instead = "body" }, function()
  armour()
  swords()
  arm({ -236, 400 }, { -330, 470 }, { -352, 350 }, cloth1, { widths = { 76, 68, 58 }, cuff = lacquer })
  at(-352, 310, 1.15, 10, 1, function()
    piece(shape(
      "M-11 -30C-16 -100 -4 -170 20 -216C22 -150 18 -90 12 -30Z",
      fade({ { 0, "#ffffff" }, { 0.6, "#9fb0cc" }, { 1, "#3a4468" } }, 0, 0, 1, 0)
    )
      .. shape("M-20 -32h42v10h-42Z", gold)
      .. shape("M-9 -22h20v62h-20Z", "#1a1420"))
  end)
  fist(-354, 314, 10, skin, 1.06, -1)
  boards()
end)

part("bodyOnFire", { instead = "body" }, function()
  armour()
  swords()
  hangingArm()
  boards()
  local d = dice(11)
  for row, tone in ipairs { "#8a1a1a", "#e0481e", "#ffa83a", "#ffe89a" } do
    piece(many(10 - row, function(i)
      local x = -300 + (i - 0.5) * 620 / (10 - row)
      local w, h, lean = 74 - row * 6, (640 - row * 105) * d:between(0.6, 1), d:between(-34, 34)
      return shape(
        path(
          "M", x - w, 780, "C", x - w * 1.4, 780 - h * 0.4, x - w * 0.1, 780 - h * 0.5, x + lean, 780 - h, "C",
          x + w * 0.3, 780 - h * 0.66, x + w * 1.3, 780 - h * 0.4, x + w, 780, "Z"
        ),
        tone,
        { opacity = 0.94 }
      )
    end), { shadow = { 1, -3, 8, 0.3 }, shadowColour = "#ff6a20", edgeColour = "#ffe0a0" })
  end
  glow(10, 620, 400, "#ff7a2a", 0.5)
end)

local function hurt(level)
  add(shape("M-72 20q34 18 70 2q-6 26 -36 26q-28 0 -34 -28Z", "#6a2a6a", { opacity = 0.45 + level * 0.1 }))
  if level > 1 then
    add(shape("M34 18q22 14 46 0q2 22 -20 26q-22 0 -26 -26Z", "#6a2a6a", { opacity = 0.5 })
      .. line("M-60 -64L-20 -40M-46 -70L-36 -34", "#a02030", 5))
  end
end

heads({ normal = { 0, 6, 0.9, -0.2, 0, 0, 0, 0, 1 }, sad = { 15, -9, 0.62, 0.35, 0, 7, -0.7, 0.3, 1 },
  injured = { 8, -3, 0.55, 0.1, 3, 3, 0, 0.3, 1 }, injuredWorse = { -9, -6, 0.24, 0.1, 0, 4, 0, 0.9, 1 },
  arrogant = { -2, 15, 0.55, 0, 5, -2, 0, 0, 1 } }, function(mood, name)
  local jaw, worse = mood[8] * 16, name == "injuredWorse"
  piece(strand({ -20, -160 }, { 40, -160 }, { -96, -250 }, hair, { bend = -0.5 }))
  piece(strand({ -10, -150 }, { 50, -150 }, { 96, -236 }, hair, { bend = 0.4 }))
  piece(shape("M-30 -146h64v-26h-64Z", red))
  piece(lock({ { -96, 60 }, { -112, -50 }, { -78, -148 }, { 10, -164 }, { 84, -138 }, { 108, -50 }, { 96, 60 } }, hair))
  face(mood, {
    skin = skin, outline = "long", iris = "#7a3a1a", brows = hair, brow = 14, eyes = { 50, 17 }, nose = 1.1,
    lip = false, lashes = 0.7, blush = false, mouth = false, tears = name == "sad",
  })
  if name:find("injured") then hurt(worse and 2 or 1) end
  -- The half mask; its jaw drops with the mood, and in the end it breaks.
  piece(
    shape(
      path("M-88 86C-70 92 -30 84 12 78C44 84 70 92 84 82C80 120 52 160 14", 172 + jaw, "C-30 160 -80 130 -88 86Z"),
      mix(red, "#2a0410", 0.45)
    ),
    { shadow = { 3, 6, 5, 0.5 } }
  )
  piece(shape(path("M-70 98Q10", 120 + jaw * 0.6, "70 96L64", 112 + jaw * 0.3, "Q10", 138 + jaw,
    "-60", 116 + jaw * 0.3, "Z"), "#1a0610")
    .. many(7, function(i)
      local x = -72 + i * 18
      local n = math.abs(x - 6) < 40 and 17 or 26
      return shape(path("M", x, 101 + 4 * math.cos((x - 8) / 50), "l6", n, "l7", -n, "Z"), "#f8eedc")
    end))
  local marks = { "M-80 52q26 24 56 8", "M-84 72q30 18 60 4", "M78 52q-18 22 -36 8", "M82 70q-20 18 -42 4" }
  piece(shape("M-98 30C-70 50 -44 34 -20 22C-4 14 -2 -8 12 -14C26 -8 30 14 44 24C60 36 78 46 94 30C100 60 96 84 84 100C60 88 44 94 12 96C-24 94 -60 100 -88 102C-98 84 -102 54 -98 30Z", fade({ { 0, "#ff6a50" }, { 0.35, red }, { 1, "#4a0a1c" } }, 0, 0, 1, 0.3))
    .. shape("M12 -14L30 46Q22 58 12 56Z", "#3a0414", { opacity = 0.5 })
    .. disc(2, 52, 4, "#2a0410")
    .. disc(24, 52, 4, "#2a0410")
    .. many(4, function(i) return line(marks[i], "#4a0a1c", 4, { opacity = 0.65 }) end), { shadow = { 3, 6, 5, 0.5 } })
  if worse then
    add(line("M-90 40L-56 58L-66 76L-30 96", "#fff4e0", 4)
      .. shape("M-90 36L-60 56L-70 74L-34 98L-58 100L-88 102L-100 60Z", skin)
      .. line("M-90 38L-60 57L-69 75L-34 98", "#1a0610", 5))
  end
  for _, s in ipairs { { -1, -64 }, { 1, 74 } } do
    if not (worse and s[1] < 0) then
      piece(strand(
        { s[2] - 12 * s[1], 92 },
        { s[2] + 8 * s[1], 92 },
        { s[2] + s[1] * 4, 44 },
        "#f8eedc",
        { bend = 0.2 * s[1], dark = 0.15 }
      ))
    end
  end
  add(line("M-98 42Q-126 96 -80 170M94 42Q116 96 78 168", gold, 6))
  for _, s in ipairs { -1, 1 } do
    local x = s < 0 and -62 or 66
    local horn = shape(
      path(
        "M", x, -122, "C", x + s * 40, -170, x + s * 70, -226, x + s * 44, -262, "C", x + s * 104, -236, x + s * 88,
        -180, x + s * 34, -110, "Z"
      ),
      fade({ { 0, gold }, { 0.6, "#f8e2a0" }, { 1, "#9a6a20" } })
    )
    if worse and s > 0 then
      inside(path("M0 -196L80 -176L110 -200L200 -170V0H0Z"), function() piece(horn) end)
    else
      piece(horn)
    end
  end
  piece(
    shape(
      "M-104 -66Q-100 -138 0 -142Q100 -138 104 -66Q60 -96 8 -84Q-50 -96 -104 -66Z",
      fade({ { 0, "#6a3a4a" }, { 0.5, lacquer }, { 1, "#12060e" } }, 0, 0, 1, 0.3)
    )
      .. trim({ { -100, -74 }, { -50, -100 }, { 8, -90 }, { 60, -100 }, { 100, -74 } }, gold, 6)
      .. disc(8, -116, 15, gold)
      .. disc(8, -116, 8, red),
    { shadow = { 2, 7, 6, 0.5 } }
  )
end)

-- Blood is red paper: it comes layer by layer.
local function splashes(seed, count, box, size)
  local d = dice(seed)
  piece(many(count, function()
    local x, y, r, points = d:between(box[1], box[3]), d:between(box[2], box[4]), d:between(size * 0.5, size), {}
    for i = 1, 11 do
      local a, far = i * math.pi * 2 / 11, d:between(0.55, 1.1) * (i % 3 == 0 and 1.35 or 1)
      points[i] = { x + math.cos(a) * r * far * 1.2, y + math.sin(a) * r * far }
    end
    local tone, run = mix("#d8202c", "#5a0414", d:between(0, 0.25)), d:between(1.4, 3.4) * r
    return shape(curve(points, false, 0.7), tone)
      .. shape(
        path(
          "M", x - r * 0.3, y, "Q", x - r * 0.1, y + run * 0.5, x - r * 0.14, y + run, "Q", x, y + run + r * 0.3,
          x + r * 0.12, y + run, "Q", x + r * 0.08, y + run * 0.5, x + r * 0.3, y, "Z"
        ),
        tone
      )
      .. many(4, function()
        return disc(x + d:between(-2.6, 2.6) * r, y + d:between(-1.8, 1.8) * r, d:between(0.06, 0.2) * r, tone)
      end)
  end), { shadow = { 1, 3, 2, 0.4 }, edgeColour = "#ff9a90", edgeShare = 0.4 })
end
part("blood1", { hidden = true }, function() splashes(3, 3, { -70, -60, 70, -20 }, 17) end)
part("blood2", { hidden = true }, function() splashes(5, 4, { -120, 220, 140, 400 }, 38) end)
part("blood3", { hidden = true }, function() splashes(9, 7, { -220, 250, 230, 560 }, 52) end)

-- White socks on wood, under trousers that hide how he stands.
local function hakama()
  piece(shape("M-190 700H214L236 1050Q140 1080 34 1056L16 930L-4 1066Q-120 1086 -222 1056Z",
    fade({ { 0, "#6a5a96" }, { 0.5, "#463a6e" }, { 1, "#1c1634" } }, 0, 0, 1, 0.2)), { shadow = { 4, 8, 7, 0.5 } })
  folds({ { { -150, 780 }, { -190, 1060 }, { -150, 1068 } }, { { -90, 780 }, { -104, 1070 }, { -64, 1070 } },
    { { 16, 780 }, { 4, 1060 }, { 34, 1052 } }, { { 90, 780 }, { 90, 1066 }, { 130, 1064 } },
    { { 160, 780 }, { 172, 1062 }, { 208, 1056 } } }, 0.36)
end
local function below()
  boot(108, 1100, "#d8d4cc", { turn = 0.8, shaft = 50, sole = "#7a4a30" })
  boot(-92, 1116, "#f4f0e6", { turn = -0.4, shaft = 50, sole = "#8a5638" })
  hakama()
end
stands(below, { shadow = 240 })
lies(below, { parts = "body injured", heads = { Worse = "injuredWorse blood1 blood2" } })
