-- The demon has your face: the moon's tune, in a mirror. What climbs there falls here.
require "score"
require "tunes"

local mirror = {
  a = "d2 A2 F4 | G3 A B4 | A2 d2 f4 | e8 | ^c2 e2 a4 | f3 e d4 | _e2 d B2 G2 z | A8 |",
  b = "d2 A2 F4 | G3 A B4 | c2 A2 F4 | d8 | _e2 G2 B4 | d2 B2 G4 | ^c3 e a2 g2 | f8 |",
  c = "B2 d2 f4 | g3 f d4 | _e2 B2 G4 | A4 d4 | b2 f2 d4 | g2 d2 B4 | ^c2 e2 g4 | a8 |",
  chords = {
    a = "1 | 4 | 1 | 5! | 5! | 1 | b2M | 5! |",
    b = "1 | 4 | 3 | 6 | b2M | 4 | 5! | 1 |",
    c = "6 | 4 | b2M | 1 | 6 | 4 | 5! | 5! |",
  },
}

fight("demonBattle", { volume = .5, phases = 2 }, function()
  local c = mirror.chords
  local s = score {
    key = "Dm",
    tempo = 138,
    hall = 2,
    wet = .15,
    intro = 2,
    chords = "1 | b2M 5! |" .. c.a .. c.b .. c.c .. c.b,
  }

  -- he sits as you sat; then he turns round
  s:voice("musicbox", "A2 d2 f4 | _e z z4 z2 |", { from = -1, to = 0, octave = 1, loud = .7, pan = -.2 })
  s:pattern("tremolo", "12 - - - - - - - | 123 - - - 123 - - -", { from = -1, to = 0, octave = -1, loud = .5 })
  s:drum("surdo", "X x . . . . . . | X x . . X x X X", { from = -1, to = 0, loud = .6 })
  s:voice("trombone", "z8 | z4 A,2 ^C2 |", { from = -1, to = 0, loud = .7 })

  local beat = "1 1 3 1 4 1 3 1 |"
  s:pattern(
    "cello",
    beat:rep(3) .. "1 1 3 1 4 3 2 1 |" .. beat:rep(3) .. "1 1 3 4 5 . . .",
    { octave = -1, loud = .55, short = .55, pan = .25 }
  )
  s:pattern(
    "contrabass",
    "b - - . b - b . | b - - . b - b . | b - - . b - b . | b - - . b . 3 2",
    { octave = -1, loud = .5 }
  )
  s:drum("surdo", "X x . . . x . . | X x . . . x . . | X x . . . x . . | X x . x X x X x", { loud = .6 })
  s:drum(
    "tom",
    ". . x . x . . x | . . x . x . . x | . . x . x . . x | . . x . x x x x",
    { from = 9, to = 31, loud = .3, pan = -.3 }
  )
  s:drum("cymbal", "x . . . . . . . |" .. (". . . . . . . . |"):rep(7), { loud = .15 })

  -- pale
  s:voice("viola", mirror.a, { phase = 1, to = 8, loud = .85, pan = -.1 })
  s:voice("clarinet", mirror.b, { phase = 1, from = 9, to = 16, octave = -1, loud = .8, pan = .15 })
  s:voice("musicbox", "z8 | z4 d'2 b2 | z8 | z4 f'2 d'2 |", { phase = 1, from = 9, to = 16, loud = .25, pan = -.4 })
  s:voice("horn", mirror.c, { phase = 1, from = 17, to = 24, octave = -1, loud = .95, pan = .1 })
  s:voice("violin", mirror.b, { phase = 1, from = 25, loud = .75, pan = -.15 })
  s:voice("clarinet", mirror.b, { phase = 1, from = 25, under = true, loud = .5, pan = .2 })
  s:pattern("slowstrings", "12 - - - - - - -", { phase = 1, octave = -1, loud = .25 })

  -- burning
  s:voice("organ", mirror.a, { phase = 2, to = 8, loud = .6 })
  s:voice("trombone", mirror.a, { phase = 2, to = 8, octave = -1, loud = .9, pan = .15 })
  s:voice("violin", mirror.b, { phase = 2, from = 9, to = 16, octave = 1, loud = .7, pan = -.2 })
  s:voice("horn", mirror.b, { phase = 2, from = 9, to = 16, octave = -1, loud = .8, pan = .2 })
  s:voice("choir", mirror.c, { phase = 2, from = 17, to = 24, loud = .8 })
  s:voice("trombone", mirror.c, { phase = 2, from = 17, to = 24, octave = -1, under = true, loud = .7, pan = .15 })
  s:voice("trumpet", mirror.b, { phase = 2, from = 25, loud = .65, pan = -.1 })
  s:voice("organ", mirror.b, { phase = 2, from = 25, octave = -1, loud = .6, pan = .1 })
  s:pattern("organ", "123 - - - - - - -", { phase = 2, octave = -1, loud = .35 })
  s:pattern("tremolo", "34 - - - - - - -", { phase = 2, loud = .3, pan = -.3 })
  s:drum("kick", "X . . X . . X . | X . . X . . X . | X . . X . . X . | X . X . X X X X", { phase = 2, loud = .45 })
  return s
end)

-- The tune stands upright again. It isn't a reward.
music("demonBattleEnd", { volume = .7, loop = false }, function()
  local s = score { key = "Dm", tempo = 76, hall = 3.6, wet = .3, chords = "1 | 5! | 1 |" }
  s:pattern("organ", "123 - - - . . . . | . | .", { octave = -1, loud = .7 })
  s:drum("surdo", "X x . . . . . . | X x . . . . . . | x . . . . . . .", { loud = .7 })
  s:voice("musicbox", "z2 A2 d2 f2 | e3 d ^c4 | d8 |", { octave = 1, loud = .7, pan = -.15 })
  s:pattern("slowstrings", "12 - - - - - - -", { octave = -1, loud = .3 })
  return s
end)
