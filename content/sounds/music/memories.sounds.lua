-- Mountains remembered, a shrine that repeats itself, rooms behind rooms.
require "score"
require "tunes"

-- Five notes are enough up there.
local snow = {
  a = "D2 E2 G4 | A3 G E4 | G2 A2 c4 | d8 | e3 d c2 A2 | G3 A G4 | E2 G2 A2 E2 | D8 |",
  b = "d4 e2 c2 | A4 c4 | d2 e2 g4 | e8 | g3 e d2 c2 | A3 c A4 | G2 A2 c2 E2 | D8 |",
  chords = { a = "1 | 5m | 7M | 1 | 7M | 4M | 5m | 1 |", b = "7M | 7M | 4M | 5m | 7M | 5m | 7M | 1 |" },
}

music("tibetMemory", { volume = .6, fade = 2 }, function()
  local c = snow.chords
  local s = score { key = "Ddor", tempo = 84, hall = 2.8, wet = .2, chords = c.a .. c.a .. c.b .. c.a }
  s:voice("dulcimer", snow.a, { to = 8, octave = 1, loud = .65, pan = -.2 })
  s:voice("recorder", snow.a, { from = 9, to = 16, octave = 1, loud = .5, pan = .2 })
  s:voice("fiddle", snow.b, { from = 17, to = 24, loud = .6, pan = -.1 })
  s:voice("recorder", snow.a, { from = 25, octave = 1, loud = .45, pan = .2 })
  s:voice("dulcimer", snow.a, { from = 25, octave = 1, loud = .5, pan = -.2 })
  s:pattern("harp", "b 2 3 4 5 4 3 2", { octave = -1, loud = .35, pan = .35 })
  s:pattern("cello", "b - - - - - - -", { octave = -1, loud = .28 })
  s:drum("hand", "x . . o . . x .", { from = 9, loud = .17, pan = -.2 })
  s:drum("triangle", "x . . . . . . . | . . . . . . . .", { loud = .05, pan = .5 })
  return s
end)

music("tibetSad", { volume = .62, fade = 2.5 }, function()
  local c = snow.chords
  local s = score { key = "Ddor", tempo = 54, hall = 3.6, wet = .28, up = -2, chords = c.a .. c.b }
  s:voice("fiddle", snow.a .. snow.b, { loud = .7, pan = -.1 })
  s:pattern("slowstrings", "12 - - - - - - -", { octave = -1, loud = .28 })
  s:pattern("harp", "b . . 3 . . 4 .", { octave = -1, loud = .35, pan = .35 })
  return s
end)

music("buddhism", { volume = .6, fade = 3 }, function()
  local s = score { key = "Ddor", tempo = 48, hall = 4.5, wet = .38, chords = "1 | 1 | 1 | 1 | 7M | 7M | 1 | 1 |" }
  s:voice("choir", "D8 | D8 | D8 | E4 D4 | C8 | C8 | D8 | D8 |", { octave = -2, loud = .7 })
  s:voice("shakuhachi", "z8 | A6 G2 | A2 c2 d4 | A8 | z8 | G4 E4 | D8 | z8 |", { loud = .55, pan = .2 })
  s:voice("bells", "D8 | z8 | z8 | z8 |", { loud = .4, pan = -.3 })
  s:drum("lowblock", "x . . . x . . . | x . . . x . x x", { loud = .12, pan = .4 })
  return s
end)

-- ---------------------------------------------------------------- the shrine

local shrine = {
  a = "D2 _E2 G4 | A4 _B4 | A2 G2 _E4 | D8 | A2 _B2 d4 | _e3 d _B4 | A2 _B A G2 _E2 | D8 |",
  chords = "4 | 1 4 | 1 2M | 1 | 1 4 | 2M | 1 2M | 1 |",
}

music("temple", { volume = .95, fade = 2.5 }, function()
  local s = score { key = "Dphr", tempo = 66, hall = 2.8, wet = .2, chords = shrine.chords .. shrine.chords }
  s:voice("koto", shrine.a, { to = 8, octave = 1, loud = .65, pan = -.2 })
  s:voice("shakuhachi", shrine.a, { from = 9, octave = 1, loud = .5, pan = .2 })
  s:pattern("koto", "b . 3 4 . . 2 .", { octave = -1, loud = .42, pan = .3 })
  s:drum("lowblock", "x . . . . . . . | . . . . . . x x", { loud = .14, pan = -.4 })
  s:drum("surdo", "x . . . . . . . | . . . . . . . .", { loud = .25 })
  return s
end)

