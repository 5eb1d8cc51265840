-- Laurel: sweet, exact, and keeps the list.
require "characters/sister"
figure()

local skin, cobalt, gold, sleeveColour = "#f6d4b8", "#2f62c8", "#e8b04a", "#262a52"

local function pose(draw)
  return function()
    neck(skin, 0.9)
    habit(cobalt)
    draw()
    piece(pin(-182, 268, 8))
  end
end

local function list()
  at(-30, 470, 1, -7, 1, function()
    piece(
      shape("M-62 -120H66L70 190Q40 214 10 194Q-30 180 -62 200Z", "#f4e8cf")
        .. shape("M-74 -134H78V-112H-74Z", "#8a5a34")
        .. disc(-74, -123, 13, gold)
        .. disc(78, -123, 13, gold),
      { shadow = { 3, 7, 6, 0.5 } }
    )
    add(many(9, function(i)
      return line(path("M-44", -88 + i * 28, "h", 60 + (i * 37) % 34), "#4a3a50", 5)
        .. (i < 7 and line(path("M-50", -88 + i * 28, "h104"), "#c8283e", 3) or "")
    end))
  end)
end

-- pos1: hands together, the beads counted.
part("pos1", pose(function()
  sleeve({ 162, 290 }, { 236, 450 }, { 64, 462 }, sleeveColour, { widths = { 100, 116, 110 } })
  sleeve({ -158, 290 }, { -232, 450 }, { -46, 466 }, sleeveColour, { widths = { 100, 116, 110 } })
  beads({ { -16, 430 }, { -40, 520 }, { -12, 600 }, { 24, 600 }, { 46, 520 }, { 26, 430 } }, gold)
  piece(shape("M-2 596h16v22h20v15h-20v40h-16v-40h-20v-15h20Z", gold))
  at(8, 400, 1, 0, 1, function()
    piece(shape("M-24 56C-34 10 -22 -40 -4 -76Q4 -84 8 -74C10 -30 14 20 8 58Z", mix(skin, "#fff4e0", 0.25))
      .. shape("M30 56C42 10 30 -40 14 -76Q6 -84 4 -74C2 -30 0 20 6 58Z", mix(skin, "#7a3048", 0.12)))
    add(line("M-16 -6L-8 -60M-14 20L0 -40", mix(skin, "#5a1c34", 0.4), 2, { opacity = 0.6 }))
  end)
end))

-- pos2: she reads from the list.
part("pos2", { instead = "pos1" }, pose(function()
  sleeve({ 162, 290 }, { 250, 430 }, { 98, 520 }, sleeveColour, { widths = { 100, 112, 104 } })
  list()
  fist(62, 540, -70, skin, 0.86)
  sleeve({ -158, 290 }, { -256, 440 }, { -118, 380 }, sleeveColour, { widths = { 100, 112, 104 } })
  fist(-96, 372, 60, skin, 0.86, -1)
end))

-- pos3: one finger up, for the one that you forgot.
part("pos3", { instead = "pos1" }, pose(function()
  sleeve({ 162, 290 }, { 240, 450 }, { 70, 500 }, sleeveColour, { widths = { 100, 116, 108 } })
  list()
  fist(40, 506, -74, skin, 0.86)
  arm({ -160, 292 }, { -250, 410 }, { -232, 270 }, sleeveColour, { widths = { 100, 104, 100 } })
  at(-230, 226, 1, 6, 1, function()
    piece(shape("M-14 -18C-16 -60 -14 -96 -6 -100Q4 -100 6 -94L8 -18Z", mix(skin, "#fff4e0", 0.28)))
  end)
  fist(-228, 232, 6, skin, 0.88, -1)
end))

part("holdingKnife", { instead = "pos1" }, pose(function()
  sleeve({ 162, 290 }, { 236, 450 }, { 50, 474 }, sleeveColour, { widths = { 100, 116, 108 } })
  sleeve({ -158, 290 }, { -232, 450 }, { -24, 474 }, sleeveColour, { widths = { 100, 116, 108 } })
  -- It is older than the church.
  at(10, 448, 0.84, -12, 1, function()
    piece(shape(
      "M-15 -40C-26 -120 -8 -210 22 -262C28 -180 28 -100 15 -40Z",
      fade({ { 0, "#ffffff" }, { 0.5, "#a9bcd8" }, { 1, "#4a5478" } }, 0, 0, 1, 0)
    )
      .. shape("M-40 -44h80v17h-80Z", gold)
      .. shape("M-11 -28h22v100h-22Z", "#5a1a2a"))
    add(shape("M22 -262C12 -190 4 -110 2 -42L15 -40C28 -100 28 -180 22 -262Z", "#2a3458", { opacity = 0.3 })
      .. disc(0, -36, 8, "#c8283e"))
  end)
  fist(-4, 478, 4, skin, 0.96, -1)
  fist(16, 520, 4, skin, 0.92)
end))

-- Christie's apron, a week old; the price is still on it.
part("apron", { instead = "pos1" }, pose(function()
  local canvas = "#e8b45a"
  piece(shape("M-104 268Q8 300 122 268L132 500H-116Z", cloth(canvas, 0.2, 0.3))
    .. shape("M-178 470Q8 500 196 470L214 760H-196Z", cloth(canvas, 0.16, 0.4)), { shadow = { 4, 8, 7, 0.5 } })
  piece(trim({ { -100, 276 }, { -86, 232 }, { -66, 196 } }, "#b8404a", 17)
    .. trim({ { 118, 276 }, { 106, 232 }, { 86, 196 } }, "#b8404a", 17))
  piece(shape("M-62 330H84V404Q11 428 -62 404Z", mix(canvas, "#7a3a20", 0.24)), { shadow = { 2, 5, 4, 0.45 } })
  at(104, 318, 1, 12, 1, function()
    piece(shape("M-30 -22H22L40 0L22 22H-30Z", "#f8eed8"))
    add(line("M-18 -6H12M-18 8H4", "#c8283e", 5) .. disc(26, 0, 4, "#5a3a34"))
  end)
  sleeve({ 162, 290 }, { 244, 450 }, { 96, 520 }, sleeveColour, { widths = { 100, 112, 104 } })
  fist(66, 530, -74, skin, 0.86)
  sleeve({ -158, 290 }, { -240, 450 }, { -74, 520 }, sleeveColour, { widths = { 100, 112, 104 } })
  fist(-46, 530, 74, skin, 0.86, -1)
end))

heads({ normal = { 2, 4, 0.95, 0, 0, 0, 0.7, 0, 0.9 }, angry = "angry",
  happy = { 5, 5, 0.7, 0.1, 0, 0, 1.2, 0.4, 1.1 }, sad = "sad" }, function(mood, name)
  wimple()
  face(mood, {
    skin = skin, outline = "young", iris = cobalt, brows = "#e8c070", brow = 8, eyes = { 56, 22 }, nose = 0.9,
    lip = "#d04a5a", lashes = 0.9, blush = "#f07a7a", tears = name == "sad",
  })
  piece(
    strand({ -30, -130 }, { 40, -130 }, { -74, -30 }, "#f0cc80", { bend = 0.3, belly = 0.05 }),
    { shadow = { 2, 4, 4, 0.4 } }
  )
  coif(1, cobalt)
end)

stands(function() toes "#7a5238" end, { hem = 1030, shadow = 280 })
