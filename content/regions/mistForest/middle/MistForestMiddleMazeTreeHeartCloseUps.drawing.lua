-- Gale's coin, as it came down. Thumbs have worn the nose off it, but there is no doubt about the side.
require "regions/mistForest/middle/bark"
require "regions/dreams/closeUp"
drawing { grain = 0.25 }

local m = barks.blood
local lit = light("#6a4450", { { 560, 250, 300, "#ffb080", 1 } })
local cut = sheets { rough = 1, edge = 2, edgeColour = "#fff0c0", edgeShare = 0.85, shadow = { 8, 12, 10, 0.5 },
  shadowColour = "#1c0810" }
local bright, worn, deep = "#ffe08a", "#d8a040", "#8a5420"

closeUp("coin", function()
  add(everywhere(fade { { 0, "#4a1c28" }, { 1, "#1c0a12" } }))
  paperOf(m, { rough = 5, edge = 1.6, edgeShare = 0.5 })(plates(function(a, b)
    return { 230 + a * 120, 60 + b * 34 }
  end,
    { width = 7, height = 18, course = 2, length = 2.4, colour = m.wall, lit = lit, seed = 12,
      tints = { "#4a382e", "#8a5a3c", "#7f8a5a" } }))
  mossy(m, { { 280, 300 }, { 330, 220 }, { 520, 160 }, { 780, 170 }, { 970, 240 }, { 1010, 330 } }, 130, 36, lit, 3)
  at(640, 352, 1, -14, 1, function()
    cut(disc(0, 0, 172, fade({ { 0, bright }, { 0.5, worn }, { 1, deep } }, 0.1, 0, 0.9, 1), { ry = 160 }))
    add(many(40, function(i)
      return disc(math.cos(i * 0.157) * 156, math.sin(i * 0.157) * 145, 4, "#fff0b0", { opacity = 0.7 })
    end))
    cut(disc(0, 0, 140, fade({ { 0, "#f0c060" }, { 1, "#b87830" } }, 0.1, 0, 0.9, 1), { ry = 130 }),
      { edge = 1.4, shadow = { 0, 2, 4, 0.5 } })
    -- A king, or somebody who was taken for one.
    cut(shape("M-34 116Q-30 78 -44 62Q-84 40 -80 -14Q-78 -62 -30 -72Q26 -78 50 -40L54 -14L58 6L52 16Q58 24 50 30Q56 40 46 46Q44 62 14 62Q8 84 40 104Q4 122 -34 116Z",
      fade({ { 0, "#fff0b0" }, { 0.5, "#e8b450" }, { 1, "#a86a2c" } }, 0, 0, 1, 0.7)),
      { edge = 2.4, shadow = { 5, 8, 6, 0.5 } })
    cut(shape("M-84 -42L-92 -100L-58 -76L-36 -114L-8 -78L28 -104L26 -62L54 -48L48 -34Q-14 -66 -84 -42Z",
      fade { { 0, "#fff4c0" }, { 1, "#c88a34" } }),
      { edge = 2, shadow = { 4, 7, 5, 0.5 } })
    add(line("M22 -16q12 -6 20 2M12 34q16 8 32 2", deep, 5)
      .. line("M-40 -20q-16 22 0 40q12 4 14 -10", deep, 5, { opacity = 0.7 }))
    soft(shape("M-120 -90Q-40 -150 70 -120L-60 110Q-140 40 -120 -90Z", "#ffffff"), 16, 0.2)
  end)
  for row = 0, 2 do
    mossy(m, { { 270, 516 + row * 34 }, { 520, 520 + row * 32 }, { 700, 530 + row * 30 }, { 1010, 494 + row * 40 } },
      100, 36, lit, 6 + row)
  end
end)
