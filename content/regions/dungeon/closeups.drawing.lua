-- What the prisoner looks at closely: the window, the note that was between his teeth, the sword. Each is a card that
-- lies over the dark cell.
require "interface"
require "stage"
require "woods"
require "sword"
require "regions/dungeon/note"
drawing { grain = 0.25 }

local moon = "#cfe2ff"
local opening = "M262 112L640 104L1018 114L1022 360L1014 604L640 612L266 602L258 360Z"

-- The card: its torn white edge, then the picture inside.
local function closeup(name, picture)
  group(name, { hidden = true }, function()
    leaf(
      shape("M246 98L520 92L640 88L900 95L1034 98L1038 360L1030 620L640 628L250 616L242 360Z", white),
      { rough = 6, shadow = { 0, 14, 22, 0.75 } }
    )
    inside(opening, picture)
    leaf(line(opening, "#8a94b8", 2), { shadow = { 0, 0, 4, 0.5 }, rough = 0.6, edge = 0 })
  end)
end

closeup("window", function()
  add(everywhere(fade({ { 0, "#0f1c4c" }, { 1, "#4f78d0" } }, 0, 100, 0, 560, true)))
  for i, ring in ipairs { { 230, "#1a2c66" }, { 172, "#27408a" }, { 120, "#3a5cb0" } } do
    sheet(disc(700, 280, ring[1], ring[2]), {
      rough = 5, edge = 1.2, edgeColour = moon, edgeShare = 0.35, shadow = { 0, 2, 8, 0.25 },
    })
  end
  sheet(disc(700, 280, 74, "#f4f7ff"), { rough = 2, edge = 1 })
  glow(700, 280, 260, moon, 0.7)
  dust(50, { 262, 110, 1020, 380 }, "#ffffff", 5, 0.7, 2)
  sheet(shape(ridge { y = 470, height = 30, wave = 240, seed = 6 }, "#26407e"), { edgeColour = moon, edgeShare = 0.7 })
  -- Far away stands the castle, with one window lit.
  at(-62, 0, 1, 0, 1, function()
    sheet(
      shape("M820 520L836 470V430H844V420H852V430H860V396L868 372L876 396V430H892V450L912 520Z", "#182a5c"),
      { rough = 1, edgeColour = moon, edgeShare = 0.7 }
    )
    add(shape("M865 412h5v9h-5Z", "#ffc45a"))
    glow(867, 416, 22, "#ffb347", 0.9)
  end)
  sheet(shape(ridge { y = 530, height = 22, wave = 170, seed = 9 }, "#101c46"), { edgeColour = moon, edgeShare = 0.5 })
  local iron = "#0a0e1f"
  local filed = shape("M527 60H561V436L538 452L538 470L561 484V660H527Z", iron)
  sheet(
    filed
      .. many(3, function(i)
        return line(path("M", 200 + ({ 1, 3, 4 })[i] * 172, 60, "V", 660), iron, 34, { stroke_linecap = "butt" })
      end)
      .. line("M200 332H1080", iron, 28),
    { rough = 3, edge = 3, edgeColour = moon, edgeShare = 0.8, shadow = { 12, 10, 10, 0.45 }, angle = 0 }
  )
  -- Bare metal, where somebody had a file and no patience.
  add(line("M562 435L538 452V470L562 485", "#c8d4ec", 3.5) .. line("M549 449L543 454M551 474L544 468", "#8a9ac0", 2))
end)

-- One and the same sheet from both sides: the ink has gone through it, and where it was bitten the middle has gone.
local function table_top() add(everywhere(halo({ { 0, "#4a3a58" }, { 1, "#14101f" } }, 640, 340, 480, true))) end

closeup("note", function()
  table_top()
  at(640, 360, 1.3, -4, 1, function()
    noteSheet(cream)
    add(disc(20, 20, 120, "#b8a8c0", { ry = 34, opacity = 0.3 }))
    add(noteWords(ink))
    noteTeeth()
  end)
end)

