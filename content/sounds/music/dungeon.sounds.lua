-- Behind bars, and who waits there.
require "score"
require "tunes"

music("dungeon1_3BGM", { volume = .7, fade = 2 }, function()
  local s = score { key = "Dm", tempo = 66, hall = 3, wet = .22,
    chords = "1 | 1 | 1 | 4 | 1 | 6 | 4 | 5! | 1 | 1 | 6 | 5M | 4 | 4 | 2 | 5! | 1 | 4 | 6 | 5! |" }
  s:voice("celesta", "A2 d2 f4 | z8 | f2 d2 A4 | z8 | A2 d2 f2 a2 | f4 z4 | d2 B2 G4 | A4 z4 |", { to = 8, loud = .6, pan = -.35 })
  s:voice("bassoon", "D4 F3 E | D4 A,4 | B,4 D3 C | A,8 | G,4 B,3 A, | G,4 D4 | E,4 G,4 | A,8 |", { from = 9, to = 16, loud = .85, pan = .2 })
  s:voice("celesta", "A2 d2 f4 | g2 f2 d4 | d2 B2 F4 | E8 |", { from = 17, loud = .6, pan = -.35 })
  s:pattern("cello", "b - - - 3 - - -", { octave = -1, loud = .45, pan = .15 })
  s:pattern("pizzicato", "b . . . . . 3 . | . . 2 . . . . .", { octave = -1, loud = .35, pan = .35 })
  s:pattern("slowstrings", "123 - - -", { from = 9, to = 16, octave = -1, loud = .16 })
  s:drum("lowhand", "x . . . . . o . | . . . . . . . .", { loud = .22, pan = -.1 })
  s:drum("triangle", ". . . . . . . . | . . . . o . . .", { loud = .05, pan = .6 })
  return s
end)

music("cave", { volume = .6, fade = 2 }, function()
  local s = score { key = "Dm", tempo = 58, hall = 3.6, wet = .32, chords = "1 | 1 | 6 | 6 | 4 | 4 | 2 | 5M | 1 | 6 | 4 | 5M |" }
  s:voice("kalimba", "d2 A2 z4 | z2 f2 e2 d2 | d2 B2 z4 | z2 f2 d2 B2 | B2 G2 z4 | z2 d2 B2 G2 | G2 E2 z4 | E8 | f4 d4 | d4 B4 | B2 G2 d4 | ^c8 |", { loud = .6, pan = -.3 })
  s:pattern("slowstrings", "12 - - -", { octave = -1, loud = .3 })
  s:voice("ocarina", "z8 | A8 | z8 | B8 | z8 | G8 | z8 | A6 z2 |", { to = 8, loud = .3, pan = .4 })
  s:drum("lowblock", "x . . . . . . . | . . . o . . . .", { loud = .1, pan = .5 })
  return s
end)

-- Small teeth in a large dark room.
music("dungeonMinion", { volume = .7, fade = 1 }, function()
  local c = "1 | 1 | 4 | 1 | 1 | 1 | 2 | 5! | 6 | 3 | 4 | 1 | 6 | 3 | 2 | 5! |"
  c = c .. "1 | b2 | 1 | b2 | 4 | 1 | 2 | 5! | 1 | 1 | 4 | 1 | 1 | 1 | 5! | 1 |"
  local s = score { key = "Dm", tempo = 140, hall = 1.4, wet = .1, chords = c }
  s:pattern("pizzicato", "b 1 3 1 b 1 2 1", { octave = -1, loud = .6, pan = .3 })
  s:pattern("pizzicato", ". 23 . 23 . 23 . 4", { loud = .3, pan = -.35 })
  s:voice("bassoon", "D2 F E D2 A,2 | D2 F G A4 | G2 B A G2 D2 | F3 E D4 | D2 F E D2 A,2 | D2 F G A4 | B2 A G E2 G2 | A6 z2 |", { to = 8, loud = .9, short = .8 })
  s:voice("clarinet", "d3 c B2 F2 | A3 G F4 | B3 A G2 D2 | F3 E D4 | d3 c B2 F2 | c3 B A2 F2 | G2 A2 B2 G2 | ^c6 z2 |",  { from = 9, to = 16, loud = .8, pan = -.15 })
  s:voice("cello", "D2 F A d4 | _e3 d B2 G2 | A2 F D A4 | B3 A G2 _E2 | G2 B d g4 | f3 e d2 A2 | e2 d2 B2 G2 | ^c2 e2 A4 |", { from = 17, to = 24, octave = -1, loud = .9, pan = .2 })
  s:voice("bassoon", "D2 F E D2 A,2 | D2 F G A4 | G2 B A G2 D2 | F3 E D4 | D2 F E D2 A,2 | D2 F G A4 | G2 E2 ^C2 E2 | D6 z2 |", { from = 25, loud = .9, short = .8 })
  s:voice("piccolo", "d2 f e d2 A2 | d2 f g a4 | g2 b a g2 d2 | f3 e d4 | d2 f e d2 A2 | d2 f g a4 | g2 e2 ^c2 e2 | d6 z2 |", { from = 25, loud = .35, short = .7, pan = -.3 })
  s:voice("xylophone", "z4 z2 a f | z8 |", { loud = .22, pan = .5, to = 8 })
  s:drum("surdo", "X . . . . . . . | X . . . x . . .", { from = 17, loud = .4 })
  s:drum("hand", "X . o x . o x .", { loud = .45, pan = .1 })
  s:drum("slap", ". . x . . . x o", { loud = .25, pan = -.2 })
  s:drum("shaker", "o o x o o o x o", { loud = .08, pan = .5 })
  return s
end)

