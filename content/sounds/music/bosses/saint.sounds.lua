-- The Saint: a hymn in which nobody disagrees. In the sky it flies, among the stars it is nearly alone, in heaven all
-- sing.
require "score"

local hymn = {
  a = "B4 d4 | e4 c4 | d4 A4 | B8 | G4 B4 | c4 A4 | d2 c2 A2 F2 | G8 |",
  b = "e4 g4 | d4 B4 | c4 e4 | B8 | e4 c4 | d4 g4 | e4 c4 | d8 |",
  chords = { a = "1 | 4 | 5M | 1 | 6 | 2 | 5! | 1 |", b = "4 | 1 | 2 | 6 | 4 | 1 | 2 | 5! |" },
}

fight("saintBattle", { volume = .44, phases = 3 }, function()
  local c = hymn.chords
  local s = score { key = "G", tempo = 112, hall = 3.4, wet = .26, intro = 2, chords = "6 | 5M |" .. c.a .. c.b .. c.a }

  -- he rises; nobody asked
  s:voice("choir", "B8 | A8 |", { from = -1, to = 0, loud = .8 })
  s:pattern("harp", "b 2 3 4 5 6 7 8", { from = -1, to = 0, octave = -1, loud = .5, pan = -.3 })
  s:drum("surdo", "X . . . . . . . | X . . . x . x x", { from = -1, to = 0, loud = .5 })

  s:pattern("harp", "b 3 4 5 6 5 4 3", { octave = -1, loud = .5, pan = -.35 })
  s:pattern("contrabass", "b - - - b - - -", { octave = -1, loud = .5 })

  -- sky
  s:voice("choir", hymn.a, { phase = 1, to = 8, loud = .75 })
  s:voice("horn", hymn.b, { phase = 1, from = 9, to = 16, octave = -1, loud = .95, pan = .15 })
  s:voice("choir", hymn.a, { phase = 1, from = 17, loud = .7 })
  s:voice("violin", hymn.a, { phase = 1, from = 17, octave = 1, loud = .6, pan = -.2 })
  s:pattern(
    "strings",
    "1 3 4 3 1 3 4 3 | 1 3 4 3 1 3 4 3 | 1 3 4 3 1 3 4 3 | 1 3 4 3 5 4 3 2",
    { phase = 1, loud = .45, short = .6, pan = .2 }
  )
  s:drum("surdo", "X . . x X . . x | X . . x X . . x | X . . x X . . x | X . . x X x x x", { phase = 1, loud = .5 })
  s:drum("tom", ". . x . . x . x", { phase = 1, from = 9, loud = .3, pan = -.25 })

  -- stars
  s:voice("glass", hymn.a, { phase = 2, to = 8, octave = 1, loud = .45, pan = -.1 })
  s:voice("voice", hymn.b, { phase = 2, from = 9, to = 16, loud = .65, pan = .1 })
  s:voice("celesta", hymn.a, { phase = 2, from = 17, octave = 1, loud = .85, pan = -.2 })
  s:voice("cello", hymn.a, { phase = 2, from = 17, octave = -1, under = true, loud = .6, pan = .2 })
  s:pattern("pad", "123 - - - - - - -", { phase = 2, octave = -1, loud = .45 })
  s:drum("surdo", "X x . . . . . .", { phase = 2, loud = .4 })

  -- heaven
  s:voice("choir", hymn.a, { phase = 3, to = 8, loud = .85 })
  s:voice("organ", hymn.a, { phase = 3, to = 8, octave = -1, loud = .55 })
  s:voice("trumpet", hymn.b, { phase = 3, from = 9, to = 16, loud = .6, pan = .1 })
  s:voice("choir", hymn.b, { phase = 3, from = 9, to = 16, under = true, loud = .7, pan = -.1 })
  s:voice("choir", hymn.a, { phase = 3, from = 17, loud = .8 })
  s:voice("violin", hymn.a, { phase = 3, from = 17, octave = 1, loud = .6, pan = -.15 })
  s:voice("trombone", hymn.a, { phase = 3, from = 17, octave = -1, loud = .85, pan = .15 })
  s:pattern("organ", "123 - - - 123 - - -", { phase = 3, octave = -1, loud = .45 })
  s:pattern("bells", "b - - - - - - - | . | . | .", { phase = 3, octave = 1, loud = .3, pan = .35 })
  s:drum("surdo", "X . x x X . x x | X . x x X . x x | X . x x X . x x | X . x x X x X X", { phase = 3, loud = .55 })
  s:drum("snare", "x . o o x . o o", { phase = 3, from = 9, loud = .2, pan = -.2 })
  s:drum("cymbal", "x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .", { phase = 3, loud = .15 })
  return s
end)

-- The lights go home, one by one.
music("saintBattleEnd", { volume = .7, loop = false }, function()
  local s = score { key = "G", tempo = 78, hall = 4.4, wet = .36, chords = "1 | 4 | 5M |" }
  s:pattern("organ", "123 - - . . . . . | . | .", { octave = -1, loud = .6 })
  s:drum("surdo", "X . . . . . . . | . . . . . . . . | .", { loud = .6 })
  s:voice("voice", "B4 d4 | e4 c4 | A8 |", { loud = .8 })
  s:voice("celesta", "z4 z2 g2 | z2 e2 z2 c2 | z2 a4 z2 |", { octave = 1, loud = .4, pan = -.3 })
  s:pattern("slowstrings", "1 - - - - - - -", { octave = -1, loud = .35 })
  return s
end)
