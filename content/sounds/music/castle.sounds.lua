-- The castle: polite on the ground floor, less so above, and worse beneath.
require "score"
require "tunes"

local minuet = {
  a = "d2 A2 F2 | G2 A B c2 | B2 G2 d2 | A4 z2 | d2 e f g2 | f2 d2 A2 | G2 F2 E2 | D4 z2 |",
  b = "f2 c2 A2 | B2 c d e2 | d2 B2 f2 | c4 z2 | g2 d2 B2 | a2 e2 ^c2 | d2 f e d ^c | d4 z2 |",
  chords = { a = "1 | 4 | 4 | 1 | 4 | 1 | 2 5! | 1 |", b = "3 | 7! | 6 | 3 | 4 | 5! | 1 5! | 1 |" },
}

music("castleLight", { volume = .6, fade = 2 }, function()
  local c = minuet.chords
  local s = score { key = "Dm", tempo = 116, beats = 3, hall = 2.2, wet = .16, chords = c.a .. c.a .. c.b .. c.b .. c.a }
  s:voice("harpsichord", minuet.a, { to = 16, loud = .65, pan = -.15 })
  s:voice("oboe", minuet.a, { from = 9, to = 16, loud = .5, pan = .25 })
  s:voice("harpsichord", minuet.b, { from = 17, to = 24, loud = .65, pan = -.15 })
  s:voice("violin", minuet.b, { from = 25, to = 32, loud = .6, pan = -.25 })
  s:voice("oboe", minuet.b, { from = 25, to = 32, under = true, loud = .4, pan = .25 })
  s:voice("harpsichord", minuet.a, { from = 33, loud = .55, pan = -.15 })
  s:voice("bassoon", minuet.a, { from = 33, octave = -1, loud = .7, short = .8, pan = .2 })
  s:pattern("cello", "b 2 3", { octave = -1, loud = .42, short = .7, pan = .2 })
  s:pattern("harpsichord", ". 23 34", { octave = -1, loud = .22, pan = .3 })
  return s
end)

-- A guest who is in a hurry.
music("CastleShortBGM", { volume = .6, fade = 1.5 }, function()
  local c = minuet.chords
  local s = score { key = "D", tempo = 168, beats = 3, hall = 1.5, chords = (
    "1 | 4 5! | 4 | 1 | 4 | 1 | 2 5! | 1 | 1 | 5M | 4 | 1 | 4 | 5M | 1 5! | 1 |"):rep(2) .. "6 | 5! | 4 | 1 | 6 | 3 | 2 | 5! | 1 | 4 5! | 4 | 1 | 4 | 1 | 2 5! | 1 |" }
  s:voice("clarinet", minuet.a, { to = 8, loud = .7, short = .75 })
  s:voice("bassoon", "d2 A2 F2 | e2 d c A2 | d2 B2 G2 | A4 z2 | g2 d2 B2 | a2 e2 c2 | d2 f e d c | d4 z2 |", { from = 9, to = 16, octave = -1, loud = .9, short = .7, pan = -.2 })
  s:voice("piccolo", minuet.a, { from = 17, to = 24, loud = .35, short = .7, pan = .3 })
  s:voice("harpsichord", minuet.a, { from = 17, to = 24, loud = .55 })
  s:voice("clarinet", "d2 A2 F2 | e2 d c A2 | d2 B2 G2 | A4 z2 | g2 d2 B2 | a2 e2 c2 | d2 f e d c | d4 z2 |", { from = 25, to = 32, loud = .7, short = .75 })
  s:voice("bassoon", "F2 B2 d2 | c3 B c2 | G2 B2 d2 | A4 z2 | B2 d2 f2 | a3 g f2 | e2 B2 G2 | A4 c2 |", { from = 33, to = 40, loud = .8, short = .75, pan = -.2 })
  s:voice("clarinet", minuet.a, { from = 41, loud = .7, short = .75 })
  s:voice("piccolo", minuet.a, { from = 41, octave = 1, loud = .25, short = .6, pan = .3 })
  s:pattern("pizzicato", "b 23 23", { octave = -1, loud = .55, pan = .25 })
  s:drum("tambourine", "x . o . o .", { loud = .08, pan = -.4 })
  s:drum("click", "x . . x . .", { from = 17, loud = .1, pan = .4 })
  return s
end)

