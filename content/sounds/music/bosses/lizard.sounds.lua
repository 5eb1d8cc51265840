-- The lizard has danced with everybody, for ten thousand years. He still keeps the time.
require "score"

local yawn = {
  a = "E4 A3 c | c4 e4 | f3 e d2 A2 | e6 z2 | c3 d c2 A2 | B3 c B2 G2 | ^G2 B2 e2 d2 | c4 A4 |",
  b = "a4 f4 | e3 d c4 | _b3 a f2 d2 | e8 | a3 g f2 c2 | b3 a g2 d2 | e2 ^g2 b2 e2 | ^g8 |",
  chords = { a = "1 | 1 | 4 | 1 | 6 | 7M | 5! | 1 |", b = "4 | 1 | b2M | 1 | 6 | 7M | 5! | 5! |" },
}

fight("lizardBattle", { volume = .47, phases = 2 }, function()
  local c = yawn.chords
  local s = score { key = "Am", tempo = 120, hall = 2, wet = .15, intro = 2, chords = "1 | 5! |" .. c.a .. c.b .. c.a }

  -- a bell, and somebody who scratches himself
  s:voice("trombone", "A2 ^G2 =G2 ^F2 | E4 E,4 |", { from = -1, to = 0, octave = -1, loud = .8, short = 1 })
  s:pattern("accordion", "123 - - - - - . . | 123 . . 123 . . 123 .", { from = -1, to = 0, loud = .4, pan = .3 })
  s:drum("castanets", ". . . . . . . . | x . . x x . x x", { from = -1, to = 0, loud = .2, pan = -.4 })
  s:drum("surdo", "X . . . . . . . | X . . x . . x .", { from = -1, to = 0, loud = .55 })

  s:pattern(
    "contrabass",
    "b . . b 3 . b . | b . . b 3 . b . | b . . b 3 . b . | b . . b 3 . 2 .",
    { octave = -1, loud = .65, short = .7 }
  )
  s:pattern(
    "accordion",
    ". . 123 . . . 123 . | . . 123 . . . 123 . | . . 123 . . . 123 . | . . 123 . 123 . 123 .",
    { loud = .35, short = .5, pan = .35 }
  )
  s:pattern("guitar", "b . 2 3 4 . 3 2", { from = 9, octave = -1, loud = .4, pan = -.35 })
  s:drum("surdo", "X . . x X . x . | X . . x X . x . | X . . x X . x . | X . . x X x X x", { loud = .5 })
  s:drum(
    "castanets",
    "x . . x x . x . | x . . x x . x . | x . . x x . x . | x x x x x . x .",
    { from = 5, loud = .14, pan = .5 }
  )

  -- he yawns
  s:voice("bassoon", yawn.a, { phase = 1, to = 8, octave = -1, loud = 1, pan = -.1 })
  s:voice("clarinet", yawn.b, { phase = 1, from = 9, to = 16, loud = .75, pan = .1 })
  s:voice(
    "trombone",
    "z8 | z4 A4 | z8 | z4 E4 | z8 | z4 G4 | z8 | z4 E4 |",
    { phase = 1, from = 9, to = 16, octave = -1, loud = .6, pan = -.2 }
  )
  s:voice("fiddle", yawn.a, { phase = 1, from = 17, loud = .65, pan = -.15 })
  s:voice("bassoon", yawn.a, { phase = 1, from = 17, octave = -1, under = true, loud = .8, pan = .2 })

  -- he is nearly interested
  s:voice("trumpet", yawn.a, { phase = 2, to = 8, loud = .65 })
  s:voice("trombone", yawn.a, { phase = 2, to = 8, octave = -1, under = true, loud = .8, pan = .2 })
  s:voice("violin", yawn.b, { phase = 2, from = 9, to = 16, loud = .75, pan = -.15 })
  s:voice("horn", yawn.b, { phase = 2, from = 9, to = 16, octave = -1, loud = .8, pan = .15 })
  s:voice("violin", yawn.a, { phase = 2, from = 17, octave = 1, loud = .65, pan = -.15 })
  s:voice("trumpet", yawn.a, { phase = 2, from = 17, loud = .6, pan = .1 })
  s:pattern("strings", "123 . . 123 123 . 123 .", { phase = 2, octave = -1, loud = .45, short = .6, pan = -.2 })
  s:drum(
    "tom",
    "x . . x x . x x | x . . x x . x x | x . . x x . x x | x . x x x x X X",
    { phase = 2, loud = .4, pan = -.3 }
  )
  return s
end)

-- He bows. You have won before.
music("lizardBattleEnd", { volume = .7, loop = false }, function()
  local s = score { key = "Am", tempo = 104, hall = 2.6, wet = .2, chords = "5! | 1 | b2M | 1 |" }
  s:pattern(
    "accordion",
    "123 . . 123 123 . . . | 123 . . . . . . . | 123 - - - - - - - | 123 - - - . . . .",
    { loud = .55, short = .7, pan = .3 }
  )
  s:voice("trombone", "E2 ^G2 B2 E2 | A4 z4 | F4 D2 _B,2 | A,8 |", { octave = -1, loud = 1 })
  s:drum("surdo", "X . . x X . . . | X . . . . . . . | x . . . . . . . | X . . . . . . .", { loud = .6 })
  s:drum("castanets", "x x x x x . . . | x . . . . . . . | . . . . . . . . | . . . . x x x .", { loud = .2, pan = -.3 })
  return s
end)