closeup("noteBack", function()
  table_top()
  at(640, 360, 1.3, 3, -1, function()
    noteSheet("#e6d6b8")
    add(noteWords "#6a5560")
    -- The wet middle: nothing of the letters is left but a shade.
    soft(shape(noteStain, "#8a7068"), 9, 0.5)
    add(shape(noteStain, "#bda78f") .. line(noteStain, "#9a8070", 3, { opacity = 0.6 }))
    soft(line("M-120 4Q-30 14 60 -2", "#6a5560", 20), 7, 0.28)
    noteTeeth()
  end)
end)

-- Somebody writes beautifully, and has all the time in the world. No letter can be read, so it is in every language.
closeup("page", function()
  add(everywhere(halo({ { 0, "#3d4a78" }, { 1, "#0a0d1d" } }, 640, 330, 520, true)))
  at(640, 360, 1, -5, 1, function()
    sheet(shape("M-270 -196L-40 -204L252 -190L262 -30L246 196L30 204L-262 190L-256 40Z", cream), {
      rough = 4, edge = 2, shadow = { 8, 14, 14, 0.6 },
    })
    -- One loop a letter: most are low, some rise, and a few hang below the line.
    local pen = dice(14)
    local function letter(size)
      local w, h = size * 0.62, size * pen:pick { 0.55, 0.6, 0.5, 0.58, 0.6, 1.35, 1.25, -0.95 }
      return ("c%.1f %.1f %.1f %.1f %.1f %.1f"):format(w * 0.6, -h * 0.1, w + h * 0.35, -h, w * 0.6 + h * 0.28, -h)
        .. ("s%.1f %.1f %.1f %.1f"):format(-h * 0.28, h * 0.98, w * 0.4 - h * 0.28, h)
    end
    local function script(x, y, length, size)
      local body, stop = "", x + length
      while x < stop do
        local letters = pen:whole(2, 7)
        local word = path("M", x, y)
        for _ = 1, letters do word = word .. letter(size) end
        body = body .. line(word, "#3a2a5a", size * 0.1)
        x = x + (letters + 1) * size * 0.62
      end
      return body
    end
    add(words(-222, -108, "I.", 74, "#3a2a5a", { anchor = "start", weight = 700 }) .. script(-130, -112, 200, 42))
    add(many(5, function(i) return script(-216, -56 + i * 43, i == 5 and 110 or 390, 22) end))
    -- Where others sign, his pen has danced.
    add(line("M20 168Q120 96 176 150Q206 184 120 176Q60 168 236 128", "#3a2a5a", 4))
  end)
end)

closeup("katana", function()
  add(everywhere(halo({ { 0, "#3d4a78" }, { 1, "#0a0d1d" } }, 560, 300, 560, true)))
  local lit = light("#262e52", { { 480, 260, 260, "#9fc0ff", 1 }, { 980, 560, 220, "#ffb347", 0.8 } })
  sheet(masonry(function(a, b)
    return { 240 + a * 100, 90 + b * 100 }
  end, { width = 8, height = 5.6, course = 1.1, length = 2, colour = "#9aa3bd", lit = lit, seed = 3, gap = 0.03,
  tremble = 0.03 }),
    { edgeColour = moon, edgeShare = 0.35, shadow = { 2, 4, 4, 0.6 } })
  at(560, 420, 1.08, 62, 1, katana)
end)

