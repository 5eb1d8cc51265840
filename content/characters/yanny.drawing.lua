-- Yanny: does the praying, would rather row.
require "characters/sister"
figure()

local skin, coral, rope, wood, sleeveColour = "#e8b08a", "#e0708a", "#d8c090", "#b07a48", "#3a2a4a"

local function pose(draw)
  return function()
    neck(skin, 0.9)
    habit(coral)
    -- A rope where others wear a girdle, with a knot that holds.
    piece(
      trim({ { -104, 470 }, { 10, 500 }, { 124, 466 } }, rope, 20)
        .. line("M24 496C60 540 20 560 30 640M14 496C-20 540 14 580 -4 660", rope, 14),
      { shadow = { 2, 6, 4, 0.5 } }
    )
    add(trim({ { -104, 470 }, { 10, 500 }, { 124, 466 } }, "#8a6a48", 16, { stroke_dasharray = "3 9", opacity = 0.6 }))
    piece(
      disc(18, 496, 21, rope) .. line("M4 486q16 8 28 22M4 504q14 0 28 -18", "#8a6a48", 4),
      { shadow = { 1, 4, 3, 0.5 } }
    )
    draw()
    piece(pin(-182, 268, 8))
  end
end

-- pos1: hands in her sleeves; they are warmer there and nobody sees the blisters.
part("pos1", pose(function()
  sleeve({ 162, 290 }, { 250, 430 }, { 40, 420 }, sleeveColour, { widths = { 100, 118, 116 } })
  sleeve({ -158, 290 }, { -246, 430 }, { -6, 424 }, sleeveColour, { widths = { 100, 118, 118 } })
  piece(
    shape("M-34 366Q20 356 58 370L62 478Q14 492 -34 482Z", cloth(sleeveColour, 0.3, 0.3))
      .. line("M12 366Q4 420 14 484", "#140a1c", 4, { opacity = 0.6 }),
    { shadow = { 2, 5, 4, 0.4 } }
  )
end))

-- pos2: with the oar that she says is a broom.
part("pos2", { instead = "pos1" }, pose(function()
  sleeve({ 162, 290 }, { 262, 420 }, { 190, 540 }, sleeveColour, { widths = { 100, 108, 96 } })
  at(-150, 360, 1, -9, 1, function()
    piece(shape("M-11 420L-9 -330H9L11 420Z", fade({ { 0, "#e0b07a" }, { 0.5, wood }, { 1, "#5a3422" } }, 0, 0, 1, 0))
      .. shape("M-10 -300C-40 -330 -46 -470 -34 -560Q0 -590 34 -560C46 -470 40 -330 10 -300Z",
        fade({ { 0, "#f0c890" }, { 1, "#8a5634" } }, 0, 0, 1, 0.2))
      .. shape("M-41 -470Q0 -484 41 -470V-430Q0 -446 -42 -430Z", coral), { shadow = { 4, 8, 7, 0.45 } })
  end)
  arm({ -160, 292 }, { -262, 420 }, { -176, 330 }, sleeveColour, { widths = { 100, 104, 96 } })
  fist(-150, 312, 42, skin, 0.98, -1)
end))

-- pos3: a hand at her back, after the morning service on the water.
part("pos3", { instead = "pos1" }, pose(function()
  sleeve({ 162, 290 }, { 276, 420 }, { 150, 500 }, sleeveColour, { widths = { 100, 106, 92 } })
  arm({ -160, 292 }, { -236, 400 }, { -140, 250 }, sleeveColour, { widths = { 100, 104, 98 } })
  hand(-128, 214, 196, skin, 1, -1, 0.3)
end))

heads({ normal = { 5, -5, 0.62, 0.2, 0, 3, 0.6, 0, 0.9 }, angry = { -9, 5, 0.7, -0.4, 3, 0, -0.6, 0, 0.8 },
  happy = { 8, 8, 0.1, 0, 0, 0, 1.2, 0.6, 1.15 }, sad = { 14, -9, 0.5, 0.35, 0, 7, -0.8, 0, 0.7 } },
  function(mood, name)
  wimple()
  face(mood, {
    skin = skin, outline = "young", iris = "#7a5a3a", brows = "#7a4428", brow = 10, eyes = { 54, 21 }, lip = "#c0585a",
    lashes = 0.6, blush = "#e0604a", tears = name == "sad",
  })
  add(many(11, function(i)
    return disc(-72 + (i * 29) % 60 + (i > 6 and 84 or 0), 30 + (i * 13) % 24, 2.4, "#a85a34", { opacity = 0.7 })
  end))
  -- The sun has been at the coif, and the hair has been at liberty.
  for _, s in ipairs { { { -60, -130 }, { 0, -136 }, { -84, -20 }, 0.24, 0.1 },
    { { -20, -136 }, { 30, -130 }, { -40, -50 }, 0.3, 0.2 }, { { 40, -130 }, { 80, -110 }, { 92, -10 }, -0.16, 0 } } do
    piece(
      strand(s[1], s[2], s[3], mix("#7a4428", "#ffc080", s[5]), { bend = s[4], belly = 0.08 }),
      { shadow = { 2, 4, 4, 0.4 } }
    )
  end
  coif(-1, coral)
end)

stands(function() toes "#7a5238" end, { hem = 1030, shadow = 280 })
sits(function() end, { over = function() lapOfCloth("#1e2040", "#7a5238") end })
