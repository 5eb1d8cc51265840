-- The city by day, by night, behind its doors, and on the roads around it.
require "score"
require "tunes"

local tune = tunes.city

music("cityMorning", { volume = .6, fade = 2 }, function()
  local c = tune.chords
  local s = score { key = "G", tempo = 156, beats = 3, pulse = 3, hall = 1.5, chords = c.a .. c.a .. c.b .. c.a .. c.b .. c.a }
  s:voice("accordion", tune.a, { to = 8, loud = .65, pan = -.2 })
  s:voice("clarinet", tune.a, { from = 9, to = 16, loud = .7, pan = .2 })
  s:voice("pizzicato", tune.b, { from = 17, to = 24, loud = .8, pan = -.1 })
  s:voice("piccolo", "z3 z2 d | z3 g2 z | z3 z2 e | g3 z3 |", { from = 17, to = 24, loud = .25, pan = .5 })
  s:voice("accordion", tune.a, { from = 25, to = 32, loud = .6, pan = -.2 })
  s:voice("fiddle", tune.a, { from = 25, to = 32, under = true, loud = .45, pan = .3 })
  s:voice("bassoon", tune.b, { from = 33, to = 40, octave = -1, loud = .85, short = .75, pan = .15 })
  s:voice("clarinet", tune.a, { from = 41, loud = .7, pan = .2 })
  s:voice("accordion", tune.a, { from = 41, under = true, loud = .4, pan = -.3 })
  s:pattern("guitar", "b . 23 3 . 23", { octave = -1, loud = .38, pan = .4 })
  s:pattern("bass", "b - . 3 - .", { octave = -1, loud = .42 })
  s:drum("tambourine", "x . o x . o", { from = 9, loud = .1, pan = -.45 })
  s:drum("hand", "X . . o . x", { loud = .2, pan = .1 })
  return s
end)

music("cityNight", { volume = .6, fade = 2 }, function()
  local c = tune.minor
  local s = score { key = "Gm", tempo = 96, beats = 3, pulse = 3, hall = 2.4, wet = .18, chords = c.a .. c.b .. c.a .. c.b }
  local a, b = tune.a:gsub("f2 e d2 B", "f2 d d2 B"), tune.b
  s:voice("vibraphone", a, { to = 8, loud = .6, pan = -.2 })
  s:voice("clarinet", b, { from = 9, to = 16, octave = -1, loud = .7, pan = .2 })
  s:voice("vibraphone", a, { from = 17, to = 24, loud = .5, pan = -.2 })
  s:voice("mutedtrumpet", a, { from = 17, to = 24, loud = .4, pan = .25 })
  s:voice("cello", b, { from = 25, octave = -1, loud = .65, pan = -.1 })
  s:pattern("guitar", "b . 2 3 4 3", { octave = -1, loud = .4, pan = .35 })
  s:pattern("bass", "b - - 3 - .", { octave = -1, loud = .5 })
  s:drum("shaker", ". . o . . o", { loud = .05, pan = -.4 })
  s:drum("lowhand", "x . . . . o", { loud = .14 })
  return s
end)

-- A counter, a bell over the door, and a price that changes while you look.
music("shops", { volume = .6, fade = 1.5 }, function()
  local s = score { key = "C", tempo = 116, hall = 1, wet = .09, swing = .6,
    chords = "1 | 6m | 2m | 5! | 1 | 6! | 2m 5! | 1 | 4 | b7M | 1 | 6! | 2! | 2! | 5! | 5! |" ..
      "1 | 6m | 2m | 5! | 1 | 6! | 2m 5! | 1 | 4 | b7M | 1 | 6! | 2m | 5! | 1 | 1 |" }
  s:voice("bassoon", "C z E z G2 E z | A z E z C2 A, z | D z F z A2 F z | G2 F E D2 B,2 | C z E z G2 c z | ^c2 A G E2 G2 | F2 A2 G2 B,2 | C4 z4 |", { to = 8, loud = .9, short = .8, pan = -.1 })
  s:voice("clarinet", "c3 A F2 A2 | d3 _B F4 | e3 c G2 c2 | ^c2 A2 E4 | d2 ^F2 A2 d2 | ^f3 e d4 | g2 f2 d2 B2 | G6 z2 |", { from = 9, to = 16, loud = .75, pan = .2 })
  s:voice("accordion", "c2 e2 g2 e2 | a2 e2 c4 | d2 f2 a2 f2 | b2 a g d4 | c2 e2 g2 c'2 | ^c'2 a2 g4 | f2 a2 g2 B2 | c6 z2 |", { from = 17, to = 24, loud = .5, pan = .2 })
  s:voice("bassoon", "C z E z G2 E z | A z E z C2 A, z | D z F z A2 F z | G2 F E D2 B,2 | C z E z G2 c z | ^c2 A G E2 G2 | F2 A2 G2 B,2 | C4 z4 |", { from = 17, to = 24, loud = .7, short = .8, pan = -.1 })
  s:voice("clarinet", "c3 A F2 A2 | d3 _B F4 | e3 c G2 c2 | ^c2 A2 E4 | d2 F2 A2 d2 | f3 e d2 B2 | c2 G2 E2 G2 | c6 z2 |", { from = 25, loud = .7, pan = .2 })
  s:voice("xylophone", "z4 z2 g e | z4 z2 e c |", { loud = .2, pan = .5 })
  s:pattern("pizzicato", "b 23 3 23", { octave = -1, loud = .5, pan = .25 })
  s:pattern("celesta", ". . . . 4 . 3 .", { from = 9, loud = .15, pan = -.5 })
  s:drum("block", "x . . . o . x .", { loud = .08, pan = -.5 })
  s:drum("click", ". . x . . . x .", { loud = .1, pan = .3 })
  return s
end)

