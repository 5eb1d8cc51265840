-- Frames that lie around the whole picture: cold for killer vision, red for a wound, dark for a dreamer's talk.
require "stage"
drawing { scale = 0.75, grain = 0.1 }

local function frame(name, colour, deep, opening, softness, edge)
  group(name, function()
    soft(shape("M-340 -90H1620V810H-340Z" .. opening, deep, { fill_rule = "evenodd" }), softness, 0.85)
    framing(opening, colour, { rough = 18, edge = edge or 3, edgeColour = "#ffffff", edgeShare = 0.5 })
  end)
end

-- An opening with soft corners: how far it stays from the sides, the top and the bottom, and how round it is.
local function opening(side, top, bottom, round)
  local l, r, t, b = side, 1280 - side, top, 720 - bottom
  return path("M", l, b - round, "C", l - 14, 480, l - 10, 300, l + 4, t + round,
    "Q", l + round * 0.22, t + round * 0.2, l + round, t, "C", 440, t - 10, 840, t - 8, r - round, t + 3,
    "Q", r - round * 0.2, t + round * 0.24, r - 3, t + round, "C", r + 10, 300, r + 12, 470, r, b - round, "Q",
    r - round * 0.24, b - round * 0.2, r - round, b, "C", 840, b + 10, 440, b + 8, l + round, b - 2, "Q",
    l + round * 0.2, b - round * 0.2, l, b - round, "Z")
end

frame("killerVision", "#0d1f5a", "#0a1440", opening(44, 30, 26, 150), 34)
frame("wound", "#b3203a", "#5a0818", opening(30, 22, 20, 190), 30)
-- Only a dusk that gathers in the corners: what one thinks about lies in the picture.
group("talk", function()
  soft(shape("M-340 -90H1620V810H-340Z" .. opening(34, 26, 24, 210), "#0a0818", { fill_rule = "evenodd" }), 64, 0.8)
end)
