-- The spider queen: a tarantella, of course, at a table laid for eight.
require "score"

local table_for_eight = {
  a = [[e2 f g2 f e2 B G2 B | e f g b2 a g3 e3 | ^d2 f a2 f ^d2 B f3 | e2 g b3 g f e B3 |
    c'2 a e2 c A2 c e3 | b2 g e2 B G2 B e3 | =f2 a c'3 ^d2 ^f a3 | g2 e B2 G E3 z3 |]],
  b = [[g2 e c2 e g3 e3 | b2 g d2 g b3 d'3 | a2 e c2 e a3 c'3 | b2 g e2 g b3 e3 |
    c'2 g e2 g c'3 g3 | b2 g d2 B G3 d3 | ^d2 f a2 f b3 a3 | f2 ^d B2 ^d f3 z3 |]],
  c = "e6 B6 | =f6 c6 | g6 e6 | a6 =f6 | c'6 a6 | e6 c6 | ^d6 f6 | b12 |",
  chords = {
    a = "1 | 1 | 5! | 1 | 4 | 1 | b2M 5! | 1 |", b = "6 | 3 | 4 | 1 | 6 | 3 | 5! | 5! |",
    c = "1 | b2M | 1 | b2M | 4 | 4 | 5! | 5! |",
  },
}

fight("spiderQueenBattle", { volume = .54, phases = 3 }, function()
  local dance, c = table_for_eight, table_for_eight.chords
  local s = score {
    key = "Em", tempo = 240, beats = 6, pulse = 3, hall = 1.8, wet = .14, intro = 2,
    chords = "1 | 5! |" .. c.a .. c.b .. c.c .. c.a,
  }

  -- a shadow as large as the clearing, and the bell for dinner
  s:pattern("tremolo", "12 - - - - - - - - - - - | 123 - - - - - - - - - - -",
    { from = -1, to = 0, octave = -1, loud = .55 })
  s:drum("surdo", "X . . . . . . . . . X . | X . . X . . X . X X X X", { from = -1, to = 0, loud = .6 })
  s:voice("bells", "z12 | z6 b'3 b'3 |", { from = -1, to = 0, loud = .3, pan = .3 })
  s:voice("harpsichord", "z12 | B, ^D F B ^d f b f ^d B F ^D |", { from = -1, to = 0, loud = .6, pan = -.2 })

  s:pattern("contrabass", "b . . 3 . . b . . 3 . .", { octave = -1, loud = .6, short = .7 })
  s:pattern("harpsichord", ". . 23 . . 23 . . 23 . . 23", { octave = -1, loud = .4, short = .6, pan = .3 })
  s:drum("tambourine",
    "X . x x . x X . x x . x | X . x x . x X . x x . x | X . x x . x X . x x . x | X x x X x x X x x X x x",
    { loud = .16, pan = -.35 })
  s:drum("surdo", "X . . . . . X . . . . .", { from = 5, loud = .5 })
  s:drum("castanets", ". . . x . x . . . x x x", { from = 9, loud = .14, pan = .5 })

  -- the table is laid
  s:voice("harpsichord", dance.a, { phase = 1, to = 8, loud = .75, pan = -.1 })
  s:voice("violin", dance.b, { phase = 1, from = 9, to = 16, loud = .7, pan = -.15 })
  s:voice("clarinet", dance.c, { phase = 1, from = 17, to = 24, octave = -1, loud = .85, pan = .15 })
  s:voice("celesta", "z12 | z6 c'3 a3 | z12 | z6 a3 c'3 |", { phase = 1, from = 17, to = 20, loud = .35, pan = -.4 })
  s:voice("violin", dance.a, { phase = 1, from = 25, loud = .9, pan = -.15 })
  s:voice("harpsichord", dance.a, { phase = 1, from = 25, loud = .6, pan = .2 })

  -- her children serve
  s:voice("piccolo", dance.a, { phase = 2, to = 8, octave = 1, loud = .35, short = .7, pan = .25 })
  s:voice("violin", dance.a, { phase = 2, to = 8, loud = .75, pan = -.2 })
  s:voice("strings", dance.b, { phase = 2, from = 9, to = 16, loud = .8, short = .8, pan = -.1 })
  s:voice("horn", dance.c, { phase = 2, from = 17, to = 24, octave = -1, loud = .95, pan = .1 })
  s:voice("strings", dance.a, { phase = 2, from = 25, loud = .8, short = .8, pan = -.1 })
  s:voice("piccolo", dance.a, { phase = 2, from = 25, octave = 1, loud = .3, short = .7, pan = .25 })
  s:pattern("xylophone", "1 3 4 5 4 3 1 3 4 5 4 3", { phase = 2, octave = 1, loud = .25, short = .5, pan = -.45 })
  s:drum("block", "x x x x . x x x x x . x", { phase = 2, loud = .2, pan = .4 })

  -- the table is cleared
  s:voice("horn", dance.a, { phase = 3, to = 8, octave = -1, loud = .9, short = .8 })
  s:voice("strings", dance.a, { phase = 3, to = 8, loud = .7, short = .8, pan = -.2 })
  s:voice("trombone", dance.b, { phase = 3, from = 9, to = 16, octave = -2, loud = 1, pan = .15 })
  s:voice("violin", dance.b, { phase = 3, from = 9, to = 16, loud = .7, pan = -.2 })
  s:voice("choir", dance.c, { phase = 3, from = 17, to = 24, loud = .85 })
  s:voice("trombone", dance.c, { phase = 3, from = 17, to = 24, octave = -2, loud = .9, pan = .15 })
  s:voice("strings", dance.a, { phase = 3, from = 25, loud = .8, pan = -.15 })
  s:voice("horn", dance.a, { phase = 3, from = 25, octave = -1, loud = .9, short = .8, pan = .1 })
  s:pattern("tremolo", "12 - - - - - - - - - - -", { phase = 3, octave = -1, loud = .4 })
  s:drum("tom", "X . x x . x X . x x . x", { phase = 3, loud = .4, pan = -.2 })
  return s
end)

-- The plates are stacked.
music("spiderQueenBattleEnd", { volume = .7, loop = false }, function()
  local s = score { key = "Em", tempo = 168, beats = 6, pulse = 3, hall = 2.6, wet = .2, chords = "1 | b2M | 5! | 1 |" }
  s:voice("harpsichord", "e2 B G2 E B,3 E,3 | =f2 c A2 =F C3 z3 | ^d2 B F2 ^D B,3 z3 | E12 |",
    { loud = .8, pan = -.15 })
  s:pattern("strings", "123 . . 123 . . 123 . . . . . | 123 - - - - - . . . . . . | 123 - - - - - . . . . . . | .",
    { octave = -1, loud = .6 })
  s:drum("surdo",
    "X . . X . . X . . . . . | X . . . . . . . . . . . | X . . . . . . . . . . . | X . . . . . . . . . . .",
    { loud = .6 })
  s:voice("bells", "z12 | z12 | z12 | z6 b'6 |", { loud = .35, pan = .3 })
  return s
end)
