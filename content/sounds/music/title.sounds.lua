-- The title, and the moon's tune in its other clothes.
require "score"
require "tunes"

local moon, walk = tunes.vazev, tunes.walk

music("MainMenuBGM", { volume = .75 }, function()
  local c = moon.chords
  local s = score { key = "Dm", tempo = 126, beats = 3, hall = 2.2, chords = c.a .. c.a2 .. c.b .. c.a2 .. "1 | 4 | 1 | 5! | 1 | 2 | 5! | 1 |" }
  s:voice("celesta", moon.a .. moon.a2, { octave = 1, pan = -.15, to = 16 })
  s:voice("clarinet", moon.a2, { from = 9, to = 16, under = true, loud = .45, pan = .3 })
  s:voice("cello", moon.b, { from = 17, to = 24, octave = -1, loud = .9, pan = .2 })
  s:voice("violin", moon.a2, { from = 25, to = 32, loud = .8, pan = -.25 })
  s:voice("celesta", moon.a2, { from = 25, to = 32, octave = 1, loud = .5, pan = .1 })
  s:voice("bassoon", "D2 F2 A2 | G2 B2 d2 | A2 F2 D2 | E2 ^C2 A,2 | D2 F2 A2 | B2 G2 E2 | A2 G2 E2 | D6 |", { from = 33, octave = -1, loud = .8, short = .7, pan = .25 })
  s:voice("glockenspiel", "z4 f2 | z4 g2 | z4 f2 | z4 e2 | z4 f2 | z4 e2 | z4 ^c2 | d6 |", { from = 33, loud = .3, pan = -.4 })
  s:pattern("pizzicato", "b 23 23", { octave = -1, loud = .42, pan = .3 })
  s:pattern("harp", "1 2 3 4 3 2", { from = 17, to = 32, loud = .3, pan = -.4 })
  s:pattern("contrabass", "b - -", { from = 9, octave = -1, loud = .35 })
  s:drum("hand", "x . o . o .", { from = 25, loud = .22, pan = .15 })
  s:drum("triangle", "x . . | . . .", { from = 17, to = 32, loud = .07, pan = -.5 })
  return s
end)

-- Those who are missed.
music("sad", { volume = .7, fade = 2.5 }, function()
  local c = walk.chords
  local s = score { key = "Dm", tempo = 62, hall = 2.8, wet = .18, chords = c.a .. c.a2 }
  s:voice("cello", walk.a, { octave = -1, to = 8, pan = .15 })
  s:voice("englishhorn", walk.a2, { from = 9, loud = .8, pan = -.2 })
  s:voice("cello", "F4 D4 | G4 E4 | A4 F4 | D8 | D4 B,4 | D4 F4 | G4 E4 | F8 |", { from = 9, octave = -1, loud = .45, pan = .2 })
  s:pattern("piano", "b 2 3 4 5 4 3 2", { loud = .38, octave = -1, pan = -.1 })
  s:pattern("slowstrings", "123 - - -", { from = 9, loud = .22, octave = -1 })
  return s
end)

-- One breath left: the tune has lost its end, the heart keeps the time.
music("beforeDying", { volume = .7, fade = 2.5 }, function()
  local s = score { key = "Dm", tempo = 50, hall = 3.2, wet = .25, chords = "1 | 1 | 6 | 4 | 1 | 2 | 5! | 5! |" }
  s:voice("musicbox", "A2 d2 f4 | e2 d2 z4 | B2 d2 f4 | d2 B2 z4 | A2 d2 f4 | e2 z2 z4 | ^c4 z4 | z8 |", { loud = .7, pan = -.2 })
  s:pattern("slowstrings", "123 - - -", { loud = .3, octave = -1 })
  s:pattern("contrabass", "b - - -", { loud = .35, octave = -1 })
  s:drum("surdo", "X x . . . . . . X x . . . . . .", { loud = .5 })
  return s
end)

-- The farewell: the same tune has found its major.
music("sayGoodByeBGM", { volume = .65, fade = 2 }, function()
  local c = moon.major
  local s = score { key = "D", tempo = 104, beats = 3, hall = 2.2, up = 3, chords = c.a .. c.a2 .. c.b .. c.a2 }
  s:pattern("guitar", "b 2 3 4 3 2", { octave = -1, loud = .5, pan = .25 })
  s:voice("recorder", moon.a .. moon.a2, { to = 16, loud = .7, pan = -.2 })
  s:voice("viola", moon.b:gsub("%^c", "c"), { from = 17, to = 24, loud = .75, pan = .15 })
  s:voice("recorder", moon.a2, { from = 25, loud = .7, pan = -.2 })
  s:voice("clarinet", moon.a2, { from = 25, under = true, loud = .45, pan = .3 })
  s:pattern("cello", "b - -", { from = 9, octave = -1, loud = .4 })
  s:pattern("slowstrings", "123 - -", { from = 17, loud = .18 })
  s:drum("shaker", ". . o . o .", { from = 17, loud = .08, pan = .4 })
  return s
end)

