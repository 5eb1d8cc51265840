-- What a talk or a thought brings with it, and the red moon.
require "score"
require "tunes"

local sneak = "D z ^C z D z F2 | E z _E z D2 z2 | G z ^F z G z B2 | A2 z2 z4 | D z ^C z D z A2 | _B2 G z _E2 z2 | E z G z B2 ^C2 | D2 z2 z4 |"

music("suspicious", { volume = .6, fade = 1.5 }, function()
  local s = score { key = "Dm", tempo = 104, hall = 1.8, wet = .14, chords = "1 | 1 | 4 | 5! | 1 | b2M | 2 2 2 5! | 1 | 4 | 1 | 4 | 1 | b2M | b2M | 5! | 5! |" }
  s:voice("pizzicato", sneak, { to = 8, loud = .8, pan = -.1 })
  s:voice("bassoon", sneak, { to = 8, octave = -1, loud = .6, short = .6, pan = .25 })
  s:voice("clarinet", "G4 B2 d2 | A4 F4 | G4 B2 d2 | f8 | g3 f _e2 B2 | _e4 G4 | ^c4 e4 | A8 |", { from = 9, octave = -1, loud = .7, pan = .1 })
  s:pattern("pizzicato", "b . . . 3 . . .", { from = 9, octave = -1, loud = .5, pan = .3 })
  s:drum("block", ". . . . . . x . | . . . . . . . .", { loud = .1, pan = -.4 })
  s:drum("click", "x . . . x . . .", { loud = .07, pan = .4 })
  return s
end)

music("suspicious2", { volume = .6, fade = 1.5 }, function()
  local s = score { key = "Dm", tempo = 84, hall = 2.4, wet = .2, up = 3, chords = "1 | 1 | 4 | 5! | 1 | b2M | 2 2 2 5! | 1 | 6 | 6 | b2M | b2M | 4 | 4 | 5! | 5! |" }
  s:voice("vibraphone", sneak, { to = 8, loud = .55, pan = -.2 })
  s:voice("bassoon", "B,4 D4 | F8 | _E4 G4 | B8 | G4 D4 | B,8 | ^C4 E4 | A,8 |", { from = 9, loud = .8, pan = .15 })
  s:pattern("cello", "b - - - - - - .", { octave = -1, loud = .4 })
  s:pattern("tremolo", "12 - - - - - - -", { from = 9, octave = -1, loud = .25 })
  s:drum("lowhand", "x . . . . o . .", { loud = .15 })
  return s
end)

music("mysteryBGM", { volume = .55, fade = 2 }, function()  -- steps of one size: no way home
  local s = score { key = "Cm", tempo = 68, hall = 3.8, wet = .32, chords = "1M | 2M | b2M | 1M | 3M | 4M | b2M | 5! | 1M | 2M | b2M | 1M | 3M | 4M | b2M | 5! |" }
  s:voice("celesta", "c2 =e2 g4 | =a2 ^f2 d4 | _a2 f2 _d4 | g4 =e4 | b2 g2 e4 | =a2 f2 c4 | _d2 f2 _a4 | g8 |", { loud = .6, pan = -.25 })
  s:voice("flute", "z8 | z4 d4 | z8 | z4 g4 | z8 | z4 c'4 | z8 | =b8 |", { from = 9, loud = .35, pan = .3 })
  s:pattern("harp", "b 2 3 4 5 4 3 2", { octave = -1, loud = .38, pan = .3 })
  s:pattern("slowstrings", "123 - - - - - - -", { octave = -1, loud = .2 })
  return s
end)

