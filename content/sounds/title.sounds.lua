require "score"

music("MainMenuBGM", { volume = .8 }, function()
  local s = score {
    key = "Dm", tempo = 112, beats = 3, hall = 2.2,
    chords = [[1 | 5! | 1 | 4 | 4 | 3 | 2o | 5! | 1 | 7! | 3 | 6 | 4 | 1 | 5! | 1 |]]
  }
  s:voice("celesta", [[
    A2 d2 f2 | e3 d ^c2 | d2 A2 F2 | G4 A2 | B2 A2 G2 | A3 G F2 | E2 F2 G2 | A6 |
    A2 d2 f2 | g3 f e2 | f2 c2 A2 | B4 c2 | d2 B2 G2 | A2 F2 D2 | E3 F E2 | D6 |]], { octave = 1, pan = -.2 })
  s:pattern("pizzicato", "b 23 23", { octave = -1, pan = .3 })
  return s
end)
