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

-- Brass that turns while health changes: a wheel behind the heart, and a small one that it drives.
local function cog(name, x, y, r, teeth)
  local light, dark = "#d8a04a", "#9a6424"
  group(name, function()
    at(x, y, 1, 0, 1, function()
      local rim = many(teeth, function(i)
        local tooth = '<path d="M-3.6 %g H3.6 L5 %g H-5Z" fill="%s" transform="rotate(%g)"/>'
        return tooth:format(-r - 6, -r + 2, i % 2 == 0 and light or dark, i * 360 / teeth)
      end)
      leaf(
        rim .. disc(0, 0, r, light) .. disc(0, 0, r - 4, "none", { stroke = dark, stroke_width = 2 }),
        { shadow = { 0, 0, 5, 0.5 } }
      )
      add(disc(0, 0, r * 0.35, night) .. line(path("M", -r * 0.8, 0, "H", r * 0.8, "M0", -r * 0.8, "V", r * 0.8), dark, 2))
    end)
  end)
end
cog("largeGear", 58, 54, 43, 18)
cog("smallGear", 38, 115, 11, 7)

-- The glass at the end of the energy. It is white, so that it can take a colour.
group("capsule", function()
  leaf(shape("M338 74Q338 68 345 68Q352 68 352 74V94Q352 100 345 100Q338 100 338 94Z", "#ffffff"),
    { shadow = { 1, 3, 3, 0.5 } })
  add(shape("M345 68Q352 68 352 74V94Q352 100 345 100Z", "#8a96b4", { opacity = 0.5 })
    .. shape("M337 74H353V78H337ZM337 90H353V94H337Z", gold))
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