music("deseperate", { volume = .68, fade = 2 }, function()
  local s = score { key = "Cm", tempo = 112, hall = 2.4, wet = .18, chords = "1 | 5m | 6 | 3 | 4 | 1 | b2M | 5! | 1 | 7M | 6 | 3 | 4 | 1 | 5! | 5! |" ..
    "1 | 5m | 6 | 3 | 4 | 1 | b2M | 5! | 1 | 7M | 6 | 3 | 4 | 1 | 5! | 5! |" }
  s:pattern("strings", "1 3 2 3 4 3 2 3", { loud = .45, short = .7, pan = -.2 })
  s:voice("cello", "G4 E2 C2 | D4 G,4 | C4 E2 _A2 | G8 | F4 _A2 c2 | e4 G4 | _d4 F4 | =B8 |", { to = 8, octave = -1, loud = .85, pan = .2 })
  s:voice("violin", "g4 e'2 c'2 | d'4 f4 | e4 _a2 c'2 | b4 g4 | _a4 c'2 f'2 | e'4 g4 | d'4 =b4 | g8 |", { from = 9, to = 16, loud = .7, pan = -.1 })
  s:voice("horn", "G4 E2 C2 | D4 G,4 | C4 E2 _A2 | G8 | F4 _A2 c2 | e4 G4 | _d4 F4 | =B8 |", { from = 17, to = 24, loud = .75, pan = .2 })
  s:voice("violin", "g4 e'2 c'2 | d'4 f4 | e4 _a2 c'2 | b4 g4 | _a4 c'2 f'2 | e'4 g4 | d'4 =b4 | g8 |", { from = 25, loud = .7, pan = -.1 })
  s:voice("horn", "g4 e'2 c'2 | d'4 f4 | e4 _a2 c'2 | b4 g4 | _a4 c'2 f'2 | e'4 g4 | d'4 =b4 | g8 |", { from = 25, octave = -1, under = true, loud = .5, pan = .2 })
  s:pattern("contrabass", "b - - - b - - -", { octave = -1, loud = .45 })
  s:drum("surdo", "x . . . x . x .", { from = 9, loud = .3 })
  return s
end)

music("destinies", { volume = .68, fade = 2 }, function()
  local c = tunes.walk.chords
  local s = score { key = "Dm", tempo = 88, hall = 3.2, wet = .22, chords = c.a .. c.a2 .. "6 | 7M | 1 | 1 | 6 | 7M | 4 | 5! |" }
  s:voice("horn", tunes.walk.a, { to = 8, octave = -1, loud = .9, pan = .15 })
  s:voice("strings", tunes.walk.a2, { from = 9, to = 16, loud = .85 })
  s:voice("choir", "B4 d4 | c4 g4 | a8 | f4 d4 | d4 f4 | g4 e4 | d4 B4 | ^c8 |", { from = 17, loud = .7 })
  s:pattern("harp", "b 2 3 4 5 4 3 2", { octave = -1, loud = .35, pan = -.35 })
  s:pattern("cello", "b - - - 3 - - -", { octave = -1, loud = .45 })
  s:voice("bells", "D8 | z8 | z8 | z8 |", { loud = .22, pan = -.3 })
  s:drum("surdo", "X . . . . . x .", { from = 9, loud = .35 })
  return s
end)

music("dream", { volume = .55, fade = 3 }, function()  -- the moon's tune, hung a little too high
  local moon = tunes.vazev
  local s = score { key = "Dlyd", tempo = 74, beats = 3, hall = 4.2, wet = .38, up = 1, chords = "1 | 2M | 1 | 2M | 2M | 1 | 2M | 5M |" .. "1 | 2M | 6 | 2M | 2M | 1 | 5M | 1 |" }
  s:voice("vibraphone", moon.a .. moon.a2, { loud = .55, pan = -.2 })
  s:pattern("harp", "b 2 3 4 5 4", { octave = -1, loud = .35, pan = .3 })
  s:pattern("pad", "123 - - - - -", { octave = -1, loud = .25 })
  return s
end)

-- ---------------------------------------------------------------- the Blood Moon: the city's own tune, and nobody home

local city = tunes.city
local red = "1 | 1 | 2M | 2M | 4 | 1 | 2M | 1 |"

