-- The pig warrior: a march for somebody far too heavy for the boards. Without his axe he runs on all four.
require "score"

fight("bossFightBGM", { volume = .6, phases = 2 }, function()
  local s = score { key = "Cm", tempo = 132, hall = 1.6, intro = 2, chords = "1 | 5! |" ..
    "1 | 1 | 6 | 5! | 1 | 1 | b2 | 5! | 4 | 1 | b2 | 5! | 4 | 1 | b2 5! | 1 |" ..
    "1 | b2 | 1 | b2 | 4 | b2 | 5! | 5! | 1 | 1 | 6 | 5! | 4 | 1 | b2 5! | 1 |" }
  local tread, feet = "b . b . b 3 b . |", "1 1 3 1 1 1 2 1 |"

  -- he comes through the ceiling; his keys are the last to land
  s:drum("surdo", "X . . X . . . . | X . X . X x x x", { from = -1, to = 0, loud = .6 })
  s:pattern("tremolo", "12 - - - - - - - | 123 - - - - - - -", { from = -1, to = 0, octave = -1, loud = .5 })
  s:voice("trombone", "z4 C,4 | G,2 G,2 =B,2 D2 |", { from = -1, to = 0, loud = .8 })
  s:voice("bells", "z4 z g' z e' | z8 |", { from = -1, to = 0, loud = .2, pan = .4 })
  s:drum("snare", "o o o x x x X X", { from = 0, to = 0, loud = .25, pan = -.2 })

  s:pattern(
    "tuba",
    tread:rep(3) .. "b . b . 3 . 2 . |" .. tread:rep(3) .. "b . b . b . . .",
    { to = 16, octave = -1, loud = .6, short = .6 }
  )
  s:pattern("tuba", "b . . . . . . . |"
    .. "b . . . . . b . |"
    .. "b . . . . . . . |"
    .. "b . . . b . b . |"
    .. tread:rep(3)
    .. "b . . . . . . . |"
    .. tread:rep(3)
    .. "b . b . 3 . 2 . |"
    .. tread:rep(3)
    .. "b . b . b . . .",
    { from = 17, octave = -1, loud = .6, short = .6 })
  s:pattern("cello", feet:rep(3) .. "1 1 3 1 4 3 2 1", { to = 16, octave = -1, loud = .5, short = .5, pan = .3 })
  s:pattern(
    "cello",
    feet:rep(3) .. "1 2 3 4 3 . . . |" .. feet:rep(3) .. "1 1 3 1 4 3 2 1",
    { from = 21, octave = -1, loud = .5, short = .5, pan = .3 }
  )
  s:drum("kick", "X . . . x . . .", { from = 5, loud = .5 })
  s:drum("surdo", ("X . . x X . x . |"):rep(3) .. "X . x x X x x x", { loud = .5, pan = .1 })
  s:drum("cymbal", "x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .", { loud = .12 })

  -- on duty
  s:voice(
    "trombone",
    "C3 C E2 G2 | c3 B G4 | A3 G E2 C2 | D2 G,2 =B,2 D2 | C3 C E2 G2 | c3 d e4 | _d3 c A2 F2 | G6 z2 |",
    { phase = 1, octave = -1, to = 8, loud = .9, short = .85 }
  )
  s:voice(
    "trumpet",
    "c3 d e2 c2 | g3 f e4 | _d3 e f2 _d2 | =B4 d4 | c3 d e2 c2 | g3 e c4 | _d2 f2 =d2 =B2 | c6 z2 |",
    { phase = 1, from = 9, to = 16, loud = .65, pan = -.2 }
  )
  s:voice(
    "horn",
    "z8 | z4 G2 E2 | z8 | z4 D2 =B,2 | z8 | z4 E2 G2 | z8 | z4 G2 C2 |",
    { phase = 1, from = 9, to = 16, loud = .5, pan = .25 }
  )
  s:voice(
    "bassoon",
    "C2 C2 E2 C2 | _D2 D2 F2 _D2 | C2 C2 E2 G2 | A2 F2 _D4 | F2 F2 A2 c2 | _d2 A2 F2 _D2 | G2 =B2 d2 f2 | g6 z2 |",
    { phase = 1, from = 17, to = 24, octave = -1, loud = .95, short = .6, pan = .2 }
  )
  s:voice(
    "trombone",
    "C3 C E2 G2 | c3 B G4 | A3 G E2 C2 | D2 G,2 =B,2 D2 | F3 F A2 c2 | e3 d c4 | _d2 f2 =d2 =B2 | c6 z2 |",
    { phase = 1, from = 25, octave = -1, loud = .8, short = .85 }
  )
  s:voice(
    "trumpet",
    "c3 c e2 g2 | g3 f e4 | e3 d c2 A2 | =B2 d2 g4 | f3 f a2 c'2 | g3 f e4 | _d2 f2 =d2 =B2 | c6 z2 |",
    { phase = 1, from = 25, loud = .6, pan = -.2 }
  )
  local stabs = "123 . 123 . 123 . . . |"
  for _, bars in ipairs { { 9, 16 }, { 21, 32 } } do
    s:pattern(
      "strings",
      stabs:rep(3) .. "123 . . 123 . . 123 .",
      { phase = 1, from = bars[1], to = bars[2], loud = .35, short = .5 }
    )
    s:drum("snare", ". . x . . o x o | . . x . . o x o | . . x . . o x o | . . x . x o x x",
      { phase = 1, from = bars[1], to = bars[2], loud = .22, pan = -.2 })
  end

  -- off duty
  local herd = "C C E G z E C z | C C E G c2 G2 | A, A, C E z C A, z | =B,2 D2 F2 G2 |"
  local home = "F F A c f2 c2 | e2 c2 G2 E2 | _d2 A2 =B2 G2 | c2 G2 C4 |"
  local snort = herd .. "C C E G z E C z | E E G c e2 c2 | _D D F A _d2 A2 | G2 =B2 d4 |"
    .. "F F A c z A F z | E E G c z G E z | _D D F A z F D z | =B, B, D F G4 |"
    .. home .. "C4 E2 G2 | _D4 F2 A2 | G4 E2 C2 | A4 F2 _D2 | F2 A2 c2 f2 | _d2 A2 F2 A2 | G2 =B2 d2 f2 | g8 |"
    .. herd .. home
  s:voice("trombone", snort, { phase = 2, octave = -1, loud = 1, short = .6 })
  s:voice("horn", snort, { phase = 2, loud = .6, short = .6, pan = .2 })
  for _, bars in ipairs { { 1, 15 }, { 21, 31 } } do
    s:voice(
      "shawm",
      "z8 | z8 | z8 | z4 z g f d |",
      { phase = 2, from = bars[1], to = bars[2], loud = .25, short = .7, pan = -.35 }
    )
  end
  s:pattern("tremolo", "12 - - - - - - -", { phase = 2, loud = .35, pan = -.2 })
  s:voice("trumpet", herd .. home, { phase = 2, from = 25, loud = .5, short = .6, pan = -.2 })
  for _, bars in ipairs { { 1, 16 }, { 21, 32 } } do
    local o = { phase = 2, from = bars[1], to = bars[2], loud = .45, pan = -.25 }
    s:drum("tom", "x x o x x o x o | x x o x x o x o | x x o x x o x o | x x x x x x X X", o)
    s:drum("hightom", ". . x . . x . x", { phase = 2, from = bars[1], to = bars[2], loud = .25, pan = .3 })
  end
  return s
end)

-- Somebody has to lock up.
music("bossFightBGMEnd", { volume = .7, loop = false }, function()
  local s = score { key = "Cm", tempo = 112, hall = 2.4, wet = .18, chords = "1 | b2M | 5! | 1M |" }
  s:voice("trombone", "C2 G,2 C4 | _D4 A,4 | G,4 =B,4 | C8 |", { octave = -1, loud = 1 })
  s:voice("bassoon", "c8 | _d2 A2 F2 _D2 | =B,4 D4 | =E8 |", { octave = -1, loud = .8, pan = .2 })
  s:pattern(
    "strings",
    "123 - - - - - - - | 123 - - - - - - - | 123 - - - - - - - | . . . . . . . .",
    { octave = -1, loud = .5 }
  )
  s:voice("bells", "z8 | z8 | z8 | z2 g' z =e' z c'2 |", { loud = .3, pan = .3 })
  s:drum("surdo", "X . . . x . . . | X . . . . . . . | X . . . x . x . | X . . . . . . .", { loud = .6 })
  s:drum("cymbal", "X . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .", { loud = .3 })
  return s
end)