local inn = {
  a = "F2 A2 d2 | f3 e d2 | B2 d2 f2 | e4 c2 | A2 c2 e2 | g3 f e2 | f2 d2 A2 | d6 |",
  b = "g2 f2 g2 | b4 g2 | f2 e2 f2 | a4 f2 | e2 d2 e2 | g4 e2 | e2 g2 c2 | d6 |",
  chords = { a = "1 | 1 | 6 | 5M | 5! | 5! | 1 | 1 |", b = "4 | 4 | 1 | 1 | 2 | 2 | 5! | 1 |" },
}

music("innIndoor", { volume = .6, fade = 1.5 }, function()
  local c = inn.chords
  local s = score { key = "D", tempo = 132, beats = 3, hall = 1, wet = .1, chords = c.a .. c.a .. c.b .. c.a }
  s:voice("fiddle", inn.a, { to = 8, loud = .65, pan = -.25 })
  s:voice("accordion", inn.a, { from = 9, to = 16, loud = .6, pan = .2 })
  s:voice("fiddle", inn.b, { from = 17, to = 24, loud = .65, pan = -.25 })
  s:voice("accordion", inn.b, { from = 17, to = 24, under = true, loud = .35, pan = .3 })
  s:voice("fiddle", inn.a, { from = 25, loud = .6, pan = -.25 })
  s:voice("recorder", inn.a, { from = 25, octave = 1, loud = .3, pan = .1 })
  s:pattern("guitar", "b 23 23", { octave = -1, loud = .45, pan = .35 })
  s:pattern("bass", "b - .", { octave = -1, loud = .5 })
  s:drum("tambourine", ". . x . x .", { from = 9, loud = .07, pan = .5 })
  s:drum("hand", "X . o . o .", { from = 17, loud = .18, pan = -.1 })
  return s
end)

-- The same tune upstairs, with one candle.
music("thinkingBeforeRest", { volume = .6, fade = 2.5 }, function()
  local c = inn.chords
  local s = score { key = "D", tempo = 76, beats = 3, hall = 1.6, wet = .14, up = -2, chords = c.a .. c.b .. c.a }
  s:voice("guitar", inn.a .. inn.b .. inn.a, { loud = .75, pan = -.1 })
  s:pattern("guitar", "b . 3 . 4 .", { octave = -1, loud = .42, pan = .15 })
  s:voice("celesta", "z4 a2 | z6 | z4 f2 | z6 | z4 e2 | z6 | z4 a2 | z6 |", { loud = .16, pan = -.5 })
  return s
end)

-- ---------------------------------------------------------------- churches

local choral = {
  soprano = "G4 A2 B2 | c4 B4 | A4 G2 A2 | B8 | d4 c2 B2 | A4 G4 | c2 B2 A4 | G8 |",
  chords = "1 | 4 5M | 2 | 3 | 5M | 2 1 | 4 5! | 1 |",
  second = "B4 d4 | e4 d4 | c4 A4 | d8 | e4 g4 | f4 d4 | c2 e2 d2 A2 | B8 |",
  chords2 = "1 | 4 5M | 2 | 5M | 6 | 7o 5M | 2 5! | 1 |",
}

music("church", { volume = .6, fade = 2.5 }, function()
  local s = score { key = "G", tempo = 66, hall = 3.8, wet = .28, up = -2, chords = choral.chords .. choral.chords2 .. choral.chords }
  s:voice("organ", choral.soprano .. choral.second .. choral.soprano, { loud = .55 })
  s:pattern("organ", "123 - - - 123 - - -", { octave = -1, loud = .4, pan = -.1 })
  s:pattern("organ", "b - - - b - - -", { octave = -2, loud = .4, pan = .1 })
  s:voice("choir", choral.soprano, { from = 17, loud = .5 })
  s:pattern("choir", "123 - - - 123 - - -", { from = 9, loud = .25 })
  return s
end)

