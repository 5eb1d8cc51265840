-- The knight walks the same eight bars, as he did when there was a corridor. What is sung above them is each time more.
require "score"

local guard = {
  slow = "A4 F4 | E4 A4 | F4 d4 | c8 | B4 d4 | A4 F4 | G4 _e4 | ^c8 |",
  quick = "d2 f2 a2 f2 | e2 c2 A2 e2 | d2 f2 b2 f2 | a2 f2 c4 | b2 g2 d2 g2 | a2 f2 d4 | g2 _e2 B2 _e2 | ^c2 e2 a4 |",
  proud = "d3 d f2 a2 | a3 g e4 | f3 f b2 d'2 | c'3 a f4 | g3 g b2 d'2 | a3 f d4 | _e3 e g2 b2 | a8 |",
  corridor = "1 | 5m | 6 | 3 | 4 | 1 | b2M | 5! |",
}

fight("knightBattle", { volume = .47, phases = 3 }, function()
  local s = score {
    key = "Dm", tempo = 126, hall = 2.8, wet = .2, intro = 2, chords = "1 | 5! |" .. guard.corridor:rep(4),
  }

  -- an empty armour; the visor shuts by itself
  s:drum("surdo", "X . . . . . . . | X . . . X . X X", { from = -1, to = 0, loud = .6 })
  s:voice("bells", "D8 | A,4 A,4 |", { from = -1, to = 0, loud = .35, pan = .3 })
  s:pattern("organ", "b - - - - - - - | 123 - - - - - - -", { from = -1, to = 0, octave = -1, loud = .55 })
  s:drum("snare", ". . . . . . . . | o o o x x x X X", { from = -1, to = 0, loud = .25, pan = -.2 })

  s:pattern(
    "contrabass",
    "b - - - b - b - | b - - - b - b - | b - - - b - b - | b - - - b - 3 2",
    { octave = -1, loud = .6 }
  )
  s:pattern(
    "cello",
    "b . 3 4 b . 3 4 | b . 3 4 b . 3 4 | b . 3 4 b . 3 4 | b . 3 4 5 4 3 2",
    { octave = -1, loud = .5, short = .6, pan = .25 }
  )
  s:drum("surdo", "X . . . X . . x | X . . . X . . x | X . . . X . . x | X . . x X x x x", { loud = .55 })
  s:drum(
    "snare",
    "x . o o x . o o | x . o o x . o o | x . o o x . o o | x . o x o x x x",
    { from = 9, loud = .2, pan = -.25 }
  )
  s:drum("bell", "x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .", { loud = .06, pan = .45 })

  -- on guard
  s:voice("horn", guard.slow, { phase = 1, to = 8, loud = .9, pan = .1 })
  s:voice("harpsichord", guard.quick, { phase = 1, from = 9, to = 16, loud = .7, pan = -.2 })
  s:voice("horn", guard.slow, { phase = 1, from = 9, to = 16, octave = -1, loud = .7, pan = .2 })
  s:voice("trombone", guard.proud, { phase = 1, from = 17, to = 24, octave = -1, loud = .9, short = .85 })
  s:voice("viola", guard.quick, { phase = 1, from = 25, loud = .75, pan = -.15 })
  s:voice("oboe", guard.slow, { phase = 1, from = 25, octave = 1, loud = .5, pan = .2 })

  -- half a door
  s:voice("strings", guard.quick, { phase = 2, to = 8, loud = .8, short = .85, pan = -.15 })
  s:voice("trombone", guard.slow, { phase = 2, to = 8, octave = -1, loud = .9, pan = .15 })
  s:voice("trumpet", guard.proud, { phase = 2, from = 9, to = 16, octave = -1, loud = .8, short = .9 })
  s:voice("violin", guard.quick, { phase = 2, from = 17, to = 24, octave = 1, loud = .65, pan = -.2 })
  s:voice("horn", guard.slow, { phase = 2, from = 17, to = 24, loud = .8, pan = .2 })
  s:voice("strings", guard.proud, { phase = 2, from = 25, loud = .85, short = .9 })
  s:voice("horn", guard.proud, { phase = 2, from = 25, octave = -1, under = true, loud = .7, pan = .2 })
  s:pattern("organ", "123 - - - - - - -", { phase = 2, octave = -1, loud = .3 })

  -- open
  s:voice("trumpet", guard.proud, { phase = 3, to = 8, octave = -1, loud = .8, pan = -.1 })
  s:voice("choir", guard.slow, { phase = 3, to = 8, loud = .7 })
  s:voice("organ", guard.quick, { phase = 3, from = 9, to = 16, loud = .6 })
  s:voice("trombone", guard.proud, { phase = 3, from = 9, to = 16, octave = -2, loud = 1, pan = .15 })
  s:voice("choir", guard.slow, { phase = 3, from = 17, to = 24, loud = .8 })
  s:voice("violin", guard.quick, { phase = 3, from = 17, to = 24, octave = 1, loud = .65, pan = -.2 })
  s:voice("strings", guard.proud, { phase = 3, from = 25, octave = 1, loud = .75, pan = -.15 })
  s:voice("trumpet", guard.proud, { phase = 3, from = 25, octave = -1, loud = .75, pan = .15 })
  s:pattern("organ", "123 - - - 123 - - -", { phase = 3, octave = -1, loud = .4 })
  s:drum(
    "tom",
    "X . x x X . x x | X . x x X . x x | X . x x X . x x | X x x x X x X X",
    { phase = 3, loud = .45, pan = -.2 }
  )
  s:drum("cymbal", "x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .", { phase = 3, loud = .15 })
  return s
end)

-- There was nobody inside.
music("knightBattleEnd", { volume = .7, loop = false }, function()
  local s = score { key = "Dm", tempo = 92, hall = 4, wet = .32, chords = "1 | b2M | 1 |" }
  s:pattern("organ", "123 - - - . . . . | 123 - - - . . . . | b - - - - - - -", { octave = -1, loud = .6 })
  s:voice("trombone", "A4 F4 | G4 _E4 | D8 |", { octave = -1, loud = .9, pan = .15 })
  s:voice("bells", "D8 | z8 | D8 |", { loud = .45, pan = -.2 })
  s:drum("surdo", "X . . x . . x . | x . . . . . . . | x . . . . . . .", { loud = .6 })
  return s
end)
