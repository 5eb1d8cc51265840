-- Joe: eight years old, four feet tall, and already his own best customer.
require "standing"
figure()

local hair, skin, red, blue, tin, wood = "#b85a2a", "#f6c9a0", "#e85a3a", "#3a78b0", "#b8c4d4", "#b07a48"
local tress = sheets {
  edge = 1.5, edgeShare = 0.5, rim = { "#ffc890", 0.35, 1.2 }, shadow = { 3, 6, 6, 0.42 }, rough = 1.6,
  shadowColour = "#2a0a14",
}

local function pan(x, y, turn, r)
  at(x, y, 1, turn, 1, function()
    piece(shape(path("M-8", r - 6, "h16v90q-8 8 -16 0Z"), "#4a4a5a")
      .. disc(0, 0, r, fade({ { 0, "#8a94a8" }, { 1, "#2a2c40" } }, 0, 0, 1, 1))
      .. disc(0, 0, r - 9, fade({ { 0, "#3a3c54" }, { 1, "#6a7488" } }, 0, 0, 1, 1)))
  end)
end

part("shop", function()
  -- The shop: he carries it, it rattles, everything must go.
  piece(
    shape("M-212 70L226 44L236 86L-206 112Z", wood)
      .. shape("M-186 90L-160 88L-130 700H-166ZM190 70L216 68L236 700H198Z", mix(wood, "#2a1020", 0.3)),
    { shadow = { 5, 8, 8, 0.45 } }
  )
  pan(-150, 168, 8, 42)
  piece(shape("M176 100h10l8 62h22q10 26 -4 58h-52q-14 -30 -4 -58h14Z", "#7ac0a0")
    .. shape("M164 186h46v18h-46Z", "#f4e8cf"))
  at(-196, 280, 1, 14, 1, function()
    piece(shape("M-30 -30C-34 -74 34 -74 30 -30L42 22H-42Z", "#e8b04a") .. disc(0, 28, 10, "#8a5a20"))
  end)
  piece(shape("M214 268l38 4l-6 76l-36 -2Z", "#f4e8cf")
    .. line("M222 286l22 2M220 300l24 2M220 314l18 2", "#8a6a5a", 4))
end)

local function shirt()
  local shade = whole("M80 170C120 300 130 520 110 760H200V150Z", "M80 170C120 300 130 520 110 700H150V230L120 170Z")
  local outline = "M-56 150C-104 164 -140 184 -152 230C-150 400 -132 520 "
    .. whole("-150 760H168C150 520", "-138 640C-136 680 -120 700 -100 706H116C136 700 152 680 154 640C150 520")
    .. " 166 400 162 230C148 184 110 164 62 150Z"
  neck(skin, 0.8)
  piece(shape(outline, cloth("#f0e2c8", 0.3, 0.4)), { shadow = { 6, 9, 9, 0.45 } })
  add(together(
    many(12, function(i) return line(path("M-180", 176 + i * 48, "Q5", 200 + i * 48, 190, 172 + i * 48), red, 21) end),
    { clip_path = clip(outline) }
  ))
  add(shape(shade, "#3a1030", { opacity = 0.2 }))
  piece(
    shape("M-98 420Q8 446 112 416L120 760H-108Z", cloth(blue, 0.25, 0.45))
      .. line("M-88 436Q8 462 104 432", "#ffe0a0", 2.6, { stroke_dasharray = "9 7" }),
    { shadow = { 3, 7, 6, 0.5 } }
  )
  piece(
    shape("M-128 176L-100 166L-62 440L-92 444Z", blue)
      .. shape("M108 166L136 178L108 440L78 436Z", mix(blue, "#0a1030", 0.3)),
    { shadow = { 2, 5, 4, 0.5 } }
  )
  piece(disc(-78, 436, 13, "#e8b04a") .. disc(94, 430, 13, "#c98f35"))
  piece(
    shape("M-50 500Q6 516 66 498L62 600Q8 620 -48 602Z", mix(blue, "#0a1030", 0.22))
      .. shape("M20 470l24 -6l10 50l-30 4Z", "#7ac86a")
      .. shape("M-30 476l30 -10l8 46l-34 6Z", "#f4e8cf"),
    { shadow = { 1, 4, 3, 0.5 } }
  )
end

-- He hasn't much neck yet.
local function torso(draw) return function() at(2, -36, 1.06, 0, 1, draw) end end

