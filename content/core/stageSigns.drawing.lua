-- The signs on the bare stage: the scene's name on red, the ways out on torn paper.
require "paper"
drawing { loose = true, width = 1280, height = 400, scale = 1.5, grain = 0.2 }

local function torn(x, y, width, height, colour, seed)
  local d, points = dice(seed), { { x, y }, { x + width, y } }
  for i = 1, 6 do points[#points + 1] = { x + width - d:between(0, 13), y + height * i / 7 } end
  points[#points + 1], points[#points + 2] = { x + width, y + height }, { x, y + height }
  for i = 1, 6 do points[#points + 1] = { x + d:between(0, 13), y + height - height * i / 7 } end
  return shape(straight(points), colour)
end

local function ribbon(x, y, width, height, colour)
  return shape(straight { { x, y }, { x + width, y }, { x + width - 22, y + height / 2 }, { x + width, y + height },
    { x, y + height },
    { x + 22, y + height / 2 } }, colour)
end

group("name", { border = { 60, 20, 60, 30 } }, function()
  sheet(
    ribbon(100, 40, 640, 76, "#c8283e") .. line("M130 48H710M130 108H710", "#ffb54d", 2),
    { shadow = { 3, 7, 7, 0.5 }, rough = 1 }
  )
end)

group("way", { border = { 40, 20, 40, 30 } }, function()
  sheet(torn(100, 200, 400, 62, "#f4e8cf", 5), { shadow = { 3, 6, 6, 0.5 }, rough = 2 })
end)

group("wayHovered", { border = { 40, 20, 40, 30 } }, function()
  sheet(
    torn(600, 200, 400, 62, "#fffaf0", 5) .. shape("M612 201H620V261H612Z", "#c8283e"),
    { shadow = { 3, 8, 8, 0.5 }, rough = 2 }
  )
end)
