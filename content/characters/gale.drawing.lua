-- Gale hunts, and never misses. She would like to, once.
require "standing"
figure()

local skin, fox, green, leather, hair, gold = "#dca27c", "#c8622a", "#3f5f3a", "#6a4430", "#8a3a24", "#e0a840"
local tress = sheets {
  edge = 1.5, edgeShare = 0.5, rim = { "#ffc0a0", 0.35, 1.2 }, shadow = { 3, 6, 6, 0.42 }, rough = 1.6,
  shadowColour = "#1a0a14",
}

part("bow", function()
  -- Taller than the door of the inn. That was one of the reasons.
  piece(
    line(
      "M-196 -236C-120 -160 -330 20 -300 200C-276 360 -150 420 -214 700",
      "#5a3422",
      23,
      { stroke_linecap = "round" }
    ),
    { shadow = { 5, 8, 7, 0.45 } }
  )
  add(line("M-198 -232C-124 -160 -334 20 -304 200C-280 360 -154 420 -216 690", "#b87a48", 7, { opacity = 0.8 })
    .. line("M-196 -236L-214 700", "#f0e6d0", 2.6)
    .. line("M-312 120L-302 200L-292 270", "#c8283e", 25, { stroke_dasharray = "7 4", stroke_linecap = "butt" }))
  for i, a in ipairs { { 168, 24, "#f0e6d0" }, { 190, 33, fox }, { 204, 42, "#3f8a7a" } } do
    at(130, 210, 1, a[2], 1, function()
      piece(line(path("M0 60V", -a[1] - 20), "#a87a4a", 6)
        .. shape(
          path(
            "M-3", -a[1] + 40, "L-24", -a[1] + 16, "L-24", -a[1] - 40, "L-3", -a[1] - 16, "ZM3", -a[1] + 40, "L24",
            -a[1] + 16, "L24", -a[1] - 40, "L3", -a[1] - 16, "Z"
          ),
          a[3]
        ))
    end)
  end
  at(150, 200, 1, 33, 1, function()
    piece(shape("M-46 -60H50L40 200H-36Z", fade({ { 0, "#a87048" }, { 1, "#3a2018" } }, 0, 0, 1, 0))
      .. shape("M-50 -64H54V-36H-50Z", gold))
  end)
end)

local function belt()
  piece(
    shape("M-122 486Q10 520 150 482L154 526Q10 566 -128 532Z", leather)
      .. disc(14, 522, 27, gold)
      .. disc(14, 522, 16, leather),
    { shadow = { 2, 7, 5, 0.5 } }
  )
end

