-- Sand, palms, a boat, and the stars over it.
require "score"
require "tunes"

local tune = tunes.island

music("island1_1BGM", { volume = .65, fade = 2 }, function()
  local c = tune.chords
  local s = score { key = "G", tempo = 100, hall = 1.6, chords = c.a .. c.a .. c.b .. c.a }
  s:voice("marimba", tune.a, { to = 8, loud = .8, pan = -.2 })
  s:voice("flute", tune.a, { from = 9, to = 16, loud = .7, pan = .2 })
  s:voice("marimba", tune.a, { from = 9, to = 16, under = true, loud = .4, pan = -.3 })
  s:voice("clarinet", tune.b, { from = 17, to = 24, loud = .75 })
  s:voice("flute", tune.a, { from = 25, octave = 1, loud = .55, pan = .2 })
  s:voice("steeldrum", tune.a, { from = 25, loud = .55, pan = -.25 })
  s:pattern("guitar", "b 23 . 23 b 23 4 23", { octave = -1, loud = .42, pan = .35 })
  s:pattern("bass", "b - . 3 b - 3 .", { octave = -1, loud = .45 })
  s:drum("bongo", ". . x . . x x .", { loud = .2, pan = -.4 })
  s:drum("lowbongo", "x . . x . . . .", { loud = .22, pan = -.3 })
  s:drum("shaker", "x o x o x o x o", { loud = .07, pan = .45 })
  return s
end)

music("islandMinion", { volume = .7, fade = 1 }, function()
  local c = "1 | 4 | 1 | 7M | 1 | 4 | 6 7M | 1 |"
  local s = score { key = "Em", tempo = 152, hall = 1.2, wet = .1, chords = c .. c .. "6 | 3 | 4 | 1 | 6 | 7M | 5! | 5! |" .. c }
  local fight = tune.a:gsub("G6 z2", "E6 z2")
  s:pattern("marimba", "1 3 4 3 1 3 5 3", { octave = -1, loud = .6, pan = -.3 })
  s:voice("clarinet", fight, { to = 8, loud = .8, short = .8 })
  s:voice("flute", fight, { from = 9, to = 16, octave = 1, loud = .7, short = .8, pan = .2 })
  s:voice("trumpet", "c3 B G2 E2 | d3 B G4 | c3 A E2 A2 | B6 z2 | e3 d c2 G2 | f3 d A4 | B2 ^d2 f2 B2 | ^d6 z2 |", { from = 17, to = 24, loud = .6, pan = .1 })
  s:voice("steeldrum", fight, { from = 25, octave = 1, loud = .5, pan = -.2 })
  s:voice("clarinet", fight, { from = 25, loud = .7, short = .8, pan = .1 })
  s:pattern("bass", "b . b 3 . b 3 .", { octave = -1, loud = .55 })
  s:drum("bongo", "x . x x . x x .", { loud = .3, pan = -.4 })
  s:drum("lowhand", "X . . x . . X .", { loud = .4, pan = .1 })
  s:drum("snare", ". . . . x . . o", { loud = .15, pan = .2 })
  s:drum("shaker", "x o x o x o x o", { loud = .1, pan = .45 })
  return s
end)

music("auroraBGM", { volume = .6, fade = 3 }, function()
  local s = score { key = "Elyd", tempo = 56, hall = 4, wet = .35, chords = "1 | 2M | 1 | 2M | 6 | 2M | 4o | 5 | 1 | 2M | 6 | 5 |" }
  s:pattern("pad", "123 - - -", { loud = .35 })
  s:pattern("slowstrings", "1 - - - 3 - - -", { octave = 1, loud = .18, pan = .3 })
  s:voice("celesta", "B2 e2 g4 | f2 a2 c'4 | b4 g2 e2 | f6 z2 | e2 g2 c'4 | a2 f2 c4 | e4 c4 | d6 z2 | b2 g2 e4 | f2 a2 c'4 | c'4 g4 | f8 |", { loud = .55, pan = -.25 })
  s:pattern("harp", "b 2 3 4 5 4 3 2", { octave = -1, loud = .28, pan = .4 })
  return s
end)

