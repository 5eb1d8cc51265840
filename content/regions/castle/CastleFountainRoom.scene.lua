-- A hero of butter melts below a chandelier. Under a blanket that nobody sees two tails wag.
local areThere = "Bool('SideQuests.HeroDogs.isGivenInvisibleBlanket') and Int('SideQuests.HeroDogs') < 50"

return include "regions/castle/room.lua" ("CastleFountainRoom", {
  leaving = "stepConcrete",
  cast = { always = "SmallDog BigDog Guganza" },
  backward = "CastleHall",
  saves = "letterBottle",
  rules = { { when = areThere, show = "tail1 tail2", follows = true } },
  dress = {
    tail1 = { Swaying = { degrees = 26, period = 0.42 } }, tail2 = { Swaying = { degrees = 20, period = 0.55 } },
    chandelier = { Swaying = { degrees = 0.6, period = 5 } },
  },
  taps = { dogBowls = { "SideQuests/HeroDogs/Night4/FountainRoom", when = areThere } },
})
