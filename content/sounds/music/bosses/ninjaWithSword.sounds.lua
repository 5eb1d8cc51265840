-- The ninja with a sword: the same man, who has practised. Where there are several of him, somebody always answers.
require "score"
require "tunes"

local page = {
  a = "d2 d e d2 A2 | f2 d2 A4 | G2 B2 e3 d | d4 A4 | g3 f d2 B2 | a2 f2 d4 | c2 e2 g2 e2 | d6 z2 |",
  b = "B2 d2 g3 f | d4 B4 | A2 d2 f3 e | d4 A4 | G2 B2 e3 d | B4 G4 | c2 e2 g2 c'2 | a8 |",
  chords = { a = "1 | 1 | 2M | 1 | 4 | 1 | 7m | 1 |", b = "4 | 4 | 1 | 1 | 2M | 2M | 7m | 1 |" },
}

fight("swordNinjaBattle", { volume = .55, phases = 2 }, function()
  local c = page.chords
  local s = score {
    key = "Dphr",
    tempo = 176,
    hall = 1.8,
    wet = .14,
    up = 2,
    intro = 2,
    chords = "1 | 2M |" .. c.a .. c.b .. c.a .. c.b,
  }

  -- the sail of the mill passes, and he stands in its shadow
  s:drum("surdo", "X . . . . . . . | X . . . X . X X", { from = -1, to = 0, loud = .6 })
  s:pattern("koto", "1 2 3 4 5 6 7 8 | 8 . . . 3 2 1 .", { from = -1, to = 0, loud = .6, pan = -.3 })
  s:drum("block", ". . . . . . . . | x . x . x x x x", { from = -1, to = 0, loud = .25, pan = .4 })

  local run = "1 1 3 1 4 1 3 1 |"
  s:pattern(
    "shamisen",
    run:rep(3) .. "1 3 4 3 5 4 3 1 |" .. run:rep(3) .. "1 3 4 5 4 . . .",
    { octave = -1, loud = .6, pan = -.25 }
  )
  s:pattern(
    "contrabass",
    "b . b . . b b . | b . b . . b b . | b . b . . b b . | b . b . b . 3 2",
    { from = 5, octave = -1, loud = .5 }
  )
  s:drum("surdo", "X . . x . . X . | X . . x . . X . | X . . x . . X . | X . x X . x X X", { loud = .55 })
  s:drum("hightom", ". x . . x . . x", { from = 9, to = 31, loud = .25, pan = .3 })
  s:drum("click", "x . x x . x x .", { from = 9, to = 31, loud = .15, pan = -.45 })

  -- one
  s:voice("shakuhachi", page.a, { phase = 1, to = 8, loud = .85, pan = .1 })
  s:voice("koto", page.b, { phase = 1, from = 9, to = 16, loud = .85, pan = -.1 })
  s:voice("violin", page.a, { phase = 1, from = 17, to = 24, loud = .75, pan = -.1 })
  s:voice("shakuhachi", "z8 | z4 a2 f2 | z8 | z4 f2 a2 |", { phase = 1, from = 17, to = 24, loud = .4, pan = .3 })
  s:voice("shakuhachi", page.b, { phase = 1, from = 25, loud = .85, pan = .1 })
  s:voice("koto", page.b, { phase = 1, from = 25, under = true, loud = .6, pan = -.2 })

  -- many: each repeats what the one before him said
  local answer = "z4 d e d2 | z4 f2 d2 | z4 B2 e2 | z4 d2 A2 | z4 g f d2 | z4 a2 f2 | z4 e2 g2 | z4 d4 |"
  s:voice("strings", page.a, { phase = 2, to = 8, loud = .85, short = .85, pan = -.2 })
  s:voice("shamisen", answer, { phase = 2, to = 8, octave = 1, loud = .5, pan = .45 })
  s:voice("trombone", page.b, { phase = 2, from = 9, to = 16, octave = -1, loud = .95, pan = .1 })
  s:voice("strings", page.b, { phase = 2, from = 9, to = 16, under = true, loud = .5, pan = -.25 })
  s:voice("violin", page.a, { phase = 2, from = 17, to = 24, octave = 1, loud = .7, pan = -.2 })
  s:voice("shamisen", answer, { phase = 2, from = 17, to = 24, loud = .6, pan = .45 })
  s:voice(
    "horn",
    "z8 | d4 A4 | z8 | f4 d4 | z8 | f4 A4 | z8 | A8 |",
    { phase = 2, from = 17, to = 24, octave = -1, loud = .6, pan = .15 }
  )
  s:voice("strings", page.b, { phase = 2, from = 25, octave = 1, loud = .8, pan = -.1 })
  s:voice("trombone", page.b, { phase = 2, from = 25, octave = -1, loud = .8, pan = .15 })
  s:pattern("tremolo", "12 - - - - - - -", { phase = 2, octave = -1, loud = .35 })
  s:drum(
    "tom",
    "x . x x . x x . | x . x x . x x . | x . x x . x x . | x x x x X x X x",
    { phase = 2, loud = .4, pan = -.2 }
  )
  return s
end)

-- The last page is blank.
music("swordNinjaBattleEnd", { volume = .7, loop = false }, function()
  local s = score { key = "Dphr", tempo = 80, hall = 3, wet = .25, up = 2, chords = "1 | 2M | 1 |" }
  s:drum("surdo", "X . . . . . . . | x . . . . . . . | x . . . . . . .", { loud = .7 })
  s:pattern("koto", "8 7 6 5 4 3 2 1 | . | 1 . 3 . 5 . . .", { loud = .7, pan = -.2 })
  s:voice("shakuhachi", "z8 | B4 G2 e2 | d8 |", { loud = 1.1, pan = .1 })
  s:pattern("tremolo", "12 - - - - - - - | 12 - - - - - - - | .", { octave = -1, loud = .4 })
  return s
end)
