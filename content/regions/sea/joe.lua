-- The fisherman's boat is called JOE, under three coats of paint. Paint comes off like years: cream over teal over
-- coral over wood.
local coral, teal, wood = "#ff7f5c", "#3f9aa0", "#c8986a"

local function torn(x, y, w, h, seed)
  local d, points = dice(seed), {}
  for i = 0, 15 do
    local a, r = i * math.pi / 8, d:between(0.84, 1.12)
    points[i + 1] = { x + math.cos(a) * w * r, y + math.sin(a) * h * r }
  end
  return straight(points)
end

-- The name and two bare spots beside it, around its middle. tone(colour, light) gives them the light of their place.
function joesName(tone)
  local peel = sheets { rough = 2.5, edge = 1.8, edgeColour = white, edgeShare = 0.95, shadow = { 1, 2, 3, 0.4 } }
  peel(shape(torn(0, -3, 178, 46, 5), tone(teal, 1.15))
    .. shape(torn(-248, -25, 26, 14, 8), tone(teal, 1.1))
    .. shape(torn(204, -37, 20, 22, 9), tone(teal, 1.1)))
  peel(shape(torn(-2, -2, 152, 38, 11), tone(coral, 1.12)))
  peel(shape(torn(-3, -1, 130, 31, 13), tone(wood, 1.2)))
  sheet(line("M-74 -21H-50M-62 -21V9Q-61 21 -76 19Q-85 17 -85 8", "#fff6e0", 9)
    .. disc(0, 0, 21, "none", { stroke = "#fff6e0", stroke_width = 9 })
    .. line("M84 -21H54V20H85M54 -1H78", "#fff6e0", 9),
    { rough = 1.2, edge = 1, shadow = { 1.5, 2, 1.5, 0.5 } })
end
