-- The ninja: the shrine's tune in a hurry. When the mask has fallen, somebody tired sings it.
require "score"
require "tunes"

local shrine = tunes.shrine

fight("ninjaBoss", { volume = .65, phases = 2 }, function()
  local c = "1 | 1 | 2M | 1 | 1 | 1 | 4 | 1 |"
  local s = score {
    key = "Dphr",
    tempo = 164,
    hall = 1.6,
    wet = .12,
    intro = 2,
    chords = "1 | 2M |" .. c .. shrine.chords .. c .. shrine.chords,
  }

  -- the haystack turns round
  s:drum("shaker", "x . o o . . x o | x o x o x x x x", { from = -1, to = 0, loud = .2, pan = .4 })
  s:voice("shakuhachi", "a6 g e | d4 z4 |", { from = -1, to = 0, loud = .6, pan = .15 })
  s:drum("block", "x . . . x . . x | x . x x x x x x", { from = -1, to = 0, loud = .25, pan = -.4 })
  s:drum("surdo", ". . . . . . . . | X . . X . X X X", { from = -1, to = 0, loud = .55 })

  s:pattern(
    "shamisen",
    "1 . 1 3 . 1 4 3 | 1 . 1 3 . 1 4 3 | 1 . 1 3 . 1 4 3 | 1 . 1 3 4 3 2 1",
    { octave = -1, loud = .65, pan = -.25 }
  )
  s:pattern(
    "contrabass",
    "b . . b . . b . | b . . b . . b . | b . . b . . b . | b . . b . b 3 .",
    { from = 9, octave = -1, loud = .45 }
  )
  s:drum("surdo", "X . . X . . X x | X . . X . . X x | X . . X . . X x | X . x X . x X x", { loud = .55 })
  s:drum(
    "tom",
    ". x x . x x . . | . x x . x x . . | . x x . x x . . | . x x . x x x x",
    { from = 5, to = 31, loud = .25, pan = .3 }
  )
  s:drum("block", "x . . . x . . x", { from = 9, to = 31, loud = .14, pan = -.4 })

  -- a mask
  s:voice(
    "shakuhachi",
    "d4 e2 d2 | A6 z2 | G2 B2 e4 | d8 | a4 g2 e2 | d4 A4 | B2 G2 d4 | d6 z2 |",
    { phase = 1, to = 8, loud = .6, pan = .15 }
  )
  s:voice("koto", shrine.a, { phase = 1, from = 9, to = 16, octave = 1, loud = .75 })
  s:voice(
    "shamisen",
    "d d d e d2 A2 | A A A B A2 D2 | G G B G e2 d2 | A4 d4 | a a a g e2 d2 | d d A2 d4 | B B G2 d4 | d6 z2 |",
    { phase = 1, from = 17, to = 24, loud = .75, pan = -.1 }
  )
  s:voice("strings", shrine.a, { phase = 1, from = 25, octave = 1, loud = .7, pan = .2 })
  s:voice("shakuhachi", shrine.a, { phase = 1, from = 25, octave = 1, loud = .4 })

  -- a face
  local tired = "d6 A2 | f6 d2 | G4 B4 | A8 | f4 d4 | a3 g f2 d2 | B4 g4 | f6 d2 |"
  s:voice("cello", tired, { phase = 2, to = 8, octave = -1, loud = 1, pan = .1 })
  s:voice("shakuhachi", shrine.a, { phase = 2, from = 9, to = 16, octave = 1, loud = .8, pan = .15 })
  s:voice("cello", shrine.a, { phase = 2, from = 9, to = 16, under = true, octave = -1, loud = .6, pan = -.1 })
  s:voice("violin", tired, { phase = 2, from = 17, to = 24, loud = .75, pan = -.15 })
  s:voice("cello", tired, { phase = 2, from = 17, to = 24, under = true, octave = -1, loud = .7, pan = .2 })
  s:voice("violin", shrine.a, { phase = 2, from = 25, octave = 1, loud = .65, pan = -.15 })
  s:voice("shakuhachi", "z8 | z4 z2 d2 | z8 | d4 A4 |", { phase = 2, from = 25, loud = .35, pan = .3 })
  s:pattern("tremolo", "12 - - - - - - -", { phase = 2, octave = -1, loud = .35 })
  s:drum("lowhand", "X . . x . . x .", { phase = 2, loud = .35, pan = .1 })
  return s
end)

-- Rain tomorrow.
music("ninjaBossEnd", { volume = .7, loop = false }, function()
  local s = score { key = "Dphr", tempo = 84, hall = 3, wet = .25, chords = "1 | 2M | 1 |" }
  s:drum("surdo", "X . . . . . . . | . . . . . . . . | x . . . . . . .", { loud = .7 })
  s:voice("shakuhachi", "a4 g2 e2 | B4 e2 d2 | d8 |", { loud = .8, pan = .1 })
  s:voice("koto", "D2 z6 | z8 | D2 A2 d4 |", { loud = .7, pan = -.2 })
  return s
end)
