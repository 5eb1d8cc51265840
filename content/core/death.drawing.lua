-- Three seconds of death: the moon is cut, the blade stands in the boards, and the pieces of somebody's day come down.
require "stage"
require "sword"
drawing()

local red, pale, dark = "#c8283e", "#f4dfc8", "#0a0408"
local d = dice(11)

group("night", 40, function()
  add(('<rect x="-500" y="-200" width="2300" height="1200" fill="%s"/>'):format(fade { { 0, dark },
    { 0.75, "#4a1020" } }))
  for i, tone in ipairs { "#2a0a14", "#451020", "#661830" } do
    sheet(disc(640, 250, 330 - i * 66, tone), {
      rough = 4, edge = 1, edgeColour = red, edgeShare = 0.4, shadow = { 0, 3, 8, 0.4 },
    })
  end
end)

-- Two halves that have slid along the cut; its edges are white.
group("moon", 30, function()
  local upper = "M545 290A100 100 0 0 1 735 215Z"
  local lower = "M545 290A100 100 0 0 0 735 215Z"
  glow(640, 250, 250, red, 0.7)
  for _, half in ipairs { { upper, -16, -13, 6 }, { lower, 18, 15, -7 } } do
    at(half[2], half[3], 1, 0, 1, function()
      sheet(
        shape(half[1], "#fffaf0", { transform = ("translate(0 %d)"):format(half[4]) }) .. shape(half[1], red),
        { rough = 2, edge = 1.2, edgeColour = "#ff8a7a" }
      )
    end)
  end
end)

group("hills", 18, function()
  sheet(shape(curve { { -420, 500 }, { -180, 430 }, { 90, 470 }, { 330, 420 }, { 600, 466 }, { 880, 424 },
    { 1130, 470 }, { 1420, 430 }, { 1700, 500 },
    { 1700, 860 }, { -420, 860 } }, "#230811"), { rough = 5, edgeColour = red, edgeShare = 0.6 })
end)

group("blade", 5, function()
  add(shape(
    curve { { -420, 620 }, { 120, 572 }, { 640, 590 }, { 1160, 570 }, { 1700, 620 }, { 1700, 900 }, { -420, 900 } },
    "#10050a"
  ))
  soft(disc(648, 600, 130, "#000000", { ry = 16 }), 7, 0.5)
  inside("M0 0H1280V600H0Z", function() at(676, 392, 0.5, 186, 1, katana) end)
end)

group("scraps", 2.5, function()
  sheet(many(46, function()
    local x, y, size, turn = d:between(-250, 1530), d:between(-40, 700), d:between(5, 17), d:between(0, 360)
    return ('<path d="M%.1f %.1fl%.1f %.1fl%.1f %.1fZ" fill="%s" transform="rotate(%.0f %.1f %.1f)"/>')
      :format(
        x,
        y,
        size,
        d:between(-4, 4),
        -size * d:between(0.2, 0.8),
        size * d:between(0.5, 1.1),
        d:pick { red, "#8a2030", pale, "#fffaf0", "#541626" },
        turn,
        x,
        y
      )
  end), { rough = 0, shadow = { 4, 9, 5, 0.5 } })
  vignette("#050103", 0.85, 0.4)
end)
