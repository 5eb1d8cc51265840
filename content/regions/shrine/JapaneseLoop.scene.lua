-- The corridor, forwards. One stands still; it doesn't.
return include "places/place.lua" ("regions/shrine/JapaneseLoop", {
  picture = false,
  isClear = true,
  place = "Location/JapaneseLoop",
  air = "emptyHouseAmb",
  objects = include "regions/shrine/corridor.lua" { startsInARoom = true, returns = { 180, 90 } },
  functions = {
    PlaySeeBlackHole = "Cue('CutScene', 'SeeBlackHole') Swing('startingRoom/hanging', 16, 4)",
    EnlargeBlackHole = "Tell('CutScene', 'UILogicBlackHole.EnlargeBlackHole', 30) Turn('lampBehind', 18, 9)",
    PlayTurnBack = "Cue('CutScene', 'TurnBack')",
    TurnBackFromSecondBH = "Cue('CutScene', 'TurnBackFromSecondBlackHole')",
    -- First the floor goes, like a tablecloth, then you.
    PlaySuckInBlackHole = [[
      Cue('CutScene', 'SuckInBlackHole') Appear('pull', 0)
      wait 0.7
      SlideOut('maze', -22, 0, 0.8)
      wait 0.8
      PlayOneShot('VaccumAttack')
      wait 1.1
      Vanish('pull', 0)
    ]],
    -- Whoever doesn't knock never learns that somebody was up.
    KnockAtHome = "wait 0.8\nAppear('homeFather', 0) SlideIn('homeFather', 0, -0.45, 0.4)",
    -- The thread is drawn up, without haste, and one is set down again.
    PlayReturnFromBlackHome = "Lift('house', 14, 2) Cue('CutScene', 'ReturnFromBlackHole')",
  },
})
