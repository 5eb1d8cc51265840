-- How to play, shown once: a paper hand that does it, a strip with the words, and the dark with a hole for what
-- matters.
require "interface"
board()

group("strip", { border = { 50, 26, 50, 40 } }, function()
  leaf(torn(360, 600, 560, 64, cream, 7), { shadow = { 3, 6, 6, 0.55 }, rough = 1.2 })
  add(line("M384 606H896M384 658H896", "#b98a4a", 1.4, { opacity = 0.7 }))
end)

-- Its finger tip is the joint.
local function hand(x, y, reach)
  at(x, y, 1.35, -28, 1, function()
    leaf(
      shape("M-9 78H33L38 128H-14Z", red) .. shape("M14 78H33L38 128H16Z", "#8a1c34"),
      { shadow = { 5, 9, 7, 0.55 } }
    )
    leaf(shape("M-7 " .. reach .. "Q0 " .. reach - 11 .. " 7 " .. reach
      .. "L9 36L34 44Q43 50 40 62L33 82H-7L-23 56Q-25 44 -14 46L-7 53Z", cream)
      .. shape("M20 40L34 44Q43 50 40 62L33 82H18Z", "#cdb898")
      .. line("M10 36V52M20 40V54M30 44V56", "#94806a", 2.2), { shadow = { 4, 8, 7, 0.5 } })
    add(line("M-9 84H33", gold, 2))
  end)
end
group("hand", { joint = { 1000, 200 } }, function() hand(1000, 200, 8) end)
group("handPressed", { joint = { 1000, 200 }, instead = "hand" }, function() hand(1000, 200, 14) end)

group("cut", { joint = { 400, 300 } }, function()
  at(400, 300, 1, -33, 1, function()
    soft(shape("M-250 0Q0 -22 250 0Q0 22 -250 0Z", "#6ab8ff"), 9, 0.8)
    sheet(
      shape("M-250 0Q0 -11 250 0Q0 9 -250 0Z", "#fffaf0"),
      { rough = 1, edge = 0, shadow = { 0, 0, 3, 0.2 }, shadowColour = "#2f6ad0" }
    )
  end)
end)

group("ring", { joint = { 640, 120 } }, function()
  glow(640, 120, 74, "#ffcf7a", 0.5)
  leaf(disc(640, 120, 54, "none", { stroke = gold, stroke_width = 5 }), { shadow = { 0, 2, 5, 0.5 } })
end)

-- Night all over, but for a round window in its upper right corner, where the book hangs. Only the left and lower parts
-- are stretched.
group("night", { border = { 4, 330, 330, 4 } }, function()
  local dark = halo(
    { { 0, "#0a0a1c", 0 }, { 0.22, "#0a0a1c", 0 }, { 0.44, "#0a0a1c", 0.62 }, { 1, "#0a0a1c", 0.8 } },
    1206,
    62,
    268,
    true
  )
  add('<rect x="930" y="0" width="350" height="350" fill="' .. dark .. '"/>')
end)
