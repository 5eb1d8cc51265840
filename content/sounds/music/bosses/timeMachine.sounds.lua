-- The time machine: seven teeth, one of them armed. Without its gun it would rather be somewhere else.
require "score"

local clockwork = {
  a = "e2 g2 b3 | b2 g2 e3 | c2 e2 a3 | a2 e2 c3 | d2 f2 a3 | f2 d2 A3 | B2 ^d2 f3 | a2 f2 ^d3 |",
  b = "d2 g2 b3 | d'2 b2 g3 | f2 a2 d'3 | a2 f2 d3 | e2 a2 c'3 | a2 e2 c3 | f2 b2 ^d'3 | b7 |",
  chords = { a = "1 | 1 | 4M | 4M | 7M | 7M | 5! | 5! |", b = "3 | 3 | 7M | 7M | 4M | 4M | 5! | 5! |" },
}

fight("timeMachineBattle", { volume = .49, phases = 2 }, function()
  local c = clockwork.chords
  local s = score {
    key = "Edor",
    tempo = 156,
    beats = 3.5,
    hall = 1.5,
    wet = .12,
    intro = 3,
    chords = "1 | 1 | 5! |" .. c.a .. c.b .. c.a .. c.b,
  }

  -- it arrives before itself
  s:drum("click", "o . . . o . . | x . o . x . o | x o x o x x x", { from = -2, to = 0, loud = .25, pan = .4 })
  s:pattern("glass", "123 - - - - - -", { from = -2, to = 0, loud = .4 })
  s:pattern("xylophone", ". . . . . . . | . . . . . . . | 1 2 3 4 5 6 7", { from = -2, to = 0, loud = .35, pan = -.4 })
  s:drum("surdo", ". . . . . . . | . . . . . . . | X . x . X x x", { from = -2, to = 0, loud = .55 })

  s:pattern(
    "cello",
    "1 . 3 . 4 3 1 | 1 . 3 . 4 3 1 | 1 . 3 . 4 3 1 | 1 . 3 . 4 5 4",
    { octave = -1, loud = .6, short = .5, pan = .2 }
  )
  s:pattern("bass", "b - . . b - . | b - . . b - . | b - . . b - . | b - . . b 3 2", { octave = -1, loud = .55 })
  s:pattern("xylophone", "5 . 4 . 5 . 6", { from = 5, loud = .2, short = .5, pan = -.45 })
  s:drum("click", "x o x o x o o", { loud = .14, pan = .5 })
  s:drum("kick", "X . . . X . .", { from = 5, loud = .4 })

  -- armed
  s:voice("trumpet", clockwork.a, { phase = 1, to = 8, loud = .6, short = .75 })
  s:voice("horn", clockwork.b, { phase = 1, from = 9, to = 16, octave = -1, loud = .95, pan = .1 })
  s:voice("strings", clockwork.a, { phase = 1, from = 17, to = 24, octave = 1, loud = .75, short = .85, pan = -.15 })
  s:voice(
    "trombone",
    clockwork.a,
    { phase = 1, from = 17, to = 24, octave = -1, under = true, loud = .8, short = .7, pan = .15 }
  )
  s:voice("trumpet", clockwork.b, { phase = 1, from = 25, octave = -1, loud = .75, short = .85 })
  s:voice("strings", clockwork.b, { phase = 1, from = 25, loud = .7, pan = -.15 })
  s:drum("snare", "x . o o x o o | x . o o x o o | x . o o x o o | x . o x x x x", { phase = 1, loud = .28, pan = -.2 })
  s:drum("tom", "X . . . x . x", { phase = 1, from = 9, loud = .35, pan = .25 })

  -- harmless
  s:voice("bassoon", clockwork.a, { phase = 2, to = 8, octave = -1, loud = 1, short = .6, pan = -.1 })
  s:voice("clarinet", clockwork.b, { phase = 2, from = 9, to = 16, loud = .75, short = .7, pan = .1 })
  s:voice("musicbox", clockwork.a, { phase = 2, from = 17, to = 24, octave = 1, loud = .5, pan = -.2 })
  s:voice(
    "bassoon",
    clockwork.a,
    { phase = 2, from = 17, to = 24, octave = -1, under = true, loud = .9, short = .6, pan = .1 }
  )
  s:voice("clarinet", clockwork.b, { phase = 2, from = 25, loud = .7, short = .7, pan = .1 })
  s:voice("whistle", "z7 | z4 b3 | z7 | z4 a3 |", { phase = 2, from = 9, to = 12, loud = .3, pan = .4 })
  s:pattern("pizzicato", ". 23 . 23 . 23 .", { phase = 2, loud = .45, pan = .3 })
  s:drum("block", "x . x . x x .", { phase = 2, loud = .2, pan = -.4 })
  return s
end)

-- A hand waves.
music("timeMachineBattleEnd", { volume = .7, loop = false }, function()
  local s = score { key = "E", tempo = 126, beats = 3.5, hall = 2.4, wet = .2, chords = "1 | 1 | 2m | 2m | 5! | 1 |" }
  s:drum("surdo", "X . . . . . . | .", { loud = .5, to = 2 })
  s:voice(
    "bassoon",
    "E2 G2 B3 | B2 G2 E3 | F2 A2 c3 | c2 A2 F3 | B2 F2 D3 | E7 |",
    { octave = -1, loud = .9, short = .6, pan = -.1 }
  )
  s:voice("musicbox", "z7 | z7 | z4 c'3 | z4 a3 | f2 a2 b3 | g7 |", { octave = 1, loud = .5, pan = .2 })
  s:pattern("pizzicato", ". 23 . 23 . 23 .", { to = 5, loud = .45, pan = .3 })
  return s
end)