-- A corridor. Each layer is a lap too many.
local function corridor(layer)
  local s = score { key = "Dphr", tempo = 92, hall = 2.6, wet = .2, chords = "1 | 1 | 2M | 2M | 1 | 1 | 4 | 4 | 6M | 6M | 2M | 2M | 1 | 1 | 4 | 2M |" }
  s:pattern("musicbox", "1 3 5 4 2 4 3", { loud = .5, pan = -.25 })  -- seven in the time of eight: never the same wall twice
  s:pattern("koto", "b . . . 3 . . .", { octave = -1, loud = .5, pan = .3 })
  s:drum("lowblock", "x . . . . . . .", { loud = .1, pan = .4 })

  s:voice("violin", "A8 | z4 f4 | _e8 | g4 _B4 | A8 | z4 d4 | _B8 | G8 | _B8 | z4 d4 | _e8 | g4 _B4 | A8 | z4 f4 | d8 | _e8 |", { layer = 2, octave = 1, loud = .3, pan = -.2 })
  s:pattern("tremolo", "123 - - - - - - -", { layer = 2, octave = -1, loud = .24 })
  s:drum("click", "x . o . x . o .", { layer = 2, loud = .12, pan = .5 })

  s:pattern("contrabass", "b b b b b b b b", { layer = 3, octave = -1, loud = .4, short = .5 })
  s:drum("surdo", "X . . x . x X .", { layer = 3, loud = .42 })
  s:drum("hand", "x x o x x o x x", { layer = 3, loud = .24, pan = -.3 })
  s:voice("shawm", "A2 _B A G2 _E2 | D8 | z8 | z8 |", { layer = 3, octave = 1, loud = .25, pan = .2 })
  return s
end
local grows = { Intensity = { changes = "Layers" } }

music("loopRoom", { volume = .65, fade = 1.5, layers = 3, parameters = grows }, corridor)
music("loopRoomReverse", { volume = .65, fade = 1.5 }, function()
  local s = corridor(1)
  for _, part in ipairs(s.parts) do if part.layer == 2 then part.layer = 1 end end
  s.backwards = true
  return s
end)
music("loopRoomSpace", { volume = .55, fade = 2 }, function()
  local s = score { key = "Dphr", tempo = 44, hall = 5, wet = .45, chords = "1 | 2M | 6M | 2M |" }
  s:pattern("pad", "123 - - - - - - -", { octave = -1, loud = .4 })
  s:voice("glass", "d'4 a4 | g'4 _e'4 | d'4 _b4 | a8 |", { loud = .3, pan = .3 })
  s:voice("celesta", "z6 d2 | z6 _e2 | z6 _b2 | z6 a2 |", { octave = 1, loud = .25, pan = -.4 })
  return s
end)

music("murderRoom", { volume = .65, fade = 1.5, layers = 4, parameters = grows }, function()
  local s = score { key = "Cm", tempo = 76, hall = 3.2, wet = .25, chords = "1 | 1 | b2M | b2M | 1 | 1 | #7o | 5! | 6 | 6 | 4 | 4 | b2M | b2M | #7o | 5! |" }
  s:pattern("contrabass", "b - - - - - - -", { octave = -1, loud = .6 })
  s:drum("click", "x . . . o . . .", { loud = .15, pan = .4 })
  s:voice("piano", "z8 | z6 g2 | z8 | z6 _a2 | z8 | z6 g2 | z8 | z4 f4 |", { loud = .4, pan = -.3 })
  s:pattern("tremolo", "12 - - - - - - -", { layer = 2, octave = -1, loud = .26 })
  s:voice("clarinet", "C4 E4 | G4 C4 | _D8 | F4 _A4 | G4 E4 | C8 | =B,4 D4 | F8 | _A4 E4 | C8 | F4 _A4 | C8 | _D4 F4 | _A8 | =B,4 F4 | G8 |", { layer = 2, octave = -1, loud = .38, pan = .2 })
  s:pattern("piano", "b . b . b . b b", { layer = 3, octave = -1, loud = .42, short = .5 })
  s:drum("surdo", "X . . . X . x .", { layer = 3, loud = .42 })
  s:voice("violin", "g4 _a4 | g2 _a2 g4 | _a4 _d'4 | _a8 | c'4 b4 | c'2 b2 c'4 | d'4 =b4 | g8 | _a4 g4 | _a2 g2 _a4 | f4 _a4 | c'8 | _d'4 c'4 | _a8 | =b4 d'4 | g8 |", { layer = 4, loud = .32, pan = -.3 })
  s:pattern("strings", "123 . 123 . 123 . 123 123", { layer = 4, loud = .36, short = .4 })
  s:drum("hand", "x x x x X x x x", { layer = 4, loud = .28, pan = .2 })
  return s
end)