music("castleHeavy", { volume = .7, fade = 2.5 }, function()
  local s = score { key = "Dm", tempo = 72, hall = 4, wet = .28,
    chords = "1 | b2M | 1 | 5! | 6 | 4 | 2 | 5! | 1 | b2M | 3 | 6 | 4 | b2M | 5! | 1 |" }
  s:pattern("organ", "123 - - - 123 - - -", { loud = .45, octave = -1 })
  s:pattern("organ", "b - - - - - - -", { octave = -2, loud = .5 })
  s:voice("trombone", "D4 A4 | _E6 D2 | F4 A2 d2 | ^c8 | B4 F2 D2 | G4 B4 | G4 E2 G2 | A8 |", { octave = -1, to = 8, loud = .85, pan = .2 })
  s:voice("choir", "d4 a4 | _e6 g2 | f4 c2 f2 | d8 | g4 d2 B2 | _e4 B4 | ^c4 e4 | d8 |", { from = 9, loud = .75 })
  s:voice("horn", "D4 A4 | _E6 G2 | F4 A4 | B8 | G4 D4 | _E4 G4 | E4 A4 | D8 |", { from = 9, octave = -1, loud = .5, pan = -.2 })
  s:drum("surdo", "X . . . . . x x | X . . . . . . .", { loud = .5 })
  s:pattern("bells", "b - - - - - - - | . | . | b - - - - - - -", { octave = 1, loud = .25, pan = -.4 })
  return s
end)

music("castleTowerMain", { volume = .65, fade = 2.5 }, function()
  local c = minuet.chords
  local s = score { key = "Dm", tempo = 66, beats = 3, hall = 3.6, wet = .28, chords = c.a .. c.b .. c.a }
  s:voice("celesta", minuet.a, { to = 8, loud = .55, pan = -.25 })
  s:voice("viola", minuet.b, { from = 9, to = 16, loud = .65, pan = .2 })
  s:voice("cello", minuet.a, { from = 17, octave = -1, loud = .7, pan = .15 })
  s:voice("glass", minuet.a, { from = 17, octave = 1, loud = .15, pan = -.3 })
  s:pattern("harp", "b . 2 . 3 .", { octave = -1, loud = .4, pan = .35 })
  s:pattern("slowstrings", "12 - - - - -", { octave = -1, loud = .28 })
  s:drum("click", "x . o . o .", { loud = .05, pan = .5 })
  return s
end)

-- A clock that expects an answer.
music("castleTowerPuzzle", { volume = .6, fade = 2 }, function()
  local s = score { key = "Dm", tempo = 90, hall = 2.8, wet = .2,
    chords = "1 | 1 | b2M | b2M | 4 | 4 | 5! | 5! | 1 | 6 | 4 | 2 | b2M | b2M | 5! | 5! |" }
  s:pattern("celesta", "1 3 5 3 2 3 5 3", { loud = .42, pan = -.3 })
  s:pattern("pizzicato", "b . . . 3 . . .", { octave = -1, loud = .5, pan = .25 })
  s:voice("clarinet", "z8 | A6 F2 | z8 | B6 G2 | z8 | d6 B2 | z4 ^c4 | e8 | f4 d4 | d4 B4 | B4 G4 | G4 E4 | _e4 B4 | G4 B4 | A4 ^c4 | e8 |", { octave = -1, loud = .6, pan = .2 })
  s:drum("click", "x . o . x . o .", { loud = .13, pan = .4 })
  s:drum("lowblock", "x . . . . . . . | . . . . x . . .", { loud = .1, pan = -.5 })
  return s
end)