-- What may come, seen from a beach: bright, and a little afraid of it.
music("SeeTheFutureBGM", { volume = .65, fade = 2 }, function()
  local c = walk.major
  local s = score { key = "D", tempo = 84, hall = 2.8, wet = .18, up = -2, chords = c.a .. c.a2 .. "4 | 1 | 4 | 5M | 6 | 3 | 4 | 5! |" }
  s:pattern("harp", "b 2 3 4 5 6 5 4", { octave = -1, loud = .4, pan = -.3 })
  s:voice("horn", walk.a, { to = 8, octave = -1, loud = .8, pan = .2 })
  s:voice("strings", walk.a2, { from = 9, to = 16, loud = .8 })
  s:voice("flute", "B2 d2 g4 | f3 e d4 | B2 d2 g4 | a4 e4 | d2 f2 b4 | a3 g f4 | g2 f2 e2 d2 | c4 e4 |", { from = 17, loud = .7, pan = -.2 })
  s:pattern("slowstrings", "123 - - -", { octave = -1, loud = .3 })
  s:pattern("contrabass", "b - - -", { from = 9, octave = -1, loud = .4 })
  s:pattern("celesta", ". 3 2 3", { from = 9, to = 16, octave = 1, loud = .18, pan = .5 })
  return s
end)

-- The good end: everybody on the stage, in three.
music("BrightFutureBGM", { volume = .75, fade = 2 }, function()
  local c = moon.major
  local s = score { key = "D", tempo = 138, beats = 3, hall = 2, chords = c.a .. c.a2 .. c.b .. c.a2 }
  s:voice("violin", moon.a .. moon.a2, { to = 16, loud = .8, pan = -.25 })
  s:voice("trumpet", moon.b:gsub("%^c", "c"), { from = 17, to = 24, loud = .6, pan = .2 })
  s:voice("strings", moon.a2, { from = 25, octave = 1, loud = .8, pan = -.2 })
  s:voice("horn", moon.a2, { from = 25, octave = -1, under = true, loud = .5, pan = .25 })
  s:pattern("accordion", ". 123 123", { loud = .32, pan = .3, short = .6 })
  s:pattern("tuba", "b . .", { octave = -1, loud = .4 })
  s:pattern("glockenspiel", "1 2 3 4 3 2", { from = 17, octave = 1, loud = .13, pan = -.5 })
  s:drum("tambourine", "x . o . o .", { loud = .14, pan = .4 })
  s:drum("kick", "x . . . . .", { from = 9, loud = .25 })
  return s
end)

-- A way that isn't walked back.
music("LeaveBGM", { volume = .65, fade = 2 }, function()
  local s = score { key = "Em", tempo = 92, hall = 2.4, chords = "1 | 6 | 3 | 7M | 1 | 6 | 4 | 5! | 6 | 7M | 1 | 1 | 6 | 7M | 5! | 5! | 1 | 6 | 3 | 7M | 4 | 1 | 5! | 1 |" }
  s:pattern("guitar", "b 3 4 5 4 3 4 3", { octave = -1, loud = .5, pan = .2 })
  s:voice("viola", [[B3 A G2 E2 | G3 F E4 | G2 B2 d3 c | A6 z2 | B3 A G2 E2 | c3 B A2 G2 | A2 c2 e3 d | ^d6 z2 |
    e3 d c2 G2 | f3 e d2 A2 | g4 f2 e2 | B6 z2 | e3 d c2 G2 | d3 c A2 F2 | B4 ^d4 | f4 B4 |]], { to = 16, loud = .8, pan = -.15 })
  s:voice("clarinet", "B3 A G2 E2 | G3 F E4 | G2 B2 d3 c | A6 z2 | c3 B A2 E2 | G3 F E4 | B2 A2 F2 ^D2 | E8 |", { from = 17, octave = -1, loud = .8, pan = .1 })
  s:voice("accordion", "G4 B4 | G4 E4 | D4 G4 | F4 A4 |", { to = 8, loud = .2, pan = .35 })
  s:pattern("slowstrings", "123 - - -", { from = 9, loud = .3, octave = -1 })
  s:pattern("cello", "b - - - b - - .", { octave = -1, loud = .4 })
  s:drum("hand", "x . . o . o x .", { loud = .2, pan = -.3 })
  return s
end)
