-- The centaur: a gallop, long, short, short. In the end he gallops by heart.
require "score"

local race = {
  horn = "E6 B6 | e6 d3 B3 | c6 G6 | A6 F6 | E6 B6 | g6 e3 B3 | c6 A6 | B12 |",
  road = "c'3 b g2 e3 c3 | b6 g6 | a3 g e2 c3 A3 | B12 | c'3 b g2 e3 c3 | d'6 b6 | c'3 a =f2 c3 A3 | B3 ^d3 f3 b3 |",
  charge = "e6 b6 | g6 f3 e3 | c6 g6 | a6 f6 | e6 g3 b3 | c'6 a6 | b6 ^d6 | e12 |",
  deep = "A,6 C6 | E12 | G,6 B,6 | E12 | =F6 A6 | c12 | B,6 ^D6 | F12 |",
}

fight("centaurBattleBGM", { volume = .45, phases = 2 }, function()
  local s = score { key = "Em", tempo = 216, beats = 6, pulse = 3, hall = 1.8, intro = 3, chords = "1 | 1 | 5! |" ..
    "1 | 1 | 6 | 7M | 1 | 1 | 4 | 5! | 6 | 3 | 4 | 1 | 6 | 3 | b2M | 5! | 1 | 1 | 6 | 7M | 1 | 4 | 5! | 1 |" ..
      "4 | 4 | 1 | 1 | b2M | b2M | 5! | 5! | 1 | 1 | 6 | 7M | 1 | 4 | 5! | 1 |" }

  -- the post horn, from behind
  s:drum(
    "lowhand",
    "o . o o . o o . o o . o | x . x x . x x . x x . x | X . x x . x X . x x . x",
    { from = -2, to = 0, loud = .45 }
  )
  s:voice("horn", "z12 | E3 B3 e6 | f6 B6 |", { from = -2, to = 0, loud = .9, pan = .4 })
  s:pattern(
    "tremolo",
    "12 - - - - - - - - - - - | 12 - - - - - - - - - - - | 123 - - - - - - - - - - -",
    { from = -2, to = 0, octave = -1, loud = .45 }
  )
  s:drum("surdo", "X . . . . . X . X X X X", { from = 0, to = 0, loud = .55 })

  s:pattern("cello", "1 . 1 1 . 1 3 . 3 3 . 3", { octave = -1, loud = .6, short = .6, pan = .2 })
  s:drum("lowhand", "X . x x . x X . x x . x", { loud = .45 })
  s:drum("surdo", "X . . . . . X . . . . .", { loud = .5 })
  s:drum("castanets", ". . . x . x . . . x . x", { loud = .1, pan = .5 })

  -- the race
  s:voice("horn", race.horn, { phase = 1, octave = -1, to = 8, loud = .95 })
  s:voice("violin", race.road, { phase = 1, from = 9, to = 16, loud = .7, pan = -.2 })
  s:voice("trumpet", race.charge, { phase = 1, from = 17, to = 24, loud = .65 })
  s:voice("horn", race.charge, { phase = 1, from = 17, to = 24, octave = -1, under = true, loud = .6, pan = .2 })
  s:voice("trombone", race.deep, { phase = 1, from = 25, to = 32, octave = -1, loud = .9, pan = .15 })
  s:voice("violin", race.charge, { phase = 1, from = 33, octave = 1, loud = .65, pan = -.2 })
  s:voice("trumpet", race.charge, { phase = 1, from = 33, under = true, loud = .5 })
  s:pattern("strings", "123 - - - - - 123 - - - - -", { phase = 1, from = 9, octave = -1, loud = .35 })

  -- the last stretch
  s:voice("choir", race.horn, { phase = 2, to = 8, loud = .9 })
  s:voice("trombone", race.horn, { phase = 2, octave = -1, to = 8, loud = .8, pan = .2 })
  s:voice("strings", race.road, { phase = 2, from = 9, to = 16, loud = .85, pan = -.15 })
  s:voice("horn", race.road, { phase = 2, from = 9, to = 16, octave = -1, under = true, loud = .75, pan = .2 })
  s:voice("choir", race.charge, { phase = 2, from = 17, to = 24, loud = .75 })
  s:voice("trumpet", race.charge, { phase = 2, from = 17, to = 24, loud = .6, pan = -.1 })
  s:voice("choir", race.deep, { phase = 2, from = 25, to = 32, octave = 1, loud = .8 })
  s:voice("trombone", race.deep, { phase = 2, from = 25, to = 32, octave = -1, loud = .9, pan = .15 })
  s:voice("strings", race.charge, { phase = 2, from = 33, octave = 1, loud = .8, pan = -.15 })
  s:voice("horn", race.charge, { phase = 2, from = 33, octave = -1, loud = .9, pan = .15 })
  s:pattern("tremolo", "12 - - - - - - - - - - -", { phase = 2, loud = .4, pan = -.25 })
  s:drum("tom", "X . x X . x X . x X x x", { phase = 2, loud = .45, pan = -.2 })
  return s
end)

-- The horse stands still. Something thaws.
music("centaurBattleBGMEnd", { volume = .7, loop = false }, function()
  local s = score { key = "Em", tempo = 88, hall = 3.4, wet = .3, chords = "1 | 6 | 1M |" }
  s:drum("lowhand", "X . x x . . x . | x . . . . . . . | .", { loud = .6 })
  s:drum("surdo", "X . . . . . . . | . . . . . . . . | .", { loud = .7 })
  s:voice("horn", "e4 B4 | c4 G4 | E8 |", { octave = -1, loud = .9, pan = .1 })
  s:pattern("slowstrings", "123 - - - - - - -", { octave = -1, loud = .5 })
  s:voice("celesta", "z8 | z4 c' z g z | z2 b z ^g z e z |", { octave = 1, loud = .3, pan = -.35 })
  return s
end)