music("controlRoomBGM", { volume = .55, fade = 2 }, function()
  local s = score { key = "Ddor", tempo = 104, hall = 2.2, wet = .16, chords = "1 | 1 | 4M | 4M | 1 | 1 | 7M | 5m | 3 | 4M | 1 | 1 | 3 | 4M | 5m | 5m |" }
  s:pattern("marimba", "1 3 4 2 3 5 4 3", { loud = .4, pan = -.35 })
  s:pattern("vibraphone", ". . 5 . . 4 . .", { loud = .3, pan = .35 })
  s:pattern("pad", "123 - - - - - - -", { octave = -1, loud = .3 })
  s:voice("glass", "z8 | d'4 a4 | z8 | b4 g4 | z8 | f'4 d'4 | c'4 g4 | e8 |", { loud = .25 })
  s:pattern("bass", "b . . b . . 3 .", { octave = -1, loud = .45 })
  s:drum("click", "x o o x o o x o", { loud = .08, pan = .3 })
  return s
end)

-- ---------------------------------------------------------------- beneath

local drain = {
  a = "D2 z F2 z G2 | ^G2 A2 z4 | D2 z F2 z A2 | d2 B2 z4 | G2 z B2 z d2 | c2 A2 F4 | E2 G2 B2 G2 | A4 z4 |",
  chords = "1 | 1 | 1 | 4 | 4 | 1 | 2 | 5! |",
}

music("sewerBGM", { volume = .62, fade = 2 }, function()
  local s = score { key = "Dm", tempo = 84, hall = 2.8, wet = .25, swing = .5, chords = drain.chords .. drain.chords .. "6 | 3 | 4 | 1 | 6 | 3 | 2 | 5! |" }
  s:voice("bassoon", drain.a, { to = 8, octave = -1, loud = .9, short = .85, pan = -.1 })
  s:voice("mutedtrumpet", drain.a, { from = 9, to = 16, loud = .45, short = .85, pan = .2 })
  s:voice("bassoon", "B,4 D2 F2 | C4 F2 A2 | G,4 B,2 D2 | F4 D4 | B,4 D2 F2 | C4 A,2 C2 | E4 G,2 B,2 | A,8 |", { from = 17, loud = .85, pan = -.1 })
  s:pattern("pizzicato", "b . 3 . b . 2 .", { octave = -1, loud = .5, pan = .3 })
  s:pattern("vibraphone", ". . . 4 . . . . | . . . . . . 5 .", { loud = .22, pan = -.45 })
  s:drum("lowblock", ". . x . . . x .", { loud = .1, pan = .5 })
  s:drum("shaker", "x . o x . . o x", { loud = .06, pan = -.3 })
  return s
end)

music("sewerBattle", { volume = .72, fade = 1 }, function()
  local bridge = "6 | 3 | 4 | 1 | 6 | 3 | 2 | 5! |"
  local s = score { key = "Dm", tempo = 146, hall = 1.5, wet = .12, chords = drain.chords .. drain.chords .. bridge .. drain.chords }
  s:pattern("tuba", "b . b 3 . b 2 .", { octave = -1, loud = .6, short = .6 })
  s:voice("bassoon", drain.a, { to = 8, loud = .9, short = .7 })
  s:voice("clarinet", drain.a, { from = 9, to = 16, octave = 1, loud = .6, short = .7, pan = .2 })
  s:voice("trumpet", "B3 d f2 d2 | c3 A F4 | B3 G d2 B2 | A6 z2 | b3 a f2 d2 | a3 f c4 | g2 e2 B2 G2 | A2 ^c2 e4 |", { from = 17, to = 24, loud = .6 })
  s:voice("bassoon", drain.a, { from = 25, loud = .8, short = .7 })
  s:voice("piccolo", drain.a, { from = 25, octave = 1, loud = .3, short = .6, pan = .3 })
  s:pattern("pizzicato", "1 3 4 3 1 3 4 3", { octave = -1, loud = .4, pan = .35 })
  s:drum("hand", "X . x . . X x .", { loud = .42 })
  s:drum("kick", "X . . . X . . x", { loud = .3 })
  s:drum("shaker", "x o x o x o x o", { loud = .09, pan = -.4 })
  return s
end)

-- ---------------------------------------------------------------- machines