part("body", torso(function()
  shirt()
  arm({ 130, 236 }, { 204, 352 }, { 188, 252 }, "#f0e2c8", { widths = { 78, 70, 54 }, cuff = red })
  -- Today's offer: a key that opens something.
  at(190, 196, 1, 12, 1, function()
    piece(disc(0, -70, 27, "none", { stroke = "#e8b04a", stroke_width = 12 })
      .. shape("M-6 -46h12v92h-12ZM6 18h22v12h-22ZM6 36h16v12h-16Z", "#e8b04a"))
    add(line("M-18 -88a27 27 0 0 1 22 -10", "#fff4c0", 4))
  end)
  fist(186, 222, 10, skin, 0.88)
  sleeve({ -124, 240 }, { -216, 390 }, { -96, 448 }, "#f0e2c8", { widths = { 80, 72, 54 }, cuff = red })
  fist(-84, 452, 74, skin, 0.86, -1)
  piece(pin(-138, 224, 8))
end))

part("armed", { instead = "body" }, torso(function()
  shirt()
  sleeve({ 128, 236 }, { 230, 330 }, { 156, 420 }, "#f0e2c8", { widths = { 78, 70, 54 }, cuff = red })
  at(130, 400, 1, 6, 1, function()
    piece(
      disc(0, 0, 118, fade({ { 0, "#eef2f8" }, { 0.5, tin }, { 1, "#4a546c" } }, 0, 0, 1, 0.6)),
      { shadow = { 5, 9, 8, 0.5 } }
    )
    add(disc(0, 0, 96, "none", { stroke = "#7a869c", stroke_width = 5 })
      .. disc(0, 0, 26, "#5a6478")
      .. disc(-4, -5, 18, tin)
      .. line("M-60 -50l22 18M52 60l16 -20", "#5a6478", 5))
  end)
  arm({ -126, 240 }, { -226, 330 }, { -252, 236 }, "#f0e2c8", { widths = { 80, 72, 56 }, cuff = red })
  at(-254, 180, 1, -16, 1, function()
    piece(shape("M-14 20L-17 -250L0 -292L17 -250L14 20Z", fade({ { 0, "#e8c08a" }, { 1, wood } }, 0, 0, 1, 0))
      .. shape("M-46 6h92v18h-92Z", mix(wood, "#2a1020", 0.3))
      .. shape("M-9 24h18v54h-18Z", "#8a3a2a"))
    add(line("M0 -250V0", "#8a5a34", 3))
  end)
  fist(-250, 220, -14, skin, 0.9, -1)
  piece(pin(-138, 224, 8))
end))

