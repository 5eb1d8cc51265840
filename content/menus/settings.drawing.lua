-- What lies on the page of the settings: tabs, lines, sliders, arrows, keys.
require "interface"
board()

group("tab", { border = { 40, 12, 40, 12 } }, function()
  leaf(ribbon(60, 60, 230, 54, "#3f6f7a", true), { shadow = { 3, 7, 7, 0.5 } })
end)
group("tabOpen", { border = { 40, 12, 40, 12 } }, function()
  leaf(ribbon(60, 140, 230, 54, red, true), { shadow = { 3, 7, 7, 0.5 } })
end)

group("line", { border = { 30, 12, 30, 12 } }, function() add(torn(340, 60, 700, 50, "#e6d6b0", 3)) end)
group("lineChosen", { border = { 30, 12, 30, 12 } }, function()
  leaf(torn(340, 130, 700, 50, "#fffaf0", 3) .. shape("M352 131h7v48h-7Z", red), { shadow = { 2, 5, 5, 0.45 } })
end)

-- A slot, the ribbon that runs in it, and the bead to pull.
group("track", { border = { 12, 6, 12, 6 } }, function()
  leaf(
    shape("M340 230H640L648 239L640 248H340L332 239Z", night) .. line("M340 232H639L646 239L639 246H340", gold, 1.4),
    { shadow = { 1, 3, 3, 0.45 } }
  )
end)
group("run", { border = { 4, 4, 10, 4 } }, function() filling(340, 270, 300, 14, { "#ff6a5a", "#a81e38" }, 3) end)
group("bead", function()
  leaf(
    disc(700, 240, 19, cream) .. disc(700, 240, 19, "none", { stroke = gold, stroke_width = 3 }),
    { shadow = { 2, 5, 4, 0.55 } }
  )
  sign(disc(700, 240, 7, red))
end)

for name, x in pairs { less = 780, more = 850 } do
  local turn = name == "less" and -90 or 90
  group(name, function()
    at(x, 240, 0.46, turn, 1, function()
      leaf(
        shape("M0 -46L44 34L0 14Z", "#c9342f") .. shape("M0 -46L-44 34L0 14Z", "#7a1430"),
        { shadow = { 2, 5, 4, 0.5 }, edge = 2 }
      )
    end)
  end)
end

group("key", { border = { 14, 10, 14, 14 } }, function()
  leaf(
    shape("M900 220H1010V262H900Z", "#8a7a66") .. shape("M903 218H1007V257H903Z", night),
    { shadow = { 2, 4, 4, 0.5 } }
  )
end)

group("note", { border = { 20, 12, 20, 12 } }, function()
  leaf(torn(340, 320, 300, 46, night, 7), { shadow = { 3, 7, 7, 0.5 } })
end)

-- The thread to the others, torn.
group("thread", function()
  at(760, 350, 1, 0, 1, function()
    leaf(disc(-34, 0, 9, gold) .. disc(34, 0, 9, gold), { shadow = { 1, 3, 3, 0.5 } })
    add(line("M-25 0Q-16 -12 -7 -3M25 0Q16 12 7 3", red, 4) .. line("M-7 -3l4 6M-7 -3l6 -4M7 3l-4 -6M7 3l-6 5", red, 2))
  end)
end)
