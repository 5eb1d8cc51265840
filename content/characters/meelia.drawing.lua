-- Meelia: quiet, quick, and the fire in her hands is not a figure of speech.
require "standing"
figure()

local hair, skin, coat, red, leather, gold = "#2c2a5a", "#f3c39c", "#2f6570", "#c8283e", "#7a4a30", "#e8b04a"
local blue = "#8a98f0"
local tress = sheets {
  edge = 1.6, edgeShare = 0.45, rim = { "#8fa8ff", 0.35, 1.2 }, shadow = { 4, 7, 7, 0.42 }, rough = 1.6,
  shadowColour = "#1a0a24",
}

part("hair", function()  -- the pony tail hangs behind the shoulder
  for _, s in ipairs { { { -70, -150 }, { -80, -90 }, { -262, 250 }, 0.30, 0 },
    { { -76, -148 }, { -80, -84 }, { -214, 330 }, 0.34, 0.08 },
    { { -70, -140 }, { -70, -70 }, { -150, 276 }, 0.3, 0.16 },
    { { -60, -130 }, { -60, -70 }, { -112, 170 }, 0.22, 0.05 } } do
    tress(strand(s[1], s[2], s[3], mix(hair, "#7a88e8", s[5]), { bend = s[4], belly = 0.13 }))
  end
end)

local function hilt(length, grip)
  return shape(path("M-9 40V", -length, "H9V40Z"), "#3a2030") .. many(8, function(i)
    local y = -length - 10 + i * 16
    return line(path("M-9", y, "L9", y + 12, "M9", y, "L-9", y + 12), "#e8d0a0", 3, { stroke_linecap = "butt" })
  end) .. shape("M-34 28Q0 14 34 28L30 44Q0 34 -30 44Z", gold) .. disc(0, -length - 8, 13, gold)
end

local function belt()
  piece(
    shape("M-124 452Q10 494 150 452L154 496Q10 540 -130 496Z", mix(leather, "#2a1020", 0.2))
      .. line("M-16 472h52v46h-52Z", gold, 9, { stroke_linejoin = "miter" }),
    { shadow = { 2, 7, 5, 0.5 } }
  )
end

-- All that both bodies share: the sword on the back, the coat, the strap.
local function clothes()
  at(118, 120, 1, 28, 1, function() piece(hilt(120)) end)
  neck(skin, 0.9)
  sleeve({ 142, 262 }, { 212, 410 }, { 132, 506 }, mix(coat, "#0a1030", 0.22), { widths = { 92, 76, 54 }, cuff = red })
  piece(shape("M-60 176C-104 194 -150 204 -172 240C-176 330 -136 400 -118 470C-140 560 -176 650 -188 740"
    .. whole("H212", hem(-214, 240, 884, { split = -6 }) .. "L212 740")
    .. "C200 640 168 560 144 470C160 400 180 330 180 246C154 206 112 194 66 176Z", cloth(coat)),
    { shadow = { 6, 9, 9, 0.45 } })
  folds { { { -112, 300 }, { -50, 470 }, { -88, 470 } }, { { 136, 300 }, { 74, 470 }, { 104, 480 } },
    { { -130, 500 }, { -176, 740 }, { -112, 740 } },
    { { -40, 500 }, { -66, 740 }, { -14, 740 } }, { { 90, 500 }, { 120, 740 }, { 166, 740 } },
    { { -10, 330 }, { 10, 460 }, { -22, 470 } } }
  piece(
    shape("M-44 176L14 372L62 176Q10 214 -44 176Z", "#f3ead8")
      .. shape("M2 214L14 372L24 214Z", "#b8a8a0", { opacity = 0.5 }),
    { shadow = { 1, 2, 2, 0.4 } }
  )
  piece(shape("M-58 150C-104 168 -96 214 -82 250L10 400L-14 292C-38 250 -52 210 -46 176Z", red)
    .. shape("M66 146C112 166 104 214 88 250L16 400L34 292C56 250 66 210 60 172Z", mix(red, "#3a0824", 0.35)),
    { shadow = { 5, 7, 6, 0.5 } })
  piece(
    trim({ { -84, 252 }, { -40, 330 }, { 8, 404 } }, gold, 7)
      .. trim({ { 90, 252 }, { 56, 330 }, { 16, 404 } }, "#b8843a", 6),
    { shadow = { 1, 2, 2, 0.4 } }
  )
  add(trim({ { 12, 404 }, { 8, 560 }, whole({ 0, 740 }, { -6, 866 }) }, gold, 6))
  piece(
    shape("M-142 232L-116 216L150 438L142 468Z", leather)
      .. line("M-130 232L144 456", "#e8c08a", 2, { stroke_dasharray = "9 7" }),
    { shadow = { 3, 6, 5, 0.5 } }
  )
  belt()
  piece(disc(26, 362, 19, gold) .. disc(26, 362, 11, red) .. disc(22, 357, 4, "#ffb0a8"))
  fist(122, 516, -62, skin, 0.88)
