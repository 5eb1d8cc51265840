-- The corridor, backwards: what one has come through is taken down.
return include "places/place.lua" ("regions/shrine/JapaneseLoop2", {
  picture = false,
  isClear = true,
  objects = include "regions/shrine/corridor.lua" { startsInARoom = false, returns = { 90, 0 } },
  functions = { PlaySeeThirdBlackHole = "Cue('CutScene', 'SeeThirdBlackHole')" },
})
