-- What people say: a strip of paper, the speaker's name on a ribbon, the answers as smaller strips.
require "interface"
board()

-- Strips keep their torn ends when they are stretched.
local strip = { 40, 20, 40, 20 }

for i, colour in ipairs { { "answer", "#e6d6b8", night }, { "answerChosen", "#fff8e6", red } } do
  local name, paper, edge = table.unpack(colour)
  local x = 478 - (i - 1) * 20
  group(name, { border = strip, instead = i == 2 and "answer" or nil }, function()
    leaf(torn(x, 318, 452, 56, paper, 12, "right"), { shadow = { 4, 7, 7, 0.5 } })
    add(shape(path("M", x, 318, "h9v56h-9Z"), edge))
  end)
end

group("speech", { border = strip }, function()
  leaf(torn(150, 560, 980, 124, cream, 4), { shadow = { 0, 8, 12, 0.6 } })
end)

group("name", { border = { 34, 14, 34, 14 } }, function()
  leaf(ribbon(194, 530, 236, 42, red, true), { shadow = { 2, 5, 5, 0.5 } })
  sign(disc(204, 552.5, 6, "#3a2208") .. disc(204, 551, 6, "#c98f35") .. disc(202.5, 549.2, 2.7, "#ffe9a8"))
end)

group("feather", { joint = { 452, 446 } }, function() feather(452, 446, 0.74, -14, "#ff7a6a") end)
group("more", { joint = { 1082, 676 } }, function() feather(1082, 676, 0.62, 24, red) end)

-- What somebody thinks, or a voice without a body: night paper.
group("thought", { border = strip, instead = "speech" }, function()
  leaf(
    torn(150, 560, 980, 124, night, 4) .. line("M176 570H1104M176 674H1104", gold, 1.6, { opacity = 0.7 }),
    { shadow = { 0, 8, 12, 0.6 }, edgeShare = 0.4 }
  )
end)
