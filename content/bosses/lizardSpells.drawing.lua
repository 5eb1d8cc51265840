-- What the lizard calls up: monuments of five lost ages, doors in the air, and things that he was once killed with.
require "beasts"
drawing { loose = true, width = 2280, height = 1080, scale = 1.2, grain = 0.3 }

local night, rose, ember, gold, bone = "#1c0a1e", "#e8b8a0", "#ffb347", "#e8b04a", "#f8ecd0"
local small = { shadow = { 2, 4, 4, 0.5 }, edge = 1.2 }
-- Stone that the red moon lights from the left.
local function stone(shade)
  local light, middle = mix(rose, night, shade or 0), mix("#8a5060", night, shade or 0)
  return fade({ { 0, light }, { 0.4, middle }, { 1, mix("#2e1430", night, shade or 0) } }, 0, 0, 1, 0.25)
end
local function dark(outline, share) add(shape(outline, night, { opacity = share or 0.35 })) end
local function piece(name, x, y, draw) group(name, { joint = { x, y } }, function() at(x, y, 1, 0, 1, draw) end) end

-- Each stands on the ground at (0, 0) and goes on below it, since it comes from there.
local function foundation(width)
  hide(shape(path("M", -width, -14, "H", width, "L", width + 14, 130, "H", -width - 14, "Z"), stone(0.25)))
  add(line(path("M", -width, 26, "H", width + 4, "M", -width - 4, 66, "H", width + 8), night, 4, { opacity = 0.4 }))
end

-- She held up a light. It was borrowed.
piece("libertyStatue", 170, 620, function()
  hide(shape("M58 -330L84 -470L104 -466L92 -318Z", stone(0.1)))
  hide(shape("M74 -474H122L112 -498H84Z", fade { { 0, "#ffe09a" }, { 1, "#8a5a2a" } }), small)
  hide(shape("M98 -500C70 -520 92 -540 96 -566C112 -546 128 -524 98 -500Z",
    fade { { 0, "#fff2b0" }, { 1, "#ff8a3a" } }), small)
  glow(98, -526, 70, ember, 0.6)
  for i = -3, 3 do
    hide(spike(i * 9, -414, 52 - math.abs(i) * 4, 12, -90 + i * 24, rose, { foot = "#7a4450", bend = 0 }), small)
  end
  hide(shape("M-34 -408Q0 -428 34 -408L30 -360Q0 -322 -30 -360Z", stone()))
  add(shape("M-20 -384H-6V-378H-20ZM8 -384H22V-378H8ZM-8 -350Q1 -345 10 -350L1 -342Z", night, { opacity = 0.7 }))
  hide(shape("M-64 -318Q-30 -346 0 -342Q40 -346 90 -322L96 -150L112 0H-100L-84 -160Z", stone()))
  folds({ { { -30, -330 }, { -62, -6 }, { -30, -4 } }, { { 14, -332 }, { 0, -6 }, { 34, -4 } },
    { { 58, -324 }, { 60, -6 }, { 96, -6 } } }, 0.45, night)
  hide(shape("M-78 -262L-36 -280L-22 -204L-66 -188Z", stone(0.05)), small)
  foundation(112)
end)

-- The applause is still in the upper rows.
piece("arena", 540, 620, function()
  local wall = "M-190 0V-150Q-180 -300 -150 -352L-96 -372L-60 -340L-10 -352"
    .. "L20 -286L64 -270L84 -206L140 -196L190 -120V0Z"
  hide(shape(wall, stone()))
  inside(wall, function()
    for row, y in ipairs { -20, -116, -212, -308 } do
      for i = -5, 5 do
        local x = i * 38 + row % 2 * 4
        add(shape(path("M", x - 12, y, "V", y - 42, "C", x - 12, y - 64, x + 12, y - 64, x + 12, y - 42, "V", y, "Z"),
          fade { { 0, "#12061a" }, { 1, row == 2 and i == 1 and ember or "#54243a" } }))
      end
      add(line(path("M-200", y + 12, "H200"), bone, 5, { opacity = 0.4 }))
    end
    dark("M40 -380H200V10H90Z", 0.38)
  end)
  foundation(196)
end)

