-- The harpy: a waltz for a lady. With one wing it is a bird's, with none it is nobody's but hers.
require "score"

local ball = {
  a = "d4 B2 | G4 d2 | e4 c2 | d6 | e4 B2 | d4 B2 | ^f4 d2 | a6 | d4 B2 | g4 d2 | e2 c2 G2 | B6 | c2 _a2 e2 | d2 ^f2 a2 | g6 | g4 z2 |",
  b = "f4 d2 | b4 f2 | e4 c2 | a6 | g4 e2 | d4 B2 | c2 A2 ^F2 | d6 | f4 d2 | b4 d'2 | b4 g2 | e6 | _a4 c'2 | e'4 c'2 | d'2 c'2 a2 | ^f6 |",
  chords = {
    a = "1 | 1 | 4 | 1 | 6 | 3 | 5! | 5! | 1 | 1 | 4 | 1 | b2M | 5! | 1 | 1 |",
    b = "3 | 3 | 7! | 7! | 4 | 1 | 5! | 5! | 3 | 3 | 6 | 6 | b2M | b2M | 5! | 5! |",
  },
}

fight("harpyBattle", { volume = .51, phases = 3 }, function()
  local c = ball.chords
  local s = score {
    key = "Gm",
    tempo = 176,
    beats = 3,
    hall = 2.4,
    wet = .18,
    intro = 4,
    chords = "1 | 6 | b2M | 5! |" .. c.a .. c.b .. c.a,
  }

  -- a shadow crosses the lake; she lands and straightens her cuffs
  s:pattern(
    "harp",
    "b 2 3 4 5 6 | b 2 3 4 5 6 | 6 5 4 3 2 1 | 1 2 3 4 5 6",
    { from = -3, to = 0, loud = .6, pan = -.3 }
  )
  s:pattern("tremolo", "12 - - - - -", { from = -3, to = 0, loud = .4 })
  s:voice("violin", "d'4 b2 | g4 e2 | c'4 _a2 | ^f6 |", { from = -3, to = 0, loud = .6, pan = .15 })
  s:drum("surdo", "X . . . . . | . . . . . . | X . . . . . | X . X . x x", { from = -3, to = 0, loud = .55 })

  s:pattern("contrabass", "b . .", { octave = -1, loud = .6 })
  s:pattern(
    "cello",
    ". . 23 . 23 . | . . 23 . 23 . | . . 23 . 23 . | . . 3 . 4 .",
    { octave = -1, loud = .5, short = .6, pan = .25 }
  )
  s:drum("surdo", "X . . . . . | X . . . . . | X . . . . . | X . . . x x", { from = 9, loud = .45 })
  s:drum("hand", ". . x . x . | . . x . x . | . . x . x . | . . x x x x", { from = 17, to = 47, loud = .25, pan = -.2 })

  -- as if somebody were watching
  s:voice("violin", ball.a, { phase = 1, to = 16, loud = .75, pan = -.15 })
  s:voice("oboe", ball.b, { phase = 1, from = 17, to = 32, loud = .65, pan = .15 })
  s:voice("strings", ball.a, { phase = 1, from = 33, octave = 1, loud = .75, pan = -.1 })
  s:voice("horn", ball.a, { phase = 1, from = 33, octave = -1, under = true, loud = .6, pan = .2 })
  s:pattern("harp", "1 2 3 4 5 4", { phase = 1, loud = .35, pan = -.4 })
  s:pattern("celesta", ". . 5 . 4 .", { phase = 1, from = 17, loud = .2, pan = .45 })

  -- a bird that doesn't care
  s:voice("strings", ball.a, { phase = 2, to = 16, octave = 1, loud = .8, short = .7, pan = -.1 })
  s:voice("trumpet", ball.b, { phase = 2, from = 17, to = 32, octave = -1, loud = .75, pan = .1 })
  s:voice("horn", ball.a, { phase = 2, octave = -1, to = 16, loud = .8, pan = .2 })
  s:voice(
    "piccolo",
    "z6 | z2 d' c' b a | z6 | z2 a g ^f d |",
    { phase = 2, from = 5, to = 8, octave = 1, loud = .25, pan = .4 }
  )
  s:voice("violin", ball.a, { phase = 2, from = 33, octave = 1, loud = .5, pan = -.2 })
  s:voice("trumpet", ball.a, { phase = 2, from = 33, loud = .7, pan = .15 })
  s:pattern("tremolo", "23 - - - - -", { phase = 2, loud = .4, pan = -.3 })
  s:drum("tom", "x . x x . x | x . x x . x | x . x x . x | x x x x X X", { phase = 2, loud = .4, pan = -.25 })
  s:drum("cymbal", "x . . . . . |" .. (". . . . . . |"):rep(7), { phase = 2, loud = .15 })

  -- on foot
  s:voice("cello", ball.a, { phase = 3, to = 16, octave = -1, loud = 1, pan = .1 })
  s:voice("englishhorn", ball.b, { phase = 3, from = 17, to = 32, octave = -1, loud = .8, pan = -.1 })
  s:voice("cello", ball.a, { phase = 3, from = 33, octave = -1, loud = .9, pan = .1 })
  s:voice("violin", ball.a, { phase = 3, from = 33, under = true, loud = .5, pan = -.2 })
  s:pattern("slowstrings", "12 - - - - -", { phase = 3, octave = -1, loud = .35 })
  s:drum("kick", "X x . . . .", { phase = 3, loud = .45 })
  return s
end)

-- Feathers, and a ring.
music("harpyBattleEnd", { volume = .7, loop = false }, function()
  local s = score { key = "Gm", tempo = 96, beats = 3, hall = 3.4, wet = .28, chords = "1 | 6 | 5! | 1 |" }
  s:pattern("strings", "123 - - . . . | . | . | .", { loud = .7 })
  s:drum("surdo", "X . . . . . | . . . . . . | . . . . . . | x . . . . .", { loud = .6 })
  s:pattern("harp", "6 5 4 3 2 1 | 6 5 4 3 2 1 | 4 3 2 1 . . | 1 . . . . .", { loud = .5, pan = -.3 })
  s:voice("violin", "z2 d'2 b2 | g4 e2 | d4 ^f2 | g6 |", { loud = .7, pan = .1 })
  s:voice("celesta", "z6 | z6 | z6 | z4 d'2 |", { octave = 1, loud = .4, pan = .35 })
  return s
end)