-- Two wings of cloth, and the whole country beneath.
music("flying", { volume = .7, fade = 2 }, function()
  local s = score { key = "Bblyd", tempo = 112, beats = 3, hall = 2.6, wet = .18,
    chords = "1 | 1 | 2M | 2M | 1 | 1 | 5 | 5 | 6 | 6 | 2M | 2M | 1 | 3 | 5 | 5 | 1 | 1 | 2M | 2M | 6 | 3 | 2M | 5 |" ..
      "6 | 6 | 3 | 3 | 2M | 2M | 5 | 5 | 1 | 1 | 2M | 2M | 1 | 3 | 5 | 5 |" }
  s:voice("horn", "F4 B2 | d6 | e4 G2 | c6 | d4 f2 | b4 f2 | a6 | f6 | g4 d2 | B4 d2 | c4 e2 | g6 | f4 d2 | a4 f2 | c6 | A6 |", { to = 16, loud = .85, pan = .15 })
  s:voice("strings", "f4 b2 | d'6 | c'4 g2 | e6 | d'4 b2 | a4 f2 | e4 g2 | f6 |", { from = 17, to = 24, loud = .85, pan = -.15 })
  s:voice("englishhorn", "G4 B2 | d6 | A4 d2 | f6 | e4 c2 | G6 | c4 A2 | F6 |", { from = 25, to = 32, loud = .75, pan = .1 })
  s:voice("strings", "F4 B2 | d6 | e4 G2 | c6 | d4 f2 | a4 f2 | c4 f2 | a6 |", { from = 33, octave = 1, loud = .8, pan = -.15 })
  s:voice("horn", "F4 B2 | d6 | e4 G2 | c6 | d4 f2 | a4 f2 | c4 f2 | a6 |", { from = 33, octave = -1, loud = .7, pan = .15 })
  s:pattern("harp", "b 2 3 4 5 4", { octave = -1, loud = .4, pan = -.35 })
  s:pattern("strings", "123 - -", { octave = -1, loud = .35 })
  s:pattern("pizzicato", "b . 3", { octave = -1, loud = .35, pan = .3 })
  s:pattern("flute", "6 5 4 5 6 7", { from = 9, loud = .16, pan = .5, octave = 1, short = .7 })
  s:drum("cymbal", "o . . . . . | . . . . . . | . . . . . . | . . . . . . | . . . . . . | . . . . . . | . . . . . . | . . . . . .", { loud = .1 })
  return s
end)

-- Down is faster than up.
music("landing", { volume = .7, fade = 1 }, function()
  local s = score { key = "Dm", tempo = 156, hall = 1.4, chords = "1 | 7M | 6 | 5! | 1 | 7M | 6 | 5! | 4 | 1 | 2 | 5! | 4 | 1 | 2 5! | 1 |" ..
    "6 | 3 | 4 | 1 | 6 | 3 | 2 | 5! | 1 | 7M | 6 | 5! | 4 | 1 | 2 5! | 1 |" }
  s:voice("violin", "a g f e d2 f2 | g f e d c2 e2 | f e d c B2 d2 | e d ^c B A4 | a g f e d2 f2 | g f e d c2 e2 | f e d c B2 d2 | ^c2 e2 a4 |", { to = 8, loud = .75, pan = -.2 })
  s:voice("bassoon", "G2 B2 d2 B2 | A2 F2 D4 | E2 G2 B2 G2 | A2 ^C2 E4 | G2 B2 d2 B2 | A2 F2 D4 | E2 G2 A2 ^C2 | D6 z2 |", { from = 9, to = 16, octave = -1, loud = .9, short = .7, pan = .2 })
  s:voice("trumpet", "f3 d B2 d2 | c3 A F4 | g3 d B2 G2 | A6 z2 | b3 f d2 f2 | a3 f c4 | b2 g2 e2 g2 | a2 ^c2 e4 |", { from = 17, to = 24, loud = .6 })
  s:voice("violin", "a g f e d2 f2 | g f e d c2 e2 | f e d c B2 d2 | ^c2 e2 a4 | b a g f d2 B2 | a g f e d4 | e2 g2 a2 ^c2 | d6 z2 |", { from = 25, loud = .75, pan = -.2 })
  s:pattern("pizzicato", "b 23 3 23 b 23 3 23", { octave = -1, loud = .5, pan = .3 })
  s:voice("xylophone", "d z a z d' z a z |", { from = 9, to = 15, loud = .15, pan = .5 })
  s:drum("snare", "x . o x . o x .", { loud = .2 })
  s:drum("kick", "X . . . X . . .", { loud = .4 })
  return s
end)
