-- Papers that come and go over every scene: news, the card that holds up a find, its button, the feather that writes.
require "paper"
drawing { loose = true, width = 1600, height = 900, scale = 1.6, grain = 0.2 }

local night, cream, red, gold = "#1a1c38", "#f4e8cf", "#c8283e", "#e8b04a"
local lying = { rough = 2, edge = 1.6, edgeShare = 0.8, shadow = { 3, 6, 6, 0.5 }, shadowColour = "#05040f" }
local function like(more) return setmetatable(more or {}, { __index = lying }) end

group("news", { border = { 20, 20, 40, 20 } }, function()
  local d, points = dice(5), { { 800, 180 }, { 1180, 180 } }
  for i = 1, 6 do points[#points + 1] = { 1180 - d:between(0, 14), 180 + 56 * i / 7 } end
  points[#points + 1], points[#points + 2] = { 1180, 236 }, { 800, 236 }
  sheet(shape(straight(points), cream), like())
  add(shape("M800 180h10v56h-10Z", red))
end)

group("button", { border = { 40, 20, 40, 20 } }, function()
  sheet(
    shape("M1260 180H1460L1448 208L1460 236H1260L1272 208Z", red) .. line("M1272 185H1448M1272 231H1448", gold, 1.6),
    like()
  )
end)

group("feather", function()
  at(1300, 120, 0.9, 20, 1, function()
    sheet(shape("M0 0Q-14 -40 6 -96Q34 -60 12 -14Z", cream)
      .. shape("M0 0Q10 -40 6 -96Q34 -60 12 -14Z", mix(cream, "#5a4a7a", 0.35))
      .. line("M-4 22Q2 -30 7 -90", red, 3) .. line("M-6 -34l-8 -8M-4 -54l-6 -8M14 -30l10 -8", night, 2.5), like())
  end)
end)

-- A sheet pinned to darker card, with room for a picture above and words below.
group("card", { border = { 60, 60, 60, 60 } }, function()
  sheet(
    shape("M80 380H600V880H80Z", "#5a2a30") .. line("M88 388H592V872H88Z", gold, 3),
    like { shadow = { 0, 14, 20, 0.7 } }
  )
  sheet(
    shape("M98 400Q340 392 582 400V860Q340 868 98 860Z", fade { { 0, "#f7ecd4" }, { 1, "#e6d5b0" } }),
    like { shadow = { 0, 2, 3, 0.5 } }
  )
end)