music("lab", { volume = .6, fade = 2 }, function()  -- seven eighths: one tooth of the wheel is missing
  local s = score { key = "Edor", tempo = 126, beats = 3.5, hall = 1.8, wet = .14,
    chords = "1 | 1 | 7M | 7M | 1 | 1 | 4M | 4M | 3 | 3 | 7M | 7M | 4M | 4M | 5m | 5m | 1 | 1 | 7M | 7M | 1 | 1 | 4M | 5m |" ..
      "3 | 5m | 4M | 1 | 3 | 5m | 4M | 5m | 1 | 1 | 7M | 7M | 1 | 1 | 4M | 5m |" }
  s:pattern("xylophone", "1 3 4 3 5 4 3", { loud = .3, pan = -.4, short = .6 })
  s:pattern("harpsichord", "b . 3 . 2 . 3", { octave = -1, loud = .4, pan = .35 })
  s:voice("clarinet", "B4 e3 | d2 B2 G3 | A4 d3 | F7 | G4 B3 | e2 d2 B3 | c4 A3 | ^c7 |", { to = 8, loud = .65, octave = -1 })
  s:voice("flute", "d4 g3 | b4 g3 | a4 f3 | d7 | e4 a3 | c2 e2 a3 | b4 d'3 | b7 |", { from = 9, to = 16, loud = .5, pan = .15 })
  s:voice("celesta", "B4 e3 | d2 B2 G3 | A4 d3 | F7 | G4 B3 | e2 d2 B3 | c4 A3 | B7 |", { from = 17, to = 24, octave = 1, loud = .4, pan = -.1 })
  s:voice("horn", "G4 B3 | d7 | ^c4 A3 | E7 | B4 d3 | f7 | e4 ^c3 | B7 |", { from = 25, to = 32, octave = -1, loud = .7, pan = .1 })
  s:voice("clarinet", "B4 e3 | d2 B2 G3 | A4 d3 | F7 | G4 B3 | e2 d2 B3 | ^c4 A3 | B7 |", { from = 33, loud = .6 })
  s:voice("flute", "B4 e3 | d2 B2 G3 | A4 d3 | F7 | G4 B3 | e2 d2 B3 | ^c4 A3 | B7 |", { from = 33, octave = 1, under = true, loud = .35, pan = .25 })
  s:pattern("bass", "b - - - b - -", { octave = -1, loud = .45 })
  s:drum("click", "x . o . x . o", { loud = .12, pan = .5 })
  s:drum("bell", "x . . . . . . | . . . . . . .", { from = 9, loud = .05, pan = -.5 })
  return s
end)

music("labMonitorGun", { volume = .72, fade = 1 }, function()
  local s = score { key = "Em", tempo = 172, beats = 3.5, hall = 1.3, wet = .1,
    chords = "1 | 1 | b2M | b2M | 1 | 1 | 4 | 5! | 1 | 1 | b2M | b2M | 1 | 1 | 4 | 5! | 4 | 4 | 1 | 1 | 6 | 6 | 5! | 5! | 1 | 1 | b2M | b2M | 6 | b2M | 5! | 1 |" }
  s:pattern("cello", "1 1 3 1 4 3 1", { octave = -1, loud = .6, short = .5, pan = .2 })
  s:pattern("xylophone", "5 . 4 5 . 6 .", { loud = .22, pan = -.4 })
  s:voice("trombone", "E4 B3 | G2 F2 E3 | =F4 c3 | A7 | E4 B3 | e2 d2 B3 | c4 A3 | ^d7 |", { to = 16, octave = -1, loud = .85 })
  s:voice("trumpet", "e4 c3 | A4 c3 | B4 g3 | e7 | c4 e3 | g4 e3 | f4 ^d3 | B7 |", { from = 17, to = 24, loud = .6 })
  s:voice("strings", "e4 b3 | g2 f2 e3 | =f4 c'3 | a7 | g4 e3 | =f4 a3 | ^d4 f3 | e7 |", { from = 25, loud = .8 })
  s:drum("snare", "x . . o x . o", { loud = .25 })
  s:drum("kick", "X . . . X . .", { loud = .45 })
  s:drum("click", "x o x o x o x", { loud = .1, pan = .5 })
  return s
end)

-- ---------------------------------------------------------------- duels

