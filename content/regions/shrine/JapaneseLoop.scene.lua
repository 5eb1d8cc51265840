-- The corridor, forwards. One stands still; it doesn't.
return include "places/place.lua" ("regions/shrine/JapaneseLoop", {
  picture = false,
  isClear = true,
  place = "Location/JapaneseLoop",
  objects = include "regions/shrine/corridor.lua" { startsInARoom = true, returns = { 180, 90 } },
  functions = {
    PlaySeeBlackHole = "Cue('CutScene', 'SeeBlackHole') Swing('startingRoom/hanging/lamp', 16, 4)",
    PlayTurnBack = "Cue('CutScene', 'TurnBack')",
    TurnBackFromSecondBH = "Cue('CutScene', 'TurnBackFromSecondBlackHole')",
    PlaySuckInBlackHole = "Cue('CutScene', 'SuckInBlackHole')",
    -- The thread is drawn up, without haste.
    PlayReturnFromBlackHome = "SlideOut('house', 0, 12, 2.6) Cue('CutScene', 'ReturnFromBlackHole')",
  },
})