heads({ normal = { 3, 6, 1, -0.1, 0, 0, 0.45, 0, 0.9 }, smile = { 5, 8, 0.9, 0, 2, 0, 1, 0.35, 1.05 }, laugh = "laugh",
  cry = { 16, -10, 0.5, 0.3, 0, 6, -1, 0.9, 0.8 }, quiet = { 14, -7, 0.4, 0.25, 0, 13, -0.9, 0, 0.6 },
}, function(mood, name)
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 102 - 2, 16, 22, mix(skin, "#a03a3a", s < 0 and 0.1 or 0.25), { ry = 28 }))
  end
  tress(lock(
    {
      { -96, 10 }, { -112, -60 }, { -70, -140 }, { 10, -156 }, { 88, -130 }, { 106, -50 }, { 92, 20 }, { 40, -30 },
      { -50, -30 },
    },
    mix(hair, "#2a0a10", 0.4)
  ))
  face(mood, {
    skin = skin, outline = "child", iris = "#4a8ac8", brows = hair, brow = 12, eyes = { 58, 25 }, nose = 0.78,
    lip = false, lashes = 0.5, blush = "#f05a4a", tears = name == "cry",
  })
  if name == "cry" then
    add(shape("M66 20q12 26 3 34q-11 4 -13 -8q0 -12 10 -26Z", "#cfeaff", { stroke = "#ffffff", stroke_width = 1.5 }))
  end
  add(many(10, function(i)
    return disc(-70 + (i * 31) % 56 + (i > 5 and 86 or 0), 30 + (i * 17) % 20, 2.6, "#c8683a", { opacity = 0.75 })
  end))
  if name == "smile" or name == "laugh" then add(shape("M10 92h11v13h-11Z", "#4a1420")) end
  for _, s in ipairs { { { -90, -80 }, { -104, -30 }, { -122, 50 }, -0.12, 0.08 },
    { { -70, -110 }, { -98, -60 }, { -74, -6 }, 0.2, 0.12 }, { { -30, -120 }, { -76, -90 }, { -40, -30 }, 0.22, 0.2 },
    { { 20, -120 }, { -30, -110 }, { 14, -38 }, 0.2, 0.1 },
    { { 70, -116 }, { 20, -116 }, { 66, -34 }, 0.14, 0.04 },
    { { 78, -90 }, { 100, -60 }, { 112, 40 }, -0.1, 0 } } do tress(strand(s[1], s[2], s[3], mix(hair, "#ffc070", s[5]),
      { bend = s[4], belly = 0.12 }), { shadow = { 2, 5, 5, 0.45 } })
    end
  -- His father's cap, or somebody's father's.
  local cap = "#4f6a5a"
  piece(
    shape(
      "M-112 -66C-176 -110 -170 -190 -90 -214C-20 -240 90 -236 136 -188C176 -150 150 -84 106 -66Q0 -100 -112 -66Z",
      fade({ { 0, mix(cap, "#f0ffd0", 0.3) }, { 0.5, cap }, { 1, "#14241c" } }, 0, 0, 1, 0.35)
    ),
    { shadow = { 3, 7, 6, 0.5 } }
  )
  add(line("M14 -226Q-70 -180 -104 -72M14 -226Q0 -150 -6 -86M14 -226Q90 -180 98 -72", "#1a2c24", 3, { opacity = 0.5 })
    .. many(7, function(i) return line(path("M", -150 + i * 40, -206, "v150"), "#e8d8a0", 2, { opacity = 0.14 }) end))
  piece(
    disc(14, -228, 12, "#e8b04a")
      .. shape(
        "M-106 -76C-60 -104 70 -104 112 -74C136 -50 120 -36 90 -44C40 -62 -30 -62 -76 -42C-116 -32 -126 -54 -106 -76Z",
        mix(cap, "#0a1410", 0.35)
      ),
    { shadow = { 2, 8, 6, 0.5 } }
  )
  piece(
    shape("M-78 -168l56 -20l12 34l-56 20Z", "#f4e8cf") .. line("M-64 -156l34 -12M-60 -144l22 -8", "#c8283e", 5),
    { shadow = { 1, 3, 2, 0.4 } }
  )
end)

part("Snot", function()
  add(shape("M12 50Q6 66 11 82Q17 92 22 82Q24 66 20 50Z", "#b8e06a", { stroke = "#eaffb0", stroke_width = 2 })
    .. disc(14, 80, 3, "#ffffff"))
end)

-- Trousers that have been let down as far as they go, and shoes that he will grow into.
local function trousers()
  piece(shape("M-130 632Q8 660 146 628C160 700 166 770 158 838L34 846L14 748L-8 846L-138 840C-150 770 -146 700 -130 632Z",
    cloth(blue, 0.25, 0.5)), { shadow = { 3, 7, 6, 0.5 } })
  folds({ { { 12, 690 }, { -24, 846 }, { -8, 846 } }, { { 120, 660 }, { 100, 842 }, { 140, 838 } } }, 0.22)
  piece(shape("M-142 816L-4 824L-6 858L-142 850ZM34 824L162 814L162 848L36 858Z", mix(blue, "#ffffff", 0.24)),
    { shadow = { 2, 4, 3, 0.4 } })
  add(line("M-124 650Q8 676 138 646", "#ffe0a0", 2.6, { stroke_dasharray = "9 7" })
    .. shape("M70 720l46 -6l4 50l-46 6Z", "#c8743a"))
end
local function sock(x, y, colour)
  leg({ x - 4, y - 110 }, { x, y - 60 }, { x, y - 24 }, colour, { widths = { 68, 62, 56 } })
end
stands(function()
  sock(90, 950, red)
  boot(88, 934, "#8a4a30", { turn = 0.85, shaft = 44, wide = 46 })
  sock(-68, 964, "#f0e2c8")
  boot(-68, 948, "#9a5636", { turn = -0.45, shaft = 44, wide = 46 })
end, { ground = 956, over = trousers, shadow = 190, hem = 840, parts = "shop body normal" })