-- He looked out to sea. Nobody came, and he had dressed.
piece("easter", 880, 620, function()
  at(0, 0, 1, -4, 1, function()
    hide(shape("M-78 0L-96 -170L-84 -330Q-70 -402 0 -408Q70 -402 80 -330L96 -180L84 0Z", stone()))
    dark("M24 -406Q70 -400 80 -330L96 -180L84 0H34Q60 -200 24 -406Z", 0.35)
    hide(shape("M-92 -306Q0 -342 88 -306L84 -268Q0 -296 -88 -268Z", stone()), small)
    add(shape("M-70 -264Q-44 -276 -22 -262L-26 -230Q-50 -222 -66 -232Z"
      .. "M28 -262Q48 -276 70 -264L66 -232Q48 -222 30 -230Z", night, { opacity = 0.75 }))
    hide(shape("M-16 -284H18L30 -166Q2 -142 -30 -166Z", stone(-0.1)), small)
    hide(shape("M-46 -118Q0 -136 48 -118L42 -92Q0 -82 -42 -92Z", stone(0.1)), small)
    add(line("M-40 -106Q0 -112 44 -106", night, 4, { opacity = 0.7 }))
    hide(shape("M-98 -280L-116 -250L-110 -130L-94 -120Z", stone(0.1)), small)
    hide(shape("M92 -280L112 -250L108 -130L96 -120Z", stone(0.45)), small)
  end)
  foundation(104)
end)

-- Inside lies a king who had only wanted a short nap.
piece("pyramid", 1270, 620, function()
  hide(shape("M-220 0L-14 -330L12 -330L90 0Z", stone()) .. shape("M90 0L12 -330L220 0Z", stone(0.5)))
  inside("M-220 0L0 -340L220 0Z", function()
    for i = 1, 9 do add(line(path("M-230", -i * 34, "H230"), night, 3.5, { opacity = 0.3 })) end
    add(many(46, function(i)
      local row = i * 7 % 9
      return line(path("M", -200 + i * 53 % 400, -row * 34, "v -34"), night, 3, { opacity = 0.25 })
    end))
  end)
  hide(shape("M-40 -288L0 -352L42 -288L18 -280Z",
    fade({ { 0, "#fff0b8" }, { 0.5, gold }, { 1, "#7a4a2a" } }, 0, 0, 1, 0)), small)
  hide(shape("M-66 0V-56L-34 -74L-4 -56V0Z", stone(0.1)), small)
  add(shape("M-54 0V-50L-34 -62L-16 -50V0Z", "#12061a"))
  foundation(224)
end)

-- It was straight once, for a fortnight.
piece("tower", 1640, 620, function()
  at(0, 0, 1, 6, 1, function()
    for i = 0, 5 do
      local y, w = -i * 80, 72 - i * 3
      hide(shape(path("M", -w, y, "V", y - 76, "H", w, "V", y, "Z"), stone(i % 2 * 0.08)))
      for x = -w + 14, w - 14, 24 do
        add(shape(path("M", x - 7, y - 6, "v -40q 7 -14 14 0v 40Z"), "#1a0a20", { opacity = 0.8 }))
      end
      hide(shape(path("M", -w - 10, y - 66, "H", w + 10, "l -4 -14H", -w - 6, "Z"), stone(-0.1)), small)
    end
    hide(shape("M-44 -480V-530H44V-480Z", stone()), small)
    hide(disc(0, -506, 17, bone) .. line("M0 -506V-518M0 -506L8 -502", night, 3.5), small)
    hide(shape("M-56 -528Q0 -590 56 -528Z", fade { { 0, "#e86a50" }, { 1, "#5a1a2a" } }), small)
  end)
  foundation(86)
end)

-- ---------------------------------------------------------------- a door, its leaf, and what comes out

