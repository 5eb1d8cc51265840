-- The book that carries everything: real pages, six coloured tabs, the open one red and longer.
require "interface"
board()

group("cover", function()
  leaf(shape("M92 74H1188V682H92Z", "#5a2a30") .. line("M100 82H1180V674H100Z", gold, 3, { stroke_linejoin = "miter" }), { shadow = { 0, 14, 20, 0.7 } })
end)

group("pages", function()
  for k = 3, 1, -1 do  -- the edges of the pages beneath
    leaf(shape(path("M", 118 - k * 4, 100 + k * 2, "Q380", 78 + k * 2, 640, 106 + k * 2, "Q900", 78 + k * 2, 1162 + k * 4, 100 + k * 2,
      "V", 656 + k * 3, "Q900", 634 + k * 3, 640, 660 + k * 3, "Q380", 634 + k * 3, 118 - k * 4, 656 + k * 3, "Z"), "#d9c6a2"), { shadow = { 0, 2, 2, 0.4 } })
  end
  leaf(shape("M118 100Q380 76 640 106Q900 76 1162 100V654Q900 630 640 658Q380 630 118 654Z",
    fade({ { 0, "#f2e4c6" }, { 0.42, "#f7ecd4" }, { 0.497, "#c9b28a" }, { 0.503, "#b89f78" }, { 0.56, cream }, { 1, "#ead9b6" } }, 0, 0, 1, 0)), { shadow = { 0, 2, 2, 0.4 } })
end)

for i, tab in ipairs { { "journal", "#3f6f7a" }, { "quests", "#a8501e" }, { "attributes", "#6a4a9a" }, { "items", "#8a3a5a" }, { "map", "#4a7a4a" }, { "team", "#2f5a98" } } do
  local x = -16 + i * 166
  group(tab[1], function() leaf(shape(path("M", x, 34, "h140v42h-140Z"), tab[2])) end)
  group(tab[1] .. "Open", { instead = tab[1] }, function() leaf(shape(path("M", x, 22, "h140v84h-140Z"), red), { shadow = { 3, 8, 7, 0.55 } }) end)
end

group("close", function()
  button(1180, 80, 28)
  at(1180, 80, 1, 0, 1, function() sign(signs.cross) end)
end)

-- What lies on the pages.
group("emptySlot", function() add(line("M150 178H246V274H150Z", "#b8a078", 2, { stroke_dasharray = "7 6", stroke_linecap = "butt", stroke_linejoin = "miter" })) end)
group("chosenSlot", { hidden = true }, function() leaf(line("M148 176H248V276H148Z", red, 5, { stroke_linejoin = "miter" }), { shadow = { 0, 2, 3, 0.4 } }) end)
group("badge", function() sign(disc(236, 268, 14, red)) end)
group("rule", { border = { 8, 2, 8, 2 } }, function() add(line("M158 160H590", red, 2.5)) end)
group("ruleWithGem", { border = { 8, 2, 8, 2 } }, function() add(line("M780 402H1040", red, 2.5) .. shape("M900 402l10 -7 10 7 -10 7Z", red)) end)
group("leafNumber", function() leaf(disc(300, 622, 15, "#c9b28a")) end)
group("leafNumberOpen", { instead = "leafNumber" }, function() leaf(disc(300, 622, 15, red)) end)

-- Rows of the journal and of the quests.
group("row", { border = { 20, 12, 20, 12 } }, function() add(torn(150, 300, 440, 44, "#e6d6b0", 3)) end)
group("rowChosen", { border = { 20, 12, 20, 12 }, instead = "row" }, function() leaf(torn(150, 300, 440, 44, "#fffaf0", 3) .. shape("M164 302h7v40h-7Z", red), { shadow = { 2, 5, 5, 0.4 } }) end)
