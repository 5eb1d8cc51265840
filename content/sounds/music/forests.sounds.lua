-- Under caps and branches, in the mist, in the sand.
require "score"
require "tunes"

-- Five beats: nothing with one leg walks in four.
local cap = {
  a = "A2 c2 e3 d c2 | B2 G2 E4 z2 | A2 c2 e2 f e c2 | d6 B4 | c2 e2 a3 g e2 | f2 d2 B4 z2 | c2 A2 E2 G2 A2 | A8 z2 |",
  b = "e4 e2 f e d2 | c4 G4 z2 | d4 d2 e d c2 | B4 G4 z2 | a4 g2 e2 c2 | f4 d2 B2 G2 | A2 B2 c2 d2 e2 | ^g6 e4 |",
  chords = { a = "1 | 5m | 1 | 7M | 3 | 2 | 1 | 1 |", b = "1 | 3 | 4 | 7M | 1 | 7! | 6 3 | 5! |" },
}

music("mushroomForest", { volume = .6, fade = 2 }, function()
  local c = cap.chords
  local s = score { key = "Am", tempo = 126, beats = 5, hall = 2.6, wet = .2, chords = c.a .. c.b .. c.a }
  s:voice("kalimba", cap.a, { to = 8, loud = .75, pan = -.2 })
  s:voice("flute", cap.b, { from = 9, to = 16, loud = .6, pan = .2 })
  s:voice("kalimba", cap.a, { from = 17, loud = .6, pan = -.2 })
  s:voice("clarinet", cap.a, { from = 17, octave = -1, loud = .6, pan = .2 })
  s:pattern("pizzicato", "b . 3 . 2 b . 3 2 .", { octave = -1, loud = .5, pan = .3 })
  s:pattern("harp", ". . . . . 3 4 5 4 3", { loud = .25, pan = -.45 })
  s:pattern("slowstrings", "12 - - - - - - - - -", { from = 9, to = 16, octave = -1, loud = .2 })
  s:drum("lowblock", "x . . o . x . . o .", { loud = .1, pan = .45 })
  s:drum("hand", "x . . . . o . . x .", { from = 9, loud = .18, pan = -.1 })
  return s
end)

music("mushroomForestBattle", { volume = .7, fade = 1 }, function()
  local c = cap.chords
  local s = score { key = "Am", tempo = 178, beats = 5, hall = 1.3, wet = .1, chords = c.a .. c.b .. c.a .. c.b }
  s:pattern("marimba", "1 3 4 3 2 1 3 4 3 2", { octave = -1, loud = .6, pan = -.3 })
  s:voice("bassoon", cap.a, { to = 8, octave = -1, loud = .95, short = .8 })
  s:voice("trumpet", cap.b, { from = 9, to = 16, loud = .55, pan = .2 })
  s:voice("strings", cap.a, { from = 17, to = 24, loud = .75, short = .8, pan = -.1 })
  s:voice("piccolo", cap.b, { from = 25, octave = 1, loud = .3, pan = .2 })
  s:voice("clarinet", cap.b, { from = 25, loud = .7 })
  s:pattern("bass", "b . . 3 . b . . 3 .", { octave = -1, loud = .55 })
  s:drum("hand", "X . o x . X . x o .", { loud = .45 })
  s:drum("surdo", "X . . . . x . . . .", { loud = .35, pan = -.1 })
  s:drum("block", ". . x . x . . x . x", { loud = .12, pan = .5 })
  return s
end)

-- ---------------------------------------------------------------- mist: one tune, ever more of it the higher one climbs

local mist = tunes.mist

local function mistPiece(tempo, volume, grow)
  return { volume = volume, fade = 2.5 }, function()
    local c = mist.chords
    local s = score { key = "Em", tempo = tempo, hall = 3.6, wet = .28, chords = c.a .. c.b .. c.a }
    grow(s)
    return s
  end
end

local function lowMist(s)
  s:voice("panflute", mist.a, { to = 8, loud = .55, pan = -.2 })
  s:voice("viola", mist.b, { from = 9, to = 16, octave = -1, loud = .6, pan = .2 })
  s:voice("englishhorn", mist.a, { from = 17, loud = .65, pan = -.1 })
  s:pattern("harp", "b 3 4 5 . 5 4 3", { octave = -1, loud = .35, pan = .35 })
  s:pattern("slowstrings", "12 - - - - - - -", { octave = -1, loud = .22 })
  s:drum("lowhand", "x . . . . . . . | . . . . . . o .", { loud = .13 })
end

music("mistForest", mistPiece(72, .6, lowMist))
music("mistForestFull", mistPiece(76, .65, function(s)
  lowMist(s)
  s:voice("cello", mist.a, { to = 8, under = true, octave = -1, loud = .5, pan = .2 })
  s:voice("violin", mist.b, { from = 9, to = 16, loud = .5, pan = -.25 })
  s:pattern("pizzicato", "b . 3 . b . 2 .", { octave = -1, loud = .4, pan = -.3 })
  s:drum("hand", "x . o . . x . o", { loud = .22, pan = .1 })
end))
music("mistForestTop", mistPiece(66, .65, function(s)
  s:voice("choir", mist.a, { to = 8, loud = .6, pan = -.1 })
  s:voice("violin", mist.b, { from = 9, to = 16, octave = 1, loud = .45, pan = .2 })
  s:voice("choir", mist.a, { from = 17, loud = .55 })
  s:voice("flute", mist.a, { from = 17, octave = 1, loud = .35, pan = .3 })
  s:pattern("celesta", "5 . 4 . 6 . 4 .", { loud = .25, pan = -.4 })
  s:pattern("slowstrings", "123 - - - - - - -", { octave = -1, loud = .35 })
  s:pattern("contrabass", "b - - - - - - -", { octave = -1, loud = .35 })
  s:drum("surdo", "x . . . . . . .", { loud = .25 })
end))

