-- The hypnotist speaks to the clock. You have been here before. You paid.
require "people"
figure()

local skin, velvet, violet, silver, brass, hair = "#a87a70", "#2a1c48", "#b06ae0", "#d8dcea", "#e8b860", "#e8e4f4"
local tress = sheets {
  edge = 1.5, edgeShare = 0.6, rim = { "#c8a0ff", 0.45, 1.2 }, shadow = { 3, 6, 6, 0.42 }, rough = 1.6,
  shadowColour = "#0a0418",
}

-- A spiral as one line.
local function spiral(x, y, r, turns, colour, width)
  local points = {}
  for i = 0, turns * 24 do
    local a, far = i * math.pi / 12, r * i / (turns * 24)
    points[#points + 1] = { x + far * math.cos(a), y + far * math.sin(a) }
  end
  return line(curve(points, true, 0.9), colour, width)
end

part("halo", function()
  piece(disc(8, -16, 262, cloth(mix(velvet, violet, 0.25), 0.2, 0.4)), { shadow = { 5, 9, 9, 0.45 } })
  add(spiral(8, -16, 250, 5, violet, 14) .. disc(8, -16, 256, "none", { stroke = brass, stroke_width = 7 }))
end)

part("body", function()
  neck(skin, 0.78)
  sleeve({ 146, 290 }, { 268, 430 }, { 168, 500 }, mix(velvet, "#08040f", 0.2), { widths = { 96, 110, 124 } })
  piece(
    shape(
      "M-60 180C-120 196 -176 220 -192 274C-200 420 -220 600 -240 760H262C240 600 220 420 206 274C188 220 130 196 68 180Z",
      cloth(velvet, 0.26, 0.45)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds(
    { { { -120, 340 }, { -170, 760 }, { -110, 760 } }, { { 140, 340 }, { 150, 760 }, { 210, 760 } } },
    0.5,
    "#08040f"
  )
  piece(
    shape("M-70 172C-116 190 -120 250 -90 300L8 420L108 296C132 246 124 188 76 170L8 330Z", cloth(violet, 0.3, 0.5)),
    { shadow = { 3, 7, 6, 0.45 } }
  )
  for i = 0, 5 do add(spiral(-150 + i * 62, 600 + (i % 2) * 60, 22, 2, violet, 4)) end
  for i = -2, 2 do
    piece(
      shape(path("M", 8 + i * 26, 196 + 20 - math.abs(i) * 8, "l10 16l-10 18l-10 -18Z"), i == 0 and violet or silver),
      { shadow = { 1, 3, 2, 0.5 } }
    )
  end
  -- The clock hangs still. It's the room that swings.
  arm({ -150, 296 }, { -262, 410 }, { -216, 290 }, velvet, { widths = { 98, 104, 112 } })
  at(-208, 270, 1, 9, 1, function()
    add(line("M0 0V190", brass, 4, { stroke_dasharray = "7 4" }))
    piece(
      disc(0, 232, 47, brass) .. disc(0, 232, 37, "#fbf4e4") .. shape("M-10 182h20v12h-20Z", brass),
      { shadow = { 3, 8, 6, 0.5 } }
    )
    add(spiral(0, 232, 30, 3, velvet, 4) .. line("M0 232V208M0 232L14 240", "#c8283e", 4.5))
  end)
  fist(-210, 252, 10, skin, 0.9, -1)
  hand(172, 506, -24, mix(skin, "#2a0a24", 0.14), 0.95, 1, 0.7)
  piece(pin(-166, 274, 8))
end)

part("head", function()
  tress(lock(
    {
      { -84, 60 }, { -104, -40 }, { -74, -140 }, { 8, -160 }, { 88, -136 }, { 108, -40 }, { 92, 60 }, { 40, 100 },
      { -40, 100 },
    },
    mix(hair, "#3a2a60", 0.4)
  ))
  face(
    { 2, 13, 1.1, -0.1, 0, 0, 0.3, 0, 0.8 },
    {
      skin = skin, outline = "gaunt", iris = violet, brows = "#2a1c38", brow = 9, eyes = { 60, 25 }, nose = 1.1,
      lip = "#7a2a68", lashes = 1.2, blush = "#b04a70",
    }
  )
  add(spiral(-36, -5, 15, 2, "#fff0ff", 2)
    .. spiral(53, -5, 13, 2, "#fff0ff", 2)
    .. shape("M10 -92L20 -74L10 -56L0 -74Z", violet)
    .. disc(10, -100, 4, silver)
    .. disc(10, -48, 4, silver))
  for _, s in ipairs { { { 0, -150 }, { -20, -120 }, { -170, 230 }, 0.24, 0.06 },
    { { -6, -152 }, { 6, -122 }, { -104, 110 }, 0.26, 0.3 }, { { 14, -150 }, { 30, -120 }, { 186, 220 }, -0.24, -0.2 },
    { { 16, -152 }, { 6, -122 }, { 112, 104 }, -0.26, 0.16 } } do
    tress(
      strand(
        s[1],
        s[2],
        s[3],
        mix(hair, s[5] > 0 and "#ffffff" or "#5a4a90", math.abs(s[5])),
        { bend = s[4], belly = 0.1 }
      ),
      { shadow = { 2, 6, 5, 0.4 } }
    )
  end
  -- A turban wound the way the minutes go.
  for i, b in ipairs { { -96, 104, 44 }, { -132, 92, 42 }, { -164, 66, 36 } } do
    piece(
      shape(
        path(
          "M", -b[2] - 2, b[1] + 18, "C", -b[2], b[1] - b[3], b[2] * 0.7, b[1] - b[3] - 14, b[2] + 10, b[1] + 2, "C",
          b[2] * 0.6, b[1] - 2, -b[2] * 0.5, b[1] + 8, -b[2] - 2, b[1] + 18, "Z"
        ),
        cloth(i % 2 == 0 and violet or velvet, 0.34, 0.4)
      ),
      { shadow = { 2, 6, 5, 0.45 } }
    )
  end
  piece(
    disc(8, -112, 24, brass) .. disc(8, -112, 16, "#fbf4e4") .. line("M8 -112V-122M8 -112h7", "#2a1a2c", 3),
    { shadow = { 1, 4, 3, 0.5 } }
  )
end)