piece("doorway", 1880, 300, function()
  hide(shape("M-78 122V-70C-78 -146 78 -146 78 -70V122Z",
    fade({ { 0, "#e0a070" }, { 0.5, "#8a4a38" }, { 1, "#3a1626" } }, 0, 0, 1, 0.3)))
  add(shape("M-58 108V-64C-58 -118 58 -118 58 -64V108Z",
    halo { { 0, "#fff2b0" }, { 0.35, ember }, { 0.75, "#a8283a" }, { 1, "#2a0a20" } }))
  glow(0, 0, 120, ember, 0.5)
  hide(disc(0, -128, 11, gold), small)
end)
piece("doorLeaf", 2050, 300, function()
  hide(shape("M0 110V-64C0 -118 116 -118 116 -64V110Z",
    fade({ { 0, "#c86a4a" }, { 0.5, "#7a3430" }, { 1, "#3a1222" } }, 0, 0, 1, 0)))
  for i = 1, 3 do add(line(path("M", i * 29, 110, "V-96"), night, 3, { opacity = 0.35 })) end
  hide(shape("M0 -56H70V-42H0ZM0 62H70V76H0Z", "#4a5470") .. disc(98, 12, 8, gold), small)
end)

local function thing(name, i, draw) piece(name, 130 + i * 240, 930, draw) end
thing("boot", 0, function()
  hide(shape("M-34 -84H22L20 14Q60 22 74 48V66H-38Z",
    fade({ { 0, "#b8744a" }, { 0.5, "#6a3a2a" }, { 1, "#2a1220" } }, 0, 0, 1, 0.3)))
  hide(shape("M-42 64H78V80H-42Z", "#3a1a1e") .. shape("M-40 -92H28V-72H-40Z", bone), small)
  add(line("M22 -40L2 -34M22 -20L2 -14M20 0L2 6", bone, 5))
end)
thing("spoon", 1, function()
  hide(shape("M-7 -20H7L10 104Q0 116 -10 104Z", fade(steel, 0, 0, 1, 0)))
  hide(disc(0, -56, 32, fade(steel, 0, 0, 1, 0.6), { ry = 46 }), small)
  add(disc(4, -54, 21, "#4a5478", { ry = 34, opacity = 0.5 }))
end)
thing("throne", 2, function()
  hide(shape("M-44 20V-84L-26 -104L0 -90L26 -104L44 -84V20Z",
    fade({ { 0, "#ffe09a" }, { 0.5, gold }, { 1, "#6a3a2a" } }, 0, 0, 1, 0.4)))
  hide(shape("M-30 10V-70H30V10Z", "#b01f3a") .. shape("M-54 10H54V34H-54Z", "#c8283e"), small)
  hide(shape("M-50 34H-34V92H-50ZM34 34H50V92H34Z", "#b8803a"), small)
end)
thing("kettle", 3, function()
  hide(line("M-36 -30C-40 -96 40 -96 36 -30", "#3a4468", 10) .. shape("M40 -6L88 -44L94 -34L54 34Z", "#5a6a94"), small)
  hide(shape("M-56 50C-70 -30 -30 -46 0 -46C30 -46 70 -30 56 50Q0 66 -56 50Z", fade(steel, 0, 0, 1, 0.5)))
  hide(disc(0, -50, 10, "#c8283e"), small)
end)
thing("fish", 4, function()
  hide(shape("M56 0L100 -38L92 2L104 36Z", "#6a84a8"), small)
  hide(shape("M-92 4C-60 -50 20 -50 66 0C20 44 -56 50 -92 4Z",
    fade({ { 0, "#dcecf4" }, { 0.5, "#7f9cc0" }, { 1, "#2a3a64" } }, 0, 0, 0.2, 1)))
  add(disc(-58, -6, 8, bone) .. disc(-58, -6, 4, night) .. line("M-34 -26Q-22 0 -36 26", night, 3.5, { opacity = 0.5 }))
end)
-- Last year's skin.
thing("scrap", 5, function()
  hide(shape("M-40 -26L-12 -38L16 -28L42 -34L36 4L46 30L14 24L-6 42L-22 22L-46 28L-34 0Z",
    fade({ { 0, "#fbf8d8" }, { 0.5, "#b8cc7a" }, { 1, "#5a7a4a" } }, 0, 0, 1, 1)), small)
  add(line("M-24 -12Q-12 2 0 -12M4 -8Q16 6 28 -8M-14 10Q-2 22 10 10", "#4a6a3a", 3, { opacity = 0.5 }))
end)
