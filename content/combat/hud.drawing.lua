-- The two round buttons that are there while exploring: the book and the settings.
require "paper"
drawing { loose = true, width = 400, height = 200, scale = 2, grain = 0.2 }

local gold, night, cream, red = "#e8b04a", "#1a1c38", "#f4e8cf", "#c8283e"
local lying = { rough = 1, edge = 1.2, shadow = { 2, 4, 3, 0.5 } }

local function round(x, y, r)
  sheet(disc(x, y, r, night) .. disc(x, y, r - 3, "none", { stroke = gold, stroke_width = 3 }),
    { rough = 1, edge = 1.6, edgeShare = 0.8, shadow = { 3, 6, 6, 0.5 } })
end

group("book", function()
  round(100, 100, 62)
  at(100, 100, 1.5, 0, 1, function()
    sheet(shape("M-30 -20Q-14 -28 0 -18Q14 -28 30 -20V20Q14 12 0 22Q-14 12 -30 20Z", cream)
      .. shape("M0 -18V22Q14 12 30 20V-20Q14 -28 0 -18Z", "#c9b494") .. shape("M14 -24V6L19 0L24 5V-22Z", red), lying)
  end)
end)

group("settings", function()
  round(300, 100, 62)
  local teeth = many(8, function(i)
    return ('<path d="M-7 -40H7L9 -22H-9Z" fill="%s" transform="rotate(%d)"/>'):format(i % 2 == 0 and cream
      or "#d8c6a4", i * 45)
  end)
  at(300, 100, 1, 0, 1, function()
    sheet(teeth .. disc(0, 0, 27, cream) .. shape("M0 -27A27 27 0 0 1 0 27Z", "#c9b494"), lying)
    sheet(disc(0, 0, 11, night), { rough = 1, edge = 1, edgeShare = 0.3, shadow = { 0, 0, 0, 0 } })
  end)
end)