music("cathedral", { volume = .6, fade = 3 }, function()
  local s = score { key = "G", tempo = 58, hall = 4.5, wet = .38, up = 1, chords = choral.chords2 .. choral.chords }
  s:voice("choir", choral.second .. choral.soprano, { loud = .75, pan = -.1 })
  s:voice("voice", choral.second .. choral.soprano, { under = true, loud = .45, pan = .2 })
  s:pattern("slowstrings", "123 - - - 123 - - -", { octave = -1, loud = .3 })
  s:pattern("harp", "b 2 3 4 5 4 3 2", { octave = -1, loud = .25, pan = .4 })
  s:pattern("bells", "b - - - - - - - | . | . | b - - - - - - -", { octave = 1, loud = .18, pan = -.3 })
  return s
end)

-- ---------------------------------------------------------------- roads

local mill = {
  a = "c2 A F2 A | c2 d c3 | B2 A G2 B | A3 z3 | c2 A F2 A | c2 f e2 c | d2 B G2 E | F3 z3 |",
  b = "f2 f f2 g | a2 f c3 | e2 e e2 f | g2 e c3 | d2 d d2 e | f2 d B3 | c2 B G2 E | F3 z3 |",
  chords = { a = "1 | 1 | 4 | 1 | 1 | 5M | 5! | 1 |", b = "1 | 1 | 5M | 5M | 4 | 4 | 5! | 1 |" },
}

music("toWindmill", { volume = .6, fade = 2 }, function()
  local c = mill.chords
  local s = score { key = "F", tempo = 144, beats = 3, pulse = 3, hall = 1.8, chords = c.a .. c.a .. c.b .. c.a .. c.b .. c.a }
  s:voice("recorder", mill.a, { to = 8, loud = .65, pan = -.2 })
  s:voice("oboe", mill.a, { from = 9, to = 16, loud = .6, pan = .2 })
  s:voice("recorder", mill.a, { from = 9, to = 16, under = true, loud = .35, pan = -.3 })
  s:voice("clarinet", mill.b, { from = 17, to = 24, loud = .7 })
  s:voice("dulcimer", mill.a, { from = 25, to = 32, loud = .65, pan = .2 })
  s:voice("violin", mill.b, { from = 33, to = 40, loud = .6, pan = -.2 })
  s:voice("oboe", mill.b, { from = 33, to = 40, under = true, loud = .35, pan = .25 })
  s:voice("recorder", mill.a, { from = 41, octave = 1, loud = .4, pan = -.2 })
  s:voice("clarinet", mill.a, { from = 41, loud = .55, pan = .2 })
  s:pattern("guitar", "b 3 4 5 4 3", { octave = -1, loud = .42, pan = .35 })
  s:pattern("cello", "b - - 3 - -", { octave = -1, loud = .28, pan = .1 })
  s:drum("tambourine", "x . . o . .", { from = 9, loud = .06, pan = -.4 })
  return s
end)

music("toMistForest", { volume = .6, fade = 2 }, function()
  local c = mill.chords
  local s = score { key = "Fdor", tempo = 108, beats = 3, pulse = 3, hall = 2.6, wet = .2, chords = "1 | 1 | 4 | 1 | 1 | 5m | 7M | 1 |" .. "1 | 1 | 5m | 5m | 4 | 4 | 7M | 1 |" }
  s:voice("englishhorn", mill.a, { to = 8, loud = .7, pan = -.15 })
  s:voice("flute", mill.b, { from = 9, loud = .6, pan = .2 })
  s:pattern("harp", "b 2 3 4 3 2", { octave = -1, loud = .4, pan = .35 })
  s:pattern("slowstrings", "12 - - - - -", { octave = -1, loud = .25 })
  s:drum("lowhand", "x . . . . o", { loud = .14 })
  return s
end)

-- Somebody is kind.
music("warm", { volume = .6, fade = 2 }, function()
  local c = mill.chords
  local s = score { key = "F", tempo = 92, beats = 3, pulse = 3, hall = 1.8, wet = .14, up = 2, chords = c.b .. c.a .. c.b }
  s:voice("clarinet", mill.b, { to = 8, octave = -1, loud = .75, pan = -.15 })
  s:voice("viola", mill.a, { from = 9, to = 16, loud = .7, pan = .15 })
  s:voice("clarinet", mill.b, { from = 17, loud = .7, pan = -.15 })
  s:voice("viola", mill.b, { from = 17, under = true, loud = .4, pan = .2 })
  s:pattern("guitar", "b 3 4 5 4 3", { octave = -1, loud = .5, pan = .2 })
  s:pattern("slowstrings", "123 - - - - -", { from = 9, octave = -1, loud = .22 })
  return s
end)
