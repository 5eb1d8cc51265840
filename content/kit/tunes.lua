-- Melodies that come back all over the game, each written on D: played in another key, mode or metre they are still
-- themselves. `chords` goes with the minor, `major` with the major form.
tunes = {
  -- Vazev: the paper moon, a waltz that leans to one side. Three parts of eight bars.
  vazev = {
    a = "A2 d2 f2 | e3 d ^c2 | d2 A2 F2 | G6 | B2 A2 G2 | A3 G F2 | E2 F2 G2 | A6 |",
    a2 = "A2 d2 f2 | g3 f e2 | f2 c2 A2 | B6 | d2 B2 G2 | A2 F2 D2 | E3 F ^C2 | D6 |",
    b = "c4 A2 | f4 c2 | d2 c2 B2 | A6 | B4 G2 | e4 d2 | ^c2 d2 e2 | A6 |",
    chords = {
      a = "1 | 5! | 1 | 4 | 4 | 1 | 2 | 5! |", a2 = "1 | 7! | 3 | 6 | 4 | 1 | 5! | 1 |",
      b = "3 | 3 | 6 | 3 | 4 | 7! | 5! | 5! |",
    },
    major = {
      a = "1 | 5! | 1 | 4 | 4 | 1 | 2 | 5! |", a2 = "1 | 5! | 3 | 6 | 4 | 1 | 5! | 1 |",
      b = "3 | 3 | 6 | 1 | 2 | 2 | 5! | 5! |",
    },
  },
  -- The same moon in four beats, for those who walk, fight or weep to it.
  walk = {
    a = "A2 d2 f4 | e3 d ^c4 | d2 A2 F4 | G8 | B2 A2 G4 | A3 G F4 | E2 F2 G2 F2 | E8 |",
    a2 = "A2 d2 f4 | g3 f e4 | f2 c2 A4 | B8 | d2 B2 G4 | A2 F2 D4 | E3 F E2 ^C2 | D8 |",
    chords = { a = "1 | 5! | 1 | 4 | 4 | 1 | 2 | 5! |", a2 = "1 | 7! | 3 | 6 | 4 | 1 | 5! | 1 |" },
    major = { a = "1 | 5! | 1 | 4 | 4 | 1 | 2 | 5! |", a2 = "1 | 5! | 3 | 6 | 4 | 1 | 5! | 1 |" },
  },
  -- The island, on G: barefoot, two steps forward and one aside.
  island = {
    a = "G2 A B d2 B2 | A3 G E4 | G2 A B d2 e2 | d6 z2 | e3 d B2 d2 | A3 B G2 E2 | G2 A2 c2 A2 | G6 z2 |",
    b = "c3 B c2 e2 | d3 c B4 | A3 G A2 c2 | B6 z2 | c3 d e2 g2 | f3 e d2 B2 | A2 B2 c2 A2 | A6 z2 |",
    chords = { a = "1 | 2 | 1 | 5M | 6 | 2 | 4 5! | 1 |", b = "4 | 1 | 2 | 3 | 4 | 5M | 2 | 5! |" },
  },
  -- The city, on G, in six: stairs, washing lines and a fountain in the middle.
  city = {
    a = "d2 B G2 A | B2 d g3 | f2 e d2 B | A3 z3 | c2 e g2 e | d2 B G2 B | A2 B c2 A | G3 z3 |",
    b = "B2 B B2 c | d2 e d2 B | c2 c c2 d | e3 z3 | e2 e e2 f | g2 f e2 d | c2 B A2 B | A3 z3 |",
    chords = { a = "1 | 1 | 5M | 5! | 4 | 1 | 5! | 1 |", b = "1 | 1 | 4 | 4 | 6 | 4 | 2 | 5! |" },
    minor = { a = "1 | 1 | 3 | 5! | 4 | 1 | 5! | 1 |", b = "1 | 1 | 4 | 4 | 6 | 4 | 4 | 5! |" },
  },
  -- The mist forest, on E: a call, and what comes back.
  mist = {
    a = "E4 B4 | A3 G F4 | E4 G2 A2 | B8 | e4 d2 B2 | A4 F2 A2 | G3 F E2 D2 | E8 |",
    b = "G4 c4 | B3 A G4 | A4 d4 | c3 B A4 | B4 e4 | d3 c B2 G2 | A2 G2 F2 ^D2 | F8 |",
    chords = { a = "1 | 7M | 1 | 5m | 1 | 7M | 3 7M | 1 |", b = "6 | 3 | 7M | 4 | 1 | 3 | 4 5! | 5! |" },
  },
  -- The shrine, on D: a step that is half a step too low.
  shrine = {
    a = "D2 _E2 G4 | A4 _B4 | A2 G2 _E4 | D8 | A2 _B2 d4 | _e3 d _B4 | A2 _B A G2 _E2 | D8 |",
    chords = "4 | 1 4 | 1 2M | 1 | 1 4 | 2M | 1 2M | 1 |",
  },
  -- Haruko, on D: she leaps, holds on to the air and comes down where nobody waits. Whoever answers her is a beat late.
  -- Only when everything is over does she come down at home.
  haruko = {
    call = "A2 f4 e2 | B8 |", home = "A2 f4 e2 | d8 |",
    waltz = "A2 f2 e2 | B6 |", waltzHome = "A2 f2 e2 | d6 |",
  },
}
