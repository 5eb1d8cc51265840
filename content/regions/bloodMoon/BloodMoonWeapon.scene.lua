-- A cold forge and two bowls of soup. Oni is there only if he died in the age that comes.
return include "regions/bloodMoon/lastNight.lua" ("BloodMoonWeapon", {
  dead = {
    "oniDeath", inScene = "oniInScene", death = "onisDeath", talk = "Oni",
    when = "not Bool('TheMainStory.TheMissingWoman.isOniAlive')", above = "arms",
  },
  taps = { bowls = "BloodMoon/Looking/Bowls" },
  backward = { to = "BloodMoonShops", step = "stepCarpet", door = "doorSmallClose" },
})
