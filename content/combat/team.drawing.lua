-- The strip of those who fight along: a dark card with the two bars of each, and what lies over somebody who has
-- fallen.
require "interface"
drawing { loose = true, width = 400, height = 160, scale = 2, grain = 0.17 }

group("slot", function()
  local outline = "M30 30H150L162 46L150 62H30L18 46Z"
  leaf(shape(outline, night) .. line(outline, gold, 2, { stroke_linejoin = "miter" }), { edgeShare = 0.4 })
  add(shape("M32 36H148V47H32Z", "#07060f") .. shape("M32 51H148V57H32Z", "#07060f"))
end)
group("health", { border = { 4, 2, 16, 2 } }, function() filling(200, 36, 116, 11, { "#c8f07a", "#3f7a3a" }, 4) end)
group("attack", { border = { 4, 2, 16, 2 } }, function() filling(200, 70, 116, 6, { "#ffe08a", "#d98a2a" }, 8) end)
group("fallen", function()
  at(80, 110, 1, 0, 1, function()
    sheet(shape("M-34 -26L-26 -34L34 26L26 34Z", red)
      .. shape("M26 -34L34 -26L-26 34L-34 26Z", mix(red, "#3a0824", 0.25)),
      { rough = 1.2, edge = 1.2, shadow = { 1, 3, 3, 0.5 } })
  end)
end)