end

local function shoulder()
  for _, p in ipairs { { 58, 326 }, { 70, 294 }, { 76, 260 } } do
    local w, y = p[1], p[2]
    piece(shape(path("M", -190 - w, y + 18, "Q-196", y - 52, -190 + w * 0.95, y - 6,
      "L", -190 + w * 0.9, y + 30, "Q-190", y - 8, -190 - w * 0.92, y + 54, "Z"),
      fade({ { 0, "#f4ead8" }, { 0.45, "#a9b4cc" }, { 1, "#4a5478" } }, 0, 0, 1, 0.4))
      .. trim({ { -190 - w * 0.9, y + 46 }, { -186, y - 2 }, { -190 + w * 0.86, y + 24 } }, gold, 5),
      { shadow = { 4, 9, 6, 0.5 } })
  end
  piece(pin(-184, 262, 9))
end

part("normalBody", function()
  clothes()
  at(26, -8, 1, 0, 1, function()
    limb({ -186, 276 }, { -226, 440 }, coat, { widths = { 88, 68 } })
    limb({ -226, 442 }, { -178, 590 }, leather, { widths = { 66, 50 }, folds = 0, bow = -4 })
    add(many(4, function(i)
      return line(path("M", -248 + i * 10, 458 + i * 28, "l56 -16"), "#e8c08a", 5, { stroke_linecap = "butt" })
    end))
    at(-160, 612, 1, -24, 1, function()
      piece(hilt(118) .. shape("M-15 20H15L12 190H-12Z", "#7a1a30") .. shape("M-15 40h30v10h-30Z", gold))
    end)
    fist(-164, 606, -18, skin, 0.92, -1)
    shoulder()
  end)
end)

part("castingBody", { instead = "normalBody" }, function()
  clothes()
  at(26, -8, 1, 0, 1, function()
    sleeve({ -186, 286 }, { -300, 380 }, { -330, 232 }, coat, { widths = { 90, 78, 60 }, cuff = leather })
    hand(-336, 210, 172, skin, 1, 1, 0.9)
    shoulder()
  end)
end)

-- Flames one in the other, from a hand at (-312, 150).
local function flames(list)
  for i, flame in ipairs(list) do
    local w, h, colour = table.unpack(flame)
    add(shape(path("M", -312, 150, "C", -312 - w, 150, -312 - w, 150 - h * 0.4, -312 - w * 0.2, 150 - h * 0.7,
      "Q", -312 - w * 0.1, 150 - h * 0.9, -312 + w * 0.1, 150 - h,
      "Q", -312 + w * 0.2, 150 - h * 0.7, -312 + w * 0.6, 150 - h * 0.5,
      "C", -312 + w, 150 - h * 0.2, -312 + w * 0.7, 150, -312, 150, "Z"), colour, { opacity = 0.6 + 0.1 * i }))
  end
end

part("castingFire", { hidden = true, light = true }, function()
  glow(-312, 110, 190, "#ff8a3a", 0.8)
  flames { { 74, 190, "#d83a1e" }, { 54, 150, "#ff8a2a" }, { 32, 100, "#ffd86a" }, { 14, 50, "#fffbe0" } }
end)

