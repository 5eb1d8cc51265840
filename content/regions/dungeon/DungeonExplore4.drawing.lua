-- The tunnel that clears its throat.
require "regions/dungeon/tunnel"
tunnel(false, true)

-- What lay under the rock.
group("page", { depth = 3, hidden = true, joint = { 640, 488 } }, function()
  soft(disc(642, 500, 40, "#05060f", { ry = 8 }), 4, 0.6)
  at(640, 488, 1, -9, 1, function()
    sheet(shape("M-34 -15L30 -17L38 13L-40 15Z", "#f0e2c4"),
      { rough = 1.5, edge = 1.5, edgeColour = "#fff6e0", edgeShare = 0.9, shadow = { 3, 4, 4, 0.5 } })
    add(line("M-26 -9q8 -4 14 0t14 0t14 0t10 0M-29 -1q8 -4 14 0t14 0t14 0t14 0M-31 7q8 -4 14 0t14 0", "#4a3a6a", 1.8))
  end)
end)
