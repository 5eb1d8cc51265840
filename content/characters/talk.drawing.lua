-- The papers of a conversation: the strip with torn ends, the ribbon for the name, an answer, the reader's feather.
require "paper"
drawing { loose = true, width = 1400, height = 400, scale = 1.6, grain = 0.2 }

local night, cream, red = "#1a1c38", "#f4e8cf", "#c8283e"
local lying = { rough = 2, edge = 1.6, edgeShare = 0.8, shadow = { 3, 6, 6, 0.5 }, shadowColour = "#05040f" }
local function like(more) return setmetatable(more or {}, { __index = lying }) end

-- A strip whose ends are torn where `ends` says: "l", "r" or both.
local function torn(x, y, width, height, ends, seed)
  local d, points = dice(seed), { { x, y }, { x + width, y } }
  for i = 1, 6 do points[#points + 1] = { x + width - (ends:find "r" and d:between(0, 14) or 0), y + height * i / 7 } end
  points[#points + 1], points[#points + 2] = { x + width, y + height }, { x, y + height }
  for i = 1, 6 do points[#points + 1] = { x + (ends:find "l" and d:between(0, 14) or 0), y + height - height * i / 7 } end
  return straight(points)
end

group("strip", { border = { 40, 30, 40, 30 } }, function()
  sheet(shape(torn(20, 20, 1000, 140, "lr", 4), cream), like { shadow = { 0, 8, 12, 0.6 } })
end)

group("ribbon", function()
  sheet(shape("M40 200H274L262 221L274 242H40L28 221Z", red) .. line("M44 205H262M44 237H262", "#e8b04a", 1.4), like())
  sheet(disc(52, 221, 5.5, "#c98f35") .. disc(50.6, 219.4, 2.4, "#ffe9a8"), { rough = 0, edge = 0.6, shadow = { 1, 2, 1, 0.5 } })
end)

group("answer", { border = { 30, 20, 40, 20 } }, function()
  sheet(shape(torn(320, 200, 540, 58, "r", 13), "#fff8e6"), like { shadow = { 4, 7, 7, 0.5 } })
  add(shape("M320 200h9v58h-9Z", night))
end)

group("feather", function()
  at(1130, 300, 1, 20, 1, function()
    sheet(shape("M0 0Q-14 -40 6 -96Q34 -60 12 -14Z", "#ff7a6a") .. shape("M0 0Q10 -40 6 -96Q34 -60 12 -14Z", mix("#ff7a6a", "#5a4a7a", 0.4))
      .. line("M-4 22Q2 -30 7 -90", red, 3) .. line("M-6 -34l-8 -8M-4 -54l-6 -8M14 -30l10 -8", night, 2.5), like())
  end)
end)