part("body", function()
  neck(skin, 0.95)
  sleeve({ 148, 280 }, { 236, 430 }, { 130, 520 }, "#c8b898", { widths = { 88, 76, 56 }, cuff = leather })
  piece(
    shape(
      "M-62 178C-110 194 -156 210 -174 256C-172 360 -130 430 -116 500C-130 600 -160 680 -170 760"
        .. whole("H190", hem(-178, 200, 812, { points = 7 }))
        .. "C184 680 156 600 142 500C160 430 186 350 184 256C164 210 120 194 68 178Z",
      cloth(green, 0.24, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds({
    { { -110, 320 }, { -70, 480 }, { -104, 480 } },
    { { 130, 320 }, { 90, 480 }, { 124, 480 } },
    { { -80, 540 }, { -130, 760 }, { -80, 760 } },
    { { 90, 540 }, { 100, 760 }, { 150, 760 } },
  })
  add(line("M10 300V500", "#1c2c1c", 4)
    .. many(6, function(i) return line(path("M-10", 300 + i * 30, "L30", 288 + i * 30), "#e8d8b0", 4.5) end))
  belt()
  at(84, 540, 1, -6, 1, function()
    piece(shape("M-20 0h40l-4 120l-16 24l-16 -24Z", mix(leather, "#1a0a14", 0.25))
      .. shape("M-12 -54h24v56h-24Z", "#f0e6d0")
      .. shape("M-26 -4h52v14h-52Z", gold))
  end)
  -- The fox has come along; it is holding its own tail.
  local d = dice(6)
  local function fur(row)
    return many(11, function(i)
      local t = (i - 0.5) / 11
      local x, y = -168 + 350 * t, 196 + row * 26 + 62 * math.sin(math.pi * t)
      return strand(
        { x - 30, y - 44 },
        { x + 30, y - 44 },
        { x + (t - 0.5) * 70 + d:between(-8, 8), y + 40 + d:between(-6, 12) },
        mix(fox, i % 2 == 0 and "#ffc890" or "#7a2a18", 0.1 + d:next() * 0.12),
        { belly = 0.3, light = 0.14, dark = 0.24 }
      )
    end)
  end
  piece(fur(1), { shadow = { 3, 8, 7, 0.5 } })
  piece(shape(
    "M-74 150C-130 160 -190 190 -196 232C-120 300 120 304 206 226C190 186 130 160 84 150Q6 214 -74 150Z",
    fade({ { 0, "#f0a060" }, { 0.5, fox }, { 1, "#7a2a1c" } }, 0, 0, 1, 0.3)
  ))
  piece(fur(0), { shadow = { 1, 3, 3, 0.3 }, edgeShare = 0.35 })
  piece(
    shape(
      "M-78 146C-124 152 -176 172 -188 206C-110 262 120 264 198 202C180 170 130 152 88 146Q6 206 -78 146Z",
      fade({ { 0, "#f8b878" }, { 0.5, "#d87038" }, { 1, "#8a3420" } }, 0, 0, 1, 0.3)
    ),
    { shadow = { 1, 4, 4, 0.35 } }
  )
  at(-72, 292, 1.05, 24, 1, function()
    piece(shape(
      "M-54 -40L-62 -86L-22 -56Q0 -64 22 -56L62 -86L54 -40C60 0 24 40 0 78C-24 40 -60 0 -54 -40Z",
      fade({ { 0, "#f09050" }, { 1, "#a84020" } })
    )
      .. shape("M-50 -14Q-24 0 0 50Q24 0 50 -14C48 16 20 46 0 78C-20 46 -48 16 -50 -14Z", "#f8ead8")
      .. disc(0, 70, 9, "#2a1420"))
    add(line("M-34 -14q10 10 20 2M14 -12q10 8 20 -2", "#2a1420", 5))
  end)
  arm({ -164, 290 }, { -238, 430 }, { -234, 300 }, "#c8b898", { widths = { 92, 80, 58 }, cuff = leather })
  fist(-234, 262, 14, skin, 0.95, -1)
  piece(pin(-176, 262, 9))
end)

heads({ normal = { 0, 5, 0.86, -0.1, 3, 0, 0.2, 0, 1 }, happy = { 3, 4, 0.8, 0.1, 0, 0, 1, 0, 1.15 },
  laugh = { 8, 8, 0.1, 0, 0, 0, 1.3, 1.2, 1.25 }, grave = { 11, -9, 0.42, 0.25, 6, 9, -0.6, 0, 0.9 } }, function(mood)
  -- A plait as thick as her arm.
  for i = 5, 0, -1 do
    piece(
      shape(
        path("M", 74 + i * 9, 92 + i * 48, "q48 -8 52 34q-22 36 -62 30q-22 -40 10 -64Z"),
        fade({ { 0, mix(hair, "#ffb080", 0.3) }, { 1, mix(hair, "#1a0810", 0.4) } }, 0, 0, 1, 0.4)
      ),
      { shadow = { 2, 5, 4, 0.45 } }
    )
  end
  piece(shape("M118 374l38 8l-8 22l-34 -10Z", gold) .. shape("M112 398Q100 440 130 480Q160 440 148 406Z", hair))
  tress(lock(
    {
      { -84, 60 }, { -110, -40 }, { -70, -150 }, { 20, -160 }, { 92, -126 }, { 110, -40 }, { 104, 90 }, { 70, 110 },
      { -50, 110 },
    },
    mix(hair, "#10040c", 0.4)
  ))
  face(mood, {
    skin = skin, outline = "long", iris = "#5a8a3a", brows = hair, brow = 12, lip = "#b04a48", lashes = 0.7,
    blush = "#e0604a", age = 0.5,
  })
  add(line("M54 14L84 62", mix(skin, "#ffe8d8", 0.7), 6)
    .. line("M54 14L84 62", "#a0504a", 2)
    .. many(3, function(i) return line(path("M", 52 + i * 8, 28 + i * 9, "l14 -8"), "#a0504a", 2) end))
  for _, s in ipairs { { { -64, -120 }, { -100, -60 }, { -104, 90 }, 0.12, 0.06 },
    { { 10, -140 }, { -50, -130 }, { -92, -6 }, 0.3, 0.16 }, { { 20, -140 }, { 60, -130 }, { 96, 0 }, -0.26, 0.08 },
    { { 84, -100 }, { 66, -110 }, { 102, 84 }, -0.1, 0 } } do
    tress(
      strand(s[1], s[2], s[3], mix(hair, "#ff9a60", s[5]), { bend = s[4], belly = 0.1 }),
      { shadow = { 2, 5, 5, 0.45 } }
    )
  end
  -- The hat; the feather belonged to the last one that laughed first.
  piece(
    shape(
      "M-150 -74C-110 -100 -84 -190 -30 -206C40 -222 96 -190 116 -104L168 -86Q20 -130 -150 -74Z",
      cloth(mix(green, "#20301c", 0.2), 0.3, 0.5)
    ),
    { shadow = { 3, 6, 5, 0.45 } }
  )
  piece(shape("M-98 -112Q10 -146 120 -114L122 -90Q10 -124 -106 -86Z", leather), { shadow = { 1, 3, 3, 0.4 } })
  piece(
    shape(
      "M-178 -62C-130 -108 -50 -118 20 -116C90 -114 150 -98 190 -58C130 -74 70 -82 10 -82C-60 -82 -120 -74 -178 -62Z",
      fade({ { 0, mix(green, "#e8ffd0", 0.3) }, { 1, "#16241a" } }, 0, 0, 1, 0.3)
    ),
    { shadow = { 2, 9, 7, 0.5 } }
  )
  at(100, -110, 1, 0, 1, function()
    piece(
      shape(
        "M0 0C40 -60 130 -110 250 -110C180 -80 120 -20 0 0Z",
        fade({ { 0, "#f0e0c0" }, { 0.5, fox }, { 1, "#4a1a20" } }, 0, 0, 1, 0)
      )
        .. line("M0 0C60 -50 140 -90 244 -110", "#f8ead8", 2.6),
      { shadow = { 3, 7, 5, 0.45 } }
    )
    add(many(7, function(i)
      return line(path("M", 60 + i * 20, -36 - i * 9, "l14 14"), "#3a1420", 3.5, { opacity = 0.6 })
    end))
  end)
end)

-- Boots that make no noise, with something in the left one.
stands(function()
  bootedLegs("#7a6246", "#6a4430", { widths = { 118, 98, 74 }, shaft = 210, cuff = "#a06c44" })
end, { shadow = 190, hem = 806 })

-- At the fire: the bow stays where she can reach it.
sits(function() end, { cut = 560, over = function()
  local skirt = "M-128 500Q10 540 156 496C214 540 250 590 246 640L214 690L176 650L138 700L96 654L52 690L10 650"
    .. "L-34 692L-78 654L-122 700L-160 652L-204 690L-232 636C-232 590 -184 540 -128 500Z"
  lap("#7a6246", "#6a4430")
  piece(shape(skirt, cloth(green, 0.24, 0.5)), { shadow = { 3, 8, 6, 0.5 } })
  belt()
end })