-- The pig warrior: a march for somebody far too heavy for the boards.
music("bossFightBGM", { volume = .8, fade = 1 }, function()
  local s = score { key = "Cm", tempo = 132, hall = 1.6,
    chords = "1 | 1 | 6 | 5! | 1 | 1 | b2 | 5! | 4 | 1 | b2 | 5! | 4 | 1 | b2 5! | 1 |" ..
      "1 | b2 | 1 | b2 | 4 | b2 | 5! | 5! | 1 | 1 | 6 | 5! | 4 | 1 | b2 5! | 1 |" }
  s:pattern("tuba", "b . b . b 3 b .", { octave = -1, loud = .6, short = .6 })
  s:pattern("cello", "1 1 3 1 1 1 2 1", { octave = -1, loud = .5, short = .5, pan = .3 })
  s:voice("trombone", "C3 C E2 G2 | c3 B G4 | _A3 G E2 C2 | D2 G,2 =B,2 D2 | C3 C E2 G2 | c3 d e4 | _d3 c _A2 F2 | G6 z2 |", { octave = -1, to = 8, loud = .9, short = .85 })
  s:voice("trumpet", "c3 d e2 c2 | g3 f e4 | _d3 e f2 _d2 | =B4 d4 | c3 d e2 c2 | g3 e c4 | _d2 f2 =d2 =B2 | c6 z2 |",  { from = 9, to = 16, loud = .65, pan = -.2 })
  s:voice("bassoon", "C2 C2 E2 C2 | _D2 D2 F2 _D2 | C2 C2 E2 G2 | _A2 F2 _D4 | F2 F2 A2 c2 | _d2 _A2 F2 _D2 | G2 =B2 d2 f2 | g6 z2 |", { from = 17, to = 24, octave = -1, loud = .95, short = .6, pan = .2 })
  s:voice("trombone", "C3 C E2 G2 | c3 B G4 | _A3 G E2 C2 | D2 G,2 =B,2 D2 | F3 F A2 c2 | e3 d c4 | _d2 f2 =d2 =B2 | c6 z2 |", { from = 25, octave = -1, loud = .8, short = .85 })
  s:voice("trumpet", "c3 c e2 g2 | g3 f e4 | e3 d c2 A2 | =B2 d2 g4 | f3 f a2 c'2 | g3 f e4 | _d2 f2 =d2 =B2 | c6 z2 |", { from = 25, loud = .6, pan = -.2 })
  s:voice("xylophone", "z2 g z z2 g z | z2 e' z c' z g z |", { from = 25, loud = .2, pan = .5 })
  s:pattern("strings", "123 . 123 . 123 . . .", { from = 9, loud = .35, short = .5 })
  s:drum("kick", "X . . . x . . .", { loud = .5 })
  s:drum("surdo", "X . . x X . x .", { loud = .5, pan = .1 })
  s:drum("snare", ". . x . . o x o", { loud = .22, pan = -.2 })
  s:drum("cymbal", "x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .", { loud = .12 })
  return s
end)
