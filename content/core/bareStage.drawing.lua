-- A theatre before the play: the moon is up already, the boards are bare, and nobody has hung the scene yet.
require "stage"
drawing()

local moon, gold = "#cfe2ff", "#ffb54d"
local eye = camera { focus = 700, horizon = 400, height = 1.7 }
local lit = light("#2c3358", { { 640, 250, 260, moon, 0.9 }, { 640, 640, 240, gold, 0.8 } })

group("night", 40, function()
  add(('<rect x="-500" y="-200" width="2300" height="1200" fill="%s"/>'):format(fade { { 0, "#0a1030" },
    { 0.62, "#4a6aa8" } }))
  for i, tone in ipairs { "#22376e", "#2f4a88", "#4566a8", "#6f93cf" } do
    sheet(disc(640, 236, 340 - i * 62, tone), {
      rough = 4, edge = 1, edgeColour = moon, edgeShare = 0.35, shadow = { 0, 3, 8, 0.3 },
    })
  end
  sheet(disc(640, 236, 54, "#f4f7ff"), { rough = 2, edge = 1 })
  glow(640, 236, 210, moon, 0.5)
  dust(60, { -250, -60, 1530, 330 }, "#ffffff", 7, 0.6, 1.8)
end)

group("hills", 20, function()
  sheet(shape(curve { { -420, 470 }, { -250, 396 }, { -60, 430 }, { 130, 372 }, { 330, 424 }, { 560, 398 },
    { 760, 428 }, { 980, 376 },
    { 1180, 426 }, { 1390, 388 }, { 1700, 460 }, { 1700, 820 }, { -420, 820 } }, "#2c4274"),
    { rough = 5, edgeColour = moon, edgeShare = 0.6 })
end)

group("boards", 6, function()
  add(shape(straight { eye(-9, 0, 6), eye(9, 0, 6), eye(9, 0, 0.6), eye(-9, 0, 0.6) }, "#0a0d1d"))
  sheet(masonry(function(a, b) return eye(-9 + b, 0, 6 - a) end,
    { width = 5.3, height = 18, course = 0.46, length = 2.4, colour = "#c08a5e",
    lit = lit, seed = 4, gap = 0.012, tremble = 0.006, vary = 0.12 }),
    { rough = 2, edge = 1.1, edgeColour = gold, edgeShare = 0.3, shadow = { 0, 2, 2, 0.5 }, angle = 90 })
  soft(line(straight({ eye(-9, 0, 6), eye(9, 0, 6) }, true), "#03040f", 40), 12, 0.5)
end)

-- Half a curtain, its folds wider towards the wing.
local function curtain(side)
  local function x(share) return 640 + side * (470 + 430 * share) end
  local folds = many(9, function(i)
    local a, b, tone = (i - 1) / 9, i / 9, i % 2 == 0 and "#7c1a30" or "#b3263c"
    return shape(curve({ { x(a), -160 }, { x(a) - side * 6, 250 }, { x(a) + side * 34, 830 } }, true)
      .. (" L%.1f 830 L%.1f 250 L%.1f -160Z"):format(x(b) + side * 34, x(b) - side * 6, x(b)),
      mix(tone, "#2a0c18", a * 0.55))
  end)
  sheet(folds, { rough = 4, edge = 1.4, edgeColour = "#ffb0a0", edgeShare = 0.4, shadow = { -side * 10, 10, 16, 0.6 } })
end

group("curtains", 1.5, function()
  curtain(-1)
  curtain(1)
  local scallops = { { -420, -170 } }
  for i = 0, 14 do
    scallops[#scallops + 1] = { -360 + i * 143, 62 }
    scallops[#scallops + 1] = { -288 + i * 143, 28 }
  end
  scallops[#scallops + 1] = { 1720, -170 }
  sheet(
    shape(curve(scallops, false, 0.6), "#8f1e34") .. line(curve(scallops, false, 0.6), "#e0a845", 5),
    { rough = 3, edgeColour = "#ffb0a0", shadow = { 0, 12, 16, 0.6 } }
  )
  vignette("#03040a", 0.55, 0.55)
end)
