-- A hero of butter melts below a chandelier. Under a blanket that nobody sees two tails wag.
local dogs = "SideQuests/HeroDogs/Night4/FountainRoom"
local areThere = "Bool('SideQuests.HeroDogs.isGivenInvisibleBlanket') and Int('SideQuests.HeroDogs') < 50"

return include "regions/castle/room.lua" ("CastleFountainRoom", {
  air = "fountainWater",
  isClear = true,
  leaving = "stepConcrete",
  cast = { always = "SmallDog BigDog Guganza" },
  backward = { to = "CastleHall", door = "doorSmallClose" },
  saves = "letterBottle",
  functions = {
    Melt = [[
      each 1.1 Throw('drop1 drop2 drop3', 0, -0.9, 0.5)
      wait 0.6
      Vanish('drop1 drop2 drop3', 0.1)
      wait 0.3
      Shift('drop1 drop2 drop3', 0, 0.9, 0)
      wait 0.1
      Appear('drop1 drop2 drop3', 0.8)
      wait 1.5
      again
    ]],
    -- Their bowls move, too.
    Dine = "wait 2.4\nif " .. areThere .. " then Swing('dogBowls', 1.5, 0.7) end\nagain",
  },
  rules = { { run = "Melt()" }, { when = areThere, show = "tail1 tail2", follows = true, run = "Dine()" } },
  dress = {
    tail1 = { Swaying = { degrees = 26, period = 0.42 } }, tail2 = { Swaying = { degrees = 20, period = 0.55 } },
    chandelier = { Swaying = { degrees = 0.6, period = 5 } },
  },
  chalk = { hero = false },
  taps = {
    dogBowls = { dogs, when = areThere }, tail1 = dogs, tail2 = dogs,
    hero = "Castle/FountainRoom/Hero", toast = "Castle/FountainRoom/Toast",
  },
})
