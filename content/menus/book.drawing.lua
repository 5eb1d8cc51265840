-- The book that carries everything: real pages, six coloured tabs, the open one red and longer.
require "interface"
board()

group("cover", function()
  leaf(
    shape("M92 74H1188V682H92Z", "#5a2a30") .. line("M100 82H1180V674H100Z", gold, 3, { stroke_linejoin = "miter" }),
    { shadow = { 0, 14, 20, 0.7 } }
  )
end)

group("pages", function()
  for k = 3, 1, -1 do  -- the edges of the pages beneath
    leaf(
      shape(
        path(
          "M", 118 - k * 4, 100 + k * 2, "Q380", 78 + k * 2, 640, 106 + k * 2,
          "Q900", 78 + k * 2, 1162 + k * 4, 100 + k * 2, "V", 656 + k * 3, "Q900", 634 + k * 3, 640, 660 + k * 3,
          "Q380", 634 + k * 3, 118 - k * 4, 656 + k * 3, "Z"
        ),
        "#d9c6a2"
      ),
      { shadow = { 0, 2, 2, 0.4 } }
    )
  end
  leaf(shape("M118 100Q380 76 640 106Q900 76 1162 100V654Q900 630 640 658Q380 630 118 654Z",
    fade({ { 0, "#f2e4c6" }, { 0.42, "#f7ecd4" }, { 0.497, "#c9b28a" }, { 0.503, "#b89f78" }, { 0.56, cream },
      { 1, "#ead9b6" } }, 0, 0, 1, 0)), { shadow = { 0, 2, 2, 0.4 } })
end)

-- The one that turns over, from the middle of the book to its edge.
group("leaf", function()
  leaf(shape("M640 106Q900 76 1162 100V654Q900 630 640 658Z",
    fade({ { 0, "#b89f78" }, { 0.12, "#ead9b6" }, { 0.7, cream }, { 1, "#f7ecd4" } }, 0, 0, 1, 0)),
    { shadow = { 0, 2, 8, 0.4 } })
end)

for i, tab in ipairs { { "journal", "#3f6f7a" }, { "quests", "#a8501e" }, { "attributes", "#6a4a9a" },
  { "items", "#8a3a5a" }, { "map", "#4a7a4a" }, { "team", "#2f5a98" } } do
  local x = -16 + i * 166
  group(tab[1], function() leaf(shape(path("M", x, 34, "h140v42h-140Z"), tab[2])) end)
  group(tab[1] .. "Open", { instead = tab[1] }, function()
    leaf(shape(path("M", x, 22, "h140v84h-140Z"), red), { shadow = { 3, 8, 7, 0.55 } })
  end)
end

group("close", function()
  button(1180, 80, 28)
  at(1180, 80, 1, 0, 1, function() sign(signs.cross) end)
end)

-- What lies on the pages.
group("rule", { border = { 8, 2, 8, 2 } }, function() add(line("M158 160H590", red, 2.5)) end)
group("ruleWithGem", { border = { 8, 2, 8, 2 } }, function()
  add(line("M780 402H1040", red, 2.5) .. shape("M900 402l10 -7 10 7 -10 7Z", red))
end)
group("leafNumber", function() leaf(disc(300, 622, 15, "#c9b28a")) end)
group("leafNumberOpen", { instead = "leafNumber" }, function() leaf(disc(300, 622, 15, red)) end)

-- Rows of the journal and of the quests.
group("row", { border = { 20, 12, 20, 12 } }, function() add(torn(150, 300, 440, 44, "#e6d6b0", 3)) end)
group("rowChosen", { border = { 30, 16, 30, 24 }, instead = "row" }, function()
  leaf(torn(150, 300, 440, 44, "#fffaf0", 3) .. shape("M164 302h7v40h-7Z", red), { shadow = { 2, 5, 5, 0.4 } })
end)