music("mistForestBattle", { volume = .72, fade = 1 }, function()
  local c = mist.chords
  local s = score { key = "Em", tempo = 148, hall = 1.6, wet = .12, chords = c.a .. c.b .. c.a .. c.b }
  s:pattern("cello", "1 1 3 1 4 1 3 1", { octave = -1, loud = .6, short = .55, pan = .25 })
  s:voice("shawm", mist.a, { to = 8, loud = .5, pan = -.15 })
  s:voice("strings", mist.b, { from = 9, to = 16, loud = .75 })
  s:voice("horn", mist.a, { from = 17, to = 24, octave = -1, loud = .85, pan = .15 })
  s:voice("violin", mist.b, { from = 25, octave = 1, loud = .55, pan = -.2 })
  s:voice("horn", mist.b, { from = 25, octave = -1, under = true, loud = .55, pan = .2 })
  s:pattern("pizzicato", ". 23 . 23 . 23 . 23", { loud = .3, pan = -.35 })
  s:pattern("contrabass", "b . . b . . b .", { octave = -1, loud = .5 })
  s:drum("surdo", "X . . x . . X .", { loud = .5 })
  s:drum("hand", "x o x X o x X o", { loud = .3, pan = -.2 })
  s:drum("castanets", ". . x . . . x x", { loud = .1, pan = .5 })
  return s
end)

-- The tree that stands up: three beats, each of them a root.
music("treeManBGM", { volume = .78, fade = 1 }, function()
  local s = score { key = "Em", tempo = 118, beats = 3, hall = 2,
    chords = "1 | 1 | b2 | b2 | 1 | 1 | 4 | 5! | 6 | 6 | b2 | b2 | 4 | 4 | 5! | 5! | 1 | 1 | b2 | b2 | 1 | 1 | 5! | 1 | 6 | 3 | 4 | 1 | 6 | b2 | 5! | 5! |" }
  s:pattern("tuba", "b . b", { octave = -1, loud = .65, short = .6 })
  s:pattern("cello", "1 2 3 2 1 3", { octave = -1, loud = .45, short = .6, pan = .3 })
  s:voice("bassoon", "E,2 B,2 E2 | G4 F2 | =F2 C2 A,2 | C6 | E,2 B,2 E2 | G2 F2 E2 | A2 E2 C2 | B,6 |", { to = 8, loud = 1, pan = -.1 })
  s:voice("trombone", "c4 G2 | E6 | =f4 c2 | A6 | c4 e2 | a4 e2 | ^d4 B2 | F6 |", { from = 9, to = 16, octave = -1, loud = .8, pan = .15 })
  s:voice("strings", "e2 B2 e2 | g4 f2 | =f2 c2 A2 | c6 | e2 B2 e2 | g2 f2 e2 | ^d2 f2 a2 | g6 |", { from = 17, to = 24, loud = .75 })
  s:voice("horn", "c4 e2 | d4 B2 | A4 c2 | B6 | c4 e2 | =f4 c2 | ^d4 f2 | a6 |", { from = 25, octave = -1, loud = .9, pan = .1 })
  s:drum("surdo", "X . . x . .", { loud = .6 })
  s:drum("lowblock", ". . x . x .", { loud = .18, pan = -.4 })
  s:drum("block", ". x . . . x", { from = 9, loud = .12, pan = .4 })
  return s
end)

-- ---------------------------------------------------------------- desert

music("desert", { volume = .65, fade = 2 }, function()
  local s = score { key = "Dara", tempo = 92, hall = 2.2, wet = .16,
    chords = "1M | 1M | 2M | 1M | 4 | 4 | 2M | 1M | 1M | 7m | 2M | 1M | 4 | 2M | 7m | 1M | 1M | 1M | 2M | 2M | 4 | 4 | 2M | 1M |" }
  s:voice("shawm", "D4 E F G F | A3 B A2 F2 | G2 F E F2 G2 | D8 | G4 A B c B | d3 c B2 G2 | G2 B2 A G E2 | D8 |", { octave = 1, to = 8, loud = .5, pan = -.15 })
  s:voice("oboe", "d2 d e f2 d2 | c2 e2 g4 | g f e2 B2 G2 | A8 | B3 A G2 B2 | B A G2 E4 | c2 B A G2 E2 | F8 |", { from = 9, to = 16, loud = .65, pan = .2 })
  s:voice("shawm", "d4 f4 | a2 b a f2 d2 | e4 g4 | b2 a g e4 | d'2 c' b g4 | b2 a g d4 | e2 g2 f e B2 | d8 |", { from = 17, loud = .5, pan = -.15 })
  s:pattern("sitar", "1 . 3 . 1 3 . 3", { octave = -1, loud = .4, pan = .35 })
  s:pattern("cello", "b - - - - - - -", { octave = -1, loud = .3 })
  s:drum("lowhand", "X . . x . . x .", { loud = .4 })
  s:drum("slap", ". . o . x . . x", { loud = .25, pan = -.3 })
  s:drum("tambourine", ". x . x . x x x", { from = 9, loud = .07, pan = .45 })
  return s
end)
