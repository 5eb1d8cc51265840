-- The lid of the box in which one stands. The rules have been torn out.

-- The toy before the lid shows what all boards need: a piece turns round at the end of its row.
local pixel = include "places/pixel.lua"
local places = {}
for i, k in ipairs { { 372, 618 }, { 492, 618 }, { 612, 618 }, { 330, 682 }, { 476, 682 }, { 622, 682 } } do
  places[i] = { Pos = pixel.at(k[1], k[2], i < 4 and 5 or 4.9) }
end
local function pawn(click)
  return { Collider2D = { fit = "bounds", isTrigger = true }, Tap = call("Toy", "UILogicCastleCorridor4." .. click) }
end
local toy = { knight1 = "pawnRed", knight2 = "pawnBlue", KinghtPosSizeArray = places }

return include "places/place.lua" ("regions/castle/tower/CastleTowerPuzzle1", {
  place = "Location/CastleTowerPuzzle1",
  isClear = true,
  cast = { always = "Guganza" },
  saves = "bottle",
  dress = { pawnRed = pawn "ClickOnKinght1", pawnBlue = pawn "ClickOnKnight2" },
  objects = {
    { name = "Toy", UILogicCastleCorridor4 = toy },
    { name = "Storm", Thunderstorm = { lights = { "thunder" } } },
  },
  rules = { {
    when = "Int('TheMainStory.TheTimeTraveler') < 1900",
    talk = "TheTimeTraveler/Night4/CastleTowerPuzzle/CastleTowerPuzzle1/Start",
  } },
  forward = "CastleTowerPuzzle2",
  leaving = "stepStone",
})