music("battleBGM", { volume = .75, fade = 1 }, function()  -- the ring: everybody has paid
  local walk = tunes.walk
  local s = score { key = "Dm", tempo = 152, hall = 1.6, chords = walk.chords.a .. walk.chords.a2 .. "6 | 7M | 1 | 1 | 6 | 7M | 5! | 5! |" .. walk.chords.a2 }
  s:voice("trumpet", walk.a .. walk.a2, { to = 16, loud = .65, short = .85, pan = -.1 })
  s:voice("horn", walk.a .. walk.a2, { to = 16, under = true, octave = -1, loud = .5, pan = .2 })
  s:voice("trombone", "B,4 D2 F2 | C4 E2 G2 | D4 F2 A2 | d8 | B4 F2 D2 | c4 G2 E2 | ^C4 E2 G2 | A8 |", { from = 17, to = 24, octave = -1, loud = .85 })
  s:voice("strings", walk.a2, { from = 25, octave = 1, loud = .7, pan = -.15 })
  s:voice("trumpet", walk.a2, { from = 25, loud = .5, pan = .1 })
  s:pattern("tuba", "b . 3 . b . 3 .", { octave = -1, loud = .55, short = .6 })
  s:pattern("accordion", ". 123 . 123 . 123 . 123", { loud = .3, short = .5, pan = .35 })
  s:drum("snare", "x . o o x . o o", { loud = .2 })
  s:drum("kick", "X . . . X . . .", { loud = .4 })
  s:drum("tambourine", ". x . x . x . x", { from = 17, loud = .1, pan = .4 })
  return s
end)

music("centaurBattleBGM", { volume = .78, fade = 1 }, function()  -- a gallop: long, short, short
  local s = score { key = "Em", tempo = 216, beats = 6, pulse = 3, hall = 1.8,
    chords = "1 | 1 | 6 | 7M | 1 | 1 | 4 | 5! | 6 | 3 | 4 | 1 | 6 | 3 | b2M | 5! | 1 | 1 | 6 | 7M | 1 | 4 | 5! | 1 |" ..
      "4 | 4 | 1 | 1 | b2M | b2M | 5! | 5! | 1 | 1 | 6 | 7M | 1 | 4 | 5! | 1 |" }
  s:pattern("cello", "1 . 1 1 . 1 3 . 3 3 . 3", { octave = -1, loud = .6, short = .6, pan = .2 })
  s:voice("horn", "E6 B6 | e6 d3 B3 | c6 G6 | A6 F6 | E6 B6 | g6 e3 B3 | c6 A6 | B12 |", { octave = -1, to = 8, loud = .95 })
  s:voice("violin", "c'3 b g2 e3 c3 | b6 g6 | a3 g e2 c3 A3 | B12 | c'3 b g2 e3 c3 | d'6 b6 | c'3 a =f2 c3 A3 | B3 ^d3 f3 b3 |", { from = 9, to = 16, loud = .7, pan = -.2 })
  local charge = "e6 b6 | g6 f3 e3 | c6 g6 | a6 f6 | e6 g3 b3 | c'6 a6 | b6 ^d6 | e12 |"
  s:voice("trumpet", charge, { from = 17, to = 24, loud = .65 })
  s:voice("horn", charge, { from = 17, to = 24, octave = -1, under = true, loud = .6, pan = .2 })
  s:voice("trombone", "A,6 C6 | E12 | G,6 B,6 | E12 | =F6 A6 | c12 | B,6 ^D6 | F12 |", { from = 25, to = 32, octave = -1, loud = .9, pan = .15 })
  s:voice("violin", charge, { from = 33, octave = 1, loud = .65, pan = -.2 })
  s:voice("trumpet", charge, { from = 33, under = true, loud = .5 })
  s:pattern("strings", "123 - - - - - 123 - - - - -", { from = 9, octave = -1, loud = .35 })
  s:drum("lowhand", "X . x x . x X . x x . x", { loud = .45 })
  s:drum("surdo", "X . . . . . X . . . . .", { loud = .5 })
  s:drum("castanets", ". . . x . x . . . x . x", { loud = .1, pan = .5 })
  return s
end)
