-- The note that was between his teeth, round (0, 0), for whoever holds it up: the sheet, its words, and the place where
-- the middle of them was bitten away. Seen from behind all of it is mirrored.
require "interface"

noteOutline = "M-250 -104L-60 -128L10 -110L90 -130L262 -102L240 -8L268 98L60 130L-20 112L-90 134L-246 106L-222 0Z"
noteStain = curve {
  { -164, -4 }, { -152, -32 }, { -96, -30 }, { -58, -46 }, { -6, -34 }, { 40, -44 }, { 76, -28 }, { 88, 2 },
  { 74, 30 }, { 28, 34 }, { -20, 52 }, { -70, 36 }, { -118, 42 }, { -156, 24 },
}

function noteSheet(colour)
  sheet(shape(noteOutline, colour), { rough = 4, shadow = { 8, 14, 14, 0.6 }, edge = 2 })
  add(line("M-222 0L-4 -14L240 -8", "#a8967a", 2.5, { opacity = 0.6 })
    .. line("M10 -110L-4 -14L-20 112", "#a8967a", 2.5, { opacity = 0.6 }))
end

function noteWords(colour) return words(0, 12, "VED OVID IREZAV", 42, colour, { weight = 700, spacing = 2 }) end

-- Puts down one piece of the words: 1 is the first letter, 2 to 9 are those that were bitten away, 10 is the rest.
local cuts = { -400, -162, -132, -97, -57, -27, -11, 27, 50, 83, 400 }
function notePiece(i, colour)
  inside(path("M", cuts[i], -60, "H", cuts[i + 1], "V", 60, "H", cuts[i], "Z"), function() add(noteWords(colour)) end)
end

function noteTeeth()
  add(many(5, function(i)
    return disc(-60 + i * 24, 100 - (i % 2) * 7, 6.5, "#8a6a5a", { ry = 9, opacity = 0.45 })
  end))
end
