-- Frames that lie around the whole picture: cold for killer vision, red for a wound, dark for a dreamer's talk.
require "stage"
drawing { scale = 0.75, grain = 0.1 }

local function frame(name, colour, deep, opening, softness)
  group(name, function()
    soft(shape("M-340 -90H1620V810H-340Z" .. opening, deep, { fill_rule = "evenodd" }), softness, 0.85)
    framing(opening, colour, { rough = 18, edge = 3, edgeColour = "#ffffff", edgeShare = 0.5 })
  end)
end

frame("killerVision", "#0d1f5a", "#0a1440", "M-40 760C-60 560 -50 240 20 130C140 -10 420 -30 640 -30C860 -30 1140 -10 1260 130C1330 240 1340 560 1320 760Z", 34)
frame("wound", "#b3203a", "#5a0818", "M-30 770C-70 520 -60 260 0 90C160 -40 400 -50 640 -46C880 -50 1120 -40 1280 90C1340 260 1350 520 1310 770Z", 30)
frame("talk", "#0c0a1c", "#05040f", "M-30 770C-60 520 -50 230 40 110C180 -20 420 -36 640 -36C860 -36 1100 -20 1240 110C1330 230 1340 520 1310 770Z", 40)
