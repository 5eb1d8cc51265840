-- The game's mark: the moon and the cut through it. It is seen before anything else, so it is small and stands alone.
require "stage"
require "interface"
require "core/wordmark"
board()

local x, y = 640, 306

group("moon", function()
  local moon = disc(x, y, 128, halo({ { 0, "#ff8a5a" }, { 0.55, "#e0343a" }, { 1, "#9a1430" } }, 0.4, 0.36, 0.75))
  for _, hole in ipairs { { -52, -40, 25 }, { 28, -76, 14 }, { 46, 34, 30 }, { -28, 62, 17 }, { -84, 14, 11 } } do
    local hx, hy, r = x + hole[1], y + hole[2], hole[3]
    moon = moon
      .. disc(hx, hy, r, "#7a0f2a", { opacity = 0.3 })
      .. disc(hx + r * 0.12, hy + r * 0.14, r * 0.86, "#e8484a", { opacity = 0.35 })
  end
  sliced(moon, { x - 200, y + 110 }, { x + 200, y - 110 }, { slide = 12, gap = 7, shadow = { 3, 7, 8, 0.6 } })
  soft(shape(path("M", x - 236, y + 130, "Q", x - 4, y - 8, x + 236, y - 130, "Q", x + 4, y + 8, x - 236, y + 130, "Z"),
    "#fff6e6"), 0.6, 1)
end)

group("name", function()
  sliced(wordmark(x - 3, 548, 0.386, 18), { 480, 540 }, { 800, 512 },
    { gap = 1.6, slide = 3, edge = 0, rough = 0, shadow = { 2, 4, 4, 0.6 } })
end)