part("strongFire", { hidden = true, light = true }, function()
  glow(-312, 40, 330, "#ff7a2a", 0.7)
  flames { { 130, 330, "#a82a1a" }, { 96, 270, "#e8601e" }, { 60, 200, "#ffb040" } }
end)

-- Once her light has been eaten: nothing in it moves, and there is nothing that it would move for.
local blank = { 0, -3, 0.8, 0.1, 0, 0, 0, 0, 0.8 }
heads({ normal = "calm", cry = "sad", sad = "worry", worrySmile = "worrySmile", angry = "angry",
  depression = "gloom", empty = blank }, function(mood, name)
  tress(lock(
    {
      { -84, 40 }, { -106, -50 }, { -70, -150 }, { 20, -168 }, { 86, -130 }, { 102, -50 }, { 92, 40 }, { 60, 110 },
      { -60, 120 },
    },
    mix(hair, "#000010", 0.35)
  ))
  local look = { skin = skin, outline = "young", iris = "#2f9aa0", brows = hair, tears = name == "cry" }
  if name == "empty" then
    look.skin = mix(skin, "#c4ccdc", 0.5)
    look.lip = "#b08088"
    look.iris = "#8c929a"
    look.blush = false
  end
  face(mood, look)
  for _, s in ipairs { { { -58, -122 }, { -100, -60 }, { -88, 168 }, 0.12, 0.04 },
    { { 86, -100 }, { 60, -110 }, { 84, 140 }, -0.12, 0 }, { { -40, -140 }, { -98, -84 }, { -72, -10 }, 0.18, 0.1 },
    { { -6, -146 }, { -72, -112 }, { -40, -14 }, 0.2, 0.2 }, { { 46, -140 }, { -18, -130 }, { 10, -24 }, 0.14, 0.14 },
    { { 84, -116 }, { 30, -134 }, { 74, -22 }, -0.16, 0.06 } } do
    tress(strand(s[1], s[2], s[3], mix(hair, blue, s[5]), { bend = s[4] }), { shadow = { 2, 6, 5, 0.45 } })
  end
  tress(lock(
    {
      { -100, -60 }, { -92, -134 }, { -20, -176 }, { 50, -168 }, { 94, -116 }, { 98, -70 }, { 70, -112 }, { 10, -132 },
      { -50, -118 },
    },
    mix(hair, blue, 0.12)
  ))
  add(trim({ { -70, -120 }, { -16, -150 }, { 50, -140 } }, "#a8b4ff", 3, { opacity = 0.35, stroke_linecap = "round" }))
  piece(shape(curve { { -84, -128 }, { -128, -176 }, { -150, -158 }, { -128, -128 }, { -154, -104 }, { -130, -90 },
    { -88, -112 } }, red)
    .. shape(curve({ { -96, -112 }, { -140, -60 }, { -168, 10 }, { -150, 14 }, { -118, -50 }, { -84, -104 } },
      false, 0.8), mix(red, "#3a0824", 0.2))
    .. disc(-88, -120, 13, "#e8455a", { ry = 16 }))
end)

-- Boots in which one can leave at once.
stands(function()
  bootedLegs("#2e2c60", "#8a5638", { widths = { 120, 100, 76 }, shaft = 160 })
end, { shadow = 190, hem = 880, heads = { Empty = "empty" } })

-- On a trunk, with the rest of the coat over her knees.
sits(function() end, { over = function()
  local skirt = "M-128 500Q10 540 156 496C226 540 262 610 254 690L262 800Q190 826 128 800L14 690L-100 800Q-170 830 -240 800"
    .. "L-236 690C-242 610 -196 540 -128 500Z"
  lap("#2e2c60", "#8a5638")
  piece(shape(skirt, cloth(coat)), { shadow = { 3, 8, 6, 0.5 } })
  folds({ { { -150, 600 }, { -200, 800 }, { -150, 806 } }, { { 170, 600 }, { 170, 800 }, { 220, 804 } } }, 0.3)
  add(trim({ { 12, 530 }, { 12, 610 }, { 14, 690 } }, gold, 6))
  belt()
end })
