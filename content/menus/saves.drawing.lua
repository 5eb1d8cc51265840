-- The ledger in which games are kept: a leather cover, one large page, ten strips of paper to write on. Settings lie on
-- the same page.
require "interface"
board()

group("cover", function()
  leaf(
    shape("M94 46H1186V696H94Z", "#5a2a30") .. line("M102 54H1178V688H102Z", gold, 3, { stroke_linejoin = "miter" }),
    { shadow = { 0, 14, 20, 0.7 } }
  )
  for k = 2, 1, -1 do
    leaf(
      shape(path("M", 114 - k * 3, 66 + k * 2, "H", 1166 + k * 3, "V", 676 + k * 3, "H", 114 - k * 3, "Z"), "#d9c6a2"),
      { shadow = { 0, 2, 2, 0.4 } }
    )
  end
  leaf(
    shape(
      "M114 66Q640 58 1166 66V676Q640 668 114 676Z",
      fade({ { 0, "#e9d8b4" }, { 0.06, "#f5e9cf" }, { 0.7, cream }, { 1, "#e6d4ae" } }, 0, 0, 1, 0)
    ),
    { shadow = { 0, 2, 2, 0.4 } }
  )
end)

-- The head of the page and the way to the other one.
group("heading", { border = { 40, 10, 40, 10 } }, function()
  leaf(ribbon(140, 30, 300, 62, red), { shadow = { 3, 8, 7, 0.55 } })
  leaf(disc(170, 61, 5, gold), { shadow = { 1, 3, 2, 0.5 } })
end)
group("turn", { border = { 40, 10, 40, 10 } }, function()
  leaf(ribbon(470, 38, 220, 46, "#3f6f7a"), { shadow = { 3, 6, 6, 0.5 } })
end)
group("close", function()
  button(1164, 68, 28)
  at(1164, 68, 1, 0, 1, function() sign(signs.cross) end)
end)

-- One kept game.
group("row", { border = { 30, 16, 30, 16 } }, function()
  leaf(torn(142, 116, 960, 100, "#ead9b4", 3), { shadow = { 1, 2, 3, 0.35 }, edgeShare = 0.5 })
end)
group("rowChosen", { border = { 30, 16, 30, 16 } }, function()
  leaf(torn(142, 230, 960, 100, "#fffaf0", 3) .. shape("M156 232h9v96h-9Z", red), { shadow = { 3, 7, 7, 0.5 } })
end)
group("written", { border = { 30, 16, 30, 16 } }, function() add(torn(142, 344, 960, 100, red, 3)) end)
group("number", function() leaf(disc(164, 470, 17, red), { shadow = { 1, 3, 3, 0.5 } }) end)
group("remove", function()
  button(1060, 500, 24)
  at(1060, 500, 0.8, 0, 1, function()
    sign(shape("M-14 -9H14L11 18H-11Z", cream)
      .. shape("M-17 -15H17V-10H-17Z", cream)
      .. shape("M-5 -20H5V-15H-5Z", cream)
      .. line("M-5 -4L-4 13M5 -4L4 13", night, 2.4))
  end)
end)
group("portrait", function()
  leaf(
    disc(820, 500, 33, "#2c3a6c") .. disc(820, 500, 31, "none", { stroke = gold, stroke_width = 2.4 }),
    { shadow = { 1, 3, 3, 0.45 } }
  )
end)

-- What is asked before anything is done.
group("question", { border = { 40, 30, 40, 30 } }, function()
  leaf(
    shape("M400 540H900V700H400Z", night) .. line("M408 548H892V692H408Z", gold, 2.2, { stroke_linejoin = "miter" }),
    { shadow = { 0, 12, 18, 0.7 } }
  )
end)
group("answer", { border = { 30, 12, 30, 12 } }, function()
  leaf(torn(420, 610, 180, 52, "#d8c6a0", 5), { shadow = { 3, 7, 7, 0.6 } })
end)
group("answerChosen", { border = { 30, 12, 30, 12 } }, function()
  leaf(torn(640, 610, 180, 52, "#fffaf0", 5) .. shape("M652 612h8v48h-8Z", red), { shadow = { 3, 7, 7, 0.6 } })
end)
group("feather", { joint = { 860, 660 } }, function() feather(860, 660, 0.5, 20) end)
