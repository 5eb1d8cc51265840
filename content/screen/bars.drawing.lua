-- Health, strength and enemies: ribbons that run in dark slots and end in a torn edge.
require "interface"
board()

group("healthSlot", function() slot(92, 34, 300, 22) end)
group("health", { border = { 4, 4, 22, 4 } }, function() filling(92, 34, 300, 22, { "#ff6a5a", "#a81e38" }, 3) end)
-- What was there a moment ago.
group("healthTrail", { border = { 4, 4, 22, 4 } }, function() filling(92, 34, 300, 22, { "#ffe8c0", "#e8b878" }, 3) end)
group("energySlot", function() slot(92, 76, 236, 16) end)
group("energy", { border = { 4, 4, 22, 4 } }, function() filling(92, 76, 236, 16, { "#8fd0ff", "#2f6ad0" }, 5) end)
group("energyTrail", { border = { 4, 4, 22, 4 } }, function() filling(92, 76, 236, 16, { "#f0f6ff", "#b8cce8" }, 5) end)
-- What the auras hold back, from the right.
group("energyHeld", { border = { 4, 4, 22, 4 } }, function() filling(92, 76, 236, 16, { "#4a3f62", "#2c2440" }, 5) end)
group("heart", function()
  button(58, 54, 40)
  at(58, 50, 0.85, 0, 1, function() sign(signs.heart) end)
end)

group("enemySlot", function() slot(850, 34, 330, 18) end)
group("enemy", { border = { 4, 4, 22, 4 } }, function() filling(850, 34, 330, 18, { "#c8f07a", "#3f7a3a" }, 9) end)

for name, b in pairs { eye = { 470, 54, 30, 0.62 }, bolt = { 1206, 180, 38, 0.78 } } do
  group(name, function()
    button(b[1], b[2], b[3])
    at(b[1], b[2], b[4], 0, 1, function() sign(signs[name]) end)
  end)
end

-- The name of a place hangs on red, or on bare paper.
for i, name in ipairs { "place", "placePale" } do
  group(name, { border = { 50, 20, 50, 24 }, instead = i == 2 and "place" or nil }, function()
    leaf(
      ribbon(430, 26, 420, 60, i == 1 and red or cream)
      .. line("M446 32H834M446 80H834", gold, 2, { stroke_linecap = "butt" }),
      { shadow = { 3, 8, 7, 0.5 } }
    )
  end)
end

-- Where keys and pads aim. Its dark edges hold on paper, gold and red, the cream between them in the dark. One looks
-- through it at numbers and faces.
group("aim", { joint = { 640, 360 } }, function()
  local function ring(colour, width) return disc(640, 360, 44, "none", { stroke = colour, stroke_width = width }) end
  leaf(ring(night, 16), { shadow = { 2, 5, 4, 0.6 } })
  add(ring("#fff6e2", 9))
end)