-- The same room before anything has happened in it. The barrel organ is a little out of true.
music("murderRoomFunny", { volume = .6, fade = 1 }, function()
  local s = score { key = "C", tempo = 164, beats = 3, hall = 1.4, chords = "1 | 5! | 5! | 5! | 2m | 5! | 1 | 1 | 4 | #4o | 1 | 6! | 2! | 5! | 1 | 1 |" ..
    "1 | 5! | 5! | 5! | 2m | 5! | 1 | 1 | 4 | #4o | 1 | 6! | 2! | 5! | 1 | 1 |" }
  s:voice("musicbox", "e2 g2 c'2 | b2 ^a2 b2 | d'2 b2 g2 | f2 ^f2 g2 | a2 f2 d2 | b2 g2 f2 | e2 g2 e2 | c6 | a2 c'2 a2 | ^f2 a2 c'2 | g2 e2 c'2 | ^c'2 a2 e2 | d2 ^f2 a2 | g2 f2 d2 | c2 e2 g2 | c'6 |", { to = 16, loud = .6 })
  s:voice("ocarina", "e2 g2 e2 | d2 ^c2 d2 | f2 d2 B2 | B2 d2 f2 | f2 a2 f2 | g2 d2 B2 | c2 e2 g2 | e6 | f2 a2 f2 | ^f2 e2 c2 | e2 c2 G2 | A2 ^c2 e2 | ^f2 d2 A2 | B2 d2 f2 | e2 d2 B2 | c6 |", { from = 17, octave = 1, loud = .5, pan = -.2 })
  s:pattern("accordion", ". 123 123", { octave = 0, loud = .35, short = .5, pan = .3 })
  s:pattern("tuba", "b . .", { octave = -1, loud = .45 })
  s:drum("block", "x . . . . o", { loud = .08, pan = -.5 })
  return s
end)

music("demonRoom", { volume = .7, fade = 1.5, layers = 3, parameters = grows }, function()
  local s = score { key = "Dphr", tempo = 96, hall = 3.4, wet = .25, chords = "1 | 1 | 2M | 2M | 1 | 1 | 7m | 2M | 6M | 6M | 4 | 4 | 2M | 2M | 7m | 1 |" }
  s:pattern("choir", "12 - - - - - - -", { octave = -1, loud = .55 })
  s:pattern("contrabass", "b - - - b - - -", { octave = -1, loud = .6 })
  s:drum("surdo", "X . . . . . . .", { loud = .45 })
  s:pattern("organ", "123 - - - 123 - - -", { layer = 2, octave = -1, loud = .6 })
  s:voice("trombone", "D4 _E4 | D8 | G4 _B4 | _E8 | D4 A4 | d8 | c4 G4 | _B8 | _B4 d4 | F8 | G4 _B4 | d8 | _e4 _B4 | G8 | C4 _E4 | D8 |", { layer = 2, octave = -1, loud = .75, pan = .2 })
  s:pattern("cello", "1 1 3 1 1 1 2 1 1 1 3 1 2 1 3 1", { layer = 3, octave = -1, loud = .6, short = .5 })
  s:voice("choir", "f4 d4 | d8 | g4 _b4 | _e8 | d4 a4 | d'8 | c'4 g4 | _b8 | _b4 d'4 | f8 | g4 _b4 | d'8 | _e'4 _b4 | g8 | c'4 _e'4 | d'8 |", { layer = 3, loud = .6 })
  s:drum("lowhand", "X x . x X . x x", { layer = 3, loud = .5 })
  s:drum("cymbal", "x . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . .", { layer = 3, loud = .15 })
  return s
end)

music("ninjaBoss", { volume = .75, fade = 1 }, function()
  local c = "1 | 1 | 2M | 1 | 1 | 1 | 4 | 1 |"
  local s = score { key = "Dphr", tempo = 164, hall = 1.6, wet = .12, chords = c .. shrine.chords .. c .. shrine.chords }
  s:pattern("shamisen", "1 . 1 3 . 1 4 3", { octave = -1, loud = .65, pan = -.25 })
  s:voice("shakuhachi", "d4 _e2 d2 | A6 z2 | G2 _B2 _e4 | d8 | a4 g2 _e2 | d4 A4 | _B2 G2 d4 | d6 z2 |", { to = 8, loud = .6, pan = .15 })
  s:voice("koto", shrine.a, { from = 9, to = 16, octave = 1, loud = .75 })
  s:voice("shamisen", "d d d _e d2 A2 | A A A _B A2 D2 | G G _B G _e2 d2 | A4 d4 | a a a g _e2 d2 | d d A2 d4 | _B _B G2 d4 | d6 z2 |", { from = 17, to = 24, loud = .75, pan = -.1 })
  s:voice("strings", shrine.a, { from = 25, octave = 1, loud = .7, pan = .2 })
  s:voice("shakuhachi", shrine.a, { from = 25, octave = 1, loud = .4 })
  s:pattern("contrabass", "b . . b . . b .", { from = 9, octave = -1, loud = .45 })
  s:drum("surdo", "X . . X . . X x", { loud = .55 })
  s:drum("tom", ". x x . x x . .", { loud = .25, pan = .3 })
  s:drum("block", "x . . . x . . x", { loud = .14, pan = -.4 })
  return s
end)
