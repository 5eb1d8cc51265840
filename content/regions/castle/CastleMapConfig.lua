-- The castle, cut open: dungeon on the left, the tower high on the right.
local places, at = include "regions/mapPlaces.lua" ()

at(240, 590, 1, "CastleJail")
at(340, 390, 0.9, "CastleBarrack CastleBarrackRoom1 CastleBarrackRoom2")
at(470, 270, 0.85, "CastleCorridor CastleLab CastleLab2 CastleLionsRoom CastleFountainRoom")
at(610, 420, 0.95, "CastleHall")
at(720, 590, 1, "CastleGate")
at(860, 430, 0.95, "CastleKitchen")
at(1010, 170, 0.8, "CastleTower CastleTowerStairs CastleTowerAelredRoom CastleTowerStudyRoom CastleTowerControlRoom")

return { mapPosAndSize = places }
