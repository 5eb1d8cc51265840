-- The man in the dream wears the same hood. By now it has been written all over.
require "characters/hooded"
figure()

local grey = "#c8c8d8"

hooded { paper = "#343a60", ink = "#d8cfc0", shade = "#0a0c22", skin = "#b89a90", red = "#8a3a4a", eyes = "#8fd0ff",
  hair = grey, shine = 0.24, far = "#0c0e26",
  mood = { 8, -4, 0.62, 0.1, 0, 3, 0, 0, 0.9 }, age = 0.9,
  beard = function()
    local hairs = { edgeShare = 0.6, shadow = { 2, 5, 5, 0.4 }, rim = { "#8fa8ff", 0.4, 1.2 } }
    beard(grey, { left = -78, right = 78, top = 52, dip = 34, length = 170, count = 7, seed = 9 }, hairs)
    add(mouth(14, 102, 44, { 0, 0, 1, 0, 0, 0, 0.1, 0.2, 1 }, "#b89a90"))
    for _, s in ipairs { -1, 1 } do
      piece(
        strand(
          { 14, 66 }, { 14, 90 }, { 14 + s * 82, 128 }, mix(grey, "#ffffff", 0.3), { bend = -0.26 * s, belly = 0.06 }
        ),
        hairs
      )
    end
  end }

-- Days, counted in chalk: more than the cloak has room for.
part("tallies", function()
  local d = dice(3)
  for row = 0, 4 do
    for i = 0, 1 do
      local x, y = -216 - row * 12 + i * 50 + row % 2 * 8, 316 + row * 48
      if row ~= 3 or i == 1 then
        add(many(4, function(k)
          return line(
            path("M", x + k * 9, y + d:between(-3, 3), "l", d:between(-3, 2), 30),
            "#c8d0f0",
            3.4,
            { opacity = 0.55 }
          )
        end)
          .. line(path("M", x + 2, y + 24, "l38 -16"), "#c8d0f0", 3.4, { opacity = 0.55 }))
      end
    end
  end
end)