-- The jailer's register: guests, nights, and that they have paid. Below the last name there is room for another.
local function register(more)
  add(everywhere(halo({ { 0, "#5a3a30" }, { 1, "#160c12" } }, 640, 330, 520, true)))
  at(640, 350, 1, -2, 1, function()
    sheet(shape("M-352 -212L352 -218L360 214L-356 220Z", "#6a2434"), {
      rough = 3, edge = 2, shadow = { 8, 14, 14, 0.6 },
    })
    leaf(shape("M-334 -200L-6 -192L0 206L-340 204Z", cream) .. shape("M6 -192L334 -204L342 202L0 206Z", "#efe0c2"))
    soft(line("M0 -190V204", "#8a6a58", 26), 9, 0.4)
    add(many(8, function(i)
      local y = -158 + i * 38
      return line(path("M-314", y + 10, "H-24M24", y + 10, "H318"), "#b8a088", 1.6, { opacity = 0.8 })
    end))
    -- All the others are ticked off, and crossed out.
    add(many(8, function(i)
      local y = -160 + i * 38
      return line(path("M-304", y, "q12 -16 24 0t24 0t24 0t24 0t24 0t24 0t24 0"), "#6a5a70", 3)
        .. line(path("M-310", y - 4, "L-60", y - 8), "#c8283e", 2.6, { opacity = 0.8 })
    end))
    add(words(36, -116, "V. O. Irezav", 40, ink, { anchor = "start", weight = 700 }))
    add(words(282, -116, "1", 36, ink) .. disc(314, -128, 10, "#d9a441"))
    if more then more() end
  end)
end
closeup("register", function() register() end)
closeup("registerSigned", function()
  register(function()
    at(40, -62, 1, -3, 1, function() add(words(0, 0, "Vazev", 40, "#3a2a5a", { anchor = "start", weight = 500 })) end)
  end)
end)

-- Under the fern: what somebody digs up and puts back again whenever he needs something to do.
closeup("soil", function()
  local lit = light("#3a2c3c", { { 560, 330, 300, "#ffc890", 0.95 }, { 940, 200, 240, "#7fd0c0", 0.4 } })
  add(everywhere(halo({ { 0, "#6a4438" }, { 1, "#1c1018" } }, 600, 360, 460, true)))
  local earth = sheets { rough = 6, edge = 2, edgeColour = "#ffd8b0", edgeShare = 0.6, shadow = { 4, 8, 10, 0.55 } }
  earth(shape("M240 600V420Q330 300 520 300Q760 290 900 380Q1010 430 1040 640H240Z", lit("#9a6448", 620, 420)))
  earth(shape("M400 470Q420 370 610 362Q820 360 850 460Q830 560 620 566Q430 566 400 470Z", lit("#5a3430", 620, 460)))
  -- Four claws have been at it, more than once.
  add(many(4, function(i)
    return line(path("M", 300 + i * 34, 360 + i * 8, "Q", 290 + i * 36, 440, 330 + i * 34, 520), "#3a1e22", 9,
      { opacity = 0.7 })
  end))
  local d = dice(12)
  earth(many(44, function()
    local x, y = d:near(620, 190), d:near(470, 60)
    return disc(x, y, d:between(5, 15), lit(d:pick { "#b07a58", "#7a4c3c", "#8a6a60" }, x, y),
      { ry = d:between(4, 11) })
  end), { rough = 2, edge = 1.2 })
  at(708, 446, 1, 14, 1, function()
    sheet(shape("M-90 -62L76 -74L96 52L-78 66Z", cream), { rough = 3, edge = 2, shadow = { 6, 8, 8, 0.55 } })
    add(many(5, function(i)
      return line(path("M-66", -46 + i * 17, "h", i == 5 and 60 or 118 + i % 2 * 14), "#7a6a8a", 3, { opacity = 0.75 })
    end))
  end)
  at(560, 462, 1, -24, 1, function()
    sheet(disc(-104, 0, 36, "none", { stroke = lit("#c8ccdc", 480, 470, 1.5), stroke_width = 17 })
      .. line("M-68 0H120M84 4V42M112 4V34", lit("#c8ccdc", 580, 460, 1.5), 19),
      { rough = 1.4, edge = 2.4, edgeShare = 0.9, shadow = { 8, 10, 9, 0.6 } })
  end)
  local fern = { y = 590, count = 12, height = 150, colour = "#2f7050", light = "#8fd078", seed = 5, from = 250,
    to = 420 }
  sheet(ferns(fern), { rough = 0, edge = 1.4, edgeShare = 0.8, shadow = { 4, 6, 6, 0.5 } })
  fern.from, fern.to, fern.seed = 880, 1040, 8
  sheet(ferns(fern), { rough = 0, edge = 1.4, edgeShare = 0.8, shadow = { 4, 6, 6, 0.5 } })
end)
