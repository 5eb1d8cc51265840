-- What hangs under the face of somebody who fights along: a dark card with his health, and a smaller one, tucked behind
-- it in fights, on which he gathers strength for his next blow. And what lies over somebody who has fallen.
require "interface"
drawing { loose = true, width = 400, height = 160, scale = 2, grain = 0.17 }

group("slot", function()
  local outline = "M28 30H84L92 39L84 48H28L20 39Z"
  leaf(shape(outline, night) .. line(outline, gold, 1.8, { stroke_linejoin = "miter" }), { edgeShare = 0.4 })
  add(shape("M30 35H82V43H30Z", "#07060f"))
end)
group("health", { border = { 4, 2, 12, 2 } }, function() filling(130, 35, 50, 8, { "#c8f07a", "#3f7a3a" }, 4) end)
group("timer", function()
  leaf(shape("M230 44H282L275 60H237Z", night)
    .. line("M230 44L237 60H275L282 44", gold, 1.5), { edgeShare = 0.4 })
  add(shape("M239 51H273V55H239Z", "#07060f"))
end)
group("attack", { border = { 3, 1, 8, 1 } }, function() filling(339, 51, 32, 4, { "#ffe08a", "#d98a2a" }, 8) end)
group("fallen", function()
  at(60, 110, 1, 0, 1, function()
    sheet(shape("M-34 -26L-26 -34L34 26L26 34Z", red)
      .. shape("M26 -34L34 -26L-26 34L-34 26Z", mix(red, "#3a0824", 0.25)),
      { rough = 1.2, edge = 1.2, shadow = { 1, 3, 3, 0.5 } })
  end)
end)
