-- The shoe-shine boys. Shoes tell everything.
require "standing"

local tin = "#b8c4d4"

-- A brush, and the box that is also the chair, the shop and the bank.
function brush(x, y, turn)
  at(x, y, 1, turn, 1, function()
    piece(
      many(12, function(i)
        return shape(path("M", -58 + i * 9, 10, "l-2 30h7l1 -30Z"), i % 2 == 0 and "#2a1a20" or "#4a3438")
      end)
        .. shape("M-62 -12Q0 -30 62 -12L58 14H-58Z", "#a86a40"),
      { shadow = { 2, 5, 4, 0.5 } }
    )
  end)
end
function shineBox(x, y)
  at(x, y, 1, 0, 1, function()
    piece(
      shape("M-170 0H180L190 240H-180Z", cloth("#9a6038", 0.26, 0.5))
        .. shape("M-184 -22H194V12H-184Z", "#b87a4a")
        .. shape("M-40 -60H50L62 -22H-52Z", "#5a3424"),
      { shadow = { 4, 9, 8, 0.5 } }
    )
    add(line("M-130 60h90M-130 90h60", "#f4e8cf", 9, { opacity = 0.8 })
      .. disc(110, 90, 38, "#f4e8cf", { opacity = 0.85 })
      .. shape("M92 96C92 84 108 82 112 74L126 78C128 92 136 98 138 104H92Z", "#3a2430"))
    for i, c in ipairs { "#c8283e", "#2a1a2c", "#b8783a" } do
      piece(
        disc(-140 + i * 50, -32, 22, tin, { ry = 9 }) .. disc(-140 + i * 50, -36, 18, c, { ry = 7 }),
        { shadow = { 1, 3, 2, 0.4 } }
      )
    end
  end)
end
