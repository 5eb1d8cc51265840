-- The frog: five beats on a fat belly. With each lamp that goes out there is less of the band.
require "score"

local bog = {
  a = "A,2 C2 E3 E A,2 | A,2 C2 E2 A2 E2 | D2 F2 A3 A F2 | C2 E2 A4 z2 | _B2 F2 D3 D F2 | E2 C2 A,4 z2 | E2 ^G2 B3 B d2 | c2 A2 E2 A,2 z2 |",
  b = "f2 d2 A4 z2 | e2 c2 A4 z2 | d2 f2 a3 f d2 | c2 e2 a4 z2 | f2 c2 A3 c f2 | g2 e2 c3 e g2 | f2 d2 _B3 d f2 | e2 ^G2 B4 z2 |",
  chords = { a = "1 | 1 | 4 | 1 | b2M | 1 | 5! | 1 |", b = "4 | 1 | 4 | 1 | 6 | 3 | b2M | 5! |" },
}

fight("frogBattle", { volume = .52, phases = 3 }, function()
  local c = bog.chords
  local s = score {
    key = "Am",
    tempo = 150,
    beats = 5,
    hall = 2.2,
    wet = .16,
    intro = 2,
    chords = "1 | 5! |" .. c.a .. c.b .. c.a,
  }

  -- one eye, then the other
  s:voice("xylophone", "z2 e' z4 z2 z | z2 ^g' z b z4 z |", { from = -1, to = 0, loud = .3, pan = .4 })
  s:voice("tuba", "A,6 z4 | E4 E2 E2 ^G2 |", { from = -1, to = 0, octave = -1, loud = .9 })
  s:drum("surdo", "X . . . . . x . . . | X . . . X . x . x x", { from = -1, to = 0, loud = .6 })

  local hop = "b . . b . 3 . b . . |"
  s:pattern(
    "tuba",
    hop:rep(3) .. "b . . b . 3 . 3 2 . |" .. hop:rep(3) .. "b . 3 . b . . . . .",
    { octave = -1, loud = .7, short = .6 }
  )
  s:pattern(
    "pizzicato",
    ". 23 . . 23 . . 23 . 4 | . 23 . . 23 . . 23 . 4 | . 23 . . 23 . . 23 . 4 | . 23 . . 23 . 4 3 2 .",
    { octave = -1, loud = .4, pan = .3 }
  )
  s:drum(
    "hand",
    "X . o x . X . x o . | X . o x . X . x o . | X . o x . X . x o . | X . o x . X x x x o",
    { loud = .45, pan = -.1 }
  )
  s:drum("surdo", "X . . . . x . . . .", { loud = .45 })
  s:drum("lowblock", ". . x . x . . x . .", { from = 9, loud = .15, pan = .45 })

  -- four lamps, and everybody plays
  s:voice("bassoon", bog.a, { phase = 1, to = 8, octave = -1, loud = 1, short = .8 })
  s:voice("clarinet", bog.b, { phase = 1, from = 9, to = 16, loud = .75, short = .85, pan = -.15 })
  s:voice(
    "bassoon",
    "z10 | z6 A, C E2 |",
    { phase = 1, from = 9, to = 16, octave = -1, loud = .7, short = .7, pan = .2 }
  )
  s:voice("clarinet", bog.a, { phase = 1, from = 17, octave = 1, loud = .6, short = .8, pan = -.15 })
  s:voice("trombone", bog.a, { phase = 1, from = 17, octave = -1, loud = .7, short = .7, pan = .15 })
  s:pattern("marimba", "1 3 4 3 2 1 3 4 3 2", { phase = 1, loud = .3, pan = -.35 })

  -- fewer
  s:voice("mutedtrumpet", bog.a, { phase = 2, to = 8, octave = 1, loud = .55, short = .85, pan = .1 })
  s:voice("cello", bog.b, { phase = 2, from = 9, to = 16, octave = -1, loud = .9, pan = .1 })
  s:voice("mutedtrumpet", bog.a, { phase = 2, from = 17, octave = 1, loud = .5, short = .85, pan = .1 })
  s:voice("bassoon", bog.a, { phase = 2, from = 17, octave = -1, loud = .9, short = .75, pan = -.1 })
  s:pattern("tremolo", "12 - - - - - - - - -", { phase = 2, octave = -1, loud = .35 })
  s:drum("tom", "x . x x . x . x x .", { phase = 2, loud = .3, pan = -.3 })

  -- a naked frog, blinking
  s:voice("piccolo", bog.a, { phase = 3, to = 8, octave = 2, loud = .35, short = .6, pan = .2 })
  s:voice("tuba", bog.b, { phase = 3, from = 9, to = 16, octave = -2, loud = 1, short = .7 })
  s:voice("piccolo", bog.a, { phase = 3, from = 17, octave = 2, loud = .35, short = .6, pan = .2 })
  s:voice("tuba", bog.a, { phase = 3, from = 17, octave = -1, loud = 1, short = .6, pan = -.1 })
  s:drum("kick", "X . . X . X . X . .", { phase = 3, loud = .45 })
  s:drum("shaker", "x o x o x x o x o x", { phase = 3, loud = .15, pan = .4 })
  return s
end)

-- It rains mushrooms. The chest stays dry.
music("frogBattleEnd", { volume = .7, loop = false }, function()
  local s = score { key = "Am", tempo = 118, beats = 5, hall = 2.6, wet = .2, chords = "1 | b2M | 1M |" }
  s:voice("tuba", "A,2 E,2 A,6 | _B,4 F,4 D,2 | A,8 z2 |", { octave = -1, loud = 1 })
  s:voice("xylophone", "z4 c' a e c A z | z2 f d _B z f d B z | z2 A z ^c z e z2 a |", { loud = .35, pan = .3 })
  s:pattern(
    "pizzicato",
    "123 . . . . . . . . . | 123 . . . . . . . . . | . . . . . . . . 123 .",
    { octave = -1, loud = .6 }
  )
  s:drum("surdo", "X . . . x . . . . . | X . . . . . x . . . | . . . . . . . . X .", { loud = .6 })
  return s
end)
