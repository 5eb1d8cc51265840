-- The bill for the time machine, held out by two gloves. Nobody is in them.
require "regions/dreams/closeUp"
drawing()
local paper = sheets { rough = 1.6, edge = 2.2, edgeColour = "#fffaf0", edgeShare = 0.9, shadow = { 6, 10, 10, 0.5 },
  shadowColour = "#1c0610" }

local function glove(x, y, side)
  at(x, y, 1.25, 0, side, function()
    paper(shape("M-150 -34Q-96 -52 -58 -44Q-20 -52 16 -40Q34 -34 26 -22Q8 -16 -20 -18Q10 -14 18 -4Q22 8 2 10L-22 8Q6 14 8 26Q4 36 -22 34"
      .. "Q-2 42 -8 52Q-22 60 -60 50Q-100 50 -150 58Z", "#fffaf0"))
    paper(shape("M-150 -44H-122L-118 66H-150Z", "#f0dcc8"))
    add(line("M-90 -20Q-70 -26 -52 -24M-92 2Q-72 -2 -54 0M-92 24Q-72 22 -54 24", "#c8a898", 2.4))
  end)
end

closeUp("bill", function()
  add(everywhere(fade { { 0, "#4a1424" }, { 1, "#a83a2a" } }))
  glow(640, 360, 420, "#ff9a5a", 0.4)
  dust(160, { 270, 110, 1010, 610 }, "#ffd8bc", 7, 0.8, 3)
  paper(shape("M396 128L888 120L896 596L388 602Z", "#fff6e4"))
  add(line("M440 184H844M440 190H844M440 534H844", "#c8283e", 2, { opacity = 0.7 }))
  -- A ring on it, from a mug. He has tried to dust that away, too.
  add(disc(782, 474, 42, "none", { stroke = "#b87a58", stroke_width = 6, opacity = 0.35 }))
  glove(376, 420, 1)
  glove(908, 400, -1)
end)