-- The looking glass, and the stamps on what is over.
group("glass", function()
  leaf(
    line("M914 624l15 14", "#7a4a30", 8)
      .. disc(904, 614, 16, "#bfe0ee", { opacity = 0.85 })
      .. disc(904, 614, 16, "none", { stroke = gold, stroke_width = 4.5 }),
    { shadow = { 2, 5, 4, 0.5 } }
  )
  add(line("M896 612q2 -7 8 -9", "#ffffff", 3.5))
end)
local function stamp(name, y, colour, sign)
  group(name, function()
    at(560, y, 1, -9, 1, function()
      add(disc(0, 0, 17, "none", { stroke = colour, stroke_width = 3 }) .. line(sign, colour, 5, { opacity = 0.95 }))
    end)
  end)
end
stamp("success", 380, "#3f7a4a", "M-8 0L-2 7L9 -7")
stamp("failure", 420, red, "M-7 -7L7 7M7 -7L-7 7")
stamp("abandoned", 460, "#8a7a6a", "M-8 0H8")

-- The large sheet over the book.
group("sheet", { border = { 70, 60, 70, 80 } }, function()
  leaf(
    shape("M780 430H1100V640H780Z", fade({ { 0, "#fffaf0" }, { 1, "#ead9b6" } }, 0, 0, 0.3, 1))
      .. line("M790 440H1090V630H790Z", gold, 2, { stroke_linejoin = "miter" }),
    { shadow = { 0, 12, 18, 0.7 } }
  )
end)

-- Rows of numbers, and the bar that runs along some of them.
group("line", { border = { 10, 8, 10, 8 } }, function() add(torn(700, 200, 400, 40, "#e6d6b0", 9)) end)
group("lineLit", { border = { 24, 12, 24, 16 } }, function()
  leaf(torn(700, 250, 400, 40, "#ffe29a", 9), { shadow = { 1, 3, 3, 0.35 } })
end)
group("groove", { border = { 4, 2, 4, 2 } }, function()
  add(shape("M710 300H900V308H710Z", "#b8a078", { opacity = 0.6 }))
end)
for i, colour in ipairs { { "red", "#ff7a6a", red }, { "blue", "#8fd0ff", "#3a7ad8" },
  { "gold", "#ffe08a", "#c8862a" }, { "green", "#a0d88a", "#3f7a4a" } } do
  group(colour[1], { border = { 4, 3, 4, 3 } }, function()
    add(shape(path("M710", 300 + i * 14, "h190v8h-190Z"), colour[3])
      .. shape(path("M710", 300 + i * 14, "h190v3h-190Z"), colour[2]))
  end)
end

-- What the attributes and the companions are known by.
local wing = shape(
  "M-30 14C-20 -22 10 -32 32 -26C24 -14 14 -10 2 -6C14 -6 18 -2 22 2C10 10 -6 8 -12 12C-4 12 0 16 2 20C-12 24 -26 22 -30 14Z",
  cream
)
  .. line("M-26 14C-14 -8 6 -18 26 -23", "#b8a890", 3)
local shield = shape("M0 -34Q14 -24 28 -26Q32 18 0 36Q-32 18 -28 -26Q-14 -24 0 -34Z", "#8fb0e8")
  .. shape("M0 -34Q14 -24 28 -26Q32 18 0 36Z", "#3f5fa8")
for i, icon in ipairs { { "heart", signs.heart, "#3a2438" }, { "sword", signs.sword, "#2f3a5a" },
  { "bolt", signs.bolt, "#1f2448" }, { "drop",
  shape("M0 -34C18 -8 24 4 18 20C10 34 -10 34 -18 20C-24 4 -18 -8 0 -34Z", "#8fe0d8")
  .. shape("M0 -34C18 -8 24 4 18 20C14 28 6 31 0 31Z", "#2f8a92"), "#1f3a3c" }, { "eye", signs.eye, "#3a2a5a" },
  { "wing", wing, "#2f4858" }, { "shield", shield, "#2a2444" }, { "flame", signs.flame, "#4a2438" } } do
  group(icon[1], function()
    card(120 + i * 60, 560, icon[3], function() at(0, 0, 1.25, 0, 1, function() sign(icon[2]) end) end, 0.36)
  end)
end

-- The card of a companion.
group("companion", { border = { 40, 24, 40, 30 } }, function()
  leaf(torn(700, 470, 420, 150, "#efe0be", 12), { shadow = { 2, 5, 6, 0.4 } })
end)