music("bloodMoonCity", { volume = .65, fade = 2.5 }, function()
  local s = score { key = "Gphr", tempo = 84, beats = 3, pulse = 3, hall = 4, wet = .3, chords = red .. red .. "6M | 6M | 2M | 2M | 4 | 4 | 2M | 1 |" }
  local a = "d2 B G2 A | B2 d g3 | e2 c A2 c | A3 z3 | c2 e g2 e | d2 B G2 B | A2 c e2 A | G3 z3 |"
  s:voice("harmonium", a, { to = 8, loud = .55, pan = -.15 })
  s:voice("bassoon", a, { from = 9, to = 16, octave = -1, loud = .8, pan = .2 })
  s:voice("voice", "B3 e3 | g3 e3 | A3 c3 | e6 | c3 e3 | g3 c3 | e3 c3 | B6 |", { from = 17, loud = .6 })
  s:pattern("contrabass", "b - - - - -", { octave = -1, loud = .45 })
  s:pattern("tremolo", "12 - - - - -", { octave = -1, loud = .25 })
  s:voice("bells", "G6 | z6 | z6 | z6 |", { octave = -1, loud = .3, pan = .35 })
  s:drum("surdo", "x . . . . . | . . . x . .", { loud = .25 })
  return s
end)

music("bloodMoonCityOutside", { volume = .65, fade = 2.5 }, function()
  local s = score { key = "Gphr", tempo = 76, hall = 3.8, wet = .28, chords = "1 | 2M | 1 | 2M | 4 | 1 | 2M | 1 | 6M | 2M | 4 | 1 | 6M | 2M | 7m | 1 |" }
  s:voice("cello", "G3 A B2 d2 | c4 A4 | B3 A G2 D2 | E8 | c3 d e2 g2 | d4 B4 | c2 A2 E2 A2 | G8 |", { to = 8, octave = -1, loud = .85, pan = .15 })
  s:voice("englishhorn", "e3 d B2 G2 | c4 e4 | g3 e c2 G2 | B8 | e3 g b2 g2 | _a4 e4 | f3 _d A4 | G8 |", { from = 9, loud = .7, pan = -.15 })
  s:pattern("harp", "b . 3 . 4 . 3 .", { octave = -1, loud = .38, pan = .35 })
  s:pattern("slowstrings", "12 - - - - - - -", { octave = -1, loud = .3 })
  s:drum("lowhand", "x . . . . . o . | . . . . x . . .", { loud = .2 })
  return s
end)

music("bloodMoonSellsword", { volume = .65, fade = 2 }, function()  -- two people, a wall, and time to draw
  local s = score { key = "Am", tempo = 80, hall = 2.4, wet = .18, chords = "1 | 1 | 4 | 1 | 6 | 7M | 5! | 1 | 4 | 1 | b2M | 1 | 6 | 7M | 5! | 5! |" }
  s:voice("guitar", "A2 e2 c'2 b a | e6 z2 | a2 f2 d2 f2 | e6 z2 | f3 e c2 A2 | d3 B G4 | ^G2 B2 e2 d2 | c6 z2 |", { to = 8, loud = .8, pan = -.1 })
  s:voice("whistle", "a4 f'2 d'2 | c'4 a4 | _b4 f2 d2 | e8 | a4 c'2 f'2 | d'4 b4 | e'4 d'2 b2 | ^g8 |", { from = 9, loud = .4, pan = .2 })
  s:pattern("guitar", "b . 3 . 4 . 3 .", { octave = -1, loud = .45, pan = .25 })
  s:pattern("slowstrings", "12 - - - - - - -", { from = 9, octave = -1, loud = .22 })
  s:drum("hand", "x . . o x . . .", { loud = .2, pan = -.3 })
  s:drum("bell", "x . . . . . . . | . . . . . . . .", { loud = .05, pan = .5 })
  return s
end)

-- Silence, for those who ask for it by name.
sound("noneBGM", { bus = "Music", loop = true }, function() return silence(1) end)
